import type { ReactElement } from 'react';
import { observable } from '@/core/observable';

type OpenSheet = { owner: number; element: ReactElement; isOpen: () => boolean };

/** The sheets that are drawn, the newest on top, and also those that are closing. They lie above the navigation. */
export const openSheets = observable<OpenSheet[]>([]);

export const isAnySheetOpen = () => openSheets.get().some(({ isOpen }) => isOpen());

let owners = 0;
export const newOwner = () => ++owners;

export function drawSheet(owner: number, element: ReactElement | null, isOpen: () => boolean) {
  const now = openSheets.get();
  const drawn = now.some((sheet) => sheet.owner === owner);
  if (!element) {
    if (drawn) openSheets.set(now.filter((sheet) => sheet.owner !== owner));
  } else if (drawn) {
    openSheets.set(now.map((sheet) => (sheet.owner === owner ? { owner, element, isOpen } : sheet)));
  } else {
    openSheets.set([...now, { owner, element, isOpen }]);
  }
}
