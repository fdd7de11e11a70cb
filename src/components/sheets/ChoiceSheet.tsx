import { useState } from 'react';
import { Input, StyleSheet, Text, TouchableOpacity } from '@/components/kit/kit';
import { palette } from '@/components/theme/records';
import { upperCase } from '@/texts/texts';
import type { SheetProps } from './sheetControl';
import { SheetFrame } from './SheetFrame';

export type Choice<Value> = { label: string; value: Value; disabled?: boolean };

export type ChoiceProps<Value> = {
  title?: string;
  choices: Choice<Value>[];
  value?: Value;
  onChoose: (value: Value) => void;
  /** The placeholder of a search field; without one there is no field. */
  search?: string;
  /** Stands in place of the list when there is nothing to choose. */
  empty?: string;
};

/** What a dropdown field opens: one choice out of a list. */
export function ChoiceSheet<Value>({ sheet, ...props }: ChoiceProps<Value> & SheetProps) {
  const { title, choices, value, onChoose, search, empty } = props;
  const [query, setQuery] = useState('');
  const found = choices.filter(({ label }) => upperCase(label).includes(upperCase(query.trim())));

  const choose = (choice: Choice<Value>) => {
    sheet.close();
    onChoose(choice.value);
  };

  return (
    <SheetFrame sheet={sheet} style={styles.container}>
      {title ? <Text text={title} style={styles.title} /> : null}
      {search !== undefined && (
        <Input
          inputStyle={styles.search}
          placeholder={search}
          accessibilityLabel={search}
          maxLength={25}
          value={query}
          onChangeText={setQuery}
        />
      )}
      {found.length === 0 && <Text text={empty} style={styles.empty} />}
      {found.map((choice, index) => {
        const chosen = choice.value === value;
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="radio"
            accessibilityLabel={choice.label}
            aria-checked={chosen}
            disabled={choice.disabled}
            style={[styles.choice, chosen && styles.chosen]}
            onPress={() => choose(choice)}
          >
            <Text
              text={choice.label}
              style={[styles.label, chosen && styles.chosenLabel, choice.disabled && styles.disabled]}
            />
          </TouchableOpacity>
        );
      })}
    </SheetFrame>
  );
}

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
  empty: { padding: 20, color: palette.line, textAlign: 'center' },
  choice: { paddingVertical: 15, paddingHorizontal: 12, borderRadius: 5 },
  label: { fontSize: 16, color: palette.black },
  chosen: { backgroundColor: palette.confirm },
  chosenLabel: { color: palette.white },
  disabled: { opacity: 0.3 },
});
