/*
 * Runs `creatingOnce` against mocks whose replies are lost, refused or withheld, and checks what
 * is sent, searched and returned. `creating` wraps a single `createOnce`, so successive calls of
 * `attempt` with one key share what it remembers. A test scripts the next reply, awaits an
 * attempt, then changes `stored` or a mock before the next one. Fake timers let the waiting inside
 * an attempt pass at once.
 */
import { creatingOnce } from './creatingOnce';
import type { ServiceFailure, ServiceResult } from './results';

const refused: ServiceFailure = { status: 'failed', error: { message: 'Error', code: 400 } };
const gone: ServiceFailure = { ...refused, error: { message: 'Error', code: 404 } };
const lost: ServiceFailure = { ...refused, unanswered: 'creation' };
const done = (data: string): ServiceResult<string> => ({ status: 'succeed', data });

/** A record whose name can be changed between the attempts to create it. `stored` are the names in the backend. */
function creating() {
  jest.useFakeTimers();
  const createOnce = creatingOnce();
  const stored: string[] = [];
  const send = jest.fn<Promise<ServiceResult<string>>, [string]>();
  const update = jest.fn(async (found: string, name: string) => done(`${found} → ${name}`));
  const search = jest.fn(async (name: string): Promise<string[] | undefined> =>
    stored.filter((each) => each.startsWith(name)),
  );
  const attempt = async (name: string) => {
    const result = createOnce('record', {
      content: name,
      send: () => send(name),
      // The name serves as both id and content, so a result such as "Kilr → Kiler" shows which
      // record was updated. `?.` passes on undefined, which means no answer, while an empty list
      // means no record.
      search: async () => (await search(name))?.map((found) => ({ id: found, content: found })),
      onFound: ({ id }) => update(id, name),
    });
    // Handles a rejection that arrives while the clock advances, before anyone awaits `result`.
    // The caller still gets it from the returned promise.
    result.catch(() => {});
    await jest.advanceTimersByTimeAsync(60_000);
    return result;
  };
  return { stored, send, update, search, attempt };
}

test.each([
  ['all of it needs no update', 'Kiler', 'Kiler'],
  ['a part of it is completed', 'Kiler (1/2)', 'Kiler (1/2) → Kiler'],
])('a record whose reply got lost is found at once, and %s', async (_, found, result) => {
  const { stored, send, attempt } = creating();
  send.mockImplementationOnce(async () => {
    setTimeout(() => stored.push(found), 3000);
    return lost;
  });
  expect(await attempt('Kiler')).toEqual(done(result));
  expect(send).toHaveBeenCalledTimes(1);
});

test('a lost request is looked for until it is found, even if a later one was refused or given up', async () => {
  const { stored, send, attempt } = creating();
  send.mockResolvedValueOnce(lost);
  expect(await attempt('Kiler')).toMatchObject({ unanswered: 'safeCreation' });
  send.mockResolvedValueOnce(refused);
  // The searches before and after this request find nothing, so the refusal itself is returned,
  // and "Kiler" stays among the lost requests.
  expect(await attempt('Kiler')).toBe(refused);
  send.mockRejectedValueOnce(new Error('given up'));
  await expect(attempt('Kiler')).rejects.toThrow('given up');
  stored.push('Kiler');
  expect(await attempt('Kiler')).toEqual(done('Kiler'));
  expect(send).toHaveBeenCalledTimes(3);
});

test('of several lost requests, the one that is stored late is updated instead of sent again', async () => {
  const { stored, send, attempt } = creating();
  send.mockResolvedValue(lost);
  await attempt('Kilr');
  await attempt('Kiler');
  // The search before this request finds nothing; the one after it finds "Kilr". The empty answer
  // for "Kiler" doesn't count as disagreement, so the content is known to differ and `update`
  // runs.
  send.mockImplementation(async () => {
    stored.push('Kilr');
    return refused;
  });
  expect(await attempt('Kiler')).toEqual(done('Kilr → Kiler'));
  expect(send).toHaveBeenCalledTimes(3);
});

test.each([
  ['the first of them', 'Kiler', undefined],
  ['the newer one', 'Depo', undefined],
  ['the first of them if the search for the newer one fails', 'Kiler', 'Depo'],
])(
  'a record that either of two lost requests may have created doesn’t pass for %s',
  async (_, last, unread) => {
    jest.useFakeTimers();
    const createOnce = creatingOnce();
    let stored = false;
    const attempt = async (content: string) => {
      const result = createOnce('record', {
        content,
        send: async () => lost,
        // Both searches claim record 1, each with its own content. As they disagree, or one gives
        // no answer, `onFound` gets the record without content and returns `refused`. Had either
        // content been believed, the attempt for it would have succeeded.
        search: async () => (!stored ? [] : content === unread ? undefined : [{ id: '1', content }]),
        onFound: async (found) => (found.content === content ? done('1') : refused),
      });
      await jest.advanceTimersByTimeAsync(20_000);
      return result;
    };
    await attempt('Kiler');
    await attempt('Depo');
    stored = true;
    expect(await attempt(last)).toBe(refused);
  },
);

test('nothing is sent again while the backend answers no search, however many there are', async () => {
  const { send, search, attempt } = creating();
  // This message tells a reply to `send` from the failure that is returned without sending, which
  // says "Error".
  send.mockResolvedValue({ ...lost, error: { message: 'Olmaz', code: 500 } });
  await attempt('Kilr');
  await attempt('Kiler');
  // Two searches of this length would take too long one after the other.
  search.mockImplementation(() => new Promise((found) => setTimeout(found, 6000, [])));
  await attempt('Kiler');
  expect(send).toHaveBeenCalledTimes(3);

  // `mockReset` also forgets earlier calls, so the list below covers this attempt alone: "Kiler"
  // was lost twice but is searched for once.
  search.mockReset().mockResolvedValue(undefined);
  expect(await attempt('Kiler')).toMatchObject({ error: { message: 'Error' }, unanswered: 'safeCreation' });
  expect(send).toHaveBeenCalledTimes(3);
  // On a slow network, a search for each attempt would take too long.
  expect(search.mock.calls).toEqual([['Kilr'], ['Kiler']]);
});

test('a created record is updated, and created again only if the backend has deleted it', async () => {
  const { send, update, attempt } = creating();
  send.mockImplementation(async (name) => done(name));
  await attempt('Kiler');
  // A 404 that is marked as unanswered doesn't prove the deletion, so the next attempt still
  // updates "Kiler".
  update.mockResolvedValueOnce({ ...gone, unanswered: 'change' });
  expect(await attempt('Depo')).toMatchObject({ unanswered: 'safeCreation' });
  expect(await attempt('Depo')).toEqual(done('Kiler → Depo'));
  update.mockResolvedValueOnce(gone);
  expect(await attempt('Depo')).toEqual(done('Depo'));
  expect(send.mock.calls).toEqual([['Kiler'], ['Depo']]);
});
