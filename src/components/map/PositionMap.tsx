import { Linking } from '@/components/kit/kit';
import { NothingThere } from '@/components/loading/NothingThere';
import { MAP_BASE_URL } from '@/core/config';
import { PlaceMap } from '@/platform/PlaceMap';
import { useTexts } from '@/texts/texts';

type Props = { latitude?: number | null; longitude?: number | null };

/** Where an address lies. Its marker opens the place in a map service on the web. */
export function PositionMap({ latitude, longitude }: Props) {
  const labels = useTexts((table) => table.iconLabels);
  // Number.isFinite alone would not tell the compiler that these are numbers.
  if (typeof latitude !== 'number' || typeof longitude !== 'number' || !Number.isFinite(latitude + longitude))
    return <NothingThere text="-" />;

  const position = { latitude, longitude };
  return (
    <PlaceMap
      centre={position}
      marker={position}
      markerLabel={labels.openMap}
      onMarkerPress={() => Linking.openURL(`${MAP_BASE_URL}/maps?q=${latitude},${longitude}`)}
    />
  );
}
