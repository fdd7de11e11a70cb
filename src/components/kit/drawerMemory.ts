type Heights = { closed: number; open: number };

/**
 * The returned function must be called at the start and the end of each drag. It decides whether the drawer stays open:
 * the finger must be low enough, and not much higher than at the last call that left the drawer open.
 */
export function drawerMemory({ closed, open }: Heights) {
  let last = 0;
  return (y: number) => {
    const opens = y > open / 2.5 && y + 175 >= last;
    last = opens ? y : closed;
    return opens;
  };
}
