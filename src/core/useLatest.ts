import { useInsertionEffect, useRef, useState } from 'react';

/** A fixed function that runs the newest one: for callbacks that outlive a drawing or travel to another screen. */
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
