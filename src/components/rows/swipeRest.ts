export type Sides = { left: number; right: number };

/** Where a released row comes to rest: closed, or open by the width of the side that it uncovers. */
export function swipeRest(x: number, widths: Sides, thresholds: Sides) {
  if (x < -(thresholds.right || widths.right / 2)) return -widths.right;
  return x > (thresholds.left || widths.left / 2) ? widths.left : 0;
}

/** The side whose action runs at once, if the swipe was long enough for that. */
export function swipeTrigger(x: number, distances: Sides): keyof Sides | undefined {
  if (distances.left && x > distances.left) return 'left';
  if (distances.right && x < -distances.right) return 'right';
}
