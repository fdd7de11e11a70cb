import type { StyleProp, ViewStyle } from 'react-native';
import { darkLook, fieldSizes } from '@/components/fields/look';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { stateColor } from '@/components/theme/records';
import { ColorTheme } from '@/components/theme/theme';
import { SvgIconArrowDown2Light } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { DatePress } from '@/platform/DatePress';

type Props = { title: string; text: string; style?: StyleProp<ViewStyle> };

type TimeProps = Props & {
  mode: 'date' | 'time';
  value?: Date;
  buttons: { cancel: string; confirm: string };
  onPick: (value: Date) => void;
};

/** A part of a ticket's plan that can't be changed any more. */
export function PlanField({ title, text, style }: Props) {
  return (
    <View style={style}>
      <Title text={title} />
      <Box text={text} color={inputColors.false} arrowColor={inputColors.true} />
    </View>
  );
}

/** The day or the time of day of a visit, to be picked. */
export function PlanTimeField({ title, text, style, value, ...picker }: TimeProps) {
  const color = stateColor(inputColors, !!value);
  return (
    <View style={style}>
      <Title text={title} />
      <DatePress accessibilityLabel={title} value={value} {...picker}>
        <Box text={text} color={color} arrowColor={color} />
      </DatePress>
    </View>
  );
}

function Title({ text }: { text: string }) {
  return <Text text={text} style={[styles.title, useSizes(fieldSizes).inputTitleSize]} />;
}

function Box({ text, color, arrowColor }: { text: string; color?: string; arrowColor?: string }) {
  const sizes = useSizes(fieldSizes);
  return (
    <View style={[styles.box, { height: sizes.inputFieldSize.height }]}>
      <Text text={text} numberOfLines={1} style={[styles.text, { color }, sizes.inputTextSize]} />
      <SvgIconArrowDown2Light color={arrowColor} />
    </View>
  );
}

const { inputColors } = ColorTheme.ScreenTechnicServicePlan;

const styles = StyleSheet.create({
  title: { fontWeight: '500', color: darkLook.title },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: darkLook.borderColor,
  },
  text: { flexShrink: 1, fontWeight: '500' },
});
