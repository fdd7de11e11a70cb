import { createContext, type ReactElement } from 'react';
import type { TextInputProps } from 'react-native';

/** Draws the fields in a sheet, which only moves out of the keyboard's way for the sheet library's own fields. */
export const DrawFieldInSheet = createContext<((props: TextInputProps) => ReactElement) | null>(null);

/** Whether the sheet around a button is open. While it slides away, its buttons do nothing: the user has decided. */
export const SheetIsOpen = createContext<() => boolean>(() => true);
