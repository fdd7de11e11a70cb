import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import type { Load } from '@/components/loading/useLoad';
import { choicesOf } from '@/components/sheets/ChoiceParts';
import type { Area } from '@/core/backend/records';

/** The texts of a sheet. Without `search`, which some texts for editing lack, the list has no search field. */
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
  /** The area's stored name: shown if the premise's areas aren't loaded or no longer contain it. */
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
