/*
 * Runs the backend functions against a stubbed fetch, with the real client, session store and
 * result handling in between. The tests cover three things: how a reply becomes a result, what
 * happens to requests when their session ends, and which body a query sends. They share the answer
 * mock and the global SessionStore, so beforeEach restores a plain success reply and a signed-in
 * user before each test.
 */
import { ErrorReporter } from '@/core/reporting/reporter';
import { endSession } from '@/core/session/endSession';
import { SessionStore } from '@/core/session/session';
import { _getNewToken } from './auth';
import { renewTokensWith } from './client';
import { _addCustomerWithSubscription, _deleteCustomer, _getCustomersFromQuery } from './customers';
import { _addConfirmedDevice, type CreateDeviceBody } from './devices';
import { _setNewDocument } from './documents';
import { timeouts } from './exchange';
import { _getExtensionPackages, _getPackageInformations, _getSubscriptions } from './packages';
import { _quilloEncrypt } from './panelCipher';
import { _getCustomerPremises, _getPremiseAreas } from './premises';
import { query } from './query';
import { failureText } from './results';
import { _getDeviceHardwareSignals, _getPremiseSignals } from './signals';
import { _getTickets } from './tickets';

// Jest lifts these mocks above the imports, so the modules under test load with them. This storage
// is always empty and forgets what is written.
jest.mock('@/platform/storage', () => ({
  storage: { get: async () => null, set: async () => {}, remove: async () => {} },
}));
jest.mock('@/core/splash', () => ({ showSplash: () => {} }));
jest.mock('@/core/toast', () => ({ showToast: () => () => {} }));

// Without this the client has no renewal function, and the tests with a 401 would fail on calling
// undefined.
renewTokensWith(_getNewToken);

/**
 * Stands in for fetch: the first argument of a call is the URL, the second holds the options with
 * the body.
 */
const answer = jest.fn();
/**
 * The body of the latest request. It throws for a request without a body.
 */
const sent = () => JSON.parse(answer.mock.lastCall[1].body);

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Builds a new Response per call, since the body of a Response can be read just once.
  answer.mockReset().mockImplementation(async () => new Response('{"success":true}'));
  global.fetch = answer;
  // Tests below end the session or change the user. The language TR makes the Turkish text,
  // "Olmaz", the expected message.
  SessionStore.setUser({ token: 't', language: 'TR' });
});

// Restores the clock even if the timeout test fails. A later test waits for setImmediate, which
// would never fire under fake timers.
afterEach(() => jest.useRealTimers());

const message = { tr: 'Olmaz', en: 'No' };
const body = (content: object, status = 200) => new Response(JSON.stringify(content), { status });

describe('the result of a request', () => {
  // Each row has a name, a function that makes the reply and the part of the result to check. The
  // proxy page arrives with status 200, yet it isn't JSON, so the client treats it as no reply and
  // the result is marked unanswered. An error without a Turkish text falls back to "Error".
  test.each([
    ['a reply without the flag', () => body({ data: { a: 1 } }), { status: 'succeed', data: { a: 1 } }],
    ['a reply without a body', () => new Response(null, { status: 204 }), { status: 'succeed', data: {} }],
    [
      'a refusal with a success status',
      () => body({ success: false, message }),
      {
        status: 'failed',
        error: { message: 'Olmaz', code: 200 },
        response: { success: false, message },
      },
    ],
    ['an error', () => body({ message }, 409), { status: 'failed', error: { message: 'Olmaz', code: 409 } }],
    [
      'an error in another language',
      () => body({ message: { en: 'No' } }, 409),
      { status: 'failed', error: { message: 'Error', code: 409 } },
    ],
    [
      'no reply',
      () => Promise.reject(new TypeError('network')),
      { status: 'failed', error: { message: 'Error', code: 404 }, unanswered: 'change' },
    ],
    [
      'an HTML page from a proxy',
      () => new Response('<html>Maintenance</html>'),
      { status: 'failed', unanswered: 'change' },
    ],
    [
      'nulls, which are removed except in a device’s config',
      () => body({ data: { result: [null, { name: null, config: { heat: null } }] } }),
      { status: 'succeed', data: { result: [{ config: { heat: null } }] } },
    ],
  ])('%s', async (_, reply, result) => {
    answer.mockImplementation(reply as never);
    expect(await query('QORDA', 'CUSTOMER')).toMatchObject(result);
  });

  test('a request without a reply times out, and a record that it creates may exist', async () => {
    jest.useFakeTimers();
    answer.mockImplementation(() => new Promise(() => {}));
    // Both requests start after the clock is faked and before it advances, so one step of the
    // usual limit ends them together.
    const requests = [_deleteCustomer({ customerId: 'c' }), _addCustomerWithSubscription({ payload: {} })];
    await jest.advanceTimersByTimeAsync(timeouts.usual);
    const [removal, creation] = await Promise.all(requests);
    const unanswered = { status: 'failed', error: { message: 'Error', code: 404 } };
    expect(removal).toEqual({ ...unanswered, unanswered: 'change' });
    expect(creation).toEqual({ ...unanswered, unanswered: 'creation' });
  });

  // After a 500 or 502 the record may have been created nevertheless, while a 409 is a definite
  // refusal.
  test.each([
    [500, 'creation'],
    [502, 'creation'],
    [409, undefined],
  ])('a creation that gets the status %i counts as an unanswered %s', async (code, unanswered) => {
    answer.mockImplementation(async () => body({ message }, code));
    const result = await _addCustomerWithSubscription({ payload: {} });
    // toEqual treats an undefined property as absent, so the 409 row also passes when the result
    // has no unanswered key.
    expect(result).toEqual({ status: 'failed', error: { message: 'Olmaz', code }, unanswered });
  });

  test.each([
    ['is empty', undefined, true],
    ['lacks the flag', { data: {} }, true],
    ['refuses it', { success: false }, false],
  ])('a new device may exist after a reply that %s: %s', async (_, reply, mayExist) => {
    // A 204 must be built with a null body: Response throws if it is given any text.
    answer.mockImplementation(async () => (reply ? body(reply) : new Response(null, { status: 204 })));
    expect('unanswered' in (await _addConfirmedDevice({} as CreateDeviceBody))).toBe(mayExist);
  });

  test('a request whose expired token can’t be renewed has created no record', async () => {
    // The creation itself gets a 401 and the renewal fails on the network. The backend has turned
    // the creation down before acting on it, hence "change" and not "creation".
    answer.mockImplementation((url: string) =>
      url.endsWith('/refresh-token')
        ? Promise.reject(new TypeError('network'))
        : Promise.resolve(body({}, 401)),
    );
    const result = await _addCustomerWithSubscription({ payload: {} });
    expect(result).toMatchObject({ status: 'failed', unanswered: 'change' });
  });

  test('the package check fails unless the reply confirms it', async () => {
    // The same reply counts as a success for an ordinary query, as the first row of the table
    // above shows. This check needs success to be true, so it fails with the reply's own status,
    // 200.
    answer.mockImplementation(async () => body({ data: {} }));
    const check = { customerId: 'c', type: 'PREMISE' } as const;
    expect(await _getPackageInformations(check)).toMatchObject({ status: 'failed', error: { code: 200 } });
  });

  test('error reports don’t contain the messages to a smart panel', async () => {
    const reports = [jest.spyOn(ErrorReporter, 'sendError'), jest.spyOn(ErrorReporter, 'sendMessage')];
    const value = '{"cmd":"SetDevicePassword","password":"2468"}';
    // The two statuses take different routes: 500 is reported through sendError, and 200 with a
    // refusal through sendMessage. That is why each spy expects one call.
    for (const status of [500, 200]) {
      answer.mockImplementation(async () => body({ success: false, data: 'sealed' }, status));
      await _quilloEncrypt({ value, wifi: '4G' });
    }
    for (const report of reports) {
      expect(report).toHaveBeenCalledTimes(1);
      // Looks for both the plain command from the request and the enciphered data from the reply.
      expect(JSON.stringify(report.mock.lastCall)).not.toMatch(/SetDevicePassword|sealed/);
    }
  });

  test('a file that is too large fails with the message "file"', async () => {
    // The reply has a message of its own, which the fixed word "file" must replace.
    answer.mockImplementation(async () => body({ message }, 413));
    const result = await _setNewDocument({ name: '', description: '', content: '', premiseId: 'p' });
    expect(result).toMatchObject({ error: { message: 'file', code: 413 } });
  });

  // The backend's text is shown for a 409, but the placeholder "Error" and any text that comes
  // with a 500 give way to the fallback.
  test.each([
    [409, 'Olmaz', 'Olmaz'],
    [409, 'Error', 'Later'],
    [500, 'Olmaz', 'Later'],
  ])('a failure with %i and "%s" reads "%s"', (code, text, shown) => {
    expect(failureText({ status: 'failed', error: { message: text, code } }, 'Later')).toBe(shown);
  });
});

// Signing in again starts a new session even for the same user, so both rows expect the same
// outcome.
test.each([
  ['another', 'u2'],
  ['the same', 'u1'],
])('a request whose token is renewed after %s user has signed in is not sent again', async (_, id) => {
  SessionStore.setUser({ token: 'old', id: 'u1' });
  // Set by the renewal request below, so that the test decides when its reply arrives.
  let renewed: (reply: Response) => void = () => {};
  answer.mockImplementation((url: string) =>
    url.endsWith('/refresh-token')
      ? new Promise((resolve) => (renewed = resolve))
      : Promise.resolve(body({}, 401)),
  );
  const removal = _deleteCustomer({ customerId: 'c' });
  // Lets the removal get its 401 and the renewal go out. Without this wait, renewed could still be
  // the empty function and the renewal would never be answered.
  await new Promise(setImmediate);

  await endSession();
  const next = { token: 'next', id };
  SessionStore.setUser(next);
  renewed(body({ data: { token: 'late' } }));
  expect(await removal).toMatchObject({ status: 'failed' });
  // The late token must not overwrite the one from the new sign-in.
  expect(SessionStore.getUser()).toEqual(next);
  // The two calls are the removal and the renewal. Sending the removal again would make a third.
  expect(answer).toHaveBeenCalledTimes(2);
});

test('a request that succeeds after its session has ended counts as failed: its page would go on', async () => {
  const removal = _deleteCustomer({ customerId: 'c' });
  // The removal isn't awaited first, because it must still be under way when the session ends: the
  // client checks the session after the reply has come.
  await endSession();
  expect(await removal).toMatchObject({ status: 'failed' });
});

describe('queries', () => {
  const newestFirst = { orderBy: [{ createdAt: 'desc' }] };

  // Each row gives the part of the body that must match. Page 3 with 20 entries a page skips (3 -
  // 1) * 20 = 40. The two signal types are alternatives inside an AND, so they narrow the other
  // conditions instead of widening them.
  test.each([
    [
      'customers for an empty search',
      () => _getCustomersFromQuery({ name: '' }),
      { skip: 0, take: 20, ...newestFirst },
    ],
    [
      'the areas of a premise',
      () => _getPremiseAreas({ customerId: 'c', premiseId: 'p' }),
      {
        relations: [
          { model: 'CUSTOMER', preprocess: { id: 'c' } },
          { model: 'PREMISE', preprocess: { id: 'p' } },
        ],
      },
    ],
    [
      'signals of two types up to a day',
      () =>
        _getPremiseSignals({
          premiseId: 'p',
          page: 3,
          finishDate: '2027-01-01',
          deviceTypes: [],
          signalTypes: ['a', 'b'].map((value) => ({ value, label: '' })),
        }),
      {
        skip: 40,
        where: {
          premise: { is: { id: 'p' } },
          category: 'HARDWARE',
          createdAt: { lte: '2027-01-01' },
          AND: [{ OR: [{ type: 'a' }, { type: 'b' }] }],
        },
      },
    ],
    [
      'every signal of a device',
      () => _getDeviceHardwareSignals({ deviceId: 'd', page: 1 }),
      { where: { AND: [{ device: { is: { id: 'd' } } }] } },
    ],
    ['all tickets', () => _getTickets(), { skip: 0, take: 20, ...newestFirst }],
    [
      'add-ons of a seller without a data tracking centre',
      () => _getExtensionPackages({ distributorId: 'd' }),
      { where: { OR: [{ distributorId: 'd' }] } },
    ],
  ])('%s', async (_, ask, expected) => {
    await ask();
    expect(sent()).toMatchObject(expected);
    // toMatchObject ignores extra keys, so a row that lists no where needs this check to prove
    // that no filter was sent.
    if (!('where' in expected)) expect(sent()).not.toHaveProperty('where');
  });

  // JSON leaves out undefined values, so a missing id would drop its condition from the query. The
  // casts get such an id past the type check.
  test.each([
    ['the packages of no seller', () => _getSubscriptions({})],
    ['the add-ons of no seller', () => _getExtensionPackages({})],
    ['the premises of no customer', () => _getCustomerPremises(undefined as never)],
    ['the areas of no premise', () => _getPremiseAreas({ customerId: 'c', premiseId: undefined as never })],
  ])('%s are not queried: the reply would have those of every company', async (_, ask) => {
    // The result has the code 404, as for a request without a reply, although nothing was sent.
    expect(await ask()).toMatchObject({ status: 'failed', error: { code: 404 } });
    expect(answer).not.toHaveBeenCalled();
  });
});
