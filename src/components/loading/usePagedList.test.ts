/*
 * Runs the paged list hook against loaders held in memory, and checks which pages it requests,
 * which rows it ends up with and what state it reports. Awaiting `act` lets the effects and
 * replies of one step settle before the next begins, so the order of the steps matters. Tests
 * about leaving and returning render through `onScreen`, which stands in for the navigation; the
 * others render the hook alone.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { usePagedList } from './usePagedList';

test('after a failed search, scrolling to the end of the old rows requests the first page of that search', async () => {
  const asked: string[] = [];
  const list = renderHook(
    ({ name }: { name: string }) =>
      usePagedList(
        async (page) => {
          asked.push(`${name} ${page}`);
          // The third request is the first one for `ali`. Resolving to undefined is how a loader
          // tells that it failed.
          return asked.length === 3 ? undefined : [{ id: `${name} ${page}` }];
        },
        { key: name, pageSize: 1 },
      ),
    { initialProps: { name: 'all' } },
  );
  await act(async () => {});
  await act(() => list.result.current.next());
  await act(async () => list.rerender({ name: 'ali' }));
  expect(list.result.current).toMatchObject({
    state: 'failed',
    loadingFirstPage: false,
    rows: [{ id: 'all 1' }, { id: 'all 2' }],
  });

  // The rows still belong to `all`, so the list can't continue them: it asks for page 1 of `ali`,
  // not for page 3.
  await act(() => list.result.current.next());
  expect(asked).toEqual(['all 1', 'all 2', 'ali 1', 'ali 1']);
  expect(list.result.current.rows).toEqual([{ id: 'ali 1' }]);
});

// The error is thrown by the call itself, before there is a promise that could reject.
test('a list whose `load` throws before it sends anything has failed', async () => {
  const list = renderHook(() =>
    usePagedList(() => {
      throw new Error('no customer');
    }),
  );
  await act(async () => {});
  expect(list.result.current.state).toBe('failed');
});

const numbered = (length: number) => Array.from({ length }, (_, index) => ({ id: String(index) }));

// Pages hold two rows, and 0 and 1 are shown first. With one new record, page 2 is 1 and 2, which
// adds only row 2. With two, page 2 is 0 and 1 again, so page 3 is needed for 2 and 3. A repeating
// backend is given up at page 3, more than twice the one page shown.
test.each([
  { what: 'one new record moves a row to the next page', added: 1, shown: 3, asked: [1, 2] },
  { what: 'new records move a whole page', added: 2, shown: 4, asked: [1, 2, 3] },
  { what: 'the backend repeats a page', repeats: true, added: 0, shown: 2, asked: [1, 2, 3] },
])('the next page brings new rows, each of them once: $what', async ({ repeats, added, shown, asked }) => {
  const records = numbered(9);
  const load = jest.fn(async (page: number) => {
    const first = repeats ? 0 : (page - 1) * 2;
    return records.slice(first, first + 2);
  });
  const list = renderHook(() => usePagedList(load, { pageSize: 2 }));
  await act(async () => {});
  // Changes the array in place, so that the loader sees the new records while the list knows
  // nothing of them.
  records.unshift(...numbered(added).map(({ id }) => ({ id: `new ${id}` })));
  await act(() => list.result.current.next());
  expect(list.result.current.rows).toEqual(numbered(shown));
  expect(load.mock.calls.flat()).toEqual(asked);
});

test('a reload after an edit keeps all pages, and brings the next one if the user reaches the end meanwhile', async () => {
  let reply: Promise<void> | undefined;
  const load = async (page: number) => {
    await reply;
    return numbered(9).slice((page - 1) * 2, page * 2);
  };
  const list = renderHook(() => usePagedList(load, { pageSize: 2 }));
  await act(async () => {});
  await act(() => list.result.current.next());
  const { start } = list.result.current;

  let letGo = () => {};
  // Holds back the replies from here on. Once let go, the promise stays resolved, so the request
  // for page 3 passes too.
  reply = new Promise((done) => (letGo = done));
  await act(async () => list.result.current.edited());
  // Sends nothing while the reload runs, but leaves a mark that the end was reached. The reload
  // then fetches pages 1 and 2 and goes on to page 3, which makes six rows.
  await act(async () => list.result.current.next());
  await act(async () => letGo());
  expect(list.result.current).toMatchObject({ rows: numbered(6), start, outdated: false });
});

/** Renders a list on a screen that the user can leave and return to. */
function onScreen(load: (page: number) => Promise<{ id: string }[] | undefined>) {
  let focused = true;
  const listeners = new Set<() => void>();
  const screen = {
    isFocused: () => focused,
    // The event name is ignored, so each listener runs on leaving as well as on returning.
    addListener: (_: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const list = renderHook(({ key }: { key: string }) => usePagedList(load, { key, pageSize: 2 }), {
    initialProps: { key: '' },
    wrapper: ({ children }: { children: ReactNode }) =>
      createElement(
        NavigationContext,
        { value: screen as unknown as NavigationProp<ParamListBase> },
        children,
      ),
  });
  const show = (now: boolean) =>
    act(async () => {
      // Set before the listeners run, so that one that asks `isFocused` gets the new answer.
      focused = now;
      listeners.forEach((listener) => listener());
    });
  const comeBack = async () => {
    await show(false);
    await show(true);
  };
  return { list, show, comeBack };
}

test('the end of a list that is reached behind another screen loads nothing after an edit: the first rows would stay old', async () => {
  const { list, show } = onScreen(async () => numbered(2));
  await show(false);
  await act(async () => list.result.current.edited());
  await act(() => list.result.current.next());
  // A next page would have stored the current count of edits with the old first rows, and
  // `outdated` would be false.
  expect(list.result.current.outdated).toBe(true);
});

test('after a change, the first return loads the list again, whatever the user has loaded meanwhile', async () => {
  const load = jest.fn(async () => numbered(2));
  const { list, comeBack } = onScreen(load);
  await act(async () => list.result.current.added());
  await act(async () => list.rerender({ key: 'ali' }));
  // Neither another search nor a reload that the user asks for may use up the extra load that is
  // due on return.
  await act(() => list.result.current.reload());
  await act(() => list.result.current.next());
  load.mockClear();
  await comeBack();
  expect(load).toHaveBeenCalled();
  // Forgets the calls of the first return, so that the last check counts those of the second
  // alone.
  load.mockClear();
  await comeBack();
  expect(load).not.toHaveBeenCalled();
});

test('a request that fails after the user has come back is sent again, once', async () => {
  let fail = () => {};
  // Each call replaces `fail`, which therefore ends the latest request.
  const load = jest.fn(() => new Promise<undefined>((done) => (fail = () => done(undefined))));
  const { list, comeBack } = onScreen(load);
  await comeBack();
  await act(async () => fail());
  expect(load).toHaveBeenCalledTimes(2);
  expect(list.result.current.state).toBe('loading');
  await act(async () => fail());
  expect(load).toHaveBeenCalledTimes(2);
  expect(list.result.current.state).toBe('failed');
});
