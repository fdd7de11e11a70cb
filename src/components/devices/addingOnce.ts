import { lookFor } from '@/core/backend/lookFor';
import { defaultErrorText, type ServiceFailure, type ServiceResult } from '@/core/backend/results';

/** What the backend would store twice if the same request were sent again. */
export type Addition = {
  /** What the user has entered and chosen about the record. */
  data: unknown;
  /** Whether the backend has stored the record, or undefined if it doesn't answer. */
  isStored: () => Promise<boolean | undefined>;
};

export type Request = { send: () => Promise<ServiceResult> };

export const notSent: ServiceFailure = { status: 'failed', error: { message: defaultErrorText, code: 404 } };
export const storedBefore: ServiceFailure = { ...notSent, storedBefore: true };

const succeeded: ServiceResult = { status: 'succeed', data: {} };

/**
 * Returns a function that adds one record, which the user may change between two attempts. If no reply comes, the
 * backend may have stored it: the function looks for it, and does so again before the next attempt.
 */
export function addingOnce() {
  /** The requests without a reply, by their data. The backend may store each of them at any time. */
  const lost = new Map<string, Addition['isStored']>();
  /** The failure of the newest lost request. */
  let failure: ServiceFailure | undefined;
  /** The data of the lost request that turned out to be stored. */
  let stored: string | undefined;

  /** As `isStored`, for all lost requests. */
  async function look() {
    for (const [sent, isStored] of lost) {
      const isThere = await isStored();
      if (isThere === undefined) return undefined;
      if (isThere) stored = sent;
    }
    return stored !== undefined;
  }
  const isFound = () => lookFor(look, Boolean);

  return async ({ send, data, isStored }: Request & Addition): Promise<ServiceResult> => {
    const gathered = JSON.stringify(data);
    const outcome = () => (stored === gathered ? succeeded : storedBefore);
    if (failure && !stored && (await isFound()) === undefined) return failure;
    if (stored) return outcome();

    const result = await send();
    if (result.status === 'succeed') return result;
    if (result.mayExist) {
      lost.set(gathered, isStored);
      failure = { ...result, retryIsSafe: true };
    }
    if (!failure) return result;
    // The backend may have refused this request because it has stored an earlier one by now.
    const found = await isFound();
    if (found) return outcome();
    return found === undefined || result.mayExist ? failure : result;
  };
}
