import type { View } from 'react-native';

/** On a phone the keyboard follows the fields by itself. */
export const holdFocus = (_opened: View | null): (() => void) | undefined => undefined;
