import type { TextInputProps } from 'react-native';

/** On a phone the caret keeps its place by itself. */
export const keepCaret: TextInputProps['onChange'] = undefined;
