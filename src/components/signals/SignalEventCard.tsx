/*
 * Renders one signal as a card: a head with its description and whether it is an event or a
 * recovery, then one row each for the customer, the place and the device. Captions come from the
 * section's texts, while the contents come from the signal itself. Sizes are declared as design
 * values at the bottom and turned into styles by `useSizes`; colours and layout sit in `styles`,
 * and each element combines the two.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { palette } from '@/components/theme/palette';
import type { Signal } from '@/core/backend/signals';
import { toFiveMinuteParts } from '@/core/dates';
import { useSizes } from '@/core/sizes/sizes';
import { premiseSignals } from '@/texts/sections';
import { useTexts, withCapitals } from '@/texts/texts';

/**
 * Drops missing and empty parts before joining, so no separator is left hanging: ('A', undefined,
 * 'B') gives 'A / B', and no parts at all give an empty string.
 */
const joined = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' / ');

/** A signal in the list of a premise or a device. It reports either an event or the recovery from it. */
export function SignalEventCard({ signal }: { signal: Signal }) {
  const texts = useTexts(premiseSignals);
  const sizes = useSizes(designValues);
  // Customer, premise and device may be absent, which is why they are read with `?.` below. Their
  // rows stay in the card with the caption and an empty value.
  const { description, isRestore, customer, premise, device, updatedAt } = signal;
  const { date, time } = toFiveMinuteParts(updatedAt);

  const label = [styles.text, sizes.labelSize];
  const text = [styles.text, sizes.textSize];
  // Grows to fill its row. Together with `numberOfLines={1}` a long name is cut off instead of
  // pushing the date or the state out of the card.
  const value = [styles.value, ...text];

  return (
    <View style={[styles.card, sizes.cardSize]}>
      <View style={[styles.head, sizes.headSize]}>
        <Text text={withCapitals(description)} numberOfLines={1} style={value} />
        <Text text={isRestore ? 'Düzeldi' : 'Olay'} style={text} />
      </View>
      <View style={[styles.lines, sizes.linesSize]}>
        <View style={styles.line}>
          <Text text={texts.customer} style={label} />
          <Text text={withCapitals(customer?.name)} numberOfLines={1} style={value} />
          <Text text={`${date} ${time}`} style={text} />
        </View>
        <View style={styles.line}>
          <Text text={texts.place} style={label} />
          <Text
            text={withCapitals(joined(premise?.name, premise?.address?.district, premise?.address?.city))}
            numberOfLines={1}
            style={value}
          />
        </View>
        <View style={styles.line}>
          <Text text={texts.device} style={label} />
          <View style={styles.value}>
            <Text text={device?.name} numberOfLines={1} style={text} />
            <Text text={joined(device?.vendor, device?.model)} numberOfLines={1} style={text} />
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * Each `variableName` is the key under which the component reads the style from `sizes`, so rename
 * both together. The fixed label width lines the values up in a column: 337 less twice the padding
 * of 10 and the label's 50 leaves 267 for the rest of a row.
 */
const designValues = [
  { variableName: 'cardSize', values: { modelWidth: 337, modelMarginBottom: 15 } },
  { variableName: 'headSize', values: { modelHeight: 31, modelPaddingLeft: 10, modelPaddingRight: 10 } },
  { variableName: 'linesSize', values: { modelPadding: 10 } },
  { variableName: 'labelSize', values: { modelWidth: 50, modelFontSize: 9 } },
  { variableName: 'textSize', values: { modelFontSize: 12 } },
] as const;

/**
 * `overflow: 'hidden'` clips the head's own background to the rounded corners of the card.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center', borderRadius: 5, overflow: 'hidden', backgroundColor: palette.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, backgroundColor: palette.box },
  lines: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { color: palette.white },
  value: { flex: 1 },
});
