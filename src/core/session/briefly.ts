const timeout = 3000;

/** Waits for optional work, but no longer than the timeout. */
export const briefly = (work: Promise<unknown>) =>
  Promise.race([work, new Promise((giveUp) => setTimeout(giveUp, timeout))]);
