/*
 * Holds the navigation reference shared by the whole application, and replaces the whole root
 * history with one route once the container is ready.
 */
import { createNavigationContainerRef } from '@react-navigation/native';
import type { AnyRoute } from './routes';
import type { ParamsArgument } from './screen';

/** The navigation for code that stands outside any screen. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

export function resetTo<Name extends AnyRoute>(name: Name, ...[params]: ParamsArgument<Name>) {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: 0, routes: [{ name, params }] });
}
