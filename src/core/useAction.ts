import { useState } from 'react';

type Action<Args extends unknown[]> = (...args: Args) => unknown;

function oneAtATime(setBusy: (busy: boolean) => void) {
  let running = false;
  return async <Args extends unknown[]>(action: Action<Args>, args: Args) => {
    if (running) return;
    running = true;
    setBusy(true);
    try {
      await action(...args);
    } finally {
      running = false;
      setBusy(false);
    }
  };
}

/** Runs a send, save or delete. Another press is ignored while it is running. */
export function useAction<Args extends unknown[]>(action: Action<Args>) {
  const [busy, setBusy] = useState(false);
  const [once] = useState(() => oneAtATime(setBusy));
  return { run: (...args: Args) => once(action, args), busy };
}
