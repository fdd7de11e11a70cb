import { createContext } from 'react';

/**
 * Whether controls act when they are pressed. Those of a closing sheet don't, since the user has decided by then, nor do
 * those of a row whose record is being loaded again.
 */
export const TakesPresses = createContext<() => boolean>(() => true);
