import { useEffect, useState } from 'react';
import { useAction } from '@/core/useAction';
import { useBack } from './useBack';

/** Gives the answer, unless the user gives up first: then nothing that stands behind it in the action runs. */
export type Wait = <Answer>(answer: Promise<Answer>) => Promise<Answer>;

class GivenUp extends Error {}

function patientUser() {
  let lose: ((reason: GivenUp) => void) | undefined;
  const wait: Wait = async (answer) => {
    const givenUp = new Promise<never>((_, reject) => (lose = reject));
    try {
      return await Promise.race([answer, givenUp]);
    } finally {
      lose = undefined;
    }
  };
  /** Whether there was anything to give up. */
  const giveUp = () => {
    lose?.(new GivenUp());
    return !!lose;
  };
  return { wait, giveUp };
}

/**
 * `useSend` for what may take minutes. As long as the action waits with `wait`, the user may give up: by `giveUp`, or by
 * going back, which then does what `leave` says and else only brings the screen back as it was.
 */
export function useLongSend<Args extends unknown[]>(
  action: (wait: Wait, ...args: Args) => unknown,
  leave?: () => void,
) {
  const [{ wait, giveUp }] = useState(patientUser);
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
  // The session may end meanwhile, and the screen with it.
  useEffect(() => () => void giveUp(), [giveUp]);
  return { run, busy, giveUp };
}
