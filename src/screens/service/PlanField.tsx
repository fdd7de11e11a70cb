import type { StyleProp, ViewStyle } from 'react-native';
import { FieldBox, FieldTitle } from '@/components/fields/FieldParts';
import { darkLook } from '@/components/fields/look';
import { View } from '@/components/kit/kit';
import { stateColor } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import { DatePress } from '@/platform/DatePress';

type Props = { title: string; text: string; style?: StyleProp<ViewStyle> };

type TimeProps = Props & {
  mode: 'date' | 'time';
  value?: Date;
  buttons: { cancel: string; confirm: string };
  onPick: (value: Date) => void;
};

const { inputColors } = ColorTheme.ScreenTechnicServicePlan;

/** A field of the plan is faded until something is chosen. */
export const planLook = (chosen: boolean) => ({ ...darkLook, text: stateColor(inputColors, chosen)! });

/** A read-only part of a ticket's plan. */
export function PlanField({ title, text, style }: Props) {
  return (
    <View style={style}>
      <FieldTitle text={title} />
      <FieldBox text={text} look={planLook(false)} arrowColor={inputColors.true} />
    </View>
  );
}

/** Lets the user pick the day or the time of a visit. */
export function PlanTimeField({ title, text, style, value, ...picker }: TimeProps) {
  return (
    <View style={style}>
      <FieldTitle text={title} />
      <DatePress accessibilityLabel={title} value={value} {...picker}>
        <FieldBox text={text} look={planLook(!!value)} />
      </DatePress>
    </View>
  );
}
