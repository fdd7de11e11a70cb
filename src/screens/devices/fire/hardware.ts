import { lettering } from '@/components/installation/drawings/lettering';

/** A gradient. Shapes refer to it by "own-" and its id; `icon` replaces "own-" to keep ids unique on a page. */
export const fade = (id: string, from: string, to: string) =>
  `<linearGradient id="own-${id}" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** The gradients that the drawings of the hardware use. */
export const shades = `<defs>${[
  fade('board', '#14563A', '#0B3A26'),
  fade('terminal', '#F1F3F5', '#B9BFC5'),
  fade('socket', '#5B636B', '#2B3036'),
  fade('chip', '#4A5057', '#1E2226'),
  fade('pin', '#E9ECEF', '#868E96'),
].join('')}</defs>`;

/** Arbitrary angles, in degrees. */
const screwAngles = [12, 64, -35, 88, 25, -58, 140, 5];

const screw = (x: number, y: number, turn: number, isCross: boolean) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><circle r="4.35" fill="#495057"/><circle r="3.75" fill="#ADB5BD"/><path d="M-3.5 0h7${isCross ? 'M0-3.5v7' : ''}" stroke="#868E96" stroke-width="1.2"/></g>`;

export const pitch = 14.5;

/** A strip of screw terminals, one below the other. */
export function terminals(x: number, y: number, count: number, isCross = false) {
  const places = Array.from({ length: count }, (_, index) => y + index * pitch);
  return `<rect x="${x - 1}" y="${y + 1}" width="23.5" height="${count * pitch + 2}" fill="#000000" fill-opacity=".35"/>
<rect x="${x}" y="${y}" width="20.3" height="${count * pitch}" fill="#D9D9D9"/>
${places
  .map(
    (top, index) =>
      `<rect x="${x + 1}" y="${top + 1}" width="18.3" height="12.5" fill="url(#own-terminal)"/>${screw(x + 10.2, top + pitch / 2, screwAngles[index], isCross)}`,
  )
  .join('')}
<path d="${places
    .slice(1)
    .map((top) => `M${x} ${top}h20.3`)
    .join('')}" stroke="#343A40" stroke-width=".8"/>`;
}

const holes = [
  [124.9, 50.4],
  [178.7, 50.4],
  [178.7, 226],
];

const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0z`;

const boardEdge = 'M92 37h100.6v29h43.5v173.2a1 1 0 0 1-1 1h-143.1a1 1 0 0 1-1-1v-201.2a1 1 0 0 1 1-1z';

/** The shadow of a module on the board below it. */
export const boardShadow = `<path fill="#000000" fill-opacity=".35" d="${boardEdge}" transform="translate(-5 7)"/>`;

/** The board and the terminals of a panel's communication module: both models have them in the same place. */
export const board = `<path fill="url(#own-board)" fill-rule="evenodd" d="${boardEdge}${holes.map(([x, y]) => circle(x, y, 5.8)).join('')}"/>
<path stroke="#3D7D56" stroke-width="2" d="M92 38h99.6v29h43.5v172.2h-143.1z${holes.map(([x, y]) => circle(x, y, 6.8)).join('')}"/>
<path stroke="#3D7D56" stroke-width="1" d="M196 94h-14l-8 8v26M196 108.5h-9l-6 6v28M196 123h-6l-5 5v40M196 181h-20l-10 10h-34v14M120 205v-20l8-8"/>
${terminals(197.5, 86.9, 8)}`;

/** A chip that is soldered to a board, with its pins on two sides. */
export const chip = (x: number, y: number, width: number, height: number) => {
  const pins = Array.from({ length: Math.floor((height - 3) / 4) }, (_, index) => y + 3 + index * 4);
  return `<path stroke="#CED4DA" stroke-width="1.6" d="${pins.map((pin) => `M${x - 2.5} ${pin}h${width + 5}`).join('')}"/>
<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="1" fill="url(#own-chip)"/><circle cx="${x + 3}" cy="${y + 3}" r="1" fill="#868E96"/>`;
};

export const coreColors = { black: '#2A2B2D', blue: '#007DB7', green: '#52AC62', yellow: '#E6DE07' };
export type Core = keyof typeof coreColors;

/** The stripped end of a cable: its cores part, and each ends in bare copper. */
function strippedEnd(x: number, y: number, direction: number, cores: Core[]) {
  const ends = cores.map((core, index) => {
    const away = (index - (cores.length - 1) / 2) * 11;
    const line = `M0 ${away / 5}C9 ${away / 5} 12 ${away} 25 ${away}`;
    return `<path d="M25 ${away}h11" stroke="#B39471" stroke-width="2.5"/><path d="${line}" stroke="#868E96" stroke-width="5.6"/><path d="${line}" stroke="${coreColors[core]}" stroke-width="4.6"/>`;
  });
  return `<g transform="translate(${x} ${y}) rotate(${direction})">${ends.join('')}<path d="M-5 0h7" stroke="#8A8A8A" stroke-width="11"/></g>`;
}

const turnsOfCoil = [
  'M122 118C96 142 98 184 132 204C172 226 222 200 221 156C220 118 184 98 150 108',
  'M150 108C114 118 100 156 118 184C140 214 196 210 208 168C216 134 188 112 158 120C140 125 129 136 128 150',
];

/** A coil of cable, with both ends ready to be screwed down. */
export const coil = (cores: Core[]) =>
  turnsOfCoil
    .map(
      (turn) =>
        `<path d="${turn}" stroke="#454545" stroke-width="12"/><path d="${turn}" stroke="#6D6D6D" stroke-width="9"/><path d="${turn}" stroke="#8A8A8A" stroke-width="1.5" transform="translate(-1.5 -1.5)"/>`,
    )
    .join('') +
  strippedEnd(122, 118, -48, cores) +
  strippedEnd(128, 150, 40, cores);

/** A part on its own, with its name below. */
export const kit = (subject: string, caption: readonly [string, string], baseline = 281) =>
  `<svg width="327" height="327" viewBox="0 0 327 327" fill="none" xmlns="http://www.w3.org/2000/svg">
<rect width="327" height="327" rx="5" fill="#363B41"/>
${shades}${subject}
${caption.map((line, index) => lettering(line, 163.5, baseline + index * 19)).join('')}
</svg>`;
