import { StyleSheet, View } from '@/components/kit/kit';
import { packagePrice, priceText } from '@/components/packages/price';
import { WizardPackageItem } from '@/components/packages/WizardPackageItem';
import type { DevicePackage } from '@/core/backend/packages';
import { useTexts } from '@/texts/texts';

type Look = {
  /** Where a price has a note about tax: only among the offers, or in the summary too. */
  taxNote: 'offers' | 'everywhere';
  /** Offers that can't be chosen are faded. */
  fades?: true;
};

/** By the type of device that a package is made for. The other types have no note about tax. */
const looks: Partial<Record<string, Look>> = {
  INTRUSION: { taxNote: 'everywhere' },
  NVR: { taxNote: 'everywhere' },
  MOBILE_TRACKING: { taxNote: 'everywhere' },
  SMART_PANEL: { taxNote: 'offers' },
  KORVANE_BRIDGE: { taxNote: 'offers' },
  IPC: { taxNote: 'offers', fades: true },
};

type Props = {
  pack: DevicePackage;
  /** Whether an offered package is chosen. Left out in the summary, which shows only the chosen one. */
  selected?: boolean;
  onPress?: () => void;
};

export function DevicePackageCard({ pack, selected, onPress }: Props) {
  const texts = useTexts((table) => table.ScreenCustomers.ScreenCustomerAddWizard.components.PackageItem);
  const { taxNote, fades } = looks[pack.type] ?? {};
  const isOffer = selected !== undefined;
  const noted = !packagePrice(pack).free && (taxNote === 'everywhere' || (!!taxNote && isOffer));
  return (
    <View style={fades && isOffer && !onPress && styles.faded}>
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
