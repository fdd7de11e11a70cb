import { useEffect, useRef, useState } from 'react';
import { recordChanges } from '@/core/backend/client';
import type { ServiceFailure, ServiceResult } from '@/core/backend/results';
import type { Observable } from '@/core/observable';
import { useLatest } from '@/core/useLatest';

export type LoadState = 'loading' | 'ready' | 'failed';
export type Load<Data> = {
  data: Data | undefined;
  state: LoadState;
  /** The data is loading again, and may have been changed since it was loaded. */
  outdated: boolean;
  reload: () => Promise<void>;
  /**
   * Reloads when the user returns, unless the data is still loading and nothing was changed since. If that or a watched
   * request fails, the old data stays, unless it may have been changed meanwhile.
   */
  reloadOnReturn: () => Promise<void>;
};

/** Passes a request through, and remembers its failure for `onFailure` and `reloadOnReturn`. */
export type Watch = <Result extends ServiceResult>(request: Promise<Result>) => Promise<Result>;

type Options<Data> = {
  /** Loads again when this changes. */
  key?: unknown;
  /** Data that is there already: it is shown without a request, until a reload. */
  held?: Data;
  /** Increases with every change after which the data may be stale: by default, with every change of any record. */
  changes?: Observable<number>;
  onLoaded?: (data: Data) => void;
  /** Gets the failure of a watched request. There is none if the request succeeded but lacked the data. */
  onFailure?: (failure?: ServiceFailure) => void;
};

/**
 * Loads when the screen opens. `load` resolves to undefined if it fails. Replies to older requests are ignored, and so
 * are all replies after the screen has closed.
 */
export function useLoad<Data>(
  load: (watch: Watch) => Promise<Data | undefined>,
  { key = '', held, changes = recordChanges, onLoaded, onFailure }: Options<Data> = {},
): Load<Data> {
  const isHeld = held !== undefined;
  const [{ data, state, outdated }, set] = useState<{ data?: Data; state: LoadState; outdated: boolean }>({
    data: held,
    state: isHeld ? 'ready' : 'loading',
    outdated: false,
  });
  // `loaded` is the count of changes when `data` was requested, or undefined after a failure has replaced the data.
  // `loading` is the same for the newest request, until its reply comes.
  // `again` is set if the user returned during that request.
  const requests = useRef<{ newest: number; loaded?: number; loading?: number; again?: boolean }>({
    newest: 0,
  });

  const run = useLatest(async (returned: boolean) => {
    const current = requests.current;
    const count = changes.get();
    // If each return began a new request, a user who comes and goes would never see the data of a slow backend.
    if (returned && current.loading === count) {
      current.again = true;
      return;
    }
    const turn = ++current.newest;
    current.loading = count;
    current.again = false;
    set((now) => ({ ...now, state: 'loading', outdated: current.loaded !== count }));
    const attempt = async () => {
      let failure: ServiceFailure | undefined;
      const next = await load(async (request) => {
        const result = await request;
        if (result.status === 'failed') failure ??= result;
        return result;
      }).catch(() => undefined);
      return { next, failure, incomplete: next === undefined || failure !== undefined };
    };
    let outcome = await attempt();
    // The request may have begun without reception, which the user had again when they returned.
    if (outcome.incomplete && current.again && turn === current.newest) outcome = await attempt();
    if (turn !== current.newest) return;
    current.loading = undefined;

    const { next, failure, incomplete } = outcome;
    if (incomplete && returned && current.loaded === changes.get()) {
      set((now) => ({ ...now, state: 'ready' }));
    } else if (next !== undefined) {
      current.loaded = count;
      set({ data: next, state: 'ready', outdated: false });
      onLoaded?.(next);
    } else {
      current.loaded = undefined;
      set((now) => ({ ...now, state: 'failed' }));
      onFailure?.(failure);
    }
  });
  const [reload] = useState(() => () => run(false));
  const [reloadOnReturn] = useState(() => () => run(true));

  useEffect(() => {
    const current = requests.current;
    if (!isHeld) reload();
    return () => {
      current.newest++;
      current.loading = undefined;
    };
  }, [reload, key, isHeld]);

  return { data, state, outdated, reload, reloadOnReturn };
}
