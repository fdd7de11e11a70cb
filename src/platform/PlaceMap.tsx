import { Platform } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';

export type PlaceMapProps = {
  latitude: number;
  longitude: number;
  markerLabel: string;
  onMarkerPress: () => void;
};

// The same spans draw the two systems' maps at different distances.
const span = Platform.OS === 'ios' ? 0.0032 : 0.0132;

/** A dark map around one marked place. */
export function PlaceMap({ latitude, longitude, markerLabel, onMarkerPress }: PlaceMapProps) {
  const region = { latitude, longitude, latitudeDelta: span, longitudeDelta: span };
  return (
    <MapView
      style={{ flex: 1 }}
      provider={PROVIDER_GOOGLE}
      userInterfaceStyle="dark"
      region={region}
      initialRegion={region}
    >
      <Marker coordinate={{ latitude, longitude }} accessibilityLabel={markerLabel} onPress={onMarkerPress} />
    </MapView>
  );
}
