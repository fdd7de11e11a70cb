import { RefreshControl, ScrollView, StyleSheet, Text } from '@/components/kit/kit';
import { refreshHint } from '@/components/kit/RefreshControl';
import { palette } from '@/components/theme/records';
import { getTextSection, useTexts, type TextTable } from '@/texts/texts';

type Lines = { text: string; hint: string };

/**
 * Names what couldn't be loaded. A fixed text is Turkish whatever the language, and so is the hint below it. A page may
 * have its own words for both.
 */
export type FailureText = string | ((texts: TextTable) => string | Lines);

type Props = {
  text?: FailureText;
  onRetry: () => void;
};

/** In place of what couldn't be loaded. Its refresh control tries again. */
export function LoadFailure({ text, onRetry }: Props) {
  const own = useTexts((table) => table.loadFailure);
  const named = useTexts((table) => (typeof text === 'function' ? text(table) : text));
  const texts = typeof text === 'string' ? getTextSection('tr', 'loadFailure') : own;
  const lines = typeof named === 'object' ? named : { text: named ?? texts.text, hint: texts[refreshHint] };
  return (
    <ScrollView
      contentContainerStyle={styles.lines}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRetry} />}
    >
      <Text text={lines.text} style={styles.text} />
      <Text text={lines.hint} style={styles.text} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // In the middle, where a low window shows them too.
  lines: { flexGrow: 1, justifyContent: 'center' },
  text: { marginHorizontal: 20, fontSize: 20, textAlign: 'center', color: palette.white },
});
