/*
 * Draws an icon with a note beside it, spaced by sizes from `useSizes` that the caller can
 * override.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { SvgIconInformationBlue } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';

/** An information icon with a note, such as the deadline for the customer's approval. */
export function InformationRow({ text, style }: { text?: string; style?: StyleProp<ViewStyle> }) {
  const sizes = useSizes(designValues);
  // `style` comes last in the array, so the caller's margins win over the row's own.
  return (
    <View style={[styles.row, sizes.rowSize, style]}>
      <SvgIconInformationBlue />
      <Text text={text} style={[styles.text, sizes.textSize]} />
    </View>
  );
}

const designValues = [
  {
    variableName: 'rowSize',
    values: { modelMarginTop: 15, modelMarginBottom: 15, modelMarginLeft: 20, modelMarginRight: 20 },
  },
  { variableName: 'textSize', values: { modelFontSize: 12 } },
] as const;

/**
 * `flexShrink` lets a long note wrap beside the icon; without it the text could run past the edge
 * of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1, color: ColorTheme.defaultTextColor },
});
