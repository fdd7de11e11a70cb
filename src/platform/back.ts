import { BackHandler } from 'react-native';

/** Handles the phone's back button until removed. The newest handler runs first; returning true stops the others. */
export function onBackPress(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** On phones the navigation library itself handles the back button. */
export const followBackButton = (_goBack: () => boolean) => {};
