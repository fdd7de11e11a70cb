import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/core/useLatest';

export type LoadState = 'loading' | 'ready' | 'failed';
export type Load<Data> = { data: Data | undefined; state: LoadState; reload: () => Promise<void> };

/**
 * Loads when the screen opens and whenever `key` changes. `load` gives nothing when it fails. The newest request wins,
 * and a reply that comes after the screen has closed is dropped; `load` can ask whether its own is still wanted.
 */
export function useLoad<Data>(
  load: (wanted: () => boolean) => Promise<Data | undefined>,
  key = '',
): Load<Data> {
  const [{ data, state }, set] = useState<{ data?: Data; state: LoadState }>({ state: 'loading' });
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
    reload();
    return () => void current.newest++;
  }, [reload, key]);

  return { data, state, reload };
}
