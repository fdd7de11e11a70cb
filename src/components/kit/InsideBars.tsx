import type { ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = { top?: boolean; bottom?: boolean; children: ReactNode };

/** Around what stands under a header or over a tab bar: that bar already keeps clear of the phone's own. */
export function InsideBars({ top, bottom, children }: Props) {
  const insets = useSafeAreaInsets();
  const left = { ...insets, ...(top && { top: 0 }), ...(bottom && { bottom: 0 }) };
  return <SafeAreaInsetsContext value={left}>{children}</SafeAreaInsetsContext>;
}
