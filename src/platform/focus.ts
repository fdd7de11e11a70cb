import { Keyboard, type View } from 'react-native';

/** A phone's keyboard stays open when a sheet opens, and would cover it. */
export function trapFocus(_opened: View | null): (() => void) | undefined {
  Keyboard.dismiss();
  return undefined;
}
