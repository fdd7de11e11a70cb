import { resetTo } from '@/core/navigation/navigationRef';
import { showSplash } from '@/core/splash';
import { unconfirmedDocuments } from '@/core/stores';
import { PermissionStore } from './permissions';
import { SessionStore } from './session';

let ending: Promise<boolean> | undefined;

/** Back to the login screen, whether the user signs out or the backend refuses to renew the session. */
export function endSession() {
  ending ??= end().finally(() => (ending = undefined));
  return ending;
}

function end() {
  const removed = SessionStore.removeUserFromStorage();
  PermissionStore.clearPermissions();
  unconfirmedDocuments.clear();
  showSplash();
  resetTo('ScreenLogin', { signedOut: true });
  return removed;
}
