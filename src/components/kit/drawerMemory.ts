type Heights = { closed: number; open: number };

/**
 * Tells at every start and end of a drag whether the drawer rests open: the finger must be low enough, and must not
 * have gone up much since the last time it rested.
 */
export function drawerMemory({ closed, open }: Heights) {
  let last = 0;
  return (y: number) => {
    const opens = y > open / 2.5 && y + 175 >= last;
    last = opens ? y : closed;
    return opens;
  };
}
