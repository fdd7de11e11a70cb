/*
 * Draws the box of a list filter and makes it pressable. `FilterBoxContent` is the drawing alone,
 * so that another pressable can wrap it, as the day fields of a date range do. `FilterBox` wraps
 * it in a button of its own, where `waiting` both blocks the press and fades the content.
 */
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { inputColors, palette, stateColor } from '@/components/theme/palette';
import { SvgIconArrowDown2Light } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import type { FieldLook } from './look';

type BoxProps = { text: string; active?: boolean; look?: FieldLook };

/** Shows a filter's choice, or its name while nothing is chosen. Faded unless `active`. */
export function FilterBoxContent({ text, active = true, look }: BoxProps) {
  const sizes = useSizes(designValues);
  const color = look?.text ?? stateColor(inputColors, active);
  // The text colour of a look is the same in both states, so the fading has to come from the
  // opacity here. Without a look this stays undefined and `stateColor` does the fading through the
  // colour.
  const lookStyle = look && {
    borderWidth: 1,
    borderColor: look.borderColor,
    backgroundColor: look.background,
    opacity: active ? 1 : 0.5,
  };
  // `lookStyle` comes last because its background has to replace that of `styles.box`.
  return (
    <View style={[styles.box, sizes.boxSize, lookStyle]}>
      <Text text={text} numberOfLines={1} style={[styles.text, { color }, sizes.textSize]} />
      <SvgIconArrowDown2Light color={color} />
    </View>
  );
}

type Props = {
  text: string;
  onPress: () => void;
  /**
   * Blocks the press but, unlike `waiting`, doesn't fade the box.
   */
  disabled?: boolean;
  /** Its choices are still loading: it is disabled and faded. */
  waiting?: boolean;
};

/** A box above a list that opens the choices of one filter. */
export function FilterBox({ text, onPress, disabled, waiting = false }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text}
      disabled={disabled || waiting}
      style={styles.press}
      onPress={onPress}
    >
      <FilterBoxContent text={text} active={!waiting} />
    </TouchableOpacity>
  );
}

const designValues = [
  { variableName: 'boxSize', values: { modelHeight: 49, modelPaddingLeft: 12, modelPaddingRight: 12 } },
  { variableName: 'textSize', values: { modelFontSize: 12 } },
] as const;

/**
 * The text may shrink, so a long choice is cut to its one line instead of pushing the arrow out of
 * the box.
 */
const styles = StyleSheet.create({
  press: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    borderRadius: 5,
    backgroundColor: palette.box,
  },
  text: { flexShrink: 1 },
});
