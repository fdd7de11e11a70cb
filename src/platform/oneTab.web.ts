/** Waits until no other tab runs this. Browsers only have these locks on `https` pages and on `localhost`. */
export const inOneTab = <Result>(work: () => Promise<Result>): Promise<Result> =>
  'locks' in navigator ? navigator.locks.request('session', work) : work();
