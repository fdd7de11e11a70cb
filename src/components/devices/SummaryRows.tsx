/*
 * Draws a title and, below it, a row for each label and value. Margins and font sizes come from
 * `designValues` through `useSizes`, while `styles` holds the layout, weights and colors.
 */
import type { FieldRow } from '@/components/details/FieldRows';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { summaryStep as colors } from '@/components/theme/palette';
import { useSizes } from '@/core/sizes/sizes';

/** What was entered, each value beside its label. */
export function SummaryRows({ title, rows }: { title: string; rows: FieldRow[] }) {
  const sizes = useSizes(designValues);
  return (
    <View style={sizes.listSize}>
      <View style={styles.row}>
        <Text text={title} style={[styles.title, sizes.titleSize]} />
      </View>
      {rows.map(({ label, value }, index) => (
        <View key={index} style={styles.row}>
          <Text text={label} style={[styles.label, sizes.labelSize]} />
          <Text text={value} style={[styles.value, sizes.valueSize]} />
        </View>
      ))}
    </View>
  );
}

/**
 * Each `variableName` is the key under which the component reads the size, so both have to be
 * renamed together. `as const` keeps the names as literal types instead of plain strings.
 */
const designValues = [
  { variableName: 'listSize', values: { modelMarginTop: 16, modelMarginLeft: 20, modelMarginRight: 20 } },
  { variableName: 'titleSize', values: { modelFontSize: 14, modelMarginBottom: 10 } },
  { variableName: 'labelSize', values: { modelFontSize: 12, modelMarginTop: 12, modelMarginBottom: 12 } },
  { variableName: 'valueSize', values: { modelFontSize: 14, modelMarginTop: 12, modelMarginBottom: 12 } },
] as const;

/**
 * The title shares `row` with the values, so it has the same line below it. In a narrow row the
 * label keeps its width and the value gives way, wrapping against the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.generalInformationBorder,
  },
  title: { fontWeight: '500', color: colors.packagesListHeader },
  label: { flexShrink: 0, fontWeight: '500', color: colors.generalInformationLabel },
  // Without `minWidth: 0`, a browser doesn't break a word that is too long for its line.
  value: {
    flexShrink: 1,
    minWidth: 0,
    fontWeight: '500',
    textAlign: 'right',
    color: colors.generalInformationValue,
  },
});
