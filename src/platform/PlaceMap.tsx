import { Platform } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { darkMapStyle } from './darkMapStyle';
import type { Position } from './position';

export type PlaceMapProps = {
  /** The middle of the map. A new one moves the map there; the user may have moved it since. */
  centre: Position;
  /** The degrees from edge to edge. */
  span?: number;
  marker?: Position;
  markerLabel?: string;
  onMarkerPress?: () => void;
  /** A press on the ground. */
  onPress?: (position: Position) => void;
  onReady?: () => void;
};

// The same spans draw the two systems' maps at different distances.
const usualSpan = Platform.OS === 'ios' ? 0.0032 : 0.0132;

/** A dark map around a place, with or without a marker. */
export function PlaceMap(props: PlaceMapProps) {
  const { centre, span = usualSpan, marker, markerLabel, onMarkerPress, onPress, onReady } = props;
  const { latitude, longitude } = centre;
  const region = { latitude, longitude, latitudeDelta: span, longitudeDelta: span };
  return (
    <MapView
      style={{ flex: 1 }}
      provider={PROVIDER_GOOGLE}
      userInterfaceStyle="dark"
      customMapStyle={darkMapStyle}
      region={region}
      initialRegion={region}
      toolbarEnabled={false}
      // The names of shops and squares would keep presses for themselves.
      poiClickEnabled={false}
      onPress={({ nativeEvent: { action, coordinate } }) => {
        if (action !== 'marker-press')
          onPress?.({ latitude: coordinate.latitude, longitude: coordinate.longitude });
      }}
      onMapReady={onReady}
    >
      {marker && <Marker coordinate={marker} accessibilityLabel={markerLabel} onPress={onMarkerPress} />}
    </MapView>
  );
}
