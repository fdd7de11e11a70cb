import { useSyncExternalStore } from 'react';
import { phoneWidth, widestPhone } from './phoneShape';

const { innerWidth: width, innerHeight: height } = window;

/** The area that the application is drawn in: a phone-shaped part in the middle of a wide browser window. */
export const appWindow = { width: width > widestPhone ? phoneWidth(height) : width, height };

export const appWidth = { width: appWindow.width };

function onResize(notify: () => void) {
  window.addEventListener('resize', notify);
  return () => window.removeEventListener('resize', notify);
}

/** How high the window is now. An on-screen keyboard covers part of it without changing the height. */
export const useWindowHeight = () => useSyncExternalStore(onResize, () => window.innerHeight);
