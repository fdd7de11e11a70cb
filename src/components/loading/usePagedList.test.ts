import { act, renderHook } from '@testing-library/react-native';
import { usePagedList } from './usePagedList';

test('after a failed search, scrolling to the end of the old rows requests the first page of that search', async () => {
  const asked: string[] = [];
  const list = renderHook(
    ({ name }: { name: string }) =>
      usePagedList(
        async (page) => {
          asked.push(`${name} ${page}`);
          return asked.length === 3 ? undefined : [{ id: `${name} ${page}` }];
        },
        { key: name, pageSize: 1 },
      ),
    { initialProps: { name: 'all' } },
  );
  await act(async () => {});
  await act(() => list.result.current.next());
  await act(async () => list.rerender({ name: 'ali' }));
  expect(list.result.current).toMatchObject({ state: 'failed', rows: [{ id: 'all 1' }, { id: 'all 2' }] });

  await act(() => list.result.current.next());
  expect(asked).toEqual(['all 1', 'all 2', 'ali 1', 'ali 1']);
  expect(list.result.current.rows).toEqual([{ id: 'ali 1' }]);
});

test('a record that a new one has moved to the next page appears once', async () => {
  const records = ['c', 'b', 'a'].map((id) => ({ id }));
  const load = async (page: number) => records.slice((page - 1) * 2, page * 2);
  const list = renderHook(() => usePagedList(load, { pageSize: 2 }));
  await act(async () => {});
  records.unshift({ id: 'new' });
  await act(() => list.result.current.next());
  expect(list.result.current.rows.map(({ id }) => id)).toEqual(['c', 'b', 'a']);
});
