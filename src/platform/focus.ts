import { Keyboard, type View } from 'react-native';

/** A phone's keyboard stays up when something else opens, and would lie over it. */
export function holdFocus(_opened: View | null): (() => void) | undefined {
  Keyboard.dismiss();
  return undefined;
}
