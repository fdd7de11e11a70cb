import { useEffect, useRef, useState } from 'react';
import { changeCount } from '@/core/backend/client';
import { useLatest } from '@/core/useLatest';

export type LoadState = 'loading' | 'ready' | 'failed';
export type Load<Data> = {
  data: Data | undefined;
  state: LoadState;
  reload: () => Promise<void>;
  /** Reloads for a user who comes back. If that fails, the data stays, unless it may have been changed meanwhile. */
  revisit: () => Promise<void>;
};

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
  // `changes` is the `changeCount` at which `data` was asked for, unless a failure has taken its place since.
  const requests = useRef<{ newest: number; changes?: number }>({ newest: 0 });

  const run = useLatest(async (returned: boolean) => {
    const current = requests.current;
    const turn = ++current.newest;
    const wanted = () => turn === current.newest;
    const changes = changeCount();
    set((now) => ({ ...now, state: 'loading' }));
    const next = await load(wanted).catch(() => undefined);
    if (!wanted()) return;

    if (next !== undefined) {
      current.changes = changes;
      set({ data: next, state: 'ready' });
    } else if (returned && current.changes === changeCount()) {
      set((now) => ({ ...now, state: 'ready' }));
    } else {
      current.changes = undefined;
      set((now) => ({ ...now, state: 'failed' }));
    }
  });
  const [reload] = useState(() => () => run(false));
  const [revisit] = useState(() => () => run(true));

  useEffect(() => {
    const current = requests.current;
    if (!isHeld) reload();
    return () => void current.newest++;
  }, [reload, key, isHeld]);

  return { data, state, reload, revisit };
}
