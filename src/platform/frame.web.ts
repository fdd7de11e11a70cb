import { useSyncExternalStore } from 'react';

const phone = { width: 393, height: 852 };

/** The area that the application is drawn in: a phone-shaped part in the middle of a wide browser window. */
function phoneFrame(window: { innerWidth: number; innerHeight: number }) {
  const { innerWidth: width, innerHeight: height } = window;
  const widest = Math.round((height * phone.width) / phone.height);
  return width > phone.width * 1.25 ? { width: Math.max(widest, 320), height } : { width, height };
}

export const frame = phoneFrame(window);

export const frameWidth = frame.width;

function onResize(tell: () => void) {
  window.addEventListener('resize', tell);
  return () => window.removeEventListener('resize', tell);
}

/** How high the window is now. A keyboard on the screen lies over it, and doesn't count. */
export const useWindowHeight = () => useSyncExternalStore(onResize, () => window.innerHeight);
