import { useEffect, useRef, useState, type PointerEvent } from 'react';
import type { PlaceMapProps } from './PlaceMap';
import type { Position } from './position';

const metresPerDegree = 111_320;
const metresEast = ({ latitude }: Position) => metresPerDegree * Math.cos((latitude * Math.PI) / 180);
/** To a tenth of a metre. */
const rounded = (degrees: number) => Number(degrees.toFixed(6));

const placeAt = (origin: Position, east: number, south: number): Position => ({
  latitude: rounded(origin.latitude - south / metresPerDegree),
  longitude: rounded(origin.longitude + east / metresEast(origin)),
});

/** The distance between two lines of the grid, in degrees. */
const step = 0.002;
const lines = [-4, -3, -2, -1, 0, 1, 2, 3, 4, 5];
const rings = [100, 250, 500];

/**
 * The browser build has no map service. It draws a grid of degrees, and rings for the distances from the marker. The
 * scale is fixed: `span` is ignored.
 */
export function PlaceMap({ centre, marker, markerLabel, onMarkerPress, onPress, onReady }: PlaceMapProps) {
  const { middle, pointerHandlers } = usePointer(centre, onPress);
  // Runs once, even if a later render passes another `onReady`.
  const ready = useRef(onReady);
  useEffect(() => void ready.current?.(), []);

  const south = marker && (middle.latitude - marker.latitude) * metresPerDegree;
  const east = marker && (marker.longitude - middle.longitude) * metresEast(middle);

  return (
    // One unit is one metre, the middle is the origin, and north is up.
    <svg
      data-testid="map"
      viewBox="-400 -1000 800 2000"
      preserveAspectRatio="xMidYMid slice"
      style={{ flex: 1, minHeight: 0, width: '100%', backgroundColor: '#1F2429', touchAction: 'none' }}
      fontFamily="sans-serif"
      fontSize={24}
      textAnchor="middle"
      {...pointerHandlers}
    >
      <Grid middle={middle} />
      {marker && (
        <g transform={`translate(${east} ${south})`} style={{ userSelect: 'none' }}>
          {rings.map((radius) => (
            <g key={radius} fill="#21BAFD">
              <circle r={radius} fillOpacity={0.05} stroke="#21BAFD" strokeOpacity={0.35} strokeWidth={2} />
              <text y={radius - 12}>{`${radius} m`}</text>
            </g>
          ))}
          <text y={40} fill="#FFFFFF">{`${marker.latitude}, ${marker.longitude}`}</text>
          <Pin label={markerLabel} onPress={onMarkerPress} />
        </g>
      )}
    </svg>
  );
}

function Grid({ middle }: { middle: Position }) {
  const lineOf = (degrees: number, count: number) => (Math.floor(degrees / step) + count) * step;
  const southOf = (latitude: number) => (middle.latitude - latitude) * metresPerDegree;
  const labels = southOf(lineOf(middle.latitude, 3));
  return (
    <g stroke="#343C44" strokeWidth={2} fontSize={18} textAnchor="start" style={{ userSelect: 'none' }}>
      {lines.map((count) => {
        const latitude = lineOf(middle.latitude, count);
        const longitude = lineOf(middle.longitude, count);
        const y = southOf(latitude);
        const x = (longitude - middle.longitude) * metresEast(middle);
        return (
          <g key={count}>
            <path d={`M-400 ${y}H400M${x} -1000V1000`} />
            <g fill="#6B7680" stroke="none">
              <text x={-392} y={y - 8}>{`${latitude.toFixed(3)}°`}</text>
              <text x={x + 8} y={labels + 24}>{`${longitude.toFixed(3)}°`}</text>
            </g>
          </g>
        );
      })}
    </g>
  );
}

function Pin({ label, onPress }: { label?: string; onPress?: () => void }) {
  const link = onPress && {
    role: 'link',
    tabIndex: 0,
    style: { cursor: 'pointer' },
    onClick: onPress,
    onKeyDown: (event: { key: string }) => event.key === 'Enter' && onPress(),
    // A press on the pin doesn't count as a press on the map.
    onPointerDown: (event: PointerEvent) => event.stopPropagation(),
  };
  return (
    <g role="img" aria-label={label} {...link}>
      <path d="M0 0C-14 -30 -36 -48 -36 -76a36 36 0 1 1 72 0C36 -48 14 -30 0 0z" fill="#EA1C4E" />
      <circle cy={-76} r={13} fill="#FFFFFF" />
    </g>
  );
}

/** How many pixels the pointer may move during a press. Beyond that it drags the map. */
const dragThreshold = 6;

/** Lets the user drag the map and press on it. A new `centre` moves the map there. */
function usePointer(centre: Position, onPress: PlaceMapProps['onPress']) {
  const [moved, setMoved] = useState({ shown: centre, middle: centre });
  const touch = useRef<{ x: number; y: number; middle: Position; moves: boolean }>(undefined);

  const { shown, middle } = moved;
  if (shown.latitude !== centre.latitude || shown.longitude !== centre.longitude)
    setMoved({ shown: centre, middle: centre });

  const pointerHandlers = {
    onPointerDown: ({ clientX: x, clientY: y }: PointerEvent) => {
      touch.current = { x, y, middle, moves: false };
    },
    onPointerMove: ({ clientX, clientY, buttons, pointerId, currentTarget }: PointerEvent<SVGSVGElement>) => {
      // The mouse button may have been released outside the map.
      if (!buttons) touch.current = undefined;
      const start = touch.current;
      if (!start) return;
      const [right, down] = [clientX - start.x, clientY - start.y];
      if (!start.moves && Math.hypot(right, down) < dragThreshold) return;
      start.moves = true;
      currentTarget.setPointerCapture(pointerId);
      const pixels = currentTarget.getScreenCTM()!.a;
      setMoved({ shown: centre, middle: placeAt(start.middle, -right / pixels, -down / pixels) });
    },
    onPointerUp: ({ clientX, clientY, currentTarget }: PointerEvent<SVGSVGElement>) => {
      const pressed = touch.current && !touch.current.moves;
      touch.current = undefined;
      if (!pressed) return;
      const { x, y } = new DOMPoint(clientX, clientY).matrixTransform(
        currentTarget.getScreenCTM()!.inverse(),
      );
      onPress?.(placeAt(middle, x, y));
    },
    onPointerCancel: () => (touch.current = undefined),
  };
  return { middle, pointerHandlers };
}
