/*
 * Shows the current `toastTitle` in a box near the top and nothing while it is empty; presses pass
 * through the box, and it stays until the title is changed from outside.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { useObservable } from '@/core/observable';
import { toastTitle } from '@/core/toast';

export function ToastOverlay() {
  const title = useObservable(toastTitle);
  if (!title) return null;
  return (
    <View style={styles.toast} accessibilityRole="alert">
      <Text text={title} style={styles.title} />
    </View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    top: 50,
    left: 20,
    right: 20,
    padding: 15,
    borderRadius: 10,
    borderLeftWidth: 5,
    borderLeftColor: '#21BAFD',
    backgroundColor: '#FFFFFF',
    pointerEvents: 'none',
  },
  title: { color: '#2B3137', fontWeight: '600' },
});
