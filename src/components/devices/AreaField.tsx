import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { choicesOf } from '@/components/sheets/ChoiceParts';
import type { Area } from '@/core/backend/records';

/** The words of a sheet. Where an edited device's has none to search with, there is no search. */
export type AreaTexts = {
  choose: string;
  search?: string;
  dropDownPicker?: { area: { NOTHING_TO_SHOW: string } };
};

type Props = {
  title: string;
  texts: AreaTexts;
  areas: Area[];
  /** The area's id. */
  value?: string;
  disabled?: boolean;
  onChoose: (area: Area) => void;
};

/** Chooses one of the premise's areas, for a part or for the device itself. */
export function AreaField({ texts, areas, onChoose, ...field }: Props) {
  return (
    <LabelledDropdown
      {...field}
      placeholder={texts.choose}
      choices={choicesOf(areas)}
      onChoose={(id) => onChoose(areas.find((area) => area.id === id)!)}
      search={texts.search}
      empty={texts.dropDownPicker?.area.NOTHING_TO_SHOW}
    />
  );
}
