import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import type { Models } from '@/core/devices/catalogue';

type Nothing = { NOTHING_TO_SHOW: string };

type Props = {
  texts: Record<'deviceBrand' | 'deviceModel' | 'choose', string> & {
    search?: string;
    dropDownPicker?: { deviceBrand: Nothing; deviceModel: Nothing };
  };
  brands: Models;
  brand: string;
  model: string;
  /** A stored device keeps both, also where they are no longer on offer. */
  locked?: boolean;
  /** Another brand has other models: it comes without one. */
  onChoose: (brand: string, model: string) => void;
};

const named = (names: readonly string[]) => names.map((name) => ({ value: name, label: name }));

export function BrandFields({ texts, brands, brand, model, locked = false, onChoose }: Props) {
  const { choose, search, dropDownPicker } = texts;
  return (
    <>
      <LabelledDropdown
        title={texts.deviceBrand}
        placeholder={choose}
        disabled={locked}
        choices={named(locked ? [brand] : Object.keys(brands))}
        value={brand}
        onChoose={(chosen) => chosen !== brand && onChoose(chosen, '')}
        search={search}
        empty={dropDownPicker?.deviceBrand.NOTHING_TO_SHOW}
      />
      <LabelledDropdown
        title={texts.deviceModel}
        placeholder={choose}
        disabled={locked || !brand}
        choices={named(locked ? [model] : (brands[brand] ?? []))}
        value={model}
        onChoose={(chosen) => onChoose(brand, chosen)}
        search={search}
        empty={dropDownPicker?.deviceModel.NOTHING_TO_SHOW}
      />
    </>
  );
}
