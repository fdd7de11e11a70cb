export type LoadState = 'loading' | 'ready' | 'failed';

type Request<Purpose> = {
  /** What it was sent for. */
  purpose: Purpose;
  state: LoadState;
  /** Set if the user comes back meanwhile. */
  returned: boolean;
};

/**
 * Sends requests of which only the newest counts. If it fails after the user has come back, it is sent once more: it may
 * have begun without reception, which the user has again.
 */
export function newestOnly<Purpose>() {
  let newest: Request<Purpose> | undefined;
  return {
    newest: () => newest,
    /** Gives nothing if a newer request has begun meanwhile, or the screen has closed. */
    async send<Outcome extends { failed: boolean }>(purpose: Purpose, attempt: () => Promise<Outcome>) {
      const request: Request<Purpose> = { purpose, state: 'loading', returned: false };
      newest = request;
      let outcome = await attempt();
      if (outcome.failed && request.returned && request === newest) outcome = await attempt();
      if (request !== newest) return undefined;
      request.state = outcome.failed ? 'failed' : 'ready';
      return outcome;
    },
    close: () => void (newest = undefined),
  };
}
