import { _revokeToken } from '@/core/backend/auth';
import { ErrorReporter } from '@/core/reporting/reporter';
import { briefly } from './briefly';
import { endSession } from './endSession';
import { SessionStore } from './session';

/** The session on this phone ends whether or not the backend confirms it. */
export async function signOut() {
  // What another browser tab has renewed would stay stored, and sign in whoever comes next.
  await SessionStore.takeOverToken();
  await briefly(_revokeToken());
  ErrorReporter.sendMessage('User logged out', { tagInfo: 'logout', context: { name: '', value: '' } });

  // A token that could no longer be renewed has ended the session on the way. What is stored doesn't tell: it may be
  // that of another browser tab.
  if (SessionStore.getUser().token) await endSession();
}
