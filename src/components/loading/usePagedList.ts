import { useEffect, useRef, useState } from 'react';
import { lostChangeCount } from '@/core/backend/client';
import { useLatest } from '@/core/useLatest';
import type { LoadState } from './useLoad';

export type PagedList<Row> = {
  rows: Row[];
  state: LoadState;
  /** Changes whenever a first page has been loaded. As the list's `key`, it makes the list start at the top again. */
  start: number;
  /** The rows were edited, and no reload has succeeded since. */
  outdated: boolean;
  /** The first page is loading. */
  loadingFirstPage: boolean;
  /** Loads the first page again. */
  reload: () => Promise<void>;
  /** Reloads after an edit. Shows no failure sheet: it would look as if the edit had failed. */
  reloadAfterEdit: () => Promise<void>;
  /**
   * Reloads when the user returns, if the last reload failed or a change got no reply since the last return. If it fails
   * again, no sheet opens and the rows stay.
   */
  reloadOnReturn: () => Promise<void>;
  /** Loads the next page. */
  next: () => Promise<void>;
};

type Options = {
  /** What `loadPage` depends on, such as a search text. When it changes, the list starts again at the first page. */
  key?: string;
  onFailure?: () => void;
  /** A page with fewer rows is the last one. */
  pageSize?: number;
};

/**
 * Loads a list page by page. `loadPage` resolves to undefined if it fails; `next` then requests the same page again.
 * Replies to older requests are ignored, and so are rows that a new record has moved from one page to the next.
 */
export function usePagedList<Row extends { id: string }>(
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
  const list = useRef({ turn: 0, page: 0, loading: false, ended: false, lostChanges: lostChangeCount() });

  const load = useLatest(async (page: number, reason: 'asked' | 'edited' | 'returned' = 'asked') => {
    const turn = ++list.current.turn;
    list.current.loading = true;
    // Reset before the reply: if this request fails, `next` must ask for the first page, not continue the old list.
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

    const loaded = await loadPage(page).catch(() => undefined);
    if (turn !== list.current.turn) return;

    list.current.loading = false;
    if (!loaded) {
      set((now) => ({ ...now, state: 'failed' }));
      if (reason === 'asked') onFailure?.();
      return;
    }
    list.current.page = page;
    list.current.ended = loaded.length < pageSize;
    set((now) => ({
      ...now,
      state: 'ready',
      ...(page === 1
        ? { rows: loaded, start: now.start + 1, outdated: false }
        : { rows: [...now.rows, ...loaded.filter(({ id }) => !now.rows.some((row) => row.id === id))] }),
    }));
  });

  const [reload] = useState(() => () => load(1));
  const [reloadAfterEdit] = useState(() => () => load(1, 'edited'));
  const [reloadOnReturn] = useState(() => async () => {
    const { page, loading, lostChanges } = list.current;
    list.current.lostChanges = lostChangeCount();
    if (lostChanges !== lostChangeCount() || (!loading && page === 0)) await load(1, 'returned');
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

  return {
    ...shown,
    loadingFirstPage: shown.state === 'loading' && asked === 1,
    reload,
    reloadAfterEdit,
    reloadOnReturn,
    next,
  };
}
