import { priceText } from '@/components/packages/price';
import { WizardPackageItem } from '@/components/packages/WizardPackageItem';
import { palette } from '@/components/theme/records';
import type { DevicePackage } from '@/core/backend/packages';
import { useTexts } from '@/texts/texts';

type Props = {
  pack: DevicePackage;
  /** Among others; a package that stands alone has no such state. */
  selected?: boolean;
  onPress?: () => void;
};

export function DevicePackageCard({ pack, selected, onPress }: Props) {
  const texts = useTexts((table) => table.ScreenCustomers.ScreenCustomerAddWizard.components.PackageItem);
  return (
    <WizardPackageItem
      name={pack.name}
      price={priceText({ ...pack, currency: pack.currency || 'USD' }, texts)}
      description={pack.description}
      note={pack.type === 'NETWORK_SWITCH' ? undefined : texts.priceExtraInfoText}
      selected={selected}
      borderColor={selected === undefined ? palette.cardBorder : undefined}
      onPress={onPress}
    />
  );
}
