import { _revokeToken } from '@/core/backend/auth';
import { briefly } from '@/core/pause';
import { ErrorReporter } from '@/core/reporting/reporter';
import { endSession, watchSession } from './endSession';
import { SessionStore } from './session';

/** The session on this phone ends whether or not the backend confirms it. */
export async function signOut() {
  ErrorReporter.sendMessage('User logged out', { tagInfo: 'logout', context: { name: '', value: '' } });
  // A token that can't be renewed ends the session during these requests, and the next user may sign in at once.
  const isOpen = watchSession();
  await SessionStore.takeFromStorage();
  if (isOpen()) await briefly(_revokeToken());
  if (isOpen()) await endSession();
}
