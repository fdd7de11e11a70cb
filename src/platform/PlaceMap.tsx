import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { Platform, View } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { darkMapStyle } from './darkMapStyle';
import type { Position } from './position';

export type PlaceMapProps = {
  /** The middle of the map at first. The user may move the map; a new value centres it again. */
  centre: Position;
  /** The degrees from edge to edge. */
  span?: number;
  marker?: Position;
  markerLabel?: string;
  onMarkerPress?: () => void;
  /** Gets the position under the finger, also when a marker is pressed. */
  onPress?: (position: Position) => void;
  onReady?: () => void;
};

// iOS and Android show the same span at different zoom levels.
const usualSpan = Platform.OS === 'ios' ? 0.0032 : 0.0132;

/** A dark map around a place, with or without a marker. */
export function PlaceMap(props: PlaceMapProps) {
  const { centre, span = usualSpan, marker, markerLabel, onMarkerPress, onPress, onReady } = props;
  const { latitude, longitude } = centre;
  const region = { latitude, longitude, latitudeDelta: span, longitudeDelta: span };
  const map = useRef<MapView>(null);
  const finger = useRef<{ x: number; y: number }>(null);
  const report = (place: Position) => onPress?.({ latitude: place.latitude, longitude: place.longitude });

  // A map that stays mounted while covered leaks memory: the library creates another native map when it reappears.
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
      // Otherwise a press on the name of a shop or a square doesn't reach `onPress`.
      poiClickEnabled={false}
      moveOnMarkerPress={false}
      onTouchStart={({ nativeEvent: { locationX: x, locationY: y } }) => {
        finger.current = { x, y };
      }}
      onPress={({ nativeEvent: { action, coordinate } }) => {
        if (action !== 'marker-press') report(coordinate);
        // For a marker the library reports the marker's own position, not the one under the finger.
        else if (onPress && finger.current)
          map.current?.coordinateForPoint(finger.current).then(report, () => {});
      }}
      onMapReady={onReady}
    >
      {marker && <Marker coordinate={marker} accessibilityLabel={markerLabel} onPress={onMarkerPress} />}
    </MapView>
  );
}
