import type { ReactNode } from 'react';
import { DateRangeFields, type DateRange } from '@/components/fields/DateRangeFields';
import { FilterBox } from '@/components/fields/FilterBox';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import type { Load } from '@/components/loading/useLoad';
import type { Choice } from '@/components/sheets/ChoiceParts';
import { MultiChoiceFilterSheet } from '@/components/sheets/MultiChoiceFilterSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { palette } from '@/components/theme/palette';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';

type Props = {
  texts: {
    filter: string;
    clean: string;
    startDate: string;
    finishDate: string;
    dateTimePicker: { cancel: string; confirm: string };
  };
  range: DateRange;
  onRange: (range: DateRange) => void;
  onClean: () => void;
  disabled?: boolean;
  /** The boxes of the second row. */
  children: ReactNode;
};

/** The filters above a list of tickets or signals: a date range and two more boxes. */
export function ListFilters({ texts, range, onRange, onClean, disabled, children }: Props) {
  const sizes = useSizes(designValues);
  return (
    <View style={sizes.filtersSize}>
      <View style={styles.head}>
        <Text text={texts.filter} style={[styles.caption, sizes.textSize]} />
        <Text text={texts.clean} style={[styles.clean, sizes.textSize]} onPress={onClean} />
      </View>
      <DateRangeFields texts={texts} range={range} onChange={onRange} disabled={disabled} />
      <View style={styles.row}>{children}</View>
    </View>
  );
}

type ChoicesProps<Value> = {
  texts: { title: string; description: string };
  /** The word after the number of chosen values. */
  selected: string;
  okay: string;
  all: Choice<Value>[];
  /** The request for the values, if they have to be loaded. After a failure, a press on the box repeats it. */
  load?: Pick<Load<unknown>, 'state' | 'reload'>;
  chosen: Choice<Value>[];
  onChoose: (chosen: Choice<Value>[]) => void;
  most?: number;
  disabled?: boolean;
};

/** A box that filters by several values, up to `most`. If only one can be chosen, the box shows its label. */
export function ChoicesFilter<Value>(props: ChoicesProps<Value>) {
  const { texts, selected, okay, all, load, chosen, onChoose, most, disabled } = props;
  const [first] = chosen;
  const { fieldHint } = useTexts((table) => table.loadFailure);
  const sheet = useSheet(MultiChoiceFilterSheet<Value>);
  const open = () => {
    const failed = load?.state === 'failed';
    if (failed) void load.reload();
    sheet.show({
      ...texts,
      acceptButtonText: okay,
      allData: all,
      selectedData: chosen,
      most,
      acceptHandler: onChoose,
      empty: failed ? fieldHint : undefined,
    });
  };

  return (
    <FilterBox
      text={first ? (most === 1 ? first.label : `${chosen.length} ${selected}`) : texts.title}
      disabled={disabled}
      waiting={all.length === 0 && load?.state === 'loading'}
      onPress={open}
    />
  );
}

const designValues = [
  {
    variableName: 'filtersSize',
    values: { modelMarginTop: 15, modelMarginBottom: 15, modelMarginLeft: 20, modelMarginRight: 20 },
  },
  { variableName: 'textSize', values: { modelFontSize: 14 } },
] as const;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 10 },
  caption: { color: palette.white },
  // Enlarges the touch target without moving the text.
  clean: { padding: 12, margin: -12, color: palette.accent },
  row: { flexDirection: 'row', gap: 15, marginTop: 15 },
});
