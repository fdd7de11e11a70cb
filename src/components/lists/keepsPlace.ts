/**
 * For a list that loads again while it is shown: without this, a new row at the top would move all others under the
 * user's finger. At its top the list moves, so that the new row is visible. Browsers do the same by themselves.
 */
export const keepsPlace = {
  maintainVisibleContentPosition: { minIndexForVisible: 0, autoscrollToTopThreshold: 10 },
};
