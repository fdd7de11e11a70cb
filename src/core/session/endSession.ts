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

/** Clears what is kept in memory for the session. Whatever still waits for a reply can then tell that it is over. */
export function leaveSession() {
  ended++;
  PermissionStore.clearPermissions();
  unconfirmedDocuments.clear();
}

function end() {
  leaveSession();
  const removed = SessionStore.removeUserFromStorage();
  showSplash();
  resetTo('ScreenLogin', { signedOut: true });
  return removed;
}
