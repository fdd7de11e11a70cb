import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import type { Load } from '@/components/loading/useLoad';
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
  areas: Load<Area[]>;
  /** The area's id. */
  value?: string;
  /** What the area is called where it is stored: it shows when the premise's own can't tell. */
  name?: string;
  disabled?: boolean;
  onChoose: (area: Area) => void;
};

/** Chooses one of the premise's areas, for a part or for the device itself. */
export function AreaField({ texts, areas, name, onChoose, ...field }: Props) {
  return (
    <LoadedDropdown
      {...field}
      load={areas}
      placeholder={texts.choose}
      choices={choicesOf(areas.data)}
      stored={name}
      onChoose={(id) => onChoose(areas.data!.find((area) => area.id === id)!)}
      search={texts.search}
      empty={texts.dropDownPicker?.area.NOTHING_TO_SHOW}
    />
  );
}
