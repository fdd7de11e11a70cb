import { useEffect } from 'react';
import { useInFront } from '@/core/navigation/useInFront';
import { useReturn } from '@/core/navigation/useReturn';
import { onAppReturn } from '@/platform/appReturn';
import type { Load } from './useLoad';

/**
 * Keeps data current: loads it again when the user returns to the screen, and after its `changes`. When they return to the
 * application, perhaps to where there is reception again, only a failed load is repeated.
 */
export function useReloadOnReturn({ changes, refresh, repeatFailed }: Load<unknown>) {
  useReturn(refresh);
  const inFront = useInFront();
  useEffect(() => {
    if (!inFront) return;
    const stops = [changes.subscribe(refresh), onAppReturn(repeatFailed)];
    return () => stops.forEach((stop) => stop());
  }, [inFront, changes, refresh, repeatFailed]);
}
