import { Dimensions, useWindowDimensions } from 'react-native';
import { phoneWidth, widestPhone } from './phoneShape';

type Size = { width: number; height: number };

/** From this width on, Android rotates the window even though the application asks for portrait. */
const tabletWidth = 600;

/** An opened foldable is nearly square: a part of it with a phone's shape would be narrower than any phone. */
const narrowestPhone = 360;

/** A phone's whole window, or a phone-shaped part of a tablet's or an opened foldable's. */
export function appWindowIn({ width, height }: Size): Size {
  if (width < tabletWidth) return { width, height };
  // It must fit both orientations: a tablet can be rotated, but sizes are only calculated at start.
  const shorter = Math.min(width, height);
  return { width: Math.max(phoneWidth(shorter), narrowestPhone), height: shorter };
}

const window = Dimensions.get('window');

/** The area that the application is drawn in, as it is at start. All sizes come from it. */
export const appWindow = appWindowIn(window);

/** The application keeps filling a phone's window when the display size changes, but not when a foldable is opened. */
export const appWidth = {
  width: '100%',
  maxWidth: window.width < tabletWidth ? Math.max(window.width, widestPhone) : appWindow.width,
} as const;

/** How high the window is now. */
export const useWindowHeight = () => useWindowDimensions().height;
