import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * Runs each time the user comes back to the screen, not when it first opens. A ticket's tabs all open behind the first
 * one: there it also runs when the user first sees the tab.
 */
export function useReturn(run: () => void) {
  const navigation = useNavigation();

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
