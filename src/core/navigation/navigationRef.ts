import { createNavigationContainerRef } from '@react-navigation/native';

/** The navigation for code that stands outside any screen. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

export function resetTo(name: string, params?: object) {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: 0, routes: [{ name, params }] });
}
