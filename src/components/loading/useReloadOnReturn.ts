import { useEffect } from 'react';
import { useInFront } from '@/core/navigation/useInFront';
import { useReturn } from '@/core/navigation/useReturn';
import { useLatest } from '@/core/useLatest';
import { onAppReturn } from '@/platform/appReturn';
import type { Load } from './useLoad';

/**
 * Keeps data current: loads it again when the user returns to the screen. When they return to the application, perhaps to
 * where there is reception again, only a failed load is repeated.
 */
export function useReloadOnReturn({ state, reloadOnReturn }: Load<unknown>) {
  useReturn(reloadOnReturn);
  const inFront = useInFront();
  const repeat = useLatest(() => {
    if (state !== 'ready') void reloadOnReturn();
  });
  useEffect(() => {
    if (inFront) return onAppReturn(repeat);
  }, [inFront, repeat]);
}
