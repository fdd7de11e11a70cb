import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatest } from '@/core/useLatest';

/** One step back, and what a press on the open tab of the tab bar does. */
const waysBack = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/**
 * What leaving this screen does instead of going back one step, whether by the phone's button, the gesture or an arrow.
 * `leave` must name where it goes: a step back would only end here again.
 * Where it goes nowhere, the user stays.
 */
export function useBack(leave: () => void, active = true) {
  const navigation = useNavigation();
  const run = useLatest(leave);

  useEffect(() => {
    if (!active) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (!waysBack.includes(event.data.action.type)) return;
      event.preventDefault();
      run();
    });
  }, [navigation, run, active]);
}
