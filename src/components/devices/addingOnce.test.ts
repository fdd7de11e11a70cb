import type { ServiceResult } from '@/core/backend/results';
import { addingOnce } from './addingOnce';

const refused: ServiceResult = { status: 'failed', error: { message: 'Error', code: 400 } };
const lost: ServiceResult = { ...refused, unanswered: true, mayExist: true };

test('a lost request is looked for until it is found, even if a later one was refused or given up', async () => {
  jest.useFakeTimers();
  const add = addingOnce();
  let isThere = false;
  const send = jest.fn<Promise<ServiceResult>, []>();
  const attempt = async () => {
    const result = add({ key: '77', data: 'Kiler', isStored: async () => isThere, send });
    result.catch(() => {});
    await jest.advanceTimersByTimeAsync(20_000);
    return result;
  };

  send.mockResolvedValueOnce(lost);
  expect(await attempt()).toMatchObject({ retryLooksFirst: true });
  send.mockResolvedValueOnce(refused);
  expect(await attempt()).toBe(refused);
  send.mockRejectedValueOnce(new Error('given up'));
  await expect(attempt()).rejects.toThrow('given up');
  isThere = true;
  expect(await attempt()).toMatchObject({ status: 'succeed' });
  expect(send).toHaveBeenCalledTimes(3);
});
