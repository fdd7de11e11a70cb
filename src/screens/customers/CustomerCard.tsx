/*
 * Draws one customer as a row: the name above the owner's email, then two icons. It only displays
 * what it is given and handles no presses itself.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import type { Customer } from '@/core/backend/records';
import { SvgIconLocationLight, SvgIconTechnicScreen } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';

/**
 * Name and email are cut to one line each, since the card has a set height. A customer without an
 * owner is allowed: the email is then undefined.
 */
export function CustomerCard({ customer }: { customer: Customer }) {
  const sizes = useSizes(designValues);
  return (
    <View style={[styles.card, sizes.customerCardSize]}>
      <View style={sizes.customerCardInfoContainerSize}>
        <Text text={customer.name} numberOfLines={1} style={[styles.name, sizes.customerCardNameTextSize]} />
        <Text
          text={customer.owner?.email}
          numberOfLines={1}
          style={[styles.email, sizes.customerCardEmailTextSize]}
        />
      </View>
      <SvgIconTechnicScreen {...sizes.customerCardIconSize} />
      <SvgIconLocationLight {...sizes.customerCardIconSize} />
    </View>
  );
}

/**
 * In these model units the text block and the icons take 224 + 25 + 25 = 274 of the width, and
 * space-evenly shares out the rest. The fixed width of the block keeps the icons in one column
 * from card to card. The icons get their size as props, the other parts as styles.
 */
const designValues = [
  { variableName: 'customerCardSize', values: { modelHeight: 60 } },
  { variableName: 'customerCardInfoContainerSize', values: { modelWidth: 224 } },
  { variableName: 'customerCardNameTextSize', values: { modelFontSize: 14 } },
  { variableName: 'customerCardEmailTextSize', values: { modelFontSize: 12, modelMarginTop: 3 } },
  { variableName: 'customerCardIconSize', values: { modelWidth: 25, modelHeight: 25 } },
] as const;

const colors = ColorTheme.ScreenCustomers.customerCard;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: 5,
    backgroundColor: colors.background,
  },
  name: { fontWeight: '600', color: colors.name },
  email: { color: colors.email },
});
