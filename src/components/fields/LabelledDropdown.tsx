import type { ReactNode } from 'react';
import type { SingleChoice } from '@/components/sheets/ChoiceParts';
import { ChoiceSheet } from '@/components/sheets/ChoiceSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { DropdownField, type DropdownLook } from './DropdownField';

type Props<Value> = DropdownLook & {
  choices: SingleChoice<Value>[];
  value?: Value;
  /** The label of a stored value that isn't among the choices. */
  stored?: string;
  /** Without it the field is read-only. */
  onChoose?: (value: Value) => void;
  /** The placeholder of the search field above the choices. */
  search?: string;
  /** Says that there is nothing to choose. */
  empty?: string;
  /** Drawn in the field instead of the chosen label. */
  children?: ReactNode;
};

/** A titled field that opens a list to choose one value from. */
export function LabelledDropdown<Value>(props: Props<Value>) {
  const { choices, value, stored, onChoose, search, empty, ...field } = props;
  const sheet = useSheet(ChoiceSheet<Value>);

  return (
    <DropdownField
      {...field}
      text={choices.find((choice) => choice.value === value)?.label ?? (stored || undefined)}
      onPress={
        onChoose && (() => sheet.show({ title: field.title, choices, value, onChoose, search, empty }))
      }
    />
  );
}
