import type { NavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useDoublePressGuard } from '@/components/kit/DoublePressGuard';

/**
 * Wraps the screens of a stack, and guards against a double press when another screen comes to the front. Tabs have no
 * such guard, because a second press on a tab is the way back to its list.
 */
export function GuardedStack({ state, children }: { state: NavigationState; children: ReactNode }) {
  useDoublePressGuard(state.routes[state.index].key);
  return children;
}
