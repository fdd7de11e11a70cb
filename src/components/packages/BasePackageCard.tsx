/*
 * Draws one row for a base package in three equal columns: name, price and a details button. The
 * card keeps no state: `selected` comes from the parent and a press goes back through `onPress`,
 * so the highlight moves once the parent passes a new `selected`. Sizes come from `designValues`
 * through `useSizes`, while colours and layout stay in `styles`.
 */
import { Button, StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { detail, palette } from '@/components/theme/palette';
import { useSizes } from '@/core/sizes/sizes';

type Props = {
  texts: { packageName: string; packageFee: string; detail: string };
  name: string;
  /**
   * Printed as it stands, so any currency sign or period must already be in the text.
   */
  price: string;
  selected: boolean;
  /**
   * Without it the card is disabled and has no radio role, but it still shows its texts and the
   * `selected` border.
   */
  onPress?: () => void;
  onDetail: () => void;
};

/** A base package: its name and price beside a button that opens its details. */
export function BasePackageCard({ texts, name, price, selected, onPress, onDetail }: Props) {
  const sizes = useSizes(designValues);
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'radio'}
      aria-checked={selected}
      accessibilityLabel={name}
      disabled={!onPress}
      style={[styles.card, sizes.cardSize, selected && styles.selected]}
      onPress={onPress}
    >
      <View style={styles.column}>
        <Text text={texts.packageName} style={[styles.label, sizes.labelSize]} />
        <Text text={name} style={[styles.value, sizes.valueSize]} />
      </View>
      <View style={[styles.column, styles.middle]}>
        <Text text={texts.packageFee} style={[styles.label, sizes.labelSize]} />
        <Text text={price} style={[styles.value, sizes.valueSize]} />
      </View>
      <View style={[styles.column, styles.end]}>
        <Button
          buttonStyle={[styles.detail, sizes.detailSize]}
          buttonText={texts.detail}
          buttonTextStyle={[styles.detailText, sizes.detailTextSize]}
          onPress={onDetail}
        />
      </View>
    </TouchableOpacity>
  );
}

/**
 * Each `variableName` is the key read from `sizes` above, so rename both together.
 */
const designValues = [
  {
    variableName: 'cardSize',
    values: {
      modelMarginLeft: 20,
      modelMarginRight: 20,
      modelMarginTop: 15,
      modelPaddingLeft: 15,
      modelPaddingRight: 15,
      modelPaddingTop: 16,
      modelPaddingBottom: 13,
    },
  },
  { variableName: 'labelSize', values: { modelFontSize: 10 } },
  { variableName: 'valueSize', values: { modelFontSize: 14, modelMarginTop: 3 } },
  {
    variableName: 'detailSize',
    values: { modelPaddingTop: 8, modelPaddingBottom: 8, modelPaddingLeft: 14, modelPaddingRight: 14 },
  },
  { variableName: 'detailTextSize', values: { modelFontSize: 12 } },
] as const;

/**
 * The border is 2 wide even while transparent, so selecting a card changes its colour without
 * shifting the content. `selected` must follow `card` in the style array, because the later
 * `borderColor` wins.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 2,
    borderRadius: 5,
    borderColor: 'transparent',
    backgroundColor: palette.packageCard,
  },
  selected: { borderColor: palette.accent },
  column: { flex: 1 },
  middle: { alignItems: 'center' },
  end: { alignItems: 'flex-end' },
  label: { color: palette.cardLabel },
  value: { fontWeight: '500', color: palette.white },
  detail: { borderRadius: 5, backgroundColor: detail.buttonColor },
  detailText: { color: detail.buttonText },
});
