import type { View } from 'react-native';

/** Traps the focus in a sheet. The returned function ends the trap and restores the earlier focus. */
export function trapFocus(opened: View | null) {
  const before = document.activeElement as HTMLElement | null;
  const inside = opened as unknown as HTMLElement;
  const enter = () => inside.focus({ preventScroll: true });
  const hold = ({ target }: FocusEvent) => {
    if (!(target as Element).closest('[role="dialog"], dialog')) enter();
  };

  inside.tabIndex = -1;
  enter();
  document.addEventListener('focusin', hold);
  return () => {
    document.removeEventListener('focusin', hold);
    before?.focus({ preventScroll: true });
  };
}
