import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The area that the application is drawn in: the phone's whole window. */
export const frame = { width, height };
