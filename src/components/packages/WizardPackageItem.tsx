/*
 * Draws a package as a card that can be ticked in a wizard, and the heading that stands above a
 * group of such cards. The card holds no choice itself: the parent passes `selected` and gets the
 * press through `onPress`. Its three rows each set a left text against a right one: the labels,
 * then name and price, then description and note. The card and the heading share one
 * `designValues` table.
 */
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';

type Props = {
  name?: string;
  /**
   * Shown unchanged, so the caller formats it first, for example with `priceText`.
   */
  price: string;
  description?: string;
  /** A note on the price, such as that tax is extra. */
  note?: string;
  selected?: boolean;
  /** Replaces the usual colour. */
  borderColor?: string;
  onPress?: () => void;
};

/** A package in a wizard's list. Without `onPress` it can't be chosen. */
export function WizardPackageItem({ name, price, description, note, selected, borderColor, onPress }: Props) {
  const texts = useTexts((table) => table.ScreenCustomers.ScreenCustomerAddWizard.components.PackageItem);
  const sizes = useSizes(designValues);
  // A given `borderColor` wins even over the selected colour, so the choice is then visible only
  // to a screen reader, through `aria-checked`.
  const border = { borderColor: borderColor ?? (selected ? colors.selectedBorderColor : 'transparent') };

  // Without `onPress` both the role and the checked state are left out, so the card isn't
  // announced as a checkbox. With it, `!!selected` reports a missing `selected` as unchecked.
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'checkbox'}
      aria-checked={onPress && !!selected}
      accessibilityLabel={name}
      disabled={!onPress}
      style={[styles.card, sizes.cardSize, border]}
      onPress={onPress}
    >
      <View style={styles.row}>
        <Text text={texts.packageName} style={[styles.label, sizes.labelSize]} />
        <Text text={texts.packagePrice} style={[styles.label, sizes.labelSize]} />
      </View>
      <View style={styles.row}>
        <Text text={name} style={[styles.name, sizes.nameSize]} />
        <Text text={price} style={[styles.price, sizes.nameSize]} />
      </View>
      <View style={styles.row}>
        <Text text={description} style={[styles.description, sizes.descriptionSize]} />
        <Text text={note} style={[styles.label, sizes.descriptionSize]} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * `PackageStep` uses this as the header of each section that has a title.
 */
export function PackagesHeader({ header }: { header: string }) {
  const sizes = useSizes(designValues);
  return <Text text={header} style={[styles.header, sizes.headerSize]} />;
}

/** Also the size of the cards in a customer's list of packages. */
export const packageCardSize = {
  variableName: 'cardSize',
  values: {
    modelWidth: 335,
    modelMarginLeft: 20,
    modelMarginRight: 20,
    modelMarginTop: 15,
    modelPaddingLeft: 12,
    modelPaddingRight: 15,
    modelPaddingTop: 17,
    modelPaddingBottom: 17,
  },
} as const;

/**
 * Must stay below `packageCardSize`, which is read as soon as the module loads.
 */
const designValues = [
  packageCardSize,
  { variableName: 'labelSize', values: { modelFontSize: 10 } },
  { variableName: 'nameSize', values: { modelFontSize: 14, modelMarginTop: 3 } },
  { variableName: 'descriptionSize', values: { modelFontSize: 10, modelMarginTop: 3 } },
  {
    variableName: 'headerSize',
    values: { modelFontSize: 14, modelMarginTop: 25, modelMarginLeft: 20, modelMarginRight: 20 },
  },
] as const;

const { packageItem: colors, packagesHeader } = ColorTheme.ScreenCustomerAddWizard.components;

/**
 * In each row the left text shrinks and the price keeps its full width, so a long name wraps
 * instead of pushing the price out. The card's border stays 2 wide when transparent, so selecting
 * it doesn't move the content.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 2, borderRadius: 5, backgroundColor: colors.background },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  label: { color: colors.label },
  name: { flexShrink: 1, fontWeight: '600', color: colors.title },
  price: { flexShrink: 0, fontWeight: '600', color: colors.price },
  description: { flexShrink: 1, color: colors.description },
  header: { fontWeight: '500', color: packagesHeader.header },
});
