/*
 * Draws a pressable row with two lines of text and an arrow at the end. It holds no state, and the
 * whole row, arrow included, is a single button that calls `onPress`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { SvgIconArrowRightLight } from '@/core/icons/icons';
import { asCircle, useSizes } from '@/core/sizes/sizes';

/**
 * Both texts may be missing, but their `Text` elements are rendered all the same.
 */
type Props = { title?: string; description?: string; onPress: () => void };

/** A row of an `ItemList`. */
export function ItemRow({ title, description, onPress }: Props) {
  const sizes = useSizes(designValues);
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.row, sizes.rowSize]} onPress={onPress}>
      <View style={styles.texts}>
        <Text text={title} style={[styles.title, sizes.titleSize]} />
        <Text text={description} style={[styles.description, sizes.descriptionSize]} />
      </View>
      <SvgIconArrowRightLight {...asCircle(sizes.iconSize)} />
    </TouchableOpacity>
  );
}

/**
 * `iconSize` isn't used as a style: it goes through `asCircle`, and the result is spread onto the
 * icon as props.
 */
const designValues = [
  {
    variableName: 'rowSize',
    values: {
      modelMarginLeft: 20,
      modelMarginRight: 20,
      modelPaddingTop: 10,
      modelPaddingBottom: 5,
      modelPaddingLeft: 17,
      modelPaddingRight: 17,
    },
  },
  { variableName: 'titleSize', values: { modelFontSize: 14 } },
  { variableName: 'descriptionSize', values: { modelFontSize: 14, modelMarginTop: 4 } },
  { variableName: 'iconSize', values: { modelWidth: 40, modelHeight: 40 } },
] as const;

const colors = ColorTheme.ScreenDeviceForm.channelAndDiscItem;

/**
 * `texts` may shrink, so a long title wraps and leaves room for the arrow. The bottom line starts
 * and ends with the row's side margins of 20, not at the screen's edges.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  texts: { flexShrink: 1 },
  title: { fontWeight: '500', color: colors.title },
  description: { color: colors.description },
});
