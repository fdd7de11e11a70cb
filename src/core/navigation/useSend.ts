import { useAction } from '@/core/useAction';
import { useBack } from './useBack';

/**
 * Sends one request at a time. The user can't go back before the answer, so that they see the result.
 * `action` itself may leave the screen with the functions of `ways.ts`; a `goBack` would be blocked too.
 */
export function useSend<Args extends unknown[]>(action: (...args: Args) => unknown) {
  const { run, busy } = useAction(action);
  useBack(() => {}, busy);
  return { run, busy };
}
