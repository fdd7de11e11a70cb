import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatest } from '@/core/useLatest';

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
      if (event.data.action.type !== 'GO_BACK' && event.data.action.type !== 'POP') return;
      event.preventDefault();
      run();
    });
  }, [navigation, run, active]);
}
