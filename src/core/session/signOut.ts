import { _revokeToken } from '@/core/backend/auth';
import { briefly } from '@/core/pause';
import { ErrorReporter } from '@/core/reporting/reporter';
import { endSession } from './endSession';
import { SessionStore } from './session';

/** The session on this phone ends whether or not the backend confirms it. */
export async function signOut() {
  // A token that another browser tab has renewed would stay stored, and sign the next user in to this account.
  await SessionStore.takeOverToken();
  await briefly(_revokeToken());
  ErrorReporter.sendMessage('User logged out', { tagInfo: 'logout', context: { name: '', value: '' } });

  // If the token couldn't be renewed, `_revokeToken` has already ended the session. Only the memory shows this: the
  // storage may hold the session of another browser tab.
  if (SessionStore.getUser().token) await endSession();
}
