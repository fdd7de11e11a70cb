import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import type { Models } from '@/core/devices/catalogue';

type Nothing = { NOTHING_TO_SHOW: string };

type Props = {
  texts: Record<'deviceBrand' | 'deviceModel' | 'choose', string> & {
    search?: string;
    dropDownPicker?: { deviceBrand: Nothing; deviceModel?: Nothing };
  };
  /** One without models is listed, but can't be chosen. */
  brands: Models;
  brand: string;
  model: string;
  /** A stored device keeps both. */
  locked?: boolean;
  /** Another brand has other models: it comes without one. */
  onChoose: (brand: string, model: string) => void;
};

/** What was stored shows also where it is no longer on offer. */
const choicesWith = (present: string, offered: readonly string[] = []) =>
  (present && !offered.includes(present) ? [...offered, present] : offered).map((name) => ({
    value: name,
    label: name,
  }));

export function BrandFields({ texts, brands, brand, model, locked = false, onChoose }: Props) {
  const { choose, search, dropDownPicker } = texts;
  return (
    <>
      <LabelledDropdown
        title={texts.deviceBrand}
        placeholder={choose}
        disabled={locked}
        choices={choicesWith(brand, Object.keys(brands)).map((choice) => ({
          ...choice,
          disabled: !brands[choice.value]?.length,
        }))}
        value={brand}
        onChoose={(chosen) => chosen !== brand && onChoose(chosen, '')}
        search={search}
        empty={dropDownPicker?.deviceBrand.NOTHING_TO_SHOW}
      />
      <LabelledDropdown
        title={texts.deviceModel}
        placeholder={choose}
        disabled={locked || !brands[brand]?.length}
        choices={choicesWith(model, brands[brand])}
        value={model}
        onChoose={(chosen) => onChoose(brand, chosen)}
        search={search}
        empty={dropDownPicker?.deviceModel?.NOTHING_TO_SHOW}
      />
    </>
  );
}
