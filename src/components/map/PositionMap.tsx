import { Linking } from '@/components/kit/kit';
import { NothingThere } from '@/components/loading/NothingThere';
import { MAP_BASE_URL } from '@/core/config';
import { positionOf, type Coordinates } from '@/core/position';
import { PlaceMap } from '@/platform/PlaceMap';
import { useTexts } from '@/texts/texts';

/** Where an address lies. Its marker opens the place in a map service on the web. */
export function PositionMap(coordinates: Coordinates) {
  const labels = useTexts((table) => table.iconLabels);
  const position = positionOf(coordinates);
  if (!position) return <NothingThere text="-" />;

  const { latitude, longitude } = position;
  return (
    <PlaceMap
      centre={position}
      marker={position}
      markerLabel={labels.openMap}
      onMarkerPress={() => Linking.openURL(`${MAP_BASE_URL}/maps?q=${latitude},${longitude}`)}
    />
  );
}
