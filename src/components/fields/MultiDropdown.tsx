import type { Choice } from '@/components/sheets/ChoiceParts';
import { MultiChoiceFilterSheet, type ChoiceColors } from '@/components/sheets/MultiChoiceFilterSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { DropdownField, type DropdownLook } from './DropdownField';

type Props<Value> = DropdownLook & {
  /** Says what was chosen. */
  text?: string;
  /** The title above the values; by default that of the field. */
  choiceTitle?: string;
  description?: string;
  okay: string;
  /** The placeholder of the search field above the values. */
  search?: string;
  /** Says that there is nothing to choose. */
  empty?: string;
  all: Choice<Value>[];
  chosen: Choice<Value>[];
  /** The minimum number of chosen values. */
  least?: number;
  itemColors?: ChoiceColors;
  onChoose: (chosen: Choice<Value>[]) => void;
};

/** A titled field for any number of values. */
export function MultiDropdown<Value>(props: Props<Value>) {
  const {
    choiceTitle = props.title,
    description = '',
    okay,
    search,
    empty,
    all,
    chosen,
    least,
    itemColors,
    onChoose,
    ...field
  } = props;
  const sheet = useSheet(MultiChoiceFilterSheet<Value>);
  const open = () =>
    sheet.show({
      title: choiceTitle,
      description,
      acceptButtonText: okay,
      allData: all,
      selectedData: chosen,
      least,
      itemColors,
      acceptHandler: onChoose,
      search,
      empty,
    });

  return <DropdownField {...field} onPress={open} />;
}
