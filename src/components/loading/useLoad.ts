import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/core/useLatest';

export type LoadState = 'loading' | 'ready' | 'failed';
export type Load<Data> = { data: Data | undefined; state: LoadState; reload: () => Promise<void> };

/**
 * Loads when the screen opens and whenever `key` changes. `load` gives nothing when it fails. The newest request wins,
 * and a reply that comes after the screen has closed is dropped; `load` can ask whether its own is still wanted.
 * What is `held` already is shown as it is, until somebody asks for a reload.
 */
export function useLoad<Data>(
  load: (wanted: () => boolean) => Promise<Data | undefined>,
  key: unknown = '',
  held?: Data,
): Load<Data> {
  const isHeld = held !== undefined;
  const [{ data, state }, set] = useState<{ data?: Data; state: LoadState }>({
    data: held,
    state: isHeld ? 'ready' : 'loading',
  });
  const requests = useRef({ newest: 0 });

  const reload = useLatest(async () => {
    const turn = ++requests.current.newest;
    const wanted = () => turn === requests.current.newest;
    set((now) => ({ ...now, state: 'loading' }));
    const next = await load(wanted).catch(() => undefined);
    if (wanted())
      set((now) => (next === undefined ? { ...now, state: 'failed' } : { data: next, state: 'ready' }));
  });

  useEffect(() => {
    const current = requests.current;
    if (!isHeld) reload();
    return () => void current.newest++;
  }, [reload, key, isHeld]);

  return { data, state, reload };
}
