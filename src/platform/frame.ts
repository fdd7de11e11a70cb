import { Dimensions, useWindowDimensions } from 'react-native';
import { phoneWidth, widestPhone } from './phoneShape';

type Size = { width: number; height: number };

/** From here on Android turns the window, whatever the application asks for. */
const tabletWidth = 600;

/** An opened foldable is nearly square: a part of it with a phone's shape would be narrower than any phone. */
const narrowestPhone = 360;

/** A phone's whole window, or a phone-shaped part of a tablet's or an opened foldable's. */
export function frameIn({ width, height }: Size): Size {
  if (width < tabletWidth) return { width, height };
  // Tablets are turned while the application runs, and it keeps the sizes that it started with.
  const shorter = Math.min(width, height);
  return { width: Math.max(phoneWidth(shorter), narrowestPhone), height: shorter };
}

const window = Dimensions.get('window');

/** The area that the application is drawn in, as it is at start. All sizes come from it. */
export const frame = frameIn(window);

/** Another display size changes a phone's window, and the application still fills it, but not when a phone is unfolded. */
export const acrossFrame = {
  width: '100%',
  maxWidth: window.width < tabletWidth ? Math.max(window.width, widestPhone) : frame.width,
} as const;

/** How high the window is now. */
export const useWindowHeight = () => useWindowDimensions().height;
