import { AppState } from 'react-native';

/** Runs each time the user comes back to the application, until stopped with the returned function. */
export function onAppReturn(run: () => void) {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') run();
  });
  return () => subscription.remove();
}
