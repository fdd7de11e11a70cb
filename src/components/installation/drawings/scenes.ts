import {
  arrow,
  beam,
  cable,
  networkLook,
  networkPlug,
  plugEnd,
  port,
  powerLook,
  router,
  shelf,
  socket,
} from './cabling';
import { floorAt, type Place } from './isometry';
import { badge, cloud, thread, type Badge } from './platform';
import type { Subject } from './subjects';

const room = `<rect width="327" height="327" rx="5" fill="#363B41"/>
<path fill="#2B2F34" d="M84 132L327 272.3V322a5 5 0 0 1-5 5H5a5 5 0 0 1-5-5V180.5z"/>
<path fill="#515559" d="M0 5a5 5 0 0 1 5-5h79v132L0 180.5z"/>`;

/** A drawing of the room with the given parts in it. */
export const picture = (...parts: string[]) =>
  `<svg width="327" height="327" viewBox="0 0 327 327" fill="none" xmlns="http://www.w3.org/2000/svg">\n${room}\n${parts.join('\n')}\n</svg>`;

/** Three drawings: pull the plug, connect the device to the router, put the plug back. */
export function cablingDrawings({ draw, shade, height }: Subject) {
  const power = (gap: number, [along, out]: Place) =>
    cable(plugEnd(gap), [along, out, height], powerLook, 70);
  const network = (from: Place, [along, out]: Place) =>
    cable(from, [along, out, height / 2], networkLook, 30);
  const behind = ([along, out, up]: Place, distance: number): Place => [along, out + distance, up];

  const alone: Place = [170, 80, 0];
  const loose = { device: [120, 128, 0], router: [136, 18, 0], port: port([136, 18, 0], 1) } as const;
  const joined = { device: [150, 128, 0], router: [172, 6, 92], port: port([172, 6, 92], 2) } as const;
  return [
    picture(shade(alone), socket(0), power(0, alone), draw(alone), arrow('red', [106, 52, 92], 'room')),
    picture(
      shade(loose.device),
      beam([176, 40, 20], [206, 80], 76),
      cloud(206, 54),
      router(loose.router),
      socket(30),
      power(30, loose.device),
      network(behind(loose.port, 44), loose.device),
      networkPlug(loose.port, 22),
      draw(loose.device),
      arrow('green', [loose.port[0] + 44, loose.port[1] + 12, 10], 'backWall'),
    ),
    picture(
      shade(joined.device),
      beam([212, 28, 112], [262, 50], 76),
      cloud(262, 30),
      shelf(joined.router),
      router(joined.router),
      socket(0),
      power(0, joined.device),
      network(behind(joined.port, 22), joined.device),
      networkPlug(joined.port, 0),
      draw(joined.device),
      arrow('green', [42, 52, 92], 'sideWall'),
    ),
  ];
}

/** A single drawing: put the plug into the socket. */
export const powerDrawing = ({ draw, shade, height }: Subject) =>
  picture(
    shade([170, 80, 0]),
    socket(34),
    cable(plugEnd(34), [170, 80, height], powerLook, 70),
    draw([170, 80, 0]),
    arrow('green', [74, 52, 92], 'sideWall'),
  );

/** Where the device's line to the platform is, and the middle of the badge on it. */
export const link = { x: 163, top: 90, badge: 161, bottom: 240 };

/** One of the bars that light up on the badge, the lowest first. */
export const barAt = (bar: number) => ({
  x: link.x - 5.5,
  y: link.badge + 16.5 - bar * 10,
  width: 11,
  height: 7,
  rx: 1.5,
});

/** The device, the platform, and the state of the connection between them. */
export function connectionDrawing({ draw, shade, height }: Subject, state: Badge, ...onBadge: string[]) {
  const place = floorAt(link.x, link.bottom + height);
  return picture(
    shade(place),
    draw(place),
    thread(link),
    cloud(link.x, 58),
    badge(link.x, link.badge, state),
    ...onBadge,
  );
}
