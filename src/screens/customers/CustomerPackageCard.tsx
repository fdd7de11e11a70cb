/*
 * Draws a package as a card with two rows of two labelled values: name and creation time, then
 * price and payment status. The card turns the time and the status into readable text, while name
 * and price are shown as they come. Field draws each pair, and both components read their sizes
 * from the same list.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { packageCardSize } from '@/components/packages/WizardPackageItem';
import { stateColor } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import { toFiveMinuteParts } from '@/core/dates';
import { useSizes } from '@/core/sizes/sizes';
import { textFor, useTexts } from '@/texts/texts';

/**
 * The price is text that is ready to show. Without a creationTime the formatting is skipped and
 * the field has only its label.
 */
type Props = { name?: string; price: string; creationTime?: string; paymentStatus: string };

/** A package that a customer holds. */
export function CustomerPackageCard({ name, price, creationTime, paymentStatus }: Props) {
  const texts = useTexts(
    (table) => table.ScreenCustomers.ScreenCustomerDetails.ScreenCustomerSubscriptions.components.PackageItem,
  );
  const sizes = useSizes(designValues);

  // The status is used twice: textFor looks up its text, and the comparison chooses its colour.
  // 'ACTIVE' passes false to stateColor, and every other status, even an unknown one, passes true.
  return (
    <View style={[styles.card, sizes.cardSize]}>
      <View style={styles.row}>
        <Field label={texts.packageName} value={name} />
        <Field
          right
          label={texts.creationTime}
          value={creationTime && toFiveMinuteParts(creationTime).dateAndTime}
        />
      </View>
      <View style={[styles.row, sizes.rowSize]}>
        <Field label={texts.packagePrice} value={price} />
        <Field
          right
          label={texts.paymentStatus}
          value={textFor(texts.paymentStatuses, paymentStatus)}
          color={stateColor(colors.paymentStatuses, paymentStatus !== 'ACTIVE')}
        />
      </View>
    </View>
  );
}

type FieldProps = { label: string; value?: string; color?: string; right?: boolean };

/**
 * The colour applies to the value only; the label keeps its own. The right flag aligns both to the
 * card's right edge.
 */
function Field({ label, value, color = ColorTheme.defaultTextColor, right }: FieldProps) {
  const sizes = useSizes(designValues);
  return (
    <View style={[styles.field, right && styles.right]}>
      <Text text={label} style={[styles.label, sizes.labelSize]} />
      <Text text={value} style={[styles.value, { color }, sizes.valueSize]} />
    </View>
  );
}

/**
 * The card's own size comes from packageCardSize, shared with WizardPackageItem, so a change there
 * reaches this card too.
 */
const designValues = [
  packageCardSize,
  { variableName: 'labelSize', values: { modelFontSize: 10 } },
  { variableName: 'valueSize', values: { modelFontSize: 14, modelMarginTop: 3 } },
  { variableName: 'rowSize', values: { modelMarginTop: 16 } },
] as const;

const colors = ColorTheme.ScreenCustomerDetails.ScreenCustomerSubscriptions.components.packageItem;

/**
 * When a row is too narrow, the left field shrinks and the right one keeps its width. A long
 * package name therefore doesn't squeeze the creation time.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 5, backgroundColor: colors.background },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  field: { flexShrink: 1 },
  right: { flexShrink: 0, alignItems: 'flex-end' },
  label: { color: colors.label },
  value: { fontWeight: '500' },
});
