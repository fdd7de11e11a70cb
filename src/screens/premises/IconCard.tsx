/*
 * Lays out a row with an icon at the left and a column of texts beside it: a title and a text of
 * one line each, then a note pushed to the bottom. The caller brings the icon, the size and extra
 * text styles, while the colours, font sizes and paddings are set here.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { palette } from '@/components/theme/palette';
import { useSizes, type SizeStyle } from '@/core/sizes/sizes';
import { withCapitals } from '@/texts/texts';

type Props = {
  /**
   * Only its height is used, and only as a minimum, so the card may grow beyond it.
   */
  size: SizeStyle;
  icon: ReactNode;
  title?: string;
  text: string;
  /**
   * Comes after the card's own styles in the list, so it wins where both set the same property.
   * `noteStyle` does the same for the note.
   */
  textStyle?: StyleProp<TextStyle>;
  /** Stands at the bottom, in up to two lines. */
  note?: string;
  noteStyle?: StyleProp<TextStyle>;
};

/** The card of a premise or a device in a list. */
export function IconCard({ size, icon, title, text, textStyle, note, noteStyle }: Props) {
  const sizes = useSizes(designValues);
  return (
    // In a low window the texts need more than the card's scaled height.
    <View style={[styles.card, { minHeight: size.height }]}>
      {icon}
      <View style={styles.texts}>
        <Text
          text={withCapitals(title)}
          numberOfLines={1}
          style={[styles.text, styles.title, sizes.titleSize]}
        />
        <Text text={text} numberOfLines={1} style={[styles.text, sizes.textSize, textStyle]} />
        <View style={styles.bottom}>
          <Text text={note} numberOfLines={2} style={[styles.text, sizes.textSize, noteStyle]} />
        </View>
      </View>
    </View>
  );
}

/**
 * Each `variableName` is the key under which the component reads the result of `useSizes`, so a
 * name changed here must change there too. `as const` keeps the names as literal types.
 */
const designValues = [
  { variableName: 'titleSize', values: { modelFontSize: 18 } },
  { variableName: 'textSize', values: { modelFontSize: 14 } },
] as const;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 15,
    paddingHorizontal: 15,
    paddingVertical: 11,
    borderRadius: 5,
    backgroundColor: palette.premiseCard,
  },
  texts: { flex: 1 },
  text: { color: palette.white },
  title: { fontWeight: '600' },
  bottom: { flexGrow: 1, justifyContent: 'flex-end' },
});
