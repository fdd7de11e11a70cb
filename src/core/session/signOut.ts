import { _revokeToken } from '@/core/backend/auth';
import { ErrorReporter } from '@/core/reporting/reporter';
import { endSession } from './endSession';
import { SessionStore } from './session';

const patience = 3000;

/** The session on this phone ends whether or not the backend confirms it. */
export async function signOut() {
  await Promise.race([_revokeToken(), new Promise((giveUp) => setTimeout(giveUp, patience))]);
  ErrorReporter.sendMessage('User logged out', { tagInfo: 'logout', context: { name: '', value: '' } });

  // A token that could no longer be renewed has ended the session on the way.
  const user = await SessionStore.getUserFromStorage();
  if (!user || user.token) await endSession();
}
