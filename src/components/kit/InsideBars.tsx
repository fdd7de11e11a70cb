import type { ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = { top?: boolean; bottom?: boolean; children: ReactNode };

/** Removes the inset on a side where a header, a tab bar or a padding already keeps clear of the phone's own bar. */
export function InsideBars({ top, bottom, children }: Props) {
  const insets = useSafeAreaInsets();
  const remaining = { ...insets, ...(top && { top: 0 }), ...(bottom && { bottom: 0 }) };
  return <SafeAreaInsetsContext value={remaining}>{children}</SafeAreaInsetsContext>;
}
