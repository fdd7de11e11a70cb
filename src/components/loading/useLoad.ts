import { useEffect, useRef, useState } from 'react';
import type { ServiceFailure, ServiceResult } from '@/core/backend/results';
import { observable, type Count } from '@/core/observable';
import { reportingFaults } from '@/core/reporting/faults';
import { useLatest } from '@/core/useLatest';
import { newestOnly, type LoadState } from './newestOnly';

export type Load<Data> = {
  data: Data | undefined;
  state: LoadState;
  /** The data is loading again, and may have been changed since it was loaded. */
  outdated: boolean;
  /** Loads the data again for the user who asks for it. */
  reload: () => Promise<void>;
  /**
   * The same, unasked. Keeps a running request if nothing has changed since it began, and after a failure the old data,
   * if that is still current.
   */
  refresh: () => void;
  /** Loads the data again if that has failed. The page stays as the failure has left it until the data is there. */
  repeatFailed: () => void;
  changes: Count;
};

/** Passes a request through, and remembers its failure for `onFailure` and `refresh`. */
export type Watch = <Result extends ServiceResult>(request: Promise<Result>) => Promise<Result>;

type Options<Data> = {
  /** Loads again when this changes. */
  key?: unknown;
  /** Data that is there already: it is shown without a request, until a reload. */
  held?: Data;
  /** Increases with each change of the data, wherever it is made. `useReloadOnReturn` then loads it again. */
  changes?: Count;
  onLoaded?: (data: Data) => void;
  /**
   * Reports a failure to the user, unless the data was only refreshed. Gets the failure of a watched request; there is
   * none if the request succeeded but lacked the data.
   */
  onFailure?: (failure?: ServiceFailure) => void;
};

export const noChanges = observable(0);

/**
 * Loads when the screen opens. `load` resolves to undefined if it fails. Replies to older requests are ignored, and so
 * are all replies after the screen has closed.
 */
export function useLoad<Data>(
  load: (watch: Watch) => Promise<Data | undefined>,
  { key = '', held, changes = noChanges, onLoaded, onFailure }: Options<Data> = {},
): Load<Data> {
  const isHeld = held !== undefined;
  const [{ data, state, outdated }, set] = useState<{ data?: Data; state: LoadState; outdated: boolean }>({
    data: held,
    state: isHeld ? 'ready' : 'loading',
    outdated: false,
  });
  const [requests] = useState(newestOnly<number>);
  /** The count of changes when `data` was requested, or undefined after a failure has replaced the data. */
  const loaded = useRef<number>(undefined);

  const showLoading = () =>
    set((now) => ({ ...now, state: 'loading', outdated: loaded.current !== changes.get() }));

  const run = useLatest(async (asked: boolean) => {
    const count = changes.get();
    const outcome = await requests.send(count, async () => {
      let failure: ServiceFailure | undefined;
      const next = await reportingFaults(() =>
        load(async (request) => {
          const result = await request;
          if (result.status === 'failed') failure ??= result;
          return result;
        }),
      );
      return { next, failure, failed: next === undefined || failure !== undefined };
    });
    if (!outcome) return;

    const { next, failure, failed } = outcome;
    if (failed && !asked && loaded.current === changes.get()) {
      set((now) => ({ ...now, state: 'ready' }));
    } else if (next !== undefined) {
      loaded.current = count;
      set({ data: next, state: 'ready', outdated: false });
      onLoaded?.(next);
    } else {
      loaded.current = undefined;
      set((now) => ({ ...now, state: 'failed' }));
      if (asked) onFailure?.(failure);
    }
  });
  const reload = useLatest(() => {
    showLoading();
    return run(true);
  });
  const refresh = useLatest(() => {
    showLoading();
    const newest = requests.newest();
    // If each return began a new request, a user who comes and goes would never see the data of a slow backend.
    if (newest?.state === 'loading' && newest.purpose === changes.get()) newest.returned = true;
    else void run(false);
  });
  const repeatFailed = useLatest(() => {
    const newest = requests.newest();
    if (newest?.state === 'loading') newest.returned = true;
    else if (newest?.state === 'failed') void run(false);
  });

  useEffect(() => {
    if (!isHeld) void reload();
    return requests.close;
  }, [reload, requests, key, isHeld]);

  return { data, state, outdated, reload, refresh, repeatFailed, changes };
}
