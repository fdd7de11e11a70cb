import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { inputColors, palette, stateColor } from '@/components/theme/records';
import { SvgIconArrowDown2Light } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import type { FieldLook } from './look';

type BoxProps = { text: string; active?: boolean; look?: FieldLook };

/** What a filter box shows: its choice or what it is for, faded while it can't be used. */
export function FilterBoxContent({ text, active = true, look }: BoxProps) {
  const sizes = useSizes(designValues);
  const color = look?.text ?? stateColor(inputColors, active);
  const lookStyle = look && {
    borderWidth: 1,
    borderColor: look.borderColor,
    backgroundColor: look.background,
    opacity: active ? 1 : 0.5,
  };
  return (
    <View style={[styles.box, sizes.boxSize, lookStyle]}>
      <Text text={text} numberOfLines={1} style={[styles.text, { color }, sizes.textSize]} />
      <SvgIconArrowDown2Light color={color} />
    </View>
  );
}

type Props = BoxProps & { onPress: () => void; disabled?: boolean; style?: StyleProp<ViewStyle> };

/** A box above a list that opens the choices of one filter. */
export function FilterBox({ text, active, onPress, disabled, style }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text}
      disabled={disabled}
      style={[styles.press, style]}
      onPress={onPress}
    >
      <FilterBoxContent text={text} active={active} />
    </TouchableOpacity>
  );
}

const designValues = [
  { variableName: 'boxSize', values: { modelHeight: 40, modelPaddingLeft: 12, modelPaddingRight: 12 } },
  { variableName: 'textSize', values: { modelFontSize: 12 } },
] as const;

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
