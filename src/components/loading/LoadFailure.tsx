import { RefreshControl, ScrollView, StyleSheet, Text } from '@/components/kit/kit';
import { refreshHint } from '@/components/kit/RefreshControl';
import { palette } from '@/components/theme/records';
import { getTextSection, useTexts } from '@/texts/texts';

type Props = {
  /** What couldn't be loaded, for a page that names it: in Turkish whatever the language, as is the hint then. */
  text?: string;
  onRetry: () => void;
};

/** In place of what couldn't be loaded. Its refresh control tries again. */
export function LoadFailure({ text, onRetry }: Props) {
  const texts = useTexts((table) => table.loadFailure);
  const hint = (text ? getTextSection('tr', 'loadFailure') : texts)[refreshHint];
  return (
    <ScrollView refreshControl={<RefreshControl refreshing={false} onRefresh={onRetry} />}>
      <Text text={text ?? texts.text} style={[styles.text, styles.first]} />
      <Text text={hint} style={styles.text} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  text: { marginHorizontal: 20, fontSize: 20, textAlign: 'center', color: palette.white },
  first: { marginTop: 200 },
});
