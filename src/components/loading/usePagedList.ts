import { useEffect, useRef, useState } from 'react';
import { useInFront } from '@/core/navigation/useInFront';
import { useObservable, type Count } from '@/core/observable';
import { useLatest } from '@/core/useLatest';
import { onAppReturn } from '@/platform/appReturn';
import { newestOnly, type LoadState } from './newestOnly';
import { firstPages, withNextPage, type LoadPage, type Pages } from './pages';
import { noChanges } from './useLoad';

export type PagedList<Row> = {
  rows: Row[];
  state: LoadState;
  /** As the list's `key`, it makes the list start at the top again. A reload after a change keeps its place. */
  start: number;
  /** The rows were edited, and no reload has succeeded since. */
  outdated: boolean;
  loadingFirstPage: boolean;
  /** Loads the first page again, for the user who asks for it. */
  reload: () => Promise<void>;
  /** A row has changed or is gone: the list loads again as soon as it is in front. */
  edited: () => void;
  /** The same for a new record. It is the first row, so the list starts at the top. */
  added: () => void;
  /** Loads the next page. */
  next: () => Promise<void>;
};

export type PagedListOptions = {
  /** What `loadPage` depends on, such as a search text. When it changes, the list starts again at the first page. */
  key?: string;
  /** Increases with each change of the rows, wherever it is made. */
  changes?: Count;
  /** Reports a failure to the user, who has asked for the rows and is still looking at the list. */
  onFailure?: () => void;
  /** A page with fewer rows is the last one. */
  pageSize?: number;
};

type Shown<Row> = Pages<Row> & {
  state: LoadState;
  start: number;
  loadingFirstPage: boolean;
  /** The `content` and `edits` for which the rows were loaded. */
  content: string;
  edits: number;
  /** The rows were loaded right after a change, which a slow backend may store only later. */
  loadsOnReturn: boolean;
};

/**
 * Loads a list page by page, but only while the user looks at it: again when they return after a change, and once more at
 * the next return. A load that has failed is repeated when they return.
 */
export function usePagedList<Row extends { id: string }>(
  loadPage: LoadPage<Row>,
  { key = '', changes = noChanges, onFailure, pageSize = 20 }: PagedListOptions = {},
): PagedList<Row> {
  const inFront = useInFront();
  const [own, setOwn] = useState({ edited: 0, added: 0 });
  const edits = useObservable(changes) + own.edited + own.added;
  const content = `${own.added} ${key}`;

  const [shown, set] = useState<Shown<Row>>({
    rows: [],
    count: 0,
    ended: false,
    state: 'loading',
    start: 0,
    loadingFirstPage: true,
    content,
    // With 0, a new list also loads once more on return after any earlier change: the user may have opened it to look for
    // a record that the backend stores late.
    edits: 0,
    loadsOnReturn: false,
  });
  const [requests] = useState(newestOnly<Pick<Shown<Row>, 'content' | 'edits'>>);
  /** Set while the user waits for the next page. */
  const atEnd = useRef(false);
  const report = useLatest(() => {
    if (inFront) onFailure?.();
  });

  /** Loads the first page, all pages that are shown, or the next one. `asked` if the user has asked for these rows. */
  const load = useLatest(async (part: 'top' | 'shown' | 'next', asked: boolean) => {
    set((now) => ({ ...now, state: 'loading', loadingFirstPage: part !== 'next' }));

    const stays = part !== 'top' && shown.count > 0 && shown.content === content;
    const outcome = await requests.send({ content, edits }, async () => {
      const first =
        part === 'next' && stays ? shown : await firstPages(loadPage, stays ? shown.count : 1, pageSize);
      // A list that stays reports its end only once, which may have been during the reload.
      const goesOn = first && stays && atEnd.current && !first.ended;
      const pages = goesOn ? await withNextPage(loadPage, first, pageSize) : first;
      return { pages, failed: !pages };
    });
    if (!outcome) return;

    const { pages } = outcome;
    if (pages) {
      atEnd.current = false;
      set((now) => ({
        ...pages,
        state: 'ready',
        start: stays ? now.start : now.start + 1,
        loadingFirstPage: false,
        content,
        edits,
        loadsOnReturn: now.edits !== edits || (asked && now.loadsOnReturn),
      }));
    } else {
      // Without a message, the rows of another search would pass for the result of this one.
      set((now) => ({
        ...now,
        state: 'failed',
        loadingFirstPage: false,
        rows: asked || now.content === content ? now.rows : [],
      }));
      if (asked) report();
    }
  });

  const outdated = shown.edits !== edits;
  const reload = useLatest(() => load('top', true));
  const next = useLatest(async () => {
    atEnd.current = true;
    // Outdated rows only load again when the list is in front, and the next page with them.
    if (requests.newest()?.state !== 'loading' && !outdated && !(shown.ended && shown.content === content))
      await load('next', true);
  });

  /** Loads what the user hasn't got yet: another search, a change, or rows that failed to load. */
  const catchUp = useLatest(() => {
    const newest = requests.newest();
    const otherContent = newest?.purpose.content !== content;
    const edited = !!newest && newest.purpose.edits !== edits;
    const missed = newest?.state === 'failed' || (newest?.state === 'ready' && shown.loadsOnReturn);
    // After an edit, the message of a failed load would look as if the edit had failed.
    if (otherContent || edited || missed) load('shown', otherContent && !edited);
    else newest.returned = true;
  });
  useEffect(() => {
    if (!inFront) return;
    catchUp();
    return onAppReturn(catchUp);
  }, [inFront, content, edits, catchUp]);

  useEffect(() => requests.close, [requests]);

  return {
    ...shown,
    outdated,
    reload,
    edited: () => setOwn((now) => ({ ...now, edited: now.edited + 1 })),
    added: () => setOwn((now) => ({ ...now, added: now.added + 1 })),
    next,
  };
}
