export const pause = (milliseconds: number) =>
  new Promise<undefined>((done) => setTimeout(done, milliseconds, undefined));

/** Waits for the work, but no longer than the timeout. */
export const briefly = <Result>(work: Promise<Result>, timeout = 3000) =>
  Promise.race([work, pause(timeout)]);
