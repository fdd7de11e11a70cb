import { _getAccountDetails } from '@/core/backend/auth';
import { SessionStore } from './session';

/** For services that can't renew an expired token themselves: any request to the backend renews it. */
export async function validToken() {
  const { status } = await _getAccountDetails();
  return status === 'succeed' ? SessionStore.getUser().token : undefined;
}
