import { useSyncExternalStore } from 'react';
import { phoneWidth, widestPhone } from './phoneShape';

const { innerWidth: width, innerHeight: height } = window;

/** The area that the application is drawn in: a phone-shaped part in the middle of a wide browser window. */
export const frame = { width: width > widestPhone ? phoneWidth(height) : width, height };

export const acrossFrame = { width: frame.width };

function onResize(tell: () => void) {
  window.addEventListener('resize', tell);
  return () => window.removeEventListener('resize', tell);
}

/** How high the window is now. A keyboard on the screen lies over it, and doesn't count. */
export const useWindowHeight = () => useSyncExternalStore(onResize, () => window.innerHeight);
