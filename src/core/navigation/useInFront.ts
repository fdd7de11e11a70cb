import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether the user sees the screen. In a sheet it is always true: sheets are drawn outside of the screens. */
export function useInFront() {
  const screen = useContext(NavigationContext);
  return useSyncExternalStore(
    (changed) => {
      const stops = (['focus', 'blur'] as const).map((event) => screen?.addListener(event, changed));
      return () => stops.forEach((stop) => stop?.());
    },
    () => screen?.isFocused() ?? true,
  );
}
