import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/core/useLatest';
import type { LoadState } from './useLoad';

export type PagedList<Row> = {
  rows: Row[];
  state: LoadState;
  /** Which first page the rows begin with: who shows them goes back to the top when it changes. */
  start: number;
  /** The rows were changed since, and haven't been loaded again. */
  outdated: boolean;
  /** The first page is on its way. */
  starting: boolean;
  /** From the first page. */
  reload: () => Promise<void>;
  /** Reloads after an edit. Shows no failure sheet: it would look as if the edit had failed. */
  renew: () => Promise<void>;
  /** Reloads for a user who comes back, if the last try failed. If this one fails too, the rows stay and no sheet shows. */
  revisit: () => Promise<void>;
  /** The page after the last one that came. */
  next: () => Promise<void>;
};

type Options = {
  /** What the rows depend on, as a text: the list starts anew when it changes. */
  key?: string;
  onFailure?: () => void;
  /** A page with fewer rows is the last one. */
  pageSize?: number;
};

/**
 * A list that comes page by page, one at a time. `loadPage` gives nothing when it fails; the page is then asked for
 * again the next time. An answer to an older question is dropped.
 */
export function usePagedList<Row>(
  loadPage: (page: number) => Promise<Row[] | undefined>,
  { key = '', onFailure, pageSize = 20 }: Options = {},
): PagedList<Row> {
  const [{ asked, ...shown }, set] = useState({
    rows: [] as Row[],
    state: 'loading' as LoadState,
    start: 0,
    asked: 1,
    outdated: false,
  });
  const list = useRef({ turn: 0, page: 0, loading: false, ended: false });

  const load = useLatest(async (page: number, reason: 'asked' | 'edited' | 'returned' = 'asked') => {
    const turn = ++list.current.turn;
    list.current.loading = true;
    // Whatever the old list had reached: after a first page that failed, the first page is the next one.
    if (page === 1) {
      list.current.page = 0;
      list.current.ended = false;
    }
    set((now) => ({
      ...now,
      state: 'loading',
      asked: page,
      outdated: now.outdated || reason === 'edited',
    }));

    const came = await loadPage(page).catch(() => undefined);
    if (turn !== list.current.turn) return;

    list.current.loading = false;
    if (!came) {
      set((now) => ({ ...now, state: 'failed' }));
      if (reason === 'asked') onFailure?.();
      return;
    }
    list.current.page = page;
    list.current.ended = came.length < pageSize;
    set((now) => ({
      ...now,
      state: 'ready',
      ...(page === 1
        ? { rows: came, start: now.start + 1, outdated: false }
        : { rows: [...now.rows, ...came] }),
    }));
  });

  const [reload] = useState(() => () => load(1));
  const [renew] = useState(() => () => load(1, 'edited'));
  const [revisit] = useState(() => async () => {
    const { page, loading } = list.current;
    if (!loading && page === 0) await load(1, 'returned');
  });
  const [next] = useState(() => async () => {
    const { page, loading, ended } = list.current;
    if (!loading && !ended) await load(page + 1);
  });

  useEffect(() => {
    const current = list.current;
    reload();
    return () => void current.turn++;
  }, [reload, key]);

  return { ...shown, starting: shown.state === 'loading' && asked === 1, reload, renew, revisit, next };
}
