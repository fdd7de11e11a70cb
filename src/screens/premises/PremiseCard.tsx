/*
 * Fills the shared `IconCard` with a premise: the name as title, district and city as text, and
 * the address as a note at half opacity. The scaled height of 100 goes to the card, and the scaled
 * icon width is turned into a circle's size. An undefined address is fine, as both formatters have
 * a default for it.
 */
import { StyleSheet } from '@/components/kit/kit';
import type { Premise } from '@/core/backend/records';
import { SvgIconPremiseDeskLight, SvgIconPremiseHomeLight } from '@/core/icons/icons';
import { asCircle, useSizes } from '@/core/sizes/sizes';
import { withCapitals } from '@/texts/texts';
import { formatDistrictCity, formatPremiseAddress } from './address';
import { IconCard } from './IconCard';

export function PremiseCard({ premise }: { premise: Premise }) {
  const sizes = useSizes(designValues);
  // The house also serves for a missing or unknown `icon`, since only `desk` is tested.
  const Icon = premise.icon === 'desk' ? SvgIconPremiseDeskLight : SvgIconPremiseHomeLight;
  return (
    <IconCard
      size={sizes.cardSize}
      icon={<Icon {...asCircle(sizes.iconSize)} />}
      title={premise.name}
      text={withCapitals(formatDistrictCity(premise.address))}
      note={formatPremiseAddress(premise.address)}
      noteStyle={styles.address}
    />
  );
}

const designValues = [
  { variableName: 'cardSize', values: { modelHeight: 100 } },
  { variableName: 'iconSize', values: { modelWidth: 30 } },
] as const;

const styles = StyleSheet.create({ address: { opacity: 0.5 } });
