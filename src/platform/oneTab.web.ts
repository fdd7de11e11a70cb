/** Waits until no other tab runs this. Browsers only have these locks on secure pages and on this computer's own. */
export const inOneTab = <Result>(work: () => Promise<Result>): Promise<Result> =>
  'locks' in navigator ? navigator.locks.request('session', work) : work();
