import { _getAccountDetails, _getToken, _postFcmToken } from '@/core/backend/auth';
import { connect } from '@/core/backend/query';
import { record, statefulResponses } from '@/core/backend/results';
import { lowerCaseEmail } from '@/core/email';
import { resetTo } from '@/core/navigation/navigationRef';
import { briefly } from '@/core/pause';
import { log } from '@/core/reporting/log';
import { ErrorReporter } from '@/core/reporting/reporter';
import { showSplash } from '@/core/splash';
import { deviceInformation } from '@/platform/device';
import { applicationVersion } from '@/platform/version';
import { setLanguage } from '@/texts/texts';
import { leaveSession, watchSession } from './endSession';
import { PermissionStore } from './permissions';
import { SessionStore, type SessionUser } from './session';

type Failure = Exclude<(typeof statefulResponses)[keyof typeof statefulResponses], 'succeed'>;

let attempts = 0;

/**
 * Begins to open a session. Returns a function that tells whether this may go on after a wait: a new login page may have
 * opened meanwhile, or the backend may have ended the session.
 */
function newAttempt() {
  const attempt = ++attempts;
  const isOpen = watchSession();
  return () => attempt === attempts && isOpen();
}

/** Signs the stored user in again. */
export async function restoreSession(registerPush: (user: SessionUser) => void) {
  const isCurrent = newAttempt();
  const user = await SessionStore.getUserFromStorage();
  if (!isCurrent() || !user || Object.keys(user).length === 0) return;
  if (!user.token || !isAccount(user)) {
    await SessionStore.removeUserFromStorage();
    return;
  }
  applyAccount(user);
  registerPush(user);
  enter(user, 'App started', 'appstart');
}

/** Gives the failure to show, or nothing once the user is signed in or has begun anew on another login page. */
export async function signIn(
  credentials: { email: string; password: string },
  registerPush: (user: SessionUser) => Promise<unknown>,
): Promise<Failure | undefined> {
  // If Android restarts the user interface during a sign-out, the login page opens before that has ended.
  leaveSession();
  const isCurrent = newAttempt();
  const token = await _getToken({ ...credentials, email: lowerCaseEmail(credentials.email) });
  if (!isCurrent()) return;
  if (token.status === 'failed') {
    const wrong = /credentials_not|Record not found/.test(token.error.message);
    return wrong ? statefulResponses.INVALID : statefulResponses.FAILED;
  }
  if (!token.data.token) return statefulResponses.FAILED;

  // The next request already needs the token.
  if (!(await SessionStore.setUserToStorage({ token: token.data.token }))) return statefulResponses.MEMORY;

  const account = await record(_getAccountDetails());
  if (!isCurrent()) return;
  if (!account || !isAccount(account)) {
    const removed = await SessionStore.removeUserFromStorage();
    return removed ? statefulResponses.UNKNOWN : statefulResponses.MEMORY;
  }

  const user = { ...account, token: SessionStore.getUser().token };
  applyAccount(user);
  if (!(await SessionStore.setUserToStorage(user))) return statefulResponses.MEMORY;
  // If another sign-in has begun during the slow write, the phone must not get this account's push messages.
  if (!isCurrent()) return;
  await briefly(registerPush(user));
  if (!isCurrent()) return;
  enter(user, 'Login', 'newSession');
}

/** A record without an id or with unreadable roles is damaged: the tabs must not open for it. */
const isAccount = ({ id, roles = [] }: SessionUser) =>
  !!id && Array.isArray(roles) && roles.every(({ role }) => Array.isArray(role?.permissons ?? []));

function applyAccount(user: SessionUser) {
  PermissionStore.setPermissions(user.roles);
  setLanguage(user.language);
}

function enter({ id = '', email, token }: SessionUser, message: string, tagInfo: string) {
  ErrorReporter.setUser({ id, email, token });
  ErrorReporter.sendMessage(message, { tagInfo, context: { name: '', value: '' } });
  showSplash();
  resetTo('TabNavigators');
}

export async function registerPushDevice(pushToken: string, os: string, { id = '' }: SessionUser) {
  if (!pushToken) return;
  const isOpen = watchSession();
  // The application works without push messages, so this failure must not block the sign-in.
  const device = await deviceInformation().catch((error) => log('error', error));
  if (!device || !isOpen()) return;
  const { id: clientId, model, brand } = device;
  await _postFcmToken({
    token: pushToken,
    name: 'MobileDevice',
    model,
    brand,
    os: os.toUpperCase(),
    version: applicationVersion,
    description: 'FCM',
    user: connect(id),
    client_id: clientId,
    status: 'ACTIVE',
  });
}
