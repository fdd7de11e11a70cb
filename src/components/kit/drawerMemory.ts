type Heights = { closed: number; open: number };

/**
 * Returns a function that decides whether the drawer stays open: the finger must be low enough, and not much higher
 * than at the last call that left the drawer open. Call it when the finger goes down, and at the start and at the end
 * of each drag.
 */
export function drawerMemory({ closed, open }: Heights) {
  let last = 0;
  return (y: number) => {
    const opens = y > open / 2.5 && y + 175 >= last;
    last = opens ? y : closed;
    return opens;
  };
}
