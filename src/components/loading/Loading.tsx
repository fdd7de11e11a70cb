import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator, StyleSheet, View } from '@/components/kit/kit';

/** Turns in the middle of what is being loaded, over whatever stands there already. */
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
