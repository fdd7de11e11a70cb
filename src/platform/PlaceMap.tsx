import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { Platform, View } from 'react-native';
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
  const map = useRef<MapView>(null);
  const finger = useRef<{ x: number; y: number }>(null);
  const tell = (ground: Position) => onPress?.({ latitude: ground.latitude, longitude: ground.longitude });

  // Each time a map comes back into sight the library makes a new one inside it, and keeps the old ones in memory.
  if (!useIsFocused()) return <View style={{ flex: 1 }} />;
  return (
    <MapView
      ref={map}
      style={{ flex: 1 }}
      provider={PROVIDER_GOOGLE}
      userInterfaceStyle="dark"
      customMapStyle={darkMapStyle}
      region={region}
      initialRegion={region}
      toolbarEnabled={false}
      // The names of shops and squares would keep presses for themselves.
      poiClickEnabled={false}
      moveOnMarkerPress={false}
      onTouchStart={({ nativeEvent: { locationX: x, locationY: y } }) => {
        finger.current = { x, y };
      }}
      onPress={({ nativeEvent: { action, coordinate } }) => {
        if (action !== 'marker-press') tell(coordinate);
        // The place of a pressed marker is its own, not that of the ground beneath its pin.
        else if (onPress && finger.current)
          map.current?.coordinateForPoint(finger.current).then(tell, () => {});
      }}
      onMapReady={onReady}
    >
      {marker && <Marker coordinate={marker} accessibilityLabel={markerLabel} onPress={onMarkerPress} />}
    </MapView>
  );
}
