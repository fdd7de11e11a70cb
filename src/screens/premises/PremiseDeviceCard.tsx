/*
 * Shows a device in the same `IconCard` that premises use, with the icon of its type, a shortened
 * name and id, and its premise's name as the note. The status circle is a sibling of the card and
 * lies over its corner, which is why both are wrapped in a View.
 */
import { DeviceTypeIcon } from '@/components/devices/DeviceTypeIcon';
import { StyleSheet, View } from '@/components/kit/kit';
import type { Device } from '@/core/backend/records';
import { SvgIconDeviceGreenCircle, SvgIconDeviceRedCircle } from '@/core/icons/icons';
import { asCircle, useSizes } from '@/core/sizes/sizes';
import { withCapitals } from '@/texts/texts';
import { IconCard } from './IconCard';

/**
 * The dots come on top of `length`: with 27, a name of 40 characters becomes 27 characters and
 * three dots, 30 in all, while a name of exactly 27 stays whole.
 */
const shorten = (text: string, length: number) =>
  text.length > length ? `${text.slice(0, length)}...` : text;

export function PremiseDeviceCard({ device }: { device: Device }) {
  const sizes = useSizes(designValues);
  // Red covers each status other than `ACTIVE`, a missing one included.
  const Status = device.status === 'ACTIVE' ? SvgIconDeviceGreenCircle : SvgIconDeviceRedCircle;
  return (
    <View>
      <IconCard
        size={sizes.cardSize}
        icon={
          <View style={[styles.icon, asCircle(sizes.iconSize)]}>
            <DeviceTypeIcon type={device.type} />
          </View>
        }
        title={shorten(device.name ?? '', 27)}
        text={`ID: ${shorten(device.id, 28)}`}
        note={withCapitals(device.premise?.name)}
      />
      <View style={styles.status}>
        <Status />
      </View>
    </View>
  );
}

const designValues = [
  { variableName: 'cardSize', values: { modelHeight: 90 } },
  { variableName: 'iconSize', values: { modelWidth: 30 } },
] as const;

/**
 * The absolute position keeps the status circle out of the layout, and the offsets of -4 let it
 * stick out over the top left corner.
 */
const styles = StyleSheet.create({
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  status: { position: 'absolute', top: -4, left: -4 },
});
