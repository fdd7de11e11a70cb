import { StyleSheet, View } from '@/components/kit/kit';
import { endOfDay, startOfDay, toDateTimeParts } from '@/core/dates';
import { DatePress, type DatePressProps } from '@/platform/DatePress';
import { FieldTitle } from './FieldParts';
import { FilterBoxContent } from './FilterBox';
import type { FieldLook } from './look';

/** From the start of the first day to the end of the last. */
export type DateRange = { start?: Date; finish?: Date };

/** The range as request parameters. */
export const periodOf = ({ start, finish }: DateRange) => ({
  startDate: start?.toISOString(),
  finishDate: finish?.toISOString(),
});

type Look = {
  /** The colours of the surrounding fields; by default those of a list's filters. */
  look?: FieldLook;
  /** Shown in an empty field, whose name then stands above it. */
  placeholder?: string;
  /** Formats a day. */
  written?: (day: Date) => string;
};

type Props = Look & {
  range: DateRange;
  onChange: (range: DateRange) => void;
  texts: { startDate: string; finishDate: string; dateTimePicker: DatePressProps['buttons'] };
  disabled?: boolean;
};

/** The last day can be picked once there is a first one, and never lies before it. */
export function DateRangeFields({ range, onChange, texts, disabled, ...look }: Props) {
  const { start, finish } = range;
  const shared = { ...look, buttons: texts.dateTimePicker };

  const pickStart = (day: Date) => {
    const next = startOfDay(day);
    onChange({ start: next, finish: finish && finish >= next ? finish : undefined });
  };

  return (
    <View style={styles.row}>
      <DayField {...shared} name={texts.startDate} disabled={disabled} value={start} onPick={pickStart} />
      <DayField
        {...shared}
        name={texts.finishDate}
        disabled={disabled || !start}
        active={!!start}
        value={finish}
        minimum={start}
        onPick={(day) => onChange({ start, finish: endOfDay(day) })}
      />
    </View>
  );
}

type DayProps = Look &
  Omit<DatePressProps, 'accessibilityLabel' | 'children'> & { name: string; active?: boolean };

function DayField({ name, active, look, placeholder, written = dotted, ...picker }: DayProps) {
  const { value } = picker;
  return (
    <DatePress {...picker} accessibilityLabel={name} style={styles.field}>
      {placeholder && <FieldTitle text={name} look={look} />}
      <FilterBoxContent look={look} text={value ? written(value) : (placeholder ?? name)} active={active} />
    </DatePress>
  );
}

const dotted = (day: Date) => toDateTimeParts(day).date;

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 15 }, field: { flex: 1 } });
