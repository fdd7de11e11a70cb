import type { ReactElement } from 'react';
import { observable } from '@/core/observable';

type OpenSheet = { owner: number; element: ReactElement };

/** The sheets that are shown, the newest on top. The root draws them above the navigation. */
export const openSheets = observable<OpenSheet[]>([]);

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
