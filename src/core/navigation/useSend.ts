import { useAction } from '@/core/useAction';
import { useBack } from './useBack';

/**
 * What a screen sends: once at a time, and until the answer is there nobody goes back, so that it reaches who asked.
 * The screen itself may leave from within `action` with the ways of `ways.ts`; a `goBack` would be held up too.
 */
export function useSend<Args extends unknown[]>(action: (...args: Args) => unknown) {
  const { run, busy } = useAction(action);
  useBack(() => {}, busy);
  return { run, busy };
}
