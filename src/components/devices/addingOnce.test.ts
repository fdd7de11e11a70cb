/*
 * Checks that a request without a reply is looked for before the record is sent again. Each
 * attempt runs on fake timers, and the number of calls to `send` shows where a search has replaced
 * a request.
 */
import type { ServiceResult } from '@/core/backend/results';
import { addingOnce } from './addingOnce';

const refused: ServiceResult = { status: 'failed', error: { message: 'Error', code: 400 } };
/**
 * `mayExist` makes `addingOnce` remember the request; `refused` lacks it.
 */
const lost: ServiceResult = { ...refused, unanswered: true, mayExist: true };

/** A record whose name can be changed between the attempts to add it. `stored` are the names in the backend. */
function adding() {
  jest.useFakeTimers();
  const add = addingOnce();
  const stored: string[] = [];
  const send = jest.fn<Promise<ServiceResult>, []>();
  const attempt = async (data: string) => {
    const result = add({ data, isStored: async () => stored.includes(data), send });
    // Without this handler, a rejection while the timers advance would count as unhandled, because
    // `result` is awaited only afterwards.
    result.catch(() => {});
    // Has to outlast the searches, or `result` would never settle.
    await jest.advanceTimersByTimeAsync(20_000);
    return result;
  };
  return { stored, send, attempt };
}

test('a lost request is looked for until it is found, even if a later one was refused or given up', async () => {
  const { stored, send, attempt } = adding();
  send.mockResolvedValueOnce(lost);
  expect(await attempt('Kiler')).toMatchObject({ retryIsSafe: true });
  send.mockResolvedValueOnce(refused);
  expect(await attempt('Kiler')).toBe(refused);
  send.mockRejectedValueOnce(new Error('given up'));
  await expect(attempt('Kiler')).rejects.toThrow('given up');
  stored.push('Kiler');
  expect(await attempt('Kiler')).toMatchObject({ status: 'succeed' });
  expect(send).toHaveBeenCalledTimes(3);
});

test('a record that is stored late isn’t added again, though another request was lost or refused since', async () => {
  const { stored, send, attempt } = adding();
  send.mockResolvedValue(lost);
  await attempt('Kilr');
  await attempt('Kiler');
  // `Kilr` turns up while `Kiler` is being refused. The search that follows finds it, and since
  // its data differs from this attempt's, the result is `storedBefore`. The last attempt matches
  // it and succeeds without a fourth request.
  send.mockImplementation(async () => {
    stored.push('Kilr');
    return refused;
  });
  expect(await attempt('Kiler')).toMatchObject({ storedBefore: true });
  expect(await attempt('Kilr')).toMatchObject({ status: 'succeed' });
  expect(send).toHaveBeenCalledTimes(3);
});
