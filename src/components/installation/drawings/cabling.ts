import { box, line, onPlane, onto, prism, screen, shadow, type Faces, type Place } from './isometry';

const plate: Faces = { top: '#E6E7E8', left: '#BCBEC0', right: '#D1D3D4' };

/** A round plug that points at the side wall; `gap` is its distance from the socket. */
const plug = (out: number, up: number, gap: number) => {
  const [back, front]: Place[] = [
    [8 + gap, out, up],
    [20 + gap, out, up],
  ];
  const pins = gap
    ? [-5, 5]
        .map(
          (shift) =>
            `<path d="${line([
              [gap - 3, out + shift, up],
              [9 + gap, out + shift, up],
            ])}" stroke="#FFC17E" stroke-width="3" stroke-linecap="round"/>`,
        )
        .join('')
    : '';
  const [dx, dy] = [0, 1].map((axis) => screen(front)[axis] - screen(back)[axis]);
  const steps = Array.from(
    { length: 7 },
    (_, index) =>
      `<circle r="13" fill="#303033" transform="${inPlane((index * dx) / 6, (index * dy) / 6)}"/>`,
  );
  const [x, y] = screen(back);
  return `${pins}<g transform="translate(${x} ${y})">${steps.join('')}<circle r="13" fill="#535359" transform="${inPlane(dx, dy)}"/><circle r="5" fill="#121214" transform="${inPlane(dx, dy)}"/></g>`;
};
const inPlane = (x: number, y: number) => onto('right', [x, y]);

const socketPlace = { out: 52, up: 92 };

/** The socket on the side wall, with the device's plug in it or, with a `gap`, in front of it. */
export const socket = (gap: number) =>
  box({ along: 0, out: socketPlace.out - 23, up: socketPlace.up - 23, size: [5, 46, 46] }, plate) +
  onPlane(
    'right',
    [5, socketPlace.out, socketPlace.up],
    '<circle r="16" fill="#A7A9AC"/><circle r="12" fill="#6D6E71"/><circle cx="-5" r="2" fill="#121214"/><circle cx="5" r="2" fill="#121214"/>',
  ) +
  plug(socketPlace.out, socketPlace.up, gap);

export const plugEnd = (gap: number): Place => [20 + gap, socketPlace.out, socketPlace.up];

/** A cable that sags between two places. */
export function cable(from: Place, to: Place, look: string, sag = 40) {
  const [[x1, y1], [x2, y2]] = [screen(from), screen(to)];
  return `<path d="M${x1} ${y1}C${x1 + 14} ${y1 + sag} ${x2 - 30} ${y2 + sag / 2} ${x2} ${y2}" ${look} stroke-linecap="round"/>`;
}

export const powerLook = 'stroke="#121214" stroke-width="5"';
export const networkLook = 'stroke="#71969E" stroke-width="4"';

const routerSize = [84, 50, 20] as const;

/** A router that is online: its lights are on. */
export const router = ([along, out, up]: Place) => {
  const [length, depth, height] = routerSize;
  const ports = Array.from(
    { length: 5 },
    (_, index) => `<rect x="${23 + index * 10.5}" y="6" width="7.5" height="7.5" fill="#1A1F21"/>`,
  ).join('');
  const lights = Array.from(
    { length: 4 },
    (_, index) =>
      `<circle cx="${18 + index * 16}" cy="12" r="4" fill="#5FBA00"/><circle cx="${18 + index * 16}" cy="12" r="7" fill="#5FBA00" fill-opacity=".3"/>`,
  ).join('');
  return (
    shadow([along, out, up], length, depth) +
    box({ along, out, up, size: routerSize }, { top: '#465459', left: '#283033', right: '#1A1F21' }) +
    onPlane(
      'left',
      [along, out + depth, up + height],
      `<rect x="20" y="3.5" width="56" height="13" fill="#A3A3A3"/>${ports}<rect x="7" y="6" width="8" height="8" fill="#1A1F21" stroke="#FFCA00" stroke-width="2"/>`,
    ) +
    onPlane(
      'floor',
      [along, out, up + height],
      `<rect x="6" y="4" width="72" height="16" rx="8" fill="#283033"/>${lights}`,
    ) +
    [0, 1, 2, 3]
      .map((slot) =>
        onPlane(
          'right',
          [along + length, out + depth, up + height],
          `<path d="M${10 + slot * 9} 5v10" stroke="#465459" stroke-width="2.5"/>`,
        ),
      )
      .join('')
  );
};

/** Holds a router on the back wall. */
export const shelf = ([along, , up]: Place) =>
  box({ along: along - 8, out: 0, up: up - 6, size: [routerSize[0] + 16, routerSize[1] + 14, 6] }, plate);

/** The place of a router's port. The ports are numbered from the left, beginning with 0. */
export const port = ([along, out, up]: Place, number: number): Place => [
  along + 26.5 + number * 10.5,
  out + routerSize[1],
  up + routerSize[2] - 10,
];

/** The light between a router and the platform. */
export const beam = (from: Place, [x, y]: readonly [number, number], width: number) => {
  const [foot, height] = screen(from);
  return `<defs><linearGradient id="own-beam" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#C4C4C4" stop-opacity=".1"/><stop offset="1" stop-color="#C4C4C4" stop-opacity=".75"/></linearGradient></defs>
<path fill="url(#own-beam)" d="M${foot - 2} ${height}L${x - width / 2} ${y}H${x + width / 2}L${foot + 2} ${height}z"/>`;
};

/** A network plug that points at a router's port; `gap` is its distance from the port. */
export const networkPlug = ([along, out, up]: Place, gap: number) =>
  box(
    { along: along - 4, out: out + gap, up: up - 4, size: [8, 13, 8] },
    { top: '#D9E2E5', left: '#C2CBCD', right: '#AEB9BC' },
  ) +
  (gap
    ? onPlane(
        'floor',
        [along - 3, out + gap, up + 4],
        '<path d="M1 0v5M3 0v5M5 0v5" stroke="#C2B165" stroke-width="1.2"/>',
      )
    : '') +
  box(
    { along: along - 3, out: out + gap + 13, up: up - 3, size: [6, 9, 6] },
    { top: '#648B94', left: '#4C6F78', right: '#3F5E66' },
  );

const arrowFaces = {
  red: { top: '#FF4A32', left: '#D63F2A', right: '#B03323' },
  green: { top: '#2EBF4B', left: '#29A842', right: '#259C3E' },
};

/** The outline of an arrow that points along the first axis, with its tip at the origin. */
const arrowOutline = [
  [0, 0],
  [-25, 23],
  [-25, 11],
  [-62, 11],
  [-62, -11],
  [-25, -11],
  [-25, -23],
];

/** An arrow that lies flat in the air, with its tip at the given place. `room` points away from the side wall. */
export function arrow(
  color: keyof typeof arrowFaces,
  [along, out, up]: Place,
  towards: 'room' | 'sideWall' | 'backWall',
) {
  const turned = arrowOutline.map(([x, y]) => {
    if (towards === 'room') return [along + x, out + y] as const;
    if (towards === 'sideWall') return [along - x, out - y] as const;
    return [along + y, out - x] as const;
  });
  return prism([...turned].reverse(), up, 8, arrowFaces[color]);
}
