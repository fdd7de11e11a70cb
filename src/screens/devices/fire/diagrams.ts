import { lettering } from '@/components/installation/drawings/lettering';
import { icon } from '@/core/icons/icon';
import { boardShadow, coreColors, fade, pitch, shades, terminals, type Core } from './hardware';
import { moduleInt, moduleJNet } from './kits';

/** Where the module lies on the panel's board, and the first of its terminals there. */
const module = { x: -45, y: 55, scale: 0.85 };
const onModule = (index: number) => ({
  x: module.x + 217 * module.scale,
  y: module.y + (86.9 + pitch * (index + 0.5)) * module.scale,
});

const gatewayTerminals = ['G', 'Z', 'Y', 'B', 'A'] as const;
type GatewayTerminal = (typeof gatewayTerminals)[number];

const block = { x: 243, y: 92, scale: 1.25 };
const onGateway = (terminal: GatewayTerminal) => ({
  x: block.x,
  y: block.y + pitch * (gatewayTerminals.indexOf(terminal) + 0.5) * block.scale,
});

const gateway = `<path fill="#000000" fill-opacity=".2" d="M211-5h120v250h-112a8 8 0 0 1-8-8z"/>
<path fill="url(#own-gateway)" stroke="#4C4C4C" stroke-width="2" d="M215-5h120v245h-112a8 8 0 0 1-8-8z"/>
<circle cx="232" cy="222" r="6" fill="#F8F9FA" stroke="#4C4C4C" stroke-width="2"/>
${lettering('KORVANE GATEWAY 1', 271, 30, { height: 6.4, bold: true })}
<path stroke="#9E9E9E" d="M222 86h52v102h-52z"/>
${lettering('COMM - SERIAL', 284, 137, { height: 8, turned: 90 })}
<g transform="translate(${block.x} ${block.y}) scale(${block.scale})">${terminals(0, 0, 5, true)}</g>`;

/** A core of the cable, from a terminal of the module to one of the gateway. */
type Wire = [core: Core, name: string, to: GatewayTerminal];

const wires = (list: Wire[]) =>
  list
    .map(([core, name, terminal], index) => {
      const from = onModule(index);
      const to = onGateway(terminal);
      const line = `M${from.x} ${from.y}H184C208 ${from.y} 198 ${to.y} 222 ${to.y}H${to.x}`;
      return `<path d="${line}" stroke="#212529" stroke-width="5.6"/><path d="${line}" stroke="${coreColors[core]}" stroke-width="4"/>
<rect x="158" y="${from.y - 5}" width="25" height="10" rx="2" fill="#343A40"/>${lettering(name, 170.5, from.y + 3, { height: 6, bold: true })}
<rect x="226" y="${to.y - 5}" width="12" height="10" rx="2" fill="#343A40"/>${lettering(terminal, 228.5, to.y, { height: 7, bold: true, turned: 90 })}`;
    })
    .join('');

const unused = (list: Wire[]) =>
  gatewayTerminals
    .filter((terminal) => list.every(([, , to]) => to !== terminal))
    .map((terminal) => lettering(terminal, 228.5, onGateway(terminal).y, { height: 7, turned: 90 }))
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

const serialPort = `<g transform="translate(112 8)"><rect width="26" height="64" rx="3" fill="url(#own-pin)"/><circle cx="13" cy="6" r="3" fill="#495057"/><circle cx="13" cy="58" r="3" fill="#495057"/>
<path fill="#E7E9E0" stroke="#A5A2A2" d="M6 13h14l-2 38h-10z"/>${[0, 1, 2, 3, 4]
  .map(
    (pin) =>
      `<circle cx="10.5" cy="${18 + pin * 7}" r="1.5" fill="#868E96"/>${pin < 4 ? `<circle cx="16" cy="${21.5 + pin * 7}" r="1.5" fill="#868E96"/>` : ''}`,
  )
  .join('')}</g>`;

const blocks = [0, 1, 2, 3, 4, 5]
  .map((index) => {
    const x = 10 + index * 21 + (index > 2 ? 8 : 0);
    return `<rect x="${x}" y="290" width="19" height="40" fill="url(#own-terminal)"/><rect x="${x + 4}" y="304" width="11" height="16" fill="#495057"/>`;
  })
  .join('');

export const ConnectionMethodJNetSvg = diagram(
  `<g opacity=".75">${mainBoard(serialPort + blocks)}</g>${lettering('MAINBOARD', 12, 24, { height: 8, bold: true, align: 'start' })}`,
  moduleJNet,
  [
    ['green', 'RXB', 'B'],
    ['yellow', 'RXA', 'A'],
    ['black', 'GND', 'G'],
  ],
);
