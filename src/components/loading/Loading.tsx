import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator, StyleSheet, View } from '@/components/kit/kit';

/** A spinner in the middle of the area that is loading, on top of its current content. */
export function Loading({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={styles.over}>
      <ActivityIndicator show size="large" style={style} />
    </View>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
