import { resetTo } from '@/core/navigation/navigationRef';
import { showSplash } from '@/core/splash';
import { unconfirmedDocuments } from '@/core/stores';
import { PermissionStore } from './permissions';
import { SessionStore } from './session';

let ending: Promise<boolean> | undefined;
let ended = 0;

/**
 * Returns a function that tells whether the current session is still open. After a wait, another one may have begun,
 * even of the same account.
 */
export function watchSession() {
  const before = ended;
  return () => ended === before;
}

/** Back to the login screen, whether the user signs out or the backend refuses to renew the session. */
export function endSession() {
  ending ??= end().finally(() => (ending = undefined));
  return ending;
}

function end() {
  ended++;
  const removed = SessionStore.removeUserFromStorage();
  PermissionStore.clearPermissions();
  unconfirmedDocuments.clear();
  showSplash();
  resetTo('ScreenLogin', { signedOut: true });
  return removed;
}
