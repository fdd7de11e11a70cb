import { increase, type Observable } from '@/core/observable';
import type { ServiceResult } from './results';

/** Wraps the requests that change one kind of record: `count` increases when one of them has, or may have, succeeded. */
export const countedBy =
  (count: Observable<number>) =>
  async <Result extends ServiceResult>(request: Promise<Result>): Promise<Result> => {
    const result = await request;
    if (result.status === 'succeed' || result.unanswered) increase(count);
    return result;
  };
