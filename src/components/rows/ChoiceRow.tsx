/*
 * Draws a row with a title, an optional description and a round radio mark at its end. The row
 * doesn't remember the choice: the mark follows `isSelected`, and each press calls `onPress`, even
 * on the row already chosen, so the parent must see to it that one row at most is selected.
 */
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';

/**
 * An empty description counts as none, so its line and top margin are left out.
 */
type Props = { title: string; description?: string; isSelected: boolean; onPress: () => void };

/** A row of a list in which one record can be chosen. */
export function ChoiceRow({ title, description, isSelected, onPress }: Props) {
  const sizes = useSizes(designValues);
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, sizes.rowSize]}
    >
      <View style={styles.texts}>
        <Text text={title} style={[styles.title, sizes.titleSize]} />
        {!!description && <Text text={description} style={[styles.description, sizes.descriptionSize]} />}
      </View>
      <View style={styles.mark}>{isSelected && <View style={styles.dot} />}</View>
    </TouchableOpacity>
  );
}

const designValues = [
  {
    variableName: 'rowSize',
    values: {
      modelPaddingTop: 19.96,
      modelPaddingBottom: 21.04,
      modelPaddingLeft: 20,
      modelPaddingRight: 31.67,
    },
  },
  { variableName: 'titleSize', values: { modelFontSize: 18 } },
  { variableName: 'descriptionSize', values: { modelFontSize: 14, modelMarginTop: 4 } },
] as const;

const colors = ColorTheme.ScreenDeviceIPCSelectCamera.CameraCard;

/**
 * The mark is 18 wide, and its border and padding take 4 on each side, which leaves a dot of 10.
 * The radii 9 and 5 are half of those widths, so both are circles; change them together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: colors.containerBorderColor,
  },
  texts: { flexShrink: 1 },
  title: { fontWeight: '500', color: colors.name },
  description: { fontWeight: '500', color: colors.portAndHostText },
  mark: {
    width: 18,
    height: 18,
    padding: 2,
    borderWidth: 2,
    borderRadius: 9,
    borderColor: colors.checkboxContainerBorder,
  },
  dot: { flex: 1, borderRadius: 5, backgroundColor: colors.checkboxInnerContainer },
});
