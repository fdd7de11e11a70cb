/*
 * Tests the stored session, the sign-in and sign-out built on it, and the permission flags, with a
 * Map in place of the phone's storage and fixed replies from the backend. The stores and the Map
 * are shared by all tests, so a test begins from what beforeEach or its own first lines put there.
 * Where the backend is silent, fake timers let a test start an operation, advance the clock past
 * its waits and then check the outcome.
 */
import { resetTo } from '@/core/navigation/navigationRef';
import { pause } from '@/core/pause';
import { storage } from '@/platform/storage';
import { endSession } from './endSession';
import { PermissionStore } from './permissions';
import { SessionStore } from './session';
import { signIn } from './signIn';
import { signOut } from './signOut';

// Jest lifts this call above the imports, so the session code already loads with this storage. The
// Map is created inside the factory because the factory runs before the constants of this file
// exist.
jest.mock('@/platform/storage', () => {
  const texts = new Map<string, string>();
  return {
    storage: {
      get: async (key: string) => texts.get(key) ?? null,
      set: async (key: string, text: string) => void texts.set(key, text),
      remove: async (key: string) => void texts.delete(key),
    },
  };
});

jest.mock('@/core/navigation/navigationRef', () => ({ resetTo: jest.fn() }));

jest.mock('@/core/backend/auth', () => ({
  _getToken: async () => ({ status: 'succeed', data: { token: 'one' } }),
  _getAccountDetails: async () => ({ status: 'succeed', data: { result: [{ id: 'u1' }] } }),
  _revokeToken: () => new Promise(() => {}),
}));

const user = { token: 'one', id: 'u1', roles: [{ role: { permissons: ['A'] } }] };

describe('the stored session', () => {
  beforeEach(() => SessionStore.setUserToStorage(user));

  test('a new token changes nothing else, in memory and in storage', async () => {
    expect(await SessionStore.updateToken('two')).toBe(true);
    expect(JSON.parse((await storage.get('user'))!)).toEqual({ ...user, token: 'two' });
  });

  test('getUser returns a copy', () => {
    SessionStore.getUser().roles!.pop();
    expect(SessionStore.getUser().roles).toHaveLength(1);
  });

  test('a token that arrives while the session ends does not bring it back', async () => {
    // Not awaited, so both operations stand in the queue of inTurn. The removal empties the user
    // first, so updateToken finds no token to replace and gives false.
    const removal = SessionStore.removeUserFromStorage();
    expect(await SessionStore.updateToken('late')).toBe(false);
    await removal;
    expect(await storage.get('user')).toBeNull();
  });

  test('a failed write keeps the old token; an unreadable record counts as none', async () => {
    // The user in memory is assigned only after storage.set succeeds, so this one rejection leaves
    // 'one' in place.
    const write = jest.spyOn(storage, 'set').mockRejectedValueOnce(new Error('full'));
    expect(await SessionStore.updateToken('two')).toBe(false);
    expect(SessionStore.getUser().token).toBe('one');
    write.mockRestore();
    await storage.set('user', '{half');
    expect(await SessionStore.getUserFromStorage()).toBe(false);
  });
});

describe('a silent backend', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('does not block a sign-in that waits for the push registration', async () => {
    const entered = signIn({ email: '', password: '' }, () => new Promise(() => {}));
    await jest.advanceTimersByTimeAsync(3000);
    expect(await entered).toBeUndefined();
  });

  test('opens no dashboard after a sign-in whose session has ended meanwhile', async () => {
    // endSession takes the place of the push registration, so the session ends after the account
    // is stored and just before signIn checks whether it may still enter.
    await signIn({ email: '', password: '' }, endSession);
    expect(resetTo).toHaveBeenLastCalledWith('ScreenLogin', { signedOut: true });
  });

  test('registers the phone for no account whose sign-in was overtaken while it was being stored', async () => {
    const slowly = () => pause(100);
    // A sign-in writes twice, first the token, then the whole account. The first one's writes last
    // from 0 to 100 and from 100 to 200 ms; the second begins at 150, so the first is already
    // outdated when its account write ends.
    jest.spyOn(storage, 'set').mockImplementationOnce(slowly).mockImplementationOnce(slowly);
    const [first, second] = [jest.fn(), jest.fn()];
    void signIn({ email: '', password: '' }, first);
    await jest.advanceTimersByTimeAsync(150);
    void signIn({ email: '', password: '' }, second);
    await jest.advanceTimersByTimeAsync(1000);
    expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  });

  test('does not block a sign-out, during which a renewed token is not stored', async () => {
    await SessionStore.setUserToStorage(user);
    const signedOut = signOut();
    // The phone may end the application at any time, so the session is no longer stored while the request runs.
    await jest.advanceTimersByTimeAsync(0);
    // signingOut is set by now, so the renewed token goes to memory only, and true doesn't mean
    // that it was stored.
    expect(await SessionStore.updateToken('two')).toBe(true);
    expect(SessionStore.getUser().token).toBe('two');
    expect(await storage.get('user')).toBeNull();
    await jest.advanceTimersByTimeAsync(3000);
    await signedOut;
    expect(SessionStore.getUser()).toEqual({});
  });

  test('lets no earlier sign-out end the next session', async () => {
    await SessionStore.setUserToStorage(user);
    const signedOut = signOut();
    await signIn({ email: '', password: '' }, async () => {});
    await jest.advanceTimersByTimeAsync(3000);
    await signedOut;
    // The earlier sign-out must skip endSession, or this user would be empty. There are no roles
    // because the account reply has none.
    expect(SessionStore.getUser()).toEqual({ token: 'one', id: 'u1' });
  });
});

describe('permissions', () => {
  // The two incomplete entries go with every list of names, so these cases also show that such
  // entries are tolerated.
  const roles = (...names: string[]) => [{ role: { permissons: names } }, {}, { role: {} }];
  const raisedFlags = () =>
    (['bottomTabActiveState', 'technicServiceScreens', 'customerScreens', 'mainScreens'] as const).flatMap(
      (group) =>
        Object.entries(PermissionStore.getPermissions(group)).flatMap(([flag, on]) => (on ? [flag] : [])),
    );

  beforeEach(() => PermissionStore.clearPermissions());

  test.each([
    [['UNKNOWN'], ['mainTab']],
    [['INTEGRATOR_VIEW_ALL_TICKETS'], ['mainTab', 'technicTab']],
    [['INTEGRATOR_VIEW_FINANCE'], ['mainTab', 'financeTab']],
    [['INTEGRATOR_VIEW_SIGNALS'], ['mainTab', 'technicTab', 'signalTab', 'signalTabEnabled']],
    [
      ['INTEGRATOR_VIEW_DOCUMENTS'],
      ['mainTab', 'customersTab', 'showCustomersEnabled', 'premiseDetailsDocumentsEnabled'],
    ],
  ])('the permissions %j raise the flags %j', (names, flags) => {
    PermissionStore.setPermissions(roles(...names));
    expect(raisedFlags()).toEqual(flags);
  });

  test('an account without roles has the main tab', () => {
    PermissionStore.setPermissions(null);
    expect(raisedFlags()).toEqual(['mainTab']);
  });

  test('the permission to manage customers raises every customer flag but those of documents', () => {
    PermissionStore.setPermissions(roles('INTEGRATOR_MANAGE_CUSTOMERS'));
    const lowered = Object.entries(PermissionStore.getPermissions('customerScreens')).filter(([, on]) => !on);
    expect(lowered.map(([flag]) => flag)).toEqual([
      'premiseDetailsDocumentsEnabled',
      'addDocumentEnabled',
      'deleteDocumentEnabled',
    ]);
  });

  test('flags follow the last account, tabs stay open until they are cleared', () => {
    PermissionStore.setPermissions(roles('INTEGRATOR_MANAGE_CUSTOMERS'));
    PermissionStore.setPermissions(roles('INTEGRATOR_VIEW_SELF_TICKETS'));
    // customersTab is left from the first account, while its customer flags are down again;
    // technicTab comes from the second.
    expect(raisedFlags()).toEqual(['mainTab', 'customersTab', 'technicTab']);
    PermissionStore.clearPermissions();
    expect(raisedFlags()).toEqual(['mainTab']);
  });
});
