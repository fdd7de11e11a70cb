/*
 * Draws how the cores of the cable run from the panel's module to the gateway, once for each of
 * the two modules. Two functions turn a terminal's index or letter into a point of the picture,
 * using the same offsets and scales as the drawings themselves, so that wires and terminals meet.
 * Each diagram is then painted in layers: panel, module, gateway, names of unused terminals,
 * wires.
 */
import { lettering } from '@/components/installation/drawings/lettering';
import { icon } from '@/core/icons/icon';
import { boardShadow, coreColors, fade, pitch, shades, terminals, type Core } from './hardware';
import { moduleInt, unnamedJNet } from './kits';

/** Where the module lies on the panel's board. */
const module = { x: -62, y: 55, scale: 0.85 };
/**
 * The right side of a terminal, at half its height, converted from the module's own coordinates.
 * The first one is at x -62 + 217 * 0.85 = 122.45 and y 55 + (86.9 + 7.25) * 0.85 = 135.03. The
 * numbers 217 and 86.9 follow the strip that `board` draws and have to change with it.
 */
const moduleTerminalAt = (index: number) => ({
  x: module.x + 217 * module.scale,
  y: module.y + (86.9 + pitch * (index + 0.5)) * module.scale,
});

/**
 * The order is the order on the gateway from top to bottom, because the index sets the height. The
 * drawing of the gateway asks for 5 terminals, so both have to keep the same count.
 */
const gatewayTerminals = ['G', 'Z', 'Y', 'B', 'A'] as const;
type GatewayTerminal = (typeof gatewayTerminals)[number];

const block = { x: 247, y: 66, scale: 1.75 };
/**
 * One terminal is 14.5 * 1.75 = 25.375 high here, so 'Z', at index 1, has its middle at 66 + 1.5 *
 * 25.375 = 104.06.
 */
const gatewayTerminalAt = (terminal: GatewayTerminal) => ({
  x: block.x,
  y: block.y + pitch * (gatewayTerminals.indexOf(terminal) + 0.5) * block.scale,
});

const gateway = `<path fill="#000000" fill-opacity=".2" d="M211-5h120v260h-112a8 8 0 0 1-8-8z"/>
<path fill="url(#own-gateway)" stroke="#4C4C4C" stroke-width="2" d="M215-5h120v255h-112a8 8 0 0 1-8-8z"/>
<circle cx="232" cy="228" r="6" fill="#F8F9FA" stroke="#4C4C4C" stroke-width="2"/>
${lettering('KORVANE GATEWAY 1', 271, 30, { height: 6.4, bold: true })}
<path stroke="#9E9E9E" d="M222 60h67v139h-67z"/>
${lettering('COMM - SERIAL', 300, 129, { height: 10, turned: 90 })}
<g transform="translate(${block.x} ${block.y}) scale(${block.scale})">${terminals(0, 0, 5, true)}</g>`;

const nameOf = (terminal: GatewayTerminal, bold?: boolean) =>
  lettering(terminal, 227, gatewayTerminalAt(terminal).y, { height: 15, bold, turned: 90 });

/** A core of the cable, from a terminal of the module to one of the gateway. */
type Wire = [core: Core, name: string, to: GatewayTerminal];

/** The tags on the wires name the module's terminals, which are too small for readable names. */
const tag = { x: 145, width: 48, height: 23, pitch: 26 };

/**
 * A wire's index in the list is also its terminal on the module, counted from the top, so the list
 * can't be reordered freely.
 */
const wires = (list: Wire[]) =>
  list
    .map(([core, name, terminal], index) => {
      const from = moduleTerminalAt(index);
      const to = gatewayTerminalAt(terminal);
      // The terminals are only 12.3 apart, too close for tags that are 23 high. The tags are
      // therefore spread 26 apart around the middle of the connected terminals: four wires have
      // their middle at 153.5 and their tags at 114.5, 140.5, 166.5 and 192.5.
      const y = moduleTerminalAt((list.length - 1) / 2).y + (index - (list.length - 1) / 2) * tag.pitch;
      const end = tag.x + tag.width;
      // One curve leads to the tag, a straight piece runs behind it, and a second curve leads to
      // the gateway.
      const line = `M${from.x} ${from.y}C140 ${from.y} 132 ${y} ${tag.x} ${y}H${end}C212 ${y} 202 ${to.y} 222 ${to.y}H${to.x}`;
      // The same line is drawn twice: the wider dark one leaves an edge of 0.8 on each side of the
      // coloured one. The tags come later and cover the wire.
      return `<path d="${line}" stroke="#212529" stroke-width="5.6"/><path d="${line}" stroke="${coreColors[core]}" stroke-width="4"/>
<rect x="${tag.x}" y="${y - tag.height / 2}" width="${tag.width}" height="${tag.height}" rx="3" fill="#343A40"/>${lettering(name, tag.x + tag.width / 2, y + 7.5, { height: 15, bold: true })}
<rect x="224" y="${to.y - 8}" width="21" height="16" rx="3" fill="#343A40"/>${nameOf(terminal, true)}`;
    })
    .join('');

/**
 * Connected terminals get their names from `wires`, in bold on a dark plate. This adds the others,
 * so that each name appears once: 'G' in the first diagram, 'B' and 'A' in the second.
 */
const unused = (list: Wire[]) =>
  gatewayTerminals
    .filter((terminal) => list.every(([, , to]) => to !== terminal))
    .map((terminal) => nameOf(terminal))
    .join('');

const diagram = (panel: string, card: string, list: Wire[]) =>
  icon(`<svg width="327" height="327" viewBox="0 0 327 327" fill="none" xmlns="http://www.w3.org/2000/svg">
<rect width="327" height="327" fill="#F8F9FA"/>
${shades}<defs>${fade('gateway', '#495057', '#25292D')}</defs>
${panel}
<g transform="translate(${module.x} ${module.y}) scale(${module.scale})">${boardShadow}${card}</g>
${gateway}${unused(list)}${wires(list)}
</svg>`);

/** The main board of the panel, which goes on beyond the picture. */
const mainBoard = (rest: string) =>
  `<path fill="url(#own-board)" stroke="#3D7D56" stroke-width="3" d="M-5-5H150V332H-5z"/>${rest}`;

/**
 * Filled with the background colour of the picture, so that it looks like an opening.
 */
const hole = (x: number, y: number) =>
  `<circle cx="${x}" cy="${y}" r="7" fill="#F8F9FA" stroke="#3D7D56" stroke-width="3"/>`;

export const ConnectionMethodIntSvg = diagram(
  mainBoard(
    `${hole(134, 18)}${hole(16, 308)}<path stroke="#FFFFFF" d="M20 18h9v22h-9zM36 18h9v22h-9zM52 18h9v22h-9zM68 18h9v22h-9zM44 288h26M44 296h26M44 304h26"/>`,
  ),
  moduleInt,
  [
    ['black', 'RXB', 'Z'],
    ['blue', 'RXA', 'Y'],
    ['green', 'TXB', 'B'],
    ['yellow', 'TXA', 'A'],
  ],
);

/**
 * Nine pins in two columns: five from y 18 in steps of 7, and four halfway between them, from
 * 21.5.
 */
const serialPort = `<g transform="translate(112 8)"><rect width="26" height="64" rx="3" fill="url(#own-pin)"/><circle cx="13" cy="6" r="3" fill="#495057"/><circle cx="13" cy="58" r="3" fill="#495057"/>
<path fill="#E7E9E0" stroke="#A5A2A2" d="M6 13h14l-2 38h-10z"/>${[0, 1, 2, 3, 4]
  .map(
    (pin) =>
      `<circle cx="10.5" cy="${18 + pin * 7}" r="1.5" fill="#868E96"/>${pin < 4 ? `<circle cx="16" cy="${21.5 + pin * 7}" r="1.5" fill="#868E96"/>` : ''}`,
  )
  .join('')}</g>`;

const blocks = [0, 1, 2, 3, 4, 5]
  .map((index) => {
    // The extra 8 parts the blocks into two groups of three, at x 10, 31, 52 and 81, 102, 123.
    const x = 10 + index * 21 + (index > 2 ? 8 : 0);
    return `<rect x="${x}" y="290" width="19" height="40" fill="url(#own-terminal)"/><rect x="${x + 4}" y="304" width="11" height="16" fill="#495057"/>`;
  })
  .join('');

/**
 * Only the main board is faded. The module and the label are outside its group and keep their full
 * strength.
 */
export const ConnectionMethodJNetSvg = diagram(
  `<g opacity=".75">${mainBoard(serialPort + blocks)}</g>${lettering('MAINBOARD', 12, 24, { height: 8, bold: true, align: 'start' })}`,
  unnamedJNet,
  [
    ['green', 'RXB', 'Z'],
    ['yellow', 'RXA', 'Y'],
    ['black', 'GND', 'G'],
  ],
);
