/*
 * Shows choices as rows that can be ticked and collects the ticked ones in a draft. The draft
 * starts from the selection passed in, each press on a row adds or removes one entry within the
 * limits, and the accept button closes the sheet and hands the draft over. The search text is a
 * separate state that narrows only the visible rows. Choices are matched by `value` with `===`
 * throughout, so object values must be the same references in both lists.
 */
import { Fragment, useState } from 'react';
import { FilledButton } from '@/components/kit/FilledButton';
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { filterBottomSheet as colors } from '@/components/theme/palette';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { ChoiceHead, type Choice } from './ChoiceParts';
import { matching } from './matching';
import type { SheetProps } from './sheetControl';
import { SheetFrame } from './SheetFrame';
import { SheetList } from './SheetList';

/** The colours of the rows. Those that aren't selected alternate between two backgrounds. */
export type ChoiceColors = {
  selectedItemBackground: string;
  selectedItemText: string;
  evenBackground: string;
  oddBackground: string;
};

/**
 * Both backgrounds are the same here, so the rows look striped only if the caller passes
 * `itemColors`.
 */
const usualColors: ChoiceColors = {
  selectedItemBackground: colors.filterItem.background.true,
  selectedItemText: colors.filterItem.text.true,
  evenBackground: colors.filterItem.background.false,
  oddBackground: colors.filterItem.background.false,
};

export type MultiChoiceFilterProps<Value> = {
  title: string;
  description: string;
  acceptButtonText: string;
  allData: Choice<Value>[];
  selectedData: Choice<Value>[];
  /** The maximum number of chosen values. Then one has to be removed before another can be chosen. */
  most?: number;
  /** The minimum number of chosen values. */
  least?: number;
  /** Gets the chosen values in the order in which the user chose them. */
  acceptHandler: (chosen: Choice<Value>[]) => void;
  /** The placeholder of a search field; without one there is no field. */
  search?: string;
  /** Says that there is nothing to choose. */
  empty?: string;
  itemColors?: ChoiceColors;
};

/** Lets the user choose several values of a filter. Only the accept button applies them, not closing the sheet. */
export function MultiChoiceFilterSheet<Value>({
  sheet,
  least = 0,
  most = Infinity,
  itemColors = usualColors,
  ...props
}: MultiChoiceFilterProps<Value> & SheetProps) {
  const sizes = useSizes(designValues);
  const nothingToChoose = useTexts((table) => table.nothingToChoose);
  // Read only on the first render: a new `selectedData` doesn't change the draft while the sheet
  // is mounted. An entry that is missing from `allData` has no row, but it still counts towards
  // the limits and is handed over with the rest.
  const [chosen, setChosen] = useState(props.selectedData);
  const [query, setQuery] = useState('');
  // The draft isn't filtered, so values ticked under an earlier search stay chosen while their
  // rows are hidden.
  const found = matching(props.allData, query);

  const choose = (row: Choice<Value>) => {
    // Without the pressed row the list gets shorter exactly if that row was chosen, so the
    // comparison of lengths below decides between removing and adding.
    const others = chosen.filter(({ value }) => value !== row.value);
    // A press that would break a limit changes nothing. With `least` 1 and one chosen value,
    // removing it would leave 0, so the draft stays. With `most` 2 and two chosen, 2 < 2 is false
    // and a third isn't added. A new entry goes to the end, so removing a value and choosing it
    // again moves it last.
    if (others.length < chosen.length) setChosen(others.length < least ? chosen : others);
    else if (chosen.length < most) setChosen([...chosen, row]);
  };

  // Applies the draft as it stands; the limits act only on presses in `choose`. `sheet.close()` is
  // called first, so the handler runs when closing has already been requested.
  const accept = () => {
    sheet.close();
    props.acceptHandler(chosen);
  };

  return (
    <SheetFrame sheet={sheet}>
      <View style={sizes.containerSize}>
        <Text text={props.title} style={[styles.title, sizes.titleSize]} />
        {props.description ? (
          <Text text={props.description} style={[styles.description, sizes.descriptionSize]} />
        ) : null}
        <View style={sizes.searchSize}>
          <ChoiceHead search={props.search} query={query} onSearch={setQuery} />
        </View>
        <SheetList style={styles.list} showsVerticalScrollIndicator={false}>
          {found.length === 0 && (
            <Text text={props.empty ?? nothingToChoose} style={[styles.label, sizes.filterLabelSize]} />
          )}
          {found.map((row, index) => {
            // Compares values and not whole choices, so a stored choice still ticks its row if its
            // label has changed since.
            const isChosen = chosen.some(({ value }) => value === row.value);
            // Counts the position among the rows found, not in `allData`, so the two backgrounds
            // keep alternating during a search. The first row has index 0 and gets the even one.
            const unchosen = index % 2 ? itemColors.oddBackground : itemColors.evenBackground;
            return (
              <Fragment key={index}>
                {index > 0 && <View style={styles.separator} />}
                <TouchableOpacity
                  accessibilityRole="checkbox"
                  accessibilityLabel={row.label}
                  aria-checked={isChosen}
                  style={{ backgroundColor: isChosen ? itemColors.selectedItemBackground : unchosen }}
                  onPress={() => choose(row)}
                >
                  <Text
                    text={row.label}
                    style={[
                      styles.label,
                      isChosen && styles.chosen,
                      { color: isChosen ? itemColors.selectedItemText : colors.filterItem.text.false },
                      sizes.filterLabelSize,
                    ]}
                  />
                </TouchableOpacity>
              </Fragment>
            );
          })}
        </SheetList>
        <FilledButton
          colors={{ ...colors.continueButton, buttonColor: colors.continueButton.background }}
          buttonStyle={sizes.continueButtonSize}
          buttonText={props.acceptButtonText}
          buttonTextStyle={sizes.continueButtonTextSize}
          onPress={accept}
        />
      </View>
    </SheetFrame>
  );
}

/**
 * Each `variableName` is the key under which the component reads the result from `sizes`.
 * `containerSize` sets a height, and the list with `flex: 1` takes what the other parts leave of
 * it, so the sheet doesn't shrink when a search finds few rows.
 */
const designValues = [
  { variableName: 'searchSize', values: { modelMarginTop: 10, modelMarginLeft: 20, modelMarginRight: 20 } },
  { variableName: 'containerSize', values: { modelHeight: 492, modelPaddingBottom: 30 } },
  { variableName: 'titleSize', values: { modelFontSize: 22, modelMarginTop: 20 } },
  {
    variableName: 'descriptionSize',
    values: {
      modelFontSize: 14,
      modelMarginTop: 10,
      modelMarginRight: 20,
      modelMarginBottom: 10,
      modelMarginLeft: 20,
    },
  },
  {
    variableName: 'continueButtonSize',
    values: { modelHeight: 44, modelMarginLeft: 20, modelMarginRight: 20, modelMarginTop: 20 },
  },
  { variableName: 'continueButtonTextSize', values: { modelFontSize: 12 } },
  {
    variableName: 'filterLabelSize',
    values: { modelFontSize: 14, modelMarginTop: 15, modelMarginBottom: 15 },
  },
] as const;

const styles = StyleSheet.create({
  title: { color: colors.title, textAlign: 'center' },
  description: { color: colors.description, textAlign: 'center' },
  list: { flex: 1 },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: colors.filterSeparatorColor },
  label: { textAlign: 'center' },
  chosen: { fontWeight: '500' },
});
