/**
 * A place in the room: how far from its corner along the back wall and along the side wall, and how high. The drawings
 * are 327 units wide and high.
 */
export type Place = readonly [along: number, out: number, up: number];

/** The foot of the room's corner, and the slope of the two walls. */
const corner = { x: 84, y: 132 };
const slope = { x: 0.866, y: 0.5 };

const round = (value: number) => Math.round(value * 10) / 10;

export const screen = ([along, out, up]: Place): [x: number, y: number] => [
  round(corner.x + slope.x * (along - out)),
  round(corner.y + slope.y * (along + out) - up),
];

/** The place on the floor that is seen at this point of the drawing. */
export function floorAt(x: number, y: number): Place {
  const [difference, sum] = [(x - corner.x) / slope.x, (y - corner.y) / slope.y];
  return [(sum + difference) / 2, (sum - difference) / 2, 0];
}

/** A path through these places. */
export const line = (places: Place[]) => `M${places.map((place) => screen(place).join(' ')).join('L')}`;

const surface = (fill: string, places: Place[]) => `<path fill="${fill}" d="${line(places)}z"/>`;

/** The colours of a body's visible faces: the top, and the sides that face the lower left and the lower right. */
export type Faces = { top: string; left: string; right: string };

/** A body with upright sides, given by the outline of its top, clockwise. */
export function prism(
  outline: readonly (readonly [along: number, out: number])[],
  up: number,
  height: number,
  faces: Faces,
) {
  const sides = outline
    .map((from, index) => ({ from, to: outline[(index + 1) % outline.length] }))
    .map(({ from, to }) => ({ from, to, along: to[1] - from[1], out: from[0] - to[0] }))
    .filter(({ along, out }) => along + out > 0)
    .sort((a, b) => a.from[0] + a.from[1] + a.to[0] + a.to[1] - (b.from[0] + b.from[1] + b.to[0] + b.to[1]))
    .map(({ from, to, along, out }) =>
      surface(out > along ? faces.left : faces.right, [
        [...from, up],
        [...to, up],
        [...to, up - height],
        [...from, up - height],
      ]),
    );
  return (
    sides.join('') +
    surface(
      faces.top,
      outline.map((point) => [...point, up] as const),
    )
  );
}

type Box = {
  along: number;
  out: number;
  up?: number;
  size: readonly [along: number, out: number, up: number];
};

/** A box that stands at the given height. */
export const box = ({ along, out, up = 0, size: [length, depth, height] }: Box, faces: Faces) =>
  prism(
    [
      [along, out],
      [along + length, out],
      [along + length, out + depth],
      [along, out + depth],
    ],
    up + height,
    height,
    faces,
  );

const planes = {
  /** The back wall, and whatever faces the lower left. */
  left: [slope.x, slope.y, 0, 1],
  /** The side wall, and whatever faces the lower right. */
  right: [slope.x, -slope.y, 0, 1],
  floor: [slope.x, slope.y, -slope.x, slope.y],
};

/** Lays a flat drawing on one of the planes of the room, with its origin at the given point of the picture. */
export const onto = (plane: keyof typeof planes, point: readonly number[]) =>
  `matrix(${[...planes[plane], ...point].join(' ')})`;

export const onPlane = (plane: keyof typeof planes, place: Place, drawing: string) =>
  `<g transform="${onto(plane, screen(place))}">${drawing}</g>`;

/** The shadow under a body of the given size. */
export const shadow = (place: Place, length: number, depth: number) =>
  onPlane(
    'floor',
    place,
    `<rect x="-4" y="-4" width="${length + 12}" height="${depth + 12}" rx="8" fill="#1B1E21" fill-opacity=".6"/>`,
  );
