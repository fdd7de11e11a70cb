import { useState } from 'react';

/**
 * The filters above a list. `key` changes with every choice, even if the values stay the same, so that the list reloads
 * each time.
 */
export function useFilters<Filters extends object>(none: Filters) {
  const [{ filters, turn }, set] = useState({ filters: none, turn: 0 });
  const choose = (chosen: Partial<Filters>) =>
    set((now) => ({ filters: { ...now.filters, ...chosen }, turn: now.turn + 1 }));

  return { filters, choose, clean: () => choose(none), key: String(turn) };
}
