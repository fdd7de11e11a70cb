/*
 * Builds pieces of SVG markup as plain strings, for a caller that joins them inside one `svg`
 * element. Later pieces cover earlier ones, so the thread has to come before the cloud and the
 * badge that lie on it. The gradient ids are fixed, so one drawing has room for one thread and one
 * badge.
 */
import { SvgIconKorvaneLogo } from '@/core/icons/icons';

/** The platform's logo, 75 units wide and 86 high. */
export const mark = (light: string, blue: string) =>
  SvgIconKorvaneLogo.drawing
    .replace(/<\/?svg[^>]*>/g, '')
    .replaceAll('white', light)
    .replaceAll('#007DB7', blue);

/**
 * The arcs end at 38 28, level with the start at -34 28, so the closing `z` draws the flat
 * underside.
 */
const cloudOutline =
  'M-34 28a21 21 0 0 1-3-41.800a29 29 0 0 1 54-12.200a24 24 0 0 1 26 14a20.5 20.5 0 0 1-5 40z';

/** The platform, drawn as a cloud. The given point is the middle of its front. */
export const cloud = (x: number, y: number, size = 1) => `<g transform="translate(${x} ${y}) scale(${size})">
<path fill="#C5C9D6" transform="translate(-9 5)" d="${cloudOutline}"/>
<path fill="#D4D5E0" transform="translate(-4.5 2.5)" d="${cloudOutline}"/>
<path fill="#EFF0F4" d="${cloudOutline}"/>
<g transform="translate(-15 -20) scale(.47)">${mark('#232B52', '#007DB7')}</g>
</g>`;

/** The thin line between a device and the platform, which fades towards both. */
export const thread = ({ x, top, bottom }: { x: number; top: number; bottom: number }) =>
  `<defs><linearGradient id="own-link" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#DADADA" stop-opacity=".2"/><stop offset=".5" stop-color="#DADADA"/><stop offset="1" stop-color="#DADADA" stop-opacity=".2"/></linearGradient></defs>
<rect x="${x - 2.5}" y="${top}" width="5" height="${bottom - top}" fill="url(#own-link)"/>`;

const badges = {
  waiting: { edge: ['#2C3357', '#046A9A', '#213A5F'], rim: '#0073A8', face: '#80BEDB', mark: '' },
  connected: {
    edge: ['#1CEA87', '#20DB81', '#259C3E'],
    rim: '#1CEA87',
    face: '#ABF1D0',
    mark: 'M-9 1l6 9l12-20',
  },
  failed: {
    edge: ['#F87394', '#E44B70', '#A71236'],
    rim: '#EA1C4E',
    face: '#FCD6DF',
    mark: 'M-8-10l16 20M8-10l-16 20',
  },
};
export type Badge = keyof typeof badges;

/** A disc on the line between a device and the platform. */
export function badge(x: number, y: number, state: Badge) {
  // `mark` is renamed because the logo function above has the same name.
  const { edge, rim, face, mark: sign } = badges[state];
  // Three colours get the offsets 0, 0.5 and 1. A fourth would get 1.5, outside the gradient's
  // range.
  const stops = edge.map((color, index) => `<stop offset="${index / 2}" stop-color="${color}"/>`).join('');
  // An empty sign stays an empty string and adds no path. Otherwise a pale, wider stroke, shifted
  // by -2 1, shows beside the coloured one. The paths set no fill of their own: they rely on
  // `fill="none"` of the surrounding `svg`.
  const relief =
    sign &&
    `<path d="${sign}" transform="translate(-2 1)" stroke="#EFEFEF" stroke-width="7"/><path d="${sign}" stroke="${rim}" stroke-width="6"/>`;
  return `<defs><linearGradient id="own-edge" x1="0" y1="0" x2="0" y2="1">${stops}</linearGradient></defs>
<g transform="translate(${x} ${y})">
<ellipse cx="-5" rx="24" ry="35" fill="url(#own-edge)"/>
<ellipse rx="24" ry="35" fill="${rim}"/>
<ellipse rx="18.5" ry="29" fill="${face}"/>
${relief}
</g>`;
}
