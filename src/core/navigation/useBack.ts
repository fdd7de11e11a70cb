import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatest } from '@/core/useLatest';

/** `POP_TO_TOP` comes from a press on the open tab of the tab bar. */
const backActions = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/**
 * Runs `leave` instead of going back one step, whether by the phone's button, the gesture or an arrow.
 * `leave` must name the route it goes to: `goBack` would only run `leave` again.
 * If it navigates nowhere, the user stays on the screen.
 */
export function useBack(leave: () => void, active = true) {
  const navigation = useNavigation();
  const run = useLatest(leave);

  useEffect(() => {
    if (!active) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (!backActions.includes(event.data.action.type)) return;
      event.preventDefault();
      run();
    });
  }, [navigation, run, active]);
}
