import { briefly, pause } from '@/core/pause';
import { waits } from '@/core/waits';

/**
 * Reads records after a request that got no reply, until `isThere` finds the change in the answer. Reads up to three
 * times, as a slow backend may store it only some seconds later. Gives the last answer, or nothing if the backend didn't
 * answer: then nobody knows whether the change was stored.
 */
export async function lookFor<Answer>(
  look: () => Promise<Answer | undefined>,
  isThere: (answer: Answer) => boolean,
): Promise<Answer | undefined> {
  for (let turn = 1; ; turn++) {
    const answer = await briefly(look(), waits.look);
    if (answer === undefined || isThere(answer) || turn === 3) return answer;
    await pause(waits.lookAgain);
  }
}
