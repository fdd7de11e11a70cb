import { useEffect, useRef, useState, type PointerEvent } from 'react';
import type { PlaceMapProps } from './PlaceMap';
import type { Position } from './position';

const metresPerDegree = 111_320;
const metresEast = ({ latitude }: Position) => metresPerDegree * Math.cos((latitude * Math.PI) / 180);
/** A tenth of a metre. */
const exact = (degrees: number) => Number(degrees.toFixed(6));

const placeAt = (origin: Position, east: number, south: number): Position => ({
  latitude: exact(origin.latitude - south / metresPerDegree),
  longitude: exact(origin.longitude + east / metresEast(origin)),
});

/** The distance between two lines of the grid, in degrees. */
const step = 0.002;
const lines = [-4, -3, -2, -1, 0, 1, 2, 3, 4, 5];
const rings = [100, 250, 500];

/**
 * Browsers get no map service: a grid of degrees lies under the place, and rings tell how far is how far. It has one
 * scale, whatever the span.
 */
export function PlaceMap({ centre, marker, markerLabel, onMarkerPress, onPress, onReady }: PlaceMapProps) {
  const { middle, ground } = useGround(centre, onPress);
  // The map is ready once, whatever is done about it later.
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
      {...ground}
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
    // The ground takes no press that was meant for the pin.
    onPointerDown: (event: PointerEvent) => event.stopPropagation(),
  };
  return (
    <g role="img" aria-label={label} {...link}>
      <path d="M0 0C-14 -30 -36 -48 -36 -76a36 36 0 1 1 72 0C36 -48 14 -30 0 0z" fill="#EA1C4E" />
      <circle cy={-76} r={13} fill="#FFFFFF" />
    </g>
  );
}

/** Pixels that a finger may slip without moving the ground. */
const slip = 6;

/** The ground follows a finger or the mouse, until another place is to be shown; a short touch is a press. */
function useGround(centre: Position, onPress: PlaceMapProps['onPress']) {
  const [moved, setMoved] = useState({ shown: centre, middle: centre });
  const touch = useRef<{ x: number; y: number; middle: Position; moves: boolean }>(undefined);

  const { shown, middle } = moved;
  if (shown.latitude !== centre.latitude || shown.longitude !== centre.longitude)
    setMoved({ shown: centre, middle: centre });

  const ground = {
    onPointerDown: ({ clientX: x, clientY: y }: PointerEvent) => {
      touch.current = { x, y, middle, moves: false };
    },
    onPointerMove: ({ clientX, clientY, buttons, pointerId, currentTarget }: PointerEvent<SVGSVGElement>) => {
      // A mouse may have been let go outside the map.
      if (!buttons) touch.current = undefined;
      const start = touch.current;
      if (!start) return;
      const [right, down] = [clientX - start.x, clientY - start.y];
      if (!start.moves && Math.hypot(right, down) < slip) return;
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
  return { middle, ground };
}
