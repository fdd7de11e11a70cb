/*
 * Draws one document as a card that can be pressed as a whole: a head with the name and type,
 * above a row of titled cells. The details screen formats the upload time with the same `addedAt`,
 * so the two can't show it differently. The card keeps no state and leaves the press to its
 * caller.
 */
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { palette } from '@/components/theme/palette';
import type { PremiseDocument } from '@/core/backend/records';
import { toFiveMinuteParts } from '@/core/dates';
import { useSizes } from '@/core/sizes/sizes';
import { premiseDocuments } from '@/texts/sections';
import { upperCase, useTexts } from '@/texts/texts';

/** The date and time of the upload, as the list and the details show them. */
export function addedAt({ createdAt }: PremiseDocument) {
  // Both parts are joined by one space in the form the helper gives them, so a change of format
  // belongs in the helper.
  const { date, time } = toFiveMinuteParts(createdAt);
  return `${date} ${time}`;
}

export function DocumentCard({ document, onPress }: { document: PremiseDocument; onPress: () => void }) {
  const { addingTitle, sizeTitle, dateTitle } = useTexts((table) => premiseDocuments(table).documentCard);
  const sizes = useSizes(designValues);
  // A document may lack a type or a user: the default gives `upperCase` a string to work on, and
  // the user's name is read with `?.` below.
  const { name, type = '', user } = document;

  // The titles also serve as React keys, so the three must differ from each other in every
  // language. The alignments put the first cell against the left padding and the last against the
  // right.
  const cells = [
    { title: addingTitle, value: user?.name, align: styles.left },
    { title: sizeTitle, value: '', align: styles.centre },
    { title: dateTitle, value: addedAt(document), align: styles.right },
  ];

  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.card, sizes.cardSize]} onPress={onPress}>
      <View style={[styles.row, styles.head, sizes.headSize]}>
        <Text text={name} numberOfLines={1} style={[styles.name, sizes.nameSize]} />
        <Text text={upperCase(type, 'en')} style={[styles.value, sizes.nameSize]} />
      </View>
      <View style={[styles.row, sizes.cellsSize]}>
        {cells.map(({ title, value, align }) => (
          <View key={title} style={styles.cell}>
            <Text text={title} style={[styles.title, align, sizes.titleSize]} />
            <Text text={value} numberOfLines={1} style={[styles.value, align, sizes.valueSize]} />
          </View>
        ))}
      </View>
    </TouchableOpacity>
  );
}

const designValues = [
  { variableName: 'cardSize', values: { modelWidth: 335, modelMarginBottom: 15 } },
  { variableName: 'headSize', values: { modelHeight: 36, modelPaddingLeft: 12, modelPaddingRight: 12 } },
  { variableName: 'cellsSize', values: { modelPadding: 12 } },
  { variableName: 'nameSize', values: { modelFontSize: 12 } },
  { variableName: 'titleSize', values: { modelFontSize: 9, modelMarginBottom: 4 } },
  { variableName: 'valueSize', values: { modelFontSize: 11 } },
] as const;

/**
 * `name` may shrink while the type beside it doesn't, so a long name is cut instead of pushing the
 * type out. `overflow` clips the head to the card's round corners. The cells share the width
 * equally: unscaled, 335 less 24 of padding and two gaps of 10 leaves 291, or 97 for each.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center', borderRadius: 5, overflow: 'hidden', backgroundColor: palette.card },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  head: { alignItems: 'center', backgroundColor: palette.box },
  name: { flexShrink: 1, fontWeight: '600', color: palette.white },
  cell: { flex: 1 },
  title: { color: palette.cardLabel },
  value: { fontWeight: '600', color: palette.white },
  left: { textAlign: 'left' },
  centre: { textAlign: 'center' },
  right: { textAlign: 'right' },
});
