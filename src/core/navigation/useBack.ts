import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatest } from '@/core/useLatest';

/**
 * What leaving this screen does instead of going back one step, whether by the phone's button, the gesture or an arrow.
 * `leave` must name where it goes: a step back would only end here again.
 */
export function useBack(leave: () => void) {
  const navigation = useNavigation();
  const run = useLatest(leave);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.data.action.type !== 'GO_BACK' && event.data.action.type !== 'POP') return;
        event.preventDefault();
        run();
      }),
    [navigation, run],
  );
}
