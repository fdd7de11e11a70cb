import type { NavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useDoublePressGuard } from '@/components/kit/DoublePressGuard';

/** Stands around the screens of a navigator, and guards against a double press when another one comes to the front. */
export function GuardedNavigator({ state, children }: { state: NavigationState; children: ReactNode }) {
  useDoublePressGuard(state.routes[state.index].key);
  return children;
}
