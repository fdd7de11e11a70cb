/*
 * Shows what the chosen packages cost together, with a label saying whether that is per month or
 * per year. The sum comes from `totalPrice`, and the label from the periods that `packagePrice`
 * gives for the same list. Both are worked out afresh on each render, so the box follows the
 * `packages` it is given.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import type { PricedPackage } from '@/core/backend/packages';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { packagePrice, totalPrice } from './price';

/**
 * `currency` is printed as passed and isn't taken from the packages. `freeText` replaces the
 * amount when the total is 0.
 */
type Props = { packages: Partial<PricedPackage>[]; currency?: string; freeText?: string };

/** The total price of the packages chosen so far. */
export function TotalInfoBox({ packages, currency = '', freeText }: Props) {
  const texts = useTexts((table) => table.ScreenCustomers.ScreenCustomerAddWizard.components.TotalInfoBox);
  const sizes = useSizes(designValues);
  const total = totalPrice(packages);
  // A free package gets the period 'year' from `packagePrice`, so left in it would take the label
  // away from a list of monthly prices.
  const priced = packages.map(packagePrice).filter(({ free }) => !free);
  // `every` is true for an empty list, so with nothing priced the monthly label is chosen.
  const allBy = (period: 'month' | 'year') => priced.every((price) => price.period === period);
  // A sum of monthly and yearly prices has no period.
  const period = allBy('month') ? texts.monthly : allBy('year') ? texts.yearly : '';
  // Without a currency, `trim` removes the leading space, so a total of 150 reads "150".
  return (
    <View style={[styles.box, sizes.boxSize]}>
      <Text text={texts.totalSubscriptionFee} style={[styles.title, sizes.titleSize]} />
      <View style={styles.right}>
        <Text text={period} style={[styles.label, sizes.labelSize]} />
        <Text
          text={total === 0 ? freeText : `${currency} ${total}`.trim()}
          style={[styles.fee, sizes.feeSize]}
        />
      </View>
    </View>
  );
}

const designValues = [
  {
    variableName: 'boxSize',
    values: { modelMarginLeft: 20, modelMarginRight: 20, modelMarginTop: 17, modelPadding: 15 },
  },
  { variableName: 'titleSize', values: { modelFontSize: 14 } },
  { variableName: 'labelSize', values: { modelFontSize: 10 } },
  { variableName: 'feeSize', values: { modelFontSize: 16, modelMarginTop: 3 } },
] as const;

const colors = ColorTheme.ScreenCustomerAddWizard.components.totalInfoBox;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.borderColor,
    backgroundColor: colors.background,
  },
  title: { fontWeight: '500', color: colors.title },
  right: { alignItems: 'flex-end' },
  label: { color: colors.label },
  fee: { fontWeight: '600', color: colors.fee },
});
