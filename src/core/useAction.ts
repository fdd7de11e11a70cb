/*
 * Wraps an action for a component so that overlapping calls are dropped and a failure shows a
 * toast, while busy tells the component that one is running.
 */
import { useState } from 'react';
import { deviceLanguage, getTextSection } from '@/texts/texts';
import { reportingFaults } from './reporting/faults';
import { showToast } from './toast';

type Action<Args extends unknown[]> = (...args: Args) => unknown;

function oneAtATime(setBusy: (busy: boolean) => void) {
  // A plain variable changes at once, whereas busy only changes with the next render, which a
  // quick second press can precede.
  let running = false;
  return async <Args extends unknown[]>(action: Action<Args>, args: Args) => {
    if (running) return;
    running = true;
    setBusy(true);
    await reportingFaults(
      () => action(...args),
      () => showToast(getTextSection(deviceLanguage, 'failure').operationNotPerformed),
    );
    running = false;
    setBusy(false);
  };
}

/** Runs a send, save or delete. Another press is ignored while it is running. */
export function useAction<Args extends unknown[]>(action: Action<Args>) {
  const [busy, setBusy] = useState(false);
  const [once] = useState(() => oneAtATime(setBusy));
  return { run: (...args: Args) => once(action, args), busy };
}
