import type { ReactElement } from 'react';
import { observable } from '@/core/observable';

type OpenSheet = { owner: number; element: ReactElement };

/** The sheets that are shown, the newest on top. The root draws them above the navigation. */
export const openSheets = observable<OpenSheet[]>([]);

/** What came to the front by a press in a sheet, without being opened: what lies beneath, or the next question. */
export const uncovered = observable({ turn: 0, pressedAt: 0 });

let pressedAt = 0;
export const notePress = (y: number) => void (pressedAt = y);
export const uncover = () => uncovered.set({ turn: uncovered.get().turn + 1, pressedAt });

/** How long a sheet slides. */
export const slide = 250;

let owners = 0;
export const newOwner = () => ++owners;

export function drawSheet(owner: number, element: ReactElement | null) {
  const now = openSheets.get();
  const drawn = now.some((sheet) => sheet.owner === owner);
  if (!element) {
    if (drawn) openSheets.set(now.filter((sheet) => sheet.owner !== owner));
  } else if (drawn) {
    openSheets.set(now.map((sheet) => (sheet.owner === owner ? { owner, element } : sheet)));
  } else {
    openSheets.set([...now, { owner, element }]);
  }
}
