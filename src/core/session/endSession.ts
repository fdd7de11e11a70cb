import { resetTo } from '@/core/navigation/navigationRef';
import { showSplash } from '@/core/splash';
import { PermissionStore } from './permissions';
import { SessionStore } from './session';

/** Back to the login screen, whether the user signs out or the backend refuses to renew the session. */
export function endSession() {
  const removed = SessionStore.removeUserFromStorage();
  PermissionStore.clearPermissions();
  showSplash();
  resetTo('ScreenLogin', { signedOut: true });
  return removed;
}
