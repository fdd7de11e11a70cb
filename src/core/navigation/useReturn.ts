import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatest } from '@/core/useLatest';

/**
 * Runs each time the user comes back to the screen, not when it first opens. A ticket's tabs all open behind the first
 * one: there it also runs when the user first sees the tab.
 */
export function useReturn(onReturn: () => void) {
  const navigation = useNavigation();
  const run = useLatest(onReturn);

  useEffect(() => {
    let left = !navigation.isFocused();
    const stops = [
      navigation.addListener('blur', () => void (left = true)),
      navigation.addListener('focus', () => {
        if (left) run();
        left = false;
      }),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation, run]);
}
