import type { ReactNode } from 'react';
import { Input, StyleSheet, Text, TouchableOpacity } from '@/components/kit/kit';
import { palette } from '@/components/theme/palette';
import { appWindow } from '@/platform/appWindow';
import { useTexts } from '@/texts/texts';
import type { SheetProps } from './sheetControl';
import { SheetFrame, useSheetRoom } from './SheetFrame';

export type Choice<Value = string> = { label: string; value: Value };
/** A disabled choice is listed, but can't be chosen. */
export type SingleChoice<Value> = Choice<Value> & { disabled?: boolean };

/** Turns records into choices. A record without a name can still be chosen. */
export const choicesOf = (records: { id: string; name?: string }[] = []): Choice[] =>
  records.map(({ id, name }) => ({ value: id, label: name || '-' }));

/** Turns names into choices whose value is the name itself, such as brands. */
export const named = (names: readonly string[] = []): Choice[] =>
  names.map((name) => ({ value: name, label: name }));

/** Adds the stored value if it isn't offered, such as a foreign country: otherwise its field would look empty. */
export const withStored = (offered: Choice[], stored?: string) =>
  !stored || offered.some(({ value }) => value === stored)
    ? offered
    : [...offered, { value: stored, label: stored }];

type HeadProps = {
  title?: string;
  /** The placeholder of a search field; without one there is no field. */
  search?: string;
  query: string;
  onSearch: (query: string) => void;
};

/** The title and the search field above the choices of a sheet. */
export function ChoiceHead({ title, search, query, onSearch }: HeadProps) {
  return (
    <>
      {title ? <Text text={title} style={styles.title} /> : null}
      {search !== undefined && (
        <Input
          inputStyle={styles.search}
          placeholder={search}
          accessibilityLabel={search}
          maxLength={25}
          value={query}
          onChangeText={onSearch}
        />
      )}
    </>
  );
}

/** The sheet of a dropdown field. Only its rows scroll, so that the search field stays visible. */
export function ChoiceFrame({ sheet, children, ...head }: HeadProps & SheetProps & { children: ReactNode }) {
  const maxHeight = useSheetRoom();
  return (
    <SheetFrame sheet={sheet} style={[styles.container, { maxHeight }]}>
      <ChoiceHead {...head} />
      {children}
    </SheetFrame>
  );
}

type RowsProps<Value> = {
  choices: SingleChoice<Value>[];
  value?: Value;
  onChoose: (value: Value) => void;
  /** Says that there is nothing to choose. */
  empty?: string;
};

export function ChoiceRows<Value>({ choices, value, onChoose, empty }: RowsProps<Value>) {
  const nothingToChoose = useTexts((table) => table.nothingToChoose);
  if (choices.length === 0) return <Text text={empty ?? nothingToChoose} style={choiceSheet.notice} />;
  return choices.map((choice, index) => {
    const chosen = choice.value === value;
    return (
      <TouchableOpacity
        key={index}
        accessibilityRole="radio"
        accessibilityLabel={choice.label}
        aria-checked={chosen}
        disabled={choice.disabled}
        style={[styles.choice, chosen && styles.chosen]}
        onPress={() => onChoose(choice.value)}
      >
        <Text
          text={choice.label}
          style={[styles.label, chosen && styles.chosenLabel, choice.disabled && styles.disabled]}
        />
      </TouchableOpacity>
    );
  });
}

/** The maximum height of the rows. The sheet has no button to close it, so there must be room for a press above it. */
export const rowsHeight = appWindow.height * 0.6;

export const choiceSheet = StyleSheet.create({
  notice: { padding: 20, color: palette.line, textAlign: 'center' },
});

const styles = StyleSheet.create({
  container: { paddingTop: 10, paddingBottom: 25, paddingHorizontal: 28 },
  title: { marginBottom: 15, fontSize: 18, fontWeight: '600', color: palette.black, textAlign: 'center' },
  search: {
    marginBottom: 10,
    padding: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: palette.line,
    color: palette.line,
  },
  choice: { paddingVertical: 15, paddingHorizontal: 12, borderRadius: 5 },
  label: { fontSize: 16, color: palette.black },
  chosen: { backgroundColor: palette.confirm },
  chosenLabel: { color: palette.white },
  disabled: { opacity: 0.3 },
});
