/*
 * Draws the parts needed for the connection, each on its own with a two-line caption: two modules,
 * a chipset and two cables. The drawings of the modules are also exported without a caption, for
 * the wiring diagrams.
 */
import { lettering } from '@/components/installation/drawings/lettering';
import { icon } from '@/core/icons/icon';
import { board, chip, coil, kit } from './hardware';

const module = 'Serial Communication Module';
/**
 * `as const` keeps this a pair, which `kit` requires, rather than an array of any length.
 */
const cable = (cores: number) => ['Maksimum 2m uzunluğunda', `${cores} damarlı çok telli kablo`] as const;

/** The J-NET module without the names of its terminals, which would be too small in the wiring diagram. */
export const unnamedJNet = `${board}${chip(116, 118, 26, 46)}${chip(150, 186, 16, 26)}
${lettering('TX', 151.8, 66, { height: 6 })}${lettering('RX', 151.8, 76, { height: 6 })}
${lettering('J-NET-ADV-COMS-485', 98, 90, { height: 6, align: 'start', turned: 90 })}`;

/**
 * The names are 14.5 apart, the height of one terminal, so they stand beside the first two.
 */
const moduleJNet = `${unnamedJNet}
${lettering('RXB', 220.5, 97, { height: 4.6, bold: true, align: 'start' })}${lettering('RXA', 220.5, 111.5, { height: 4.6, bold: true, align: 'start' })}`;

export const CommunicationModuleJNetSvg = icon(kit(moduleJNet, [module, 'J-NET-ADV-COMS-485']));

/**
 * Each socket has eight contacts: four columns, 6.9 apart, in two rows.
 */
const sockets = [86.9, 146.7].map((y) => {
  const contacts = [0, 1, 2, 3].flatMap((column) =>
    [1, 21.6].map(
      (row) =>
        `<rect x="${140.4 + column * 6.9}" y="${y + row}" width="6.4" height="6.4" fill="#343A40"/><path d="M${142 + column * 6.9} ${y + row + 1.2}v4h3.2" stroke="#CED4DA" stroke-width="1.2"/>`,
    ),
  );
  // The even-odd rule turns the inner rectangle into an opening, through which the layers below
  // show.
  return `<rect x="138.5" y="${y + 1}" width="32" height="31" fill="#000000" fill-opacity=".35"/>
<path fill="url(#own-socket)" fill-rule="evenodd" d="M139.5 ${y}h29v10.85h-2v7.3h2v10.85h-29zM148.2 ${y + 9.4}v10.2h11.6v-10.2z"/>${contacts.join('')}`;
});

export const moduleInt = `${board}${sockets.join('')}${chip(108, 188, 16, 30)}`;

export const CommunicationModuleIntSvg = icon(kit(moduleInt, [module, 'INT-422-P2P-D']));

const pins = Array.from({ length: 13 }, (_, index) => 112 + index * 8.3);

/**
 * Each of the 13 positions places four pins, one on each side, which makes 52. The body is painted
 * later and covers their inner ends by 0.7, so no gap shows.
 */
export const CommunicationChipsetJNetSvg = icon(
  kit(
    `${pins
      .map(
        (at) =>
          `<path fill="url(#own-pin)" d="M98 ${at - 11}h10v4.5h-10zM220.5 ${at - 11}h10v4.5h-10zM${at} 87h4.5v10h-4.5zM${at} 209.5h4.5v10h-4.5z"/>`,
      )
      .join('')}
<path fill="url(#own-chip)" d="M121.1 96.3h96.9a3.2 3.2 0 0 1 3.2 3.2v107.5a3.2 3.2 0 0 1-3.2 3.2h-107.5a3.2 3.2 0 0 1-3.2-3.2v-96.9z"/>
<circle cx="126" cy="115" r="4" fill="#14171A"/>
${lettering('SC28C94A1A', 164.2, 158, { height: 9.3, bold: true })}`,
    ['Communication Chipset', 'SC28C94A1A'],
  ),
);

/**
 * The number in the caption is separate from the list of cores, so both have to change together.
 * These colours are the ones in the wiring diagram.
 */
export const CableJNetSvg = icon(kit(coil(['black', 'green', 'yellow']), cable(3), 272));

export const CableIntSvg = icon(kit(coil(['black', 'blue', 'green', 'yellow']), cable(4), 272));
