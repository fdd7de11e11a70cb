/*
 * Lets the user narrow the notification log by level, source, search text and date range. Every
 * edit goes through one function, which updates the sheet's own state and reports the whole set of
 * values to the screen at once. The filter takes effect when the button hands the current values
 * to onApply, so closing the sheet another way leaves the list as it was.
 */
import { useState } from 'react';
import { DateRangeFields, type DateRange } from '@/components/fields/DateRangeFields';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { MultiDropdown } from '@/components/fields/MultiDropdown';
import { FilledButton } from '@/components/kit/FilledButton';
import { Alert, StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import type { Choice } from '@/components/sheets/ChoiceParts';
import type { SheetProps } from '@/components/sheets/sheetControl';
import { SheetFrame } from '@/components/sheets/SheetFrame';
import { ColorTheme } from '@/components/theme/theme';
import type { LogLevel } from '@/core/backend/notifications';
import { endOfDay, formatHumanDateString } from '@/core/dates';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';

/**
 * One object holds all the criteria, so the sheet and the screen pass it on whole and an edit
 * replaces it rather than altering it.
 */
export type NotificationFilter = {
  levels: Choice<LogLevel>[];
  /**
   * The values are positions in the sourceTitles texts counted from one: the first title gives 1,
   * the third gives 3. Reordering those titles therefore changes which number a choice stands for.
   */
  sources: Choice<number>[];
  searchText: string;
  range: DateRange;
};

/**
 * Shared as the starting value of both the applied filter and the kept fields, so it must not be
 * mutated.
 */
export const noFilter: NotificationFilter = { levels: [], sources: [], searchText: '', range: {} };

type Props = {
  fields: NotificationFilter;
  onChange: (fields: NotificationFilter) => void;
  onApply: (fields: NotificationFilter) => void;
};

/** Filters the log. `onChange` lets the screen keep the fields' values. */
export function NotificationFilterSheet({ sheet, onChange, onApply, ...given }: Props & SheetProps) {
  const {
    filterBottomSheet: texts,
    levelTypes,
    sourceTitles,
  } = useTexts((table) => table.ScreenNotifications);
  const sizes = useSizes(designValues);
  // The given fields count for the first render alone; after that this state leads, and a later
  // change of the prop doesn't reach the inputs.
  const [fields, setFields] = useState(given.fields);
  const { levels, sources, searchText, range } = fields;

  // Merges the changed part into the fields of the current render. Two calls within one render
  // would both start from the same fields, and the second would drop the first one's change, so
  // values that change together belong in one call.
  const change = (changed: Partial<NotificationFilter>) => {
    const next = { ...fields, ...changed };
    setFields(next);
    onChange(next);
  };
  // The fields are those of the latest render, which already contain each edit reported through
  // change.
  const apply = () => {
    sheet.close();
    onApply(fields);
  };

  // A new first day resets the last day to today.
  const changeRange = (next: DateRange) =>
    change({ range: next.start === range.start ? next : { ...next, finish: endOfDay(new Date()) } });

  // Runs from a see-through button that covers the right half of the date fields while no first
  // day is set. It is drawn after the fields and so catches the tap before they do; once a first
  // day exists it is no longer rendered.
  const askForStart = () =>
    Alert.alert(texts.endDateSelectWarningTitle, texts.endDateWarningToSelectStartDate, [
      { text: texts.endDateWarningOkayButton },
    ]);

  // Built during rendering because the field style comes from useSizes. The search input takes
  // just these props, and the two dropdowns add the ones in common.
  const inside = { titleInside: true, look, style: sizes.fieldSize };
  const common = {
    ...inside,
    okay: texts.multipleSelectionModal.doneButton,
    itemColors: colors.multipleSelectionModal,
  };

  return (
    <SheetFrame sheet={sheet} style={sizes.sheetSize}>
      <Text text={texts.title} style={[styles.title, sizes.titleSize]} />
      <Text text={texts.description} style={[styles.description, sizes.descriptionSize]} />
      <MultiDropdown
        {...common}
        title={texts.typePlaceholder}
        choiceTitle={texts.notificationTypesTitleFromSelectionModal}
        description={texts.notificationTypesSelectDescriptionFromSelectionModal}
        text={labelsOf(levels)}
        all={levelsOf(levelTypes)}
        chosen={levels}
        onChoose={(chosen) => change({ levels: chosen })}
      />
      <MultiDropdown
        {...common}
        title={texts.sourcePlaceholder}
        choiceTitle={texts.notificationSourcesTitleFromSelectionModal}
        description={texts.notificationSourcesSelectDescriptionFromSelectionModal}
        text={labelsOf(sources)}
        all={Object.values(sourceTitles).map((label, index) => ({ value: index + 1, label }))}
        chosen={sources}
        onChoose={(chosen) => change({ sources: chosen })}
      />
      <LabelledInput
        {...inside}
        title={texts.searchTextPlaceholder}
        value={searchText}
        onChangeText={(text) => change({ searchText: text })}
      />
      <View style={sizes.datesSize}>
        <DateRangeFields
          look={look}
          texts={{ ...texts, finishDate: texts.endDate }}
          written={formatHumanDateString}
          range={range}
          onChange={changeRange}
        />
        {!range.start && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={texts.endDate}
            style={styles.overFinish}
            onPress={askForStart}
          />
        )}
      </View>
      <FilledButton
        colors={colors.button}
        buttonStyle={sizes.buttonSize}
        buttonText={texts.filterButtonText}
        buttonTextStyle={sizes.buttonTextSize}
        onPress={apply}
      />
    </SheetFrame>
  );
}

/**
 * Joins the labels with bare commas, so "Error" and "Info" give "Error,Info". With nothing chosen
 * the join gives an empty string, which is turned into undefined so that the dropdown gets no text
 * at all.
 */
const labelsOf = (rows: { label: string }[]) => rows.map(({ label }) => label).join() || undefined;

/**
 * Turns the table of level names into choices, in the table's own order. Object.entries types its
 * keys as plain strings, hence the cast back to LogLevel.
 */
const levelsOf = (texts: Record<LogLevel, string>) =>
  Object.entries(texts).map(([value, label]) => ({ value: value as LogLevel, label }));

const designValues = [
  {
    variableName: 'sheetSize',
    values: { modelPaddingLeft: 20, modelPaddingRight: 20, modelPaddingBottom: 30 },
  },
  { variableName: 'titleSize', values: { modelFontSize: 22, modelMarginTop: 10 } },
  { variableName: 'descriptionSize', values: { modelFontSize: 14, modelMarginTop: 10 } },
  { variableName: 'fieldSize', values: { modelMarginTop: 15 } },
  { variableName: 'datesSize', values: { modelMarginTop: 17 } },
  { variableName: 'buttonSize', values: { modelHeight: 44, modelMarginTop: 20 } },
  { variableName: 'buttonTextSize', values: { modelFontSize: 12 } },
] as const;

const colors = ColorTheme.ScreenNotifications.filterBottomSheet;
const look = colors.inputArea;

const styles = StyleSheet.create({
  title: { color: colors.title, textAlign: 'center' },
  description: { color: colors.description, textAlign: 'center' },
  overFinish: { position: 'absolute', right: 0, top: 0, bottom: 0, width: '50%' },
});
