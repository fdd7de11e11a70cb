/*
 * Draws one part of a device as a card: an optional number on the left, up to three lines of text
 * in the middle and the place on the right. The look chooses the scaled text sizes and the colour
 * of the secondary texts, while the layout is the same for all looks. The size names in the table
 * of looks must match the `variableName` entries of the design values, because they are used as
 * keys into the computed sizes.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { palette, raised } from '@/components/theme/palette';
import { useSizes } from '@/core/sizes/sizes';

export type ShownPart = {
  id: string;
  /** Its position in the list. */
  number?: number;
  /**
   * The card asks whether this key is present, not whether it has a value. A zone with `kind:
   * undefined` still gets the line for it, but a partition, which lacks the key, gets none.
   */
  kind?: string;
  name?: string;
  text?: string;
  /**
   * Shown at the right edge, in at most 40% of the width.
   */
  place?: string;
};

/** `name` and `note` are text sizes. `note` and `color` are for the texts below and beside the name. */
const looks = {
  panelPart: { name: 'text', note: 'text', color: palette.halfWhite },
  partition: { name: 'big', note: 'normal', color: palette.halfWhite },
  port: { name: 'normal', note: 'small', color: 'gray' },
  disc: { name: 'big', note: 'big', color: palette.white },
} as const;

export type PartLook = keyof typeof looks;

/** A part of a device in a list: a zone, an output, a channel. */
export function PartCard({ look, part }: { look: PartLook; part: ShownPart }) {
  // Gives one style for each `variableName`, so `sizes[name]` with the look `disc` is the style
  // `big`, of model size 18.
  const sizes = useSizes(designValues);
  const { name, note, color } = looks[look];
  return (
    <View style={[styles.card, sizes.card]}>
      {part.number && <Text text={part.number} style={[styles.name, styles.number, sizes.number]} />}
      <View style={styles.texts}>
        {'kind' in part && <Text text={part.kind} style={[styles.kind, sizes.small]} />}
        <Text text={part.name} style={[styles.name, sizes[name]]} />
        {part.text && <Text text={part.text} style={[{ color }, sizes[note]]} />}
      </View>
      <Text text={part.place} style={[styles.place, { color }, sizes[note]]} />
    </View>
  );
}

const designValues = [
  {
    variableName: 'card',
    values: { modelWidth: 335, modelMarginBottom: 15, modelMarginLeft: 20, modelMarginRight: 20 },
  },
  { variableName: 'number', values: { modelFontSize: 20 } },
  { variableName: 'big', values: { modelFontSize: 18 } },
  { variableName: 'normal', values: { modelFontSize: 14 } },
  { variableName: 'text', values: { modelFontSize: 13 } },
  { variableName: 'small', values: { modelFontSize: 12 } },
] as const;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    minHeight: 80,
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 5,
    backgroundColor: palette.card,
    ...raised,
  },
  texts: { flex: 1, gap: 3 },
  number: { minWidth: 25 },
  kind: { color: palette.halfWhite },
  name: { color: palette.white },
  place: { maxWidth: '40%', textAlign: 'right' },
});
