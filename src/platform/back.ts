import { BackHandler } from 'react-native';

/** Runs at a press of the phone's back button until it is removed. The newest handler that answers true ends the press. */
export function onBackPress(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** The phone's navigation goes back by itself. */
export const followBackButton = (_goBack: () => boolean) => {};
