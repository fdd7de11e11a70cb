/*
 * Two dependent dropdowns, one for a brand and one for its models, fed from the same `brands` map.
 * The parent holds both values and gets them back as a pair through `onChoose`, so a new brand and
 * the emptied model arrive in one call.
 */
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { named, withStored } from '@/components/sheets/ChoiceParts';
import type { Models } from '@/core/devices/catalogue';

type Nothing = { NOTHING_TO_SHOW: string };

type Props = {
  texts: Record<'deviceBrand' | 'deviceModel' | 'choose', string> & {
    search?: string;
    dropDownPicker?: { deviceBrand: Nothing; deviceModel?: Nothing };
  };
  /** A brand without models is listed, but can't be chosen. */
  brands: Models;
  brand: string;
  model: string;
  /** Shows both without letting the user change them, as for a stored device. */
  locked?: boolean;
  /** Gets an empty model when the brand has changed. */
  onChoose: (brand: string, model: string) => void;
};

/**
 * Choosing the current brand again reports nothing, so its model is kept. The model list is
 * disabled while the brand has no models or isn't in `brands`. When locked, neither dropdown gets
 * an `onChoose`, and the model isn't disabled for lack of choices.
 */
export function BrandFields({ texts, brands, brand, model, locked = false, onChoose }: Props) {
  const { choose, search, dropDownPicker } = texts;
  return (
    <>
      <LabelledDropdown
        title={texts.deviceBrand}
        placeholder={choose}
        choices={withStored(named(Object.keys(brands)), brand).map((choice) => ({
          ...choice,
          disabled: !brands[choice.value]?.length,
        }))}
        value={brand}
        onChoose={locked ? undefined : (chosen) => chosen !== brand && onChoose(chosen, '')}
        search={search}
        empty={dropDownPicker?.deviceBrand.NOTHING_TO_SHOW}
      />
      <LabelledDropdown
        title={texts.deviceModel}
        placeholder={choose}
        disabled={!locked && !brands[brand]?.length}
        choices={withStored(named(brands[brand]), model)}
        value={model}
        onChoose={locked ? undefined : (chosen) => onChoose(brand, chosen)}
        search={search}
        empty={dropDownPicker?.deviceModel?.NOTHING_TO_SHOW}
      />
    </>
  );
}
