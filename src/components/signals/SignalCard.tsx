/*
 * Draws one signal as a card: a head with the description and an optional note, and below it a row
 * of four captioned cells. The signal's fields and the translated captions are first gathered into
 * a list, which is then rendered in order. Sizes come from the design values at the end through
 * `useSizes`, while colours and layout sit in the static styles.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import type { Signal } from '@/core/backend/signals';
import { formatHumanDateTimeString } from '@/core/dates';
import { useSizes } from '@/core/sizes/sizes';
import { textFor, useTexts } from '@/texts/texts';

type Props = {
  signal: Signal;
  /**
   * Without it the card is disabled and has no button role, so it is plain content.
   */
  onPress?: () => void;
  /** Stands at the right of the description. */
  note?: string;
  /**
   * Applied after the card's own styles and sizes, so it wins where they overlap.
   */
  style?: StyleProp<ViewStyle>;
};

/** A signal in a list, with its customer, premise, device and time. */
export function SignalCard({ signal, onPress, note, style }: Props) {
  const texts = useTexts((table) => table.ScreenSignals.signalCard);
  const sizes = useSizes(designValues);
  const { description, customer, premise, device, createdAt } = signal;

  // The order here is the order on screen, and whichever cell is last gets aligned to the right.
  // The captions also serve as React keys, so they must differ from each other. Customer, premise
  // and device may be missing, and then the caption still shows.
  const cells = [
    { size: sizes.customerSize, caption: texts.customer, value: customer?.name },
    { size: sizes.premiseSize, caption: texts.premise, value: premise?.name },
    { size: sizes.deviceSize, caption: texts.device, value: textFor(texts.deviceTypes, device?.type) },
    { size: sizes.dateSize, caption: texts.date, value: formatHumanDateTimeString(createdAt) },
  ];

  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      style={[styles.card, sizes.cardSize, style]}
      onPress={onPress}
    >
      <View style={[styles.head, sizes.headSize]}>
        <Text text={description} numberOfLines={1} style={[styles.description, sizes.descriptionSize]} />
        {note ? <Text text={note} style={[styles.text, sizes.captionSize]} /> : null}
      </View>
      <View style={[styles.cells, sizes.cellsSize, { minHeight: sizes.cellsHeight.height }]}>
        {cells.map(({ size, caption, value }, index) => (
          <View key={caption} style={[size, index === cells.length - 1 && styles.last]}>
            <Text text={caption} style={[styles.text, sizes.captionSize]} />
            <Text text={value} numberOfLines={3} style={[styles.value, sizes.valueSize]} />
          </View>
        ))}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The four cell widths add up to 93 + 75 + 80 + 87 = 335 of the card's 337, so widening one means
 * narrowing another. `cellsHeight` is kept apart from `cellsSize` because its height is used as a
 * minimum: a value that wraps to three lines can make the row taller.
 */
const designValues = [
  { variableName: 'cardSize', values: { modelWidth: 337, modelMarginBottom: 20.95 } },
  { variableName: 'headSize', values: { modelHeight: 30.81, modelPaddingRight: 10 } },
  { variableName: 'descriptionSize', values: { modelFontSize: 12, modelMarginLeft: 13 } },
  { variableName: 'cellsHeight', values: { modelHeight: 49.3 } },
  { variableName: 'cellsSize', values: { modelPaddingTop: 8, modelPaddingBottom: 6 } },
  { variableName: 'customerSize', values: { modelWidth: 93, modelPaddingLeft: 10 } },
  { variableName: 'premiseSize', values: { modelWidth: 75, modelPaddingLeft: 10 } },
  { variableName: 'deviceSize', values: { modelWidth: 80, modelPaddingLeft: 10, modelPaddingRight: 10 } },
  { variableName: 'dateSize', values: { modelWidth: 87, modelPaddingRight: 10 } },
  { variableName: 'captionSize', values: { modelFontSize: 8 } },
  { variableName: 'valueSize', values: { modelFontSize: 9 } },
] as const;

const colors = ColorTheme.ScreenSignals.signalCard;

/**
 * The card has no background of its own, so the head rounds the top corners and the cells round
 * the bottom ones. `flexShrink` lets a long description give way to the note instead of pushing it
 * out.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: colors.nameField,
  },
  description: { flexShrink: 1, color: ColorTheme.defaultTextColor },
  cells: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: colors.infoField,
  },
  last: { alignItems: 'flex-end' },
  text: { color: ColorTheme.defaultTextColor },
  value: { fontWeight: '500', color: ColorTheme.defaultTextColor },
});
