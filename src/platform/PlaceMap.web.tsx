import type { PlaceMapProps } from './PlaceMap';

const metresPerDegree = 111_320;
/** The distance between two lines of the grid, in degrees. */
const step = 0.002;
const lines = [-4, -3, -2, -1, 0, 1, 2, 3, 4, 5];
const rings = [100, 250, 500];

/** Browsers get no map service: a grid of degrees lies under the place, and rings tell how far is how far. */
export function PlaceMap({ latitude, longitude, markerLabel, onMarkerPress }: PlaceMapProps) {
  const metresEast = metresPerDegree * Math.cos((latitude * Math.PI) / 180);
  const fromLine = (degrees: number) => degrees - Math.floor(degrees / step) * step;

  return (
    // One unit is one metre, the place is the origin, and north is up.
    <svg
      viewBox="-400 -1000 800 2000"
      preserveAspectRatio="xMidYMid slice"
      style={{ flex: 1, minHeight: 0, width: '100%', backgroundColor: '#1F2429' }}
      fontFamily="sans-serif"
      fontSize={24}
      textAnchor="middle"
    >
      <g stroke="#343C44" strokeWidth={2}>
        {lines.map((count) => {
          const y = (fromLine(latitude) - count * step) * metresPerDegree;
          const x = (count * step - fromLine(longitude)) * metresEast;
          return <path key={count} d={`M-400 ${y}H400M${x} -1000V1000`} />;
        })}
      </g>
      {rings.map((radius) => (
        <g key={radius} fill="#21BAFD">
          <circle r={radius} fillOpacity={0.05} stroke="#21BAFD" strokeOpacity={0.35} strokeWidth={2} />
          <text y={radius - 12}>{`${radius} m`}</text>
        </g>
      ))}
      <text y={40} fill="#FFFFFF">{`${latitude}, ${longitude}`}</text>
      <g
        role="link"
        tabIndex={0}
        aria-label={markerLabel}
        style={{ cursor: 'pointer' }}
        onClick={onMarkerPress}
        onKeyDown={(event) => event.key === 'Enter' && onMarkerPress()}
      >
        <path d="M0 0C-14 -30 -36 -48 -36 -76a36 36 0 1 1 72 0C36 -48 14 -30 0 0z" fill="#EA1C4E" />
        <circle cy={-76} r={13} fill="#FFFFFF" />
      </g>
    </svg>
  );
}
