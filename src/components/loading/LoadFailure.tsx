import type { ReactElement } from 'react';
import { RefreshControl, ScrollView, StyleSheet, Text } from '@/components/kit/kit';
import { refreshHint } from '@/components/kit/RefreshControl';
import { palette } from '@/components/theme/palette';
import { getTextSection, useTexts, type TextTable } from '@/texts/texts';

type Lines = { text: string; hint: string };

/**
 * Says what couldn't be loaded. A plain string is Turkish in every language, and so is the hint below it. A function
 * picks a text in the user's language, and may replace the hint too.
 */
export type FailureText = string | ((texts: TextTable) => string | Lines);

/** An element replaces both the text and the hint. */
export type Failure = FailureText | ReactElement;

type Props = {
  failure?: Failure;
  onRetry: () => void;
};

/** Shown in place of data that couldn't be loaded. Its refresh control retries. */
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
  // Centred, so that the text is visible in a low window too.
  lines: { flexGrow: 1, justifyContent: 'center' },
  text: { marginHorizontal: 20, fontSize: 20, textAlign: 'center', color: palette.white },
});
