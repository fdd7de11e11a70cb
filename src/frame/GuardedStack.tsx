import type { NavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useDoublePressGuard } from '@/components/kit/DoublePressGuard';

/**
 * Stands around the screens of a stack, and guards against a double press when another one comes to the front. Tabs do
 * without it: a second press on a tab leads back to its list.
 */
export function GuardedStack({ state, children }: { state: NavigationState; children: ReactNode }) {
  useDoublePressGuard(state.routes[state.index].key);
  return children;
}
