import { useEffect, useState } from 'react';
import { useAction } from '@/core/useAction';
import { useBack } from './useBack';

/** Waits for the answer. If the user gives up first, the rest of the action doesn't run. */
export type Wait = <Answer>(answer: Promise<Answer>) => Promise<Answer>;

class GivenUp extends Error {}

function createWait() {
  let rejectWait: ((reason: GivenUp) => void) | undefined;
  const wait: Wait = async (answer) => {
    const givenUp = new Promise<never>((_, reject) => (rejectWait = reject));
    try {
      return await Promise.race([answer, givenUp]);
    } finally {
      rejectWait = undefined;
    }
  };
  /** Returns whether the action was waiting. */
  const giveUp = () => {
    rejectWait?.(new GivenUp());
    return !!rejectWait;
  };
  return { wait, giveUp };
}

/**
 * `useSend` for requests that may take minutes. While the action waits with `wait`, the user can give up by going back.
 * That runs `leave`; without `leave` the user stays on the screen.
 */
export function useLongSend<Args extends unknown[]>(
  action: (wait: Wait, ...args: Args) => unknown,
  leave?: () => void,
) {
  const [{ wait, giveUp }] = useState(createWait);
  const { run, busy } = useAction(async (...args: Args) => {
    try {
      await action(wait, ...args);
    } catch (error) {
      if (!(error instanceof GivenUp)) throw error;
    }
  });
  useBack(() => {
    if (giveUp()) leave?.();
  }, busy);
  // The end of the session also removes the screen: the rest of the action must not run then.
  useEffect(() => () => void giveUp(), [giveUp]);
  return { run, busy };
}
