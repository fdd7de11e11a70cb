import { createContext, type ReactElement } from 'react';
import type { TextInputProps } from 'react-native';

/** How a sheet draws the fields in it: it moves out of the keyboard's way only for those that report to it. */
export const DrawFieldInSheet = createContext<((props: TextInputProps) => ReactElement) | null>(null);
