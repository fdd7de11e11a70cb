import type { ReactElement } from 'react';
import { RefreshControl, ScrollView, StyleSheet, Text } from '@/components/kit/kit';
import { refreshHint } from '@/components/kit/RefreshControl';
import { palette } from '@/components/theme/palette';
import { getTextSection, useTexts, type TextTable } from '@/texts/texts';

type Lines = { text: string; hint: string };

/**
 * Names what couldn't be loaded. A fixed text is Turkish whatever the language, and so is the hint below it. A page may
 * have its own words for both.
 */
export type FailureText = string | ((texts: TextTable) => string | Lines);

/** A page may draw the whole failure itself. */
export type Failure = FailureText | ReactElement;

type Props = {
  failure?: Failure;
  onRetry: () => void;
};

/** In place of what couldn't be loaded. Its refresh control tries again. */
export function LoadFailure({ failure, onRetry }: Props) {
  return (
    <ScrollView
      contentContainerStyle={styles.lines}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRetry} />}
    >
      {typeof failure === 'object' ? failure : <FailureLines text={failure} />}
    </ScrollView>
  );
}

function FailureLines({ text }: { text?: FailureText }) {
  const own = useTexts((table) => table.loadFailure);
  const named = useTexts((table) => (typeof text === 'function' ? text(table) : text));
  const texts = typeof text === 'string' ? getTextSection('tr', 'loadFailure') : own;
  const lines = typeof named === 'object' ? named : { text: named ?? texts.text, hint: texts[refreshHint] };
  return (
    <>
      <Text text={lines.text} style={styles.text} />
      <Text text={lines.hint} style={styles.text} />
    </>
  );
}

const styles = StyleSheet.create({
  // In the middle, where a low window shows them too.
  lines: { flexGrow: 1, justifyContent: 'center' },
  text: { marginHorizontal: 20, fontSize: 20, textAlign: 'center', color: palette.white },
});
