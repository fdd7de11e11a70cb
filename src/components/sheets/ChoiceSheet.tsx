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
  /** Says that there is nothing to choose. */
  empty?: string;
};

/** The sheet of a dropdown field in which one value can be chosen. */
export function ChoiceSheet<Value>({ sheet, ...props }: ChoiceProps<Value> & SheetProps) {
  const [query, setQuery] = useState('');
  // The list never shrinks: with fewer matches the search field would slide down.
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
