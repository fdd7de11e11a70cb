import { observable } from './observable';
import { waits } from './waits';

/** The root draws the splash: the phone's own one can't be shown a second time. */
export const splashShown = observable(false);

let duration = 1000;

export const SplashScreen = {
  setSplashDuration: (milliseconds: number) => (duration = milliseconds),
  displaySplash() {
    splashShown.set(true);
    setTimeout(() => splashShown.set(false), duration);
  },
};

export function showSplash() {
  SplashScreen.setSplashDuration(waits.splash);
  SplashScreen.displaySplash();
}
