import { useInsertionEffect, useRef, useState } from 'react';

/** A stable function that runs the latest `fn`: for callbacks that outlive a render or are passed to another screen. */
export function useLatest<Args extends unknown[], Result>(fn: (...args: Args) => Result) {
  const latest = useRef(fn);
  useInsertionEffect(() => {
    latest.current = fn;
  });
  const [stable] = useState(
    () =>
      (...args: Args): Result =>
        latest.current(...args),
  );
  return stable;
}
