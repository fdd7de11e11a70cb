const timeout = 3000;

/** Waits for what the user doesn't need to go on, but not for long. */
export const briefly = (work: Promise<unknown>) =>
  Promise.race([work, new Promise((giveUp) => setTimeout(giveUp, timeout))]);
