/*
 * Checks, with an action whose end the test controls, that useAction runs one call at a time and
 * recovers after a failure.
 */
import { act, renderHook } from '@testing-library/react-native';
import { toastTitle } from './toast';
import { useAction } from './useAction';

test('a press is ignored while an action runs; an exception is shown, and the next press counts', async () => {
  const ends: ((error?: Error) => void)[] = [];
  const send = jest.fn(
    (_: string) =>
      new Promise<void>((resolve, reject) => ends.push((error) => (error ? reject(error) : resolve()))),
  );
  const { result } = renderHook(() => useAction(send));

  // Both calls come before a redraw, so busy is still false for the second; only the guard's own
  // variable can stop it.
  act(() => {
    result.current.run('first');
    result.current.run('second');
  });
  expect(result.current.busy).toBe(true);

  await act(async () => ends[0](new Error('no connection')));
  expect(result.current.busy).toBe(false);
  expect(toastTitle.get()).toBe('Operation failed');

  act(() => void result.current.run('third'));
  expect(send.mock.calls).toEqual([['first'], ['third']]);
});
