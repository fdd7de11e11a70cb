import type { ReactNode } from 'react';
import { StyleSheet, View } from '@/components/kit/kit';

type Props = {
  /** The record may have been changed since, and is loading again. A press would open or edit it as it was before. */
  outdated: boolean;
  children: ReactNode;
};

/** A row of a list. It takes no press while it is outdated. */
export function ListRow({ outdated, children }: Props) {
  return (
    <View aria-hidden={outdated} style={outdated && styles.outdated}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ outdated: { pointerEvents: 'none' } });
