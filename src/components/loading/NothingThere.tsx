/*
 * Draws one centred line of text in the default text colour, for callers that have nothing else to
 * show.
 */
import { StyleSheet, Text } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';

/** Shown in place of missing content. */
export const NothingThere = ({ text }: { text: string }) => <Text text={text} style={styles.text} />;

const styles = StyleSheet.create({
  text: { marginTop: 30, fontSize: 16, textAlign: 'center', color: ColorTheme.defaultTextColor },
});
