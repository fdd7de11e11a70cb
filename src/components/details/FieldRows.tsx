/*
 * Lists the fields of a record one below the other, each as a small label over a bolder value with
 * a line beneath. The rows come ready from the caller and are drawn in the order given.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';
import { deviceLanguage, withCapitals } from '@/texts/texts';

export type FieldRow = { label: string; value?: string | number | null };

type Props = { rows: FieldRow[]; labels?: 'with capitals' | 'as written' };

/** A record as labels over their values. A missing value leaves its line empty. */
export function FieldRows({ rows, labels = 'with capitals' }: Props) {
  const sizes = useSizes(designValues);
  // The index serves as key, so two rows may have the same label. `??` replaces only null and
  // undefined, so 0 is shown as "0". An empty result becomes a space, which keeps the height of
  // the line.
  return rows.map(({ label, value }, index) => (
    <View key={index} style={styles.row}>
      <View style={sizes.fieldSize}>
        <Text
          text={labels === 'with capitals' ? withCapitals(label, deviceLanguage) : label}
          style={[styles.label, sizes.titleSize]}
        />
        <Text text={String(value ?? '') || ' '} style={[styles.value, sizes.textSize]} />
      </View>
    </View>
  ));
}

const designValues = [
  {
    variableName: 'fieldSize',
    values: { modelMarginTop: 14, modelMarginBottom: 14, modelMarginLeft: 19, modelMarginRight: 19 },
  },
  { variableName: 'titleSize', values: { modelFontSize: 12 } },
  { variableName: 'textSize', values: { modelFontSize: 16 } },
] as const;

const colors = ColorTheme.ScreenCustomerDetails.customerDetailCard;

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: colors.line },
  label: { fontWeight: '400', color: colors.title },
  value: { fontWeight: '600', color: colors.text },
});
