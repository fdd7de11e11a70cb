import { StyleSheet, View } from '@/components/kit/kit';
import { packagePrice, priceText } from '@/components/packages/price';
import { WizardPackageItem } from '@/components/packages/WizardPackageItem';
import type { DevicePackage } from '@/core/backend/packages';
import { useTexts } from '@/texts/texts';

type Look = {
  /** Where the note about tax stands beside a price. */
  taxNote: 'among others' | 'everywhere';
  /** What can't be chosen is faded. */
  fades?: true;
};

/** By the type of device that a package is made for. The others show the price alone. */
const looks: Partial<Record<string, Look>> = {
  INTRUSION: { taxNote: 'everywhere' },
  NVR: { taxNote: 'everywhere' },
  MOBILE_TRACKING: { taxNote: 'everywhere' },
  SMART_PANEL: { taxNote: 'among others' },
  KORVANE_BRIDGE: { taxNote: 'among others' },
  IPC: { taxNote: 'among others', fades: true },
};

type Props = {
  pack: DevicePackage;
  /** Among others; a package that stands alone has no such state. */
  selected?: boolean;
  onPress?: () => void;
};

export function DevicePackageCard({ pack, selected, onPress }: Props) {
  const texts = useTexts((table) => table.ScreenCustomers.ScreenCustomerAddWizard.components.PackageItem);
  const { taxNote, fades } = looks[pack.type] ?? {};
  const alone = selected === undefined;
  const noted = !packagePrice(pack).free && (taxNote === 'everywhere' || (!!taxNote && !alone));
  return (
    <View style={fades && !alone && !onPress && styles.faded}>
      <WizardPackageItem
        name={pack.name}
        price={priceText({ ...pack, currency: pack.currency || 'USD' }, texts)}
        description={pack.description}
        note={noted ? texts.priceExtraInfoText : undefined}
        selected={selected}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({ faded: { opacity: 0.5 } });
