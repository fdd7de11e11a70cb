/*
 * Draws a bordered box with a caption, the price of one package and a tax note. The sizes come
 * from `designValues` by way of `useSizes`, while colours, borders and font weights come from the
 * static styles.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { priceText, type PriceTexts } from '@/components/packages/price';
import { palette } from '@/components/theme/palette';
import type { PricedPackage } from '@/core/backend/packages';
import { useSizes } from '@/core/sizes/sizes';

type Props = {
  /**
   * `PriceTexts` is part of the type because the whole object is also handed to `priceText`.
   */
  texts: { totalSubscriptionFee: string; taxIncluded: string } & PriceTexts;
  /** The base package; the others are not bought with the customer. */
  pack: PricedPackage;
};

/** The customer's total fee, above the packages of a summary. */
export function TotalFee({ texts, pack }: Props) {
  const sizes = useSizes(designValues);
  return (
    <View style={[styles.box, sizes.totalPriceCardSize]}>
      <Text text={texts.totalSubscriptionFee} style={[styles.text, sizes.totalSubscriptionFeeSize]} />
      <Text text={priceText(pack, texts)} style={[styles.price, sizes.totalPriceSize]} />
      <Text text={texts.taxIncluded} style={[styles.text, sizes.taxIncludedSize]} />
    </View>
  );
}

/**
 * Each `variableName` is the property that the component reads from `sizes`, so a renamed entry
 * must be renamed there too. `as const` keeps the names as literal types instead of widening them
 * to `string`.
 */
const designValues = [
  {
    variableName: 'totalPriceCardSize',
    values: {
      modelMarginLeft: 20,
      modelMarginRight: 20,
      modelPaddingTop: 20,
      modelPaddingBottom: 20,
      modelMarginTop: 15,
    },
  },
  { variableName: 'totalSubscriptionFeeSize', values: { modelFontSize: 16 } },
  { variableName: 'totalPriceSize', values: { modelFontSize: 20, modelMarginTop: 7 } },
  { variableName: 'taxIncludedSize', values: { modelFontSize: 12, modelMarginTop: 7 } },
] as const;

const styles = StyleSheet.create({
  box: { alignItems: 'center', borderWidth: 1, borderRadius: 5, borderColor: palette.cardBorder },
  text: { color: palette.white },
  price: { fontWeight: '600', color: palette.white },
});
