import { RefreshControl, ScrollView, StyleSheet, Text } from '@/components/kit/kit';
import { palette } from '@/components/theme/records';
import { useTexts } from '@/texts/texts';

type Props = { text?: string; hint?: string; onRetry: () => void };

/** In place of what couldn't be loaded. Pulling it down tries again. */
export function LoadFailure({ text, hint, onRetry }: Props) {
  const texts = useTexts((table) => table.loadFailure);
  return (
    <ScrollView refreshControl={<RefreshControl refreshing={false} onRefresh={onRetry} />}>
      <Text text={text ?? texts.text} style={[styles.text, styles.first]} />
      <Text text={hint ?? texts.hint} style={styles.text} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  text: { marginHorizontal: 20, fontSize: 20, textAlign: 'center', color: palette.white },
  first: { marginTop: 200 },
});
