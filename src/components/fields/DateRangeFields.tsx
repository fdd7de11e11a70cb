import { StyleSheet, Text, View } from '@/components/kit/kit';
import { endOfDay, startOfDay, toDateTimeParts } from '@/core/dates';
import { useSizes } from '@/core/sizes/sizes';
import { DatePress } from '@/platform/DatePress';
import { FilterBoxContent } from './FilterBox';
import type { FieldLook } from './look';

/** From the first moment of a day to the last one of another. */
export type DateRange = { start?: Date; finish?: Date };

/** The range as the services take it. */
export const periodOf = ({ start, finish }: DateRange) => ({
  startDate: start?.toISOString(),
  finishDate: finish?.toISOString(),
});

type Props = {
  range: DateRange;
  onChange: (range: DateRange) => void;
  texts: { startDate: string; finishDate: string; dateTimePicker: { cancel: string; confirm: string } };
  disabled?: boolean;
  /** The colours of the fields around it; those of a filter above a list unless given. */
  look?: FieldLook;
  /** Stands in an empty box; the names of the two then stand above them. */
  placeholder?: string;
  /** How a day reads. */
  written?: (day: Date) => string;
};

/** The last day can be picked once there is a first one, and never lies before it. */
export function DateRangeFields(props: Props) {
  const {
    range,
    onChange,
    texts,
    disabled,
    look,
    placeholder,
    written = (day) => toDateTimeParts(day).date,
  } = props;
  const { start, finish } = range;
  const sizes = useSizes(designValues);
  const nameAbove = (name: string) =>
    placeholder && <Text text={name} style={[{ color: look?.title }, sizes.nameSize]} />;

  const pickStart = (day: Date) => {
    const next = startOfDay(day);
    onChange({ start: next, finish: finish && finish >= next ? finish : undefined });
  };

  return (
    <View style={styles.row}>
      <DatePress
        style={styles.field}
        accessibilityLabel={texts.startDate}
        buttons={texts.dateTimePicker}
        disabled={disabled}
        value={start}
        onPick={pickStart}
      >
        {nameAbove(texts.startDate)}
        <FilterBoxContent look={look} text={start ? written(start) : (placeholder ?? texts.startDate)} />
      </DatePress>
      <DatePress
        style={styles.field}
        accessibilityLabel={texts.finishDate}
        buttons={texts.dateTimePicker}
        disabled={disabled || !start}
        value={finish}
        minimum={start}
        onPick={(day) => onChange({ start, finish: endOfDay(day) })}
      >
        {nameAbove(texts.finishDate)}
        <FilterBoxContent
          look={look}
          text={finish ? written(finish) : (placeholder ?? texts.finishDate)}
          active={!!start}
        />
      </DatePress>
    </View>
  );
}

const designValues = [
  { variableName: 'nameSize', values: { modelFontSize: 14, modelMarginBottom: 7 } },
] as const;

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 }, field: { flex: 1 } });
