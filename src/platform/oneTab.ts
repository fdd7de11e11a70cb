/** In the browser, work that no other tab may do at the same time. A phone has no other tabs. */
export const inOneTab = <Result>(work: () => Promise<Result>) => work();
