import { box, onPlane, screen, shadow, type Place } from './isometry';
import { lettering } from './lettering';
import { mark } from './platform';

/** The device that is installed, as the scenes draw it. */
export type Subject = {
  /** Draws the device at a place. */
  draw: (place: Place) => string;
  /** Draws the device's shadow on the floor. Cables are drawn over the shadow, but under the device. */
  shade: (place: Place) => string;
  /** The height of the device's top, where its power cable ends. */
  height: number;
};

/** A dome under its mount. */
export const camera: Subject = {
  height: 62,
  shade: (place) => {
    const [x, y] = screen(place);
    return `<ellipse cx="${x}" cy="${y}" rx="36" ry="16" fill="#1B1E21" fill-opacity=".6"/>`;
  },
  draw: (place) => {
    const [x, y] = screen(place);
    return `<g transform="translate(${x} ${y - 62})">
<path fill="#1B1B1D" d="M-30 12c0 30 11 47 30 47s30-17 30-47z"/>
<path fill="#414246" d="M-25 18c1 20 8 33 17 37c-7-11-9-24-8-37z"/>
<ellipse cx="5" cy="36" rx="13" ry="14" fill="#A7A9AC"/>
<ellipse cx="6" cy="37" rx="9.5" ry="10.5" fill="#121214"/>
<ellipse cx="3" cy="33" rx="2.5" ry="3" fill="#D9E2E5"/>
<circle cx="-16" cy="39" r="3" fill="#C1292E"/>
<path fill="#BCBEC0" d="M-36 0v7c0 10 16 18 36 18s36-8 36-18v-7z"/>
<path fill="#D9DADC" d="M-36 0v7c0 7 8 13 20 16v-16z"/>
<ellipse rx="36" ry="18" fill="#F4F5F6"/>
<ellipse rx="24" ry="11.5" fill="#E2E4E6"/>
</g>`;
  },
};

const half = 34;

export const bridge: Subject = {
  height: 20,
  shade: ([along, out, up]) => shadow([along - half, out - half, up], half * 2, half * 2),
  draw: ([along, out, up]) => {
    const height = 20;
    const from = { along: along - half, out: out - half, up };
    return (
      box(
        { ...from, size: [half * 2, half * 2, height] },
        { top: '#4A4A4D', left: '#232324', right: '#161616' },
      ) +
      onPlane(
        'floor',
        [along - 20, out - 23, up + height],
        `<g opacity=".35" transform="scale(.54)">${mark('#FFFFFF', '#FFFFFF')}</g>`,
      ) +
      onPlane(
        'left',
        [along - 26, out + half, up + 15],
        lettering('BRIDGE', 0, 10, { height: 11, align: 'start', bold: true, color: '#D3D3D3' }),
      )
    );
  },
};
