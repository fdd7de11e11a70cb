import { useState } from 'react';
import { StyleSheet } from '@/components/kit/kit';
import { ChoiceFrame, ChoiceRows, rowsHeight, type SingleChoice } from './ChoiceParts';
import { matching } from './matching';
import type { SheetProps } from './sheetControl';
import { SheetList } from './SheetList';

export type ChoiceProps<Value> = {
  title?: string;
  choices: SingleChoice<Value>[];
  value?: Value;
  onChoose: (value: Value) => void;
  /** The placeholder of a search field; without one there is no field. */
  search?: string;
  /** Stands in place of the list when there is nothing to choose. */
  empty?: string;
};

/** What a dropdown field opens: one choice out of a list. */
export function ChoiceSheet<Value>({ sheet, ...props }: ChoiceProps<Value> & SheetProps) {
  const [query, setQuery] = useState('');
  // Fewer matches don't let the search field slide down.
  const [minHeight, setMinHeight] = useState(0);

  const choose = (value: Value) => {
    sheet.close();
    props.onChoose(value);
  };

  return (
    <ChoiceFrame sheet={sheet} title={props.title} search={props.search} query={query} onSearch={setQuery}>
      <SheetList
        style={[styles.list, { minHeight }]}
        onLayout={({ nativeEvent: { layout } }) => setMinHeight((height) => Math.max(height, layout.height))}
      >
        <ChoiceRows
          choices={matching(props.choices, query)}
          value={props.value}
          onChoose={choose}
          empty={props.empty}
        />
      </SheetList>
    </ChoiceFrame>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 0, maxHeight: rowsHeight } });
