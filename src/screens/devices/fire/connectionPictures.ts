/*
 * Builds the two pictures of the connection steps as SVG text, once, when the module loads. Both
 * come from the same scene of gateway, flame, cloud, link and badge. The picture for the result
 * adds a fixed set of white bars, while the one for the attempt passes the bare scene to
 * `connecting`.
 */
import { connecting } from '@/components/installation/connecting';
import { box, floorAt, onPlane } from '@/components/installation/drawings/isometry';
import { lettering } from '@/components/installation/drawings/lettering';
import { badge, cloud, mark, thread } from '@/components/installation/drawings/platform';
import { barAt, link, picture } from '@/components/installation/drawings/scenes';
import { barCount } from '@/components/installation/useLitBars';
import { icon } from '@/core/icons/icon';

/**
 * Half the side of the gateway's footprint, so the box is 54 by 54 around its centre.
 */
const half = 27;
const height = 24;
/**
 * The centre of the gateway on the floor, from a point in the picture. The antenna is drawn in
 * picture coordinates at x 195, so it has to be moved by hand if this point changes.
 */
const [along, out] = floorAt(195, 78);

const light = (y: number) => `<circle cx="4" cy="${y}" r="2" fill="#00A14B"/>`;

/**
 * Painted from back to front: the box first, then the mark on its top, at `height`, and the lights
 * and lettering on its left side. The lights at 6, 12 and 18 divide that side's height of 24
 * evenly.
 */
const gateway = `${box(
  { along: along - half, out: out - half, size: [half * 2, half * 2, height] },
  { top: '#434345', left: '#2E2B2C', right: '#1F1D1E' },
)}
${onPlane('floor', [along - 15, out - 17, height], `<g opacity=".4" transform="scale(.4)">${mark('#FFFFFF', '#FFFFFF')}</g>`)}
${onPlane('left', [along - half, out + half, height], `${light(6)}${light(12)}${light(18)}${lettering('GATEWAY', 30, 15.5, { height: 6, bold: true, color: '#C1C2C5' })}`)}
<path d="M195 30V6" stroke="#1F1D1E" stroke-width="4" stroke-linecap="round"/><path d="M194 30V6" stroke="#6D6E71" stroke-width="1.2" stroke-linecap="round"/>`;

/**
 * The inner flame comes second because it lies on top of the outer one.
 */
const flame = `<defs><linearGradient id="own-outer" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#F39200"/><stop offset="1" stop-color="#6D4200"/></linearGradient>
<linearGradient id="own-inner" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#E94E1B"/><stop offset="1" stop-color="#691F06"/></linearGradient></defs>
<path fill="url(#own-outer)" stroke="#DADADA" stroke-width="1.5" d="M163 227c3 14 22 24 22 45c0 15-9 25-21 25s-21-9-21-24c0-12 7-17 9-27c4 3 6 6 7 10c5-8 6-18 4-29z"/>
<path fill="url(#own-inner)" stroke="#DADADA" stroke-width="1.2" d="M165 256c1 8 9 13 9 24c0 8-4 13-10 13s-11-5-11-12c0-6 3-9 4-14c2 1 3 3 4 5c3-4 4-10 4-16z"/>`;

const scene = (...rest: string[]) =>
  picture(thread(link), flame, cloud(124, 62), gateway, badge(link.x, link.badge, 'waiting'), ...rest);

/** Shown while the gateway connects to the panel. */
export const FireConnectingSvg = connecting(scene());

/**
 * The bars take their places from `barAt`, so they stay in line with the scene if its geometry
 * changes.
 */
const litBars = Array.from({ length: barCount }, (_, bar) => {
  const { x, y, width, height, rx } = barAt(bar);
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${rx}" fill="#FFFFFF"/>`;
});

/** The same for success and failure: only the colour of its frame differs. */
export const DeviceConnectionSvg = icon(scene(...litBars));
