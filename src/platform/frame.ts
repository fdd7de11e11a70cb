import { Dimensions, useWindowDimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The area that the application is drawn in: the phone's whole window, as it is at start. All sizes come from it. */
export const frame = { width, height };

/** Another display size or a fold changes the window, and the application still fills it. */
export const frameWidth = '100%';

/** How high the window is now. */
export const useWindowHeight = () => useWindowDimensions().height;
