/*
 * Builds the step in which a package is chosen, once for each product in the table. The step loads
 * the product's packages, narrows them by device type if the product asks for it, and opens a
 * detail sheet when a package is pressed. Choosing in that sheet marks the package and enables the
 * continue button, which passes it on to the product's next step.
 */
import { useState } from 'react';
import { MultiDropdown } from '@/components/fields/MultiDropdown';
import { useLoad } from '@/components/loading/useLoad';
import { PackageStep } from '@/components/packages/PackageStep';
import { priceText } from '@/components/packages/price';
import { WizardPackageItem } from '@/components/packages/WizardPackageItem';
import { useSheet } from '@/components/sheets/useSheet';
import { ColorTheme } from '@/components/theme/theme';
import { rows } from '@/core/backend/results';
import type { ScreenProps } from '@/core/navigation/screen';
import { productTypes } from '@/texts/sections';
import { fillIn, useTexts } from '@/texts/texts';
import { mapProducts, type Product } from './allProductTypes';
import type { ProductPackage, ProductWizardParams } from './data';
import { packageDeviceTypeLabels } from './packageDeviceTypes';
import { PackageDetailSheet } from './sheets';

/**
 * Must be called outside of rendering, as `mapProducts` does below. Each call makes a new
 * component type, so calling it during a render would remount the step and lose the chosen package
 * and the filter.
 */
const packageStep = (product: Product) =>
  function ProductPackageStep({ navigation, route }: ScreenProps<ProductWizardParams>) {
    const { packages: texts } = product.texts(useTexts(productTypes));
    const offer = useLoad(() => rows(product.load()));
    const [chosen, setChosen] = useState<ProductPackage>();
    // Begins with every device type picked, by key and not by label.
    const [devices, setDevices] = useState(Object.keys(packageDeviceTypeLabels));
    const details = useSheet(PackageDetailSheet);

    // A package stays if it supports at least one picked type: one that supports only
    // ACCESS_CONTROL disappears when that type is unticked. A package that names no types is left
    // out of a filtered list. Before the packages are loaded the result stays undefined, which is
    // different from an empty list.
    const shown = product.filtered
      ? offer.data?.filter(({ deviceTypes }) => deviceTypes?.some((type) => devices.includes(type)))
      : offer.data;

    // Handed to the step only once a package is chosen, so the next steps can rely on
    // `selectedSubscriptionPackage`.
    const goOn = () =>
      navigation.navigate(product.next, {
        ...route.params,
        data: { ...route.params.data, selectedSubscriptionPackage: chosen },
      });

    return (
      <PackageStep
        progress={80}
        texts={{ ...texts, cancel: texts.back }}
        offer={{ ...offer, data: shown && [{ data: shown }] }}
        header={
          product.filtered &&
          offer.state === 'ready' && <DeviceTypeFilter chosen={devices} onChoose={setDevices} />
        }
        onContinue={chosen && goOn}
        renderPackage={(pack) => (
          <WizardPackageItem
            name={pack.name}
            price={priceText(pack, texts.packageItem)}
            description={pack.description}
            selected={pack.id === chosen?.id}
            borderColor={pack.id === chosen?.id ? selectedPackageItemBorderColor : undefined}
            onPress={() => details.show({ pack, devices: product.devices, onChoose: () => setChosen(pack) })}
          />
        )}
      />
    );
  };

/**
 * Has the same keys as `products`, so a new product gets its package step without a change here.
 */
export const packageSteps = mapProducts(packageStep);

type FilterProps = { chosen: string[]; onChoose: (types: string[]) => void };

/**
 * The parent holds the picked types as plain keys, while the dropdown works with pairs of value
 * and label, so they are converted on the way in and out. At least one type has to stay picked.
 */
function DeviceTypeFilter({ chosen, onChoose }: FilterProps) {
  const texts = useTexts(
    (table) =>
      productTypes(table).ScreenCustomerSubscriptionsKorvaneProductsDMC
        .ScreenCustomerSubscriptionsKorvaneProductsDMCSubscriptionPackages,
  );
  // Two texts for the closed dropdown: one for when everything is picked, and one that takes the
  // number. With 3 of 5 types picked, `fillIn` gets 3. Fullness is judged by length alone, so the
  // keys in `packageDeviceTypeLabels` must match those in these texts.
  const { fullSelected, countSelected } = texts.dropDownPicker;
  const all = Object.entries(texts.deviceTypes).map(([value, label]) => ({ value, label }));
  return (
    <MultiDropdown
      style={{ alignSelf: 'center' }}
      title={texts.filterDescription}
      text={
        chosen.length === all.length
          ? fullSelected.SELECTED_ITEMS_COUNT_TEXT
          : fillIn(countSelected.SELECTED_ITEMS_COUNT_TEXT, chosen.length)
      }
      okay={texts.okay}
      all={all}
      chosen={all.filter(({ value }) => chosen.includes(value))}
      least={1}
      onChoose={(types) => onChoose(types.map(({ value }) => value))}
    />
  );
}

/**
 * The steps of all products use this one colour for the chosen package, although it stands in the
 * DMC section of the theme.
 */
const { selectedPackageItemBorderColor } =
  ColorTheme.ScreenCustomerSubscriptionsKorvaneProductsDMCSubscriptionPackages;
