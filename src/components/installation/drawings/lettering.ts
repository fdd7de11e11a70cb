/** The width of each letter, and the path that its stroke follows. Capitals are ten units high. */
const glyphs: Record<string, [width: number, line: string]> = {
  ' ': [2, ''],
  A: [7.4, 'M0 10l3.7 -10l3.7 10M1.3 6.6h4.8'],
  B: [6.2, 'M0 0h3.4a2.3 2.3 0 0 1 0 4.6h-3.4M3.4 4.6h.1a2.7 2.7 0 0 1 0 5.4h-3.5v-10'],
  C: [6.9, 'M6.9 2.1a3.8 5 0 1 0 0 5.8'],
  D: [7, 'M0 0v10h2.8a4.2 5 0 0 0 0 -10h-2.8'],
  E: [5.4, 'M5.4 0h-5.4v10h5.4M0 4.8h4.8'],
  G: [7, 'M6.9 2.1a3.8 5 0 1 0 0 5.8v-2.5h-2.7'],
  I: [0, 'M0 0v10'],
  J: [4, 'M4 0v7.2a2 2.8 0 0 1 -4 .4'],
  K: [6.2, 'M0 0v10M6 0l-6 6.2M2 4.2l4.2 5.8'],
  L: [5, 'M0 0v10h5'],
  M: [8, 'M0 10v-10l4 6.4l4 -6.4v10'],
  N: [6.6, 'M0 10v-10l6.6 10v-10'],
  O: [7.8, 'M3.9 0a3.9 5 0 1 0 0 10a3.9 5 0 1 0 0 -10'],
  P: [6.1, 'M0 10v-10h3.3a2.8 2.8 0 0 1 0 5.6h-3.3'],
  R: [6.3, 'M0 10v-10h3.3a2.8 2.8 0 0 1 0 5.6h-3.3M3.2 5.6l3.1 4.4'],
  S: [
    5.8,
    'M5.5 2.2c-.3 -1.4 -1.3 -2.2 -2.6 -2.2c-1.5 0 -2.6 1 -2.6 2.4c0 3.2 5.5 1.8 5.5 5c0 1.6 -1.2 2.6 -2.9 2.6c-1.6 0 -2.7 -.9 -2.9 -2.4',
  ],
  T: [6.4, 'M0 0h6.4M3.2 0v10'],
  V: [7.2, 'M0 0l3.6 10l3.6 -10'],
  W: [10, 'M0 0l2.6 10l2.4 -8.5l2.4 8.5l2.6 -10'],
  X: [6.4, 'M0 0l6.4 10M6.4 0l-6.4 10'],
  Y: [6.8, 'M0 0l3.4 5.2l3.4 -5.2M3.4 5.2v4.8'],
  Z: [6.2, 'M0 0h6l-6 10h6.2'],
  1: [2.6, 'M0 2l2.6 -2v10'],
  2: [5.7, 'M.2 2.8a2.7 2.8 0 0 1 5.3 0c0 2.2 -5.5 4.7 -5.5 7.2h5.7'],
  3: [5.6, 'M.3 1.8a2.6 2.4 0 1 1 2.3 2.9a2.8 2.65 0 1 1 -2.6 3.5'],
  4: [6, 'M4.5 10v-10l-4.5 7h6'],
  5: [5.6, 'M5 0h-4.1l-.5 4.6a2.9 3.1 0 1 1 -.4 3.8'],
  8: [
    5.8,
    'M2.9 0a2.3 2.3 0 1 0 0 4.6a2.3 2.3 0 1 0 0 -4.6M2.9 4.6a2.9 2.7 0 1 0 0 5.4a2.9 2.7 0 1 0 0 -5.4',
  ],
  9: [5.7, 'M2.85 0a2.85 2.9 0 1 0 0 5.8a2.85 2.9 0 1 0 0 -5.8M5.7 2.9c0 3.6 -1.1 6.1 -3.7 7.1'],
  '-': [3, 'M0 5.8h3'],
  a: [5.6, 'M5.6 3.2v6.8M5.6 6.6a2.8 3.4 0 1 0 -5.6 0a2.8 3.4 0 1 0 5.6 0'],
  b: [5.6, 'M0 0v10M0 6.6a2.8 3.4 0 1 1 5.6 0a2.8 3.4 0 1 1 -5.6 0'],
  c: [5, 'M5 4.6a2.8 3.4 0 1 0 0 4'],
  ç: [5, 'M5 4.6a2.8 3.4 0 1 0 0 4M2.9 10c1.5 1 1 2.8 -1 2.4'],
  d: [5.6, 'M5.6 0v10M5.6 6.6a2.8 3.4 0 1 0 -5.6 0a2.8 3.4 0 1 0 5.6 0'],
  e: [5.6, 'M0 6.5h5.6a2.8 3.4 0 1 0 -.7 2.2'],
  ğ: [
    5.6,
    'M5.6 3.2v7a2.7 2.8 0 0 1 -5.1 1.2M5.6 6.6a2.8 3.4 0 1 0 -5.6 0a2.8 3.4 0 1 0 5.6 0M1.2 .2a1.7 1.5 0 0 0 3.2 0',
  ],
  h: [5, 'M0 0v10M0 6a2.5 2.8 0 0 1 5 0v4'],
  i: [0, 'M0 3.2v6.8M0 .5v.1'],
  ı: [0, 'M0 3.2v6.8'],
  k: [5, 'M0 0v10M4.7 3.2l-4.7 4.4M1.8 5.9l3.2 4.1'],
  l: [0, 'M0 0v10'],
  m: [8, 'M0 3.2v6.8M0 6a2 2.8 0 0 1 4 0v4M4 6a2 2.8 0 0 1 4 0v4'],
  n: [5, 'M0 3.2v6.8M0 6a2.5 2.8 0 0 1 5 0v4'],
  o: [5.6, 'M2.8 3.2a2.8 3.4 0 1 0 0 6.8a2.8 3.4 0 1 0 0 -6.8'],
  p: [5.6, 'M0 3.2v9.8M0 6.6a2.8 3.4 0 1 1 5.6 0a2.8 3.4 0 1 1 -5.6 0'],
  r: [3, 'M0 3.2v6.8M0 6.2a2.8 3 0 0 1 3 -2.9'],
  s: [
    4.6,
    'M4.4 4.6c-.3 -.9 -1.1 -1.4 -2.1 -1.4c-1.2 0 -2 .7 -2 1.7c0 2.3 4.3 1.1 4.3 3.3c0 1.1 -1 1.8 -2.3 1.8c-1.2 0 -2.1 -.6 -2.3 -1.6',
  ],
  t: [3.4, 'M1.4 .8v7.2a1.8 2 0 0 0 2 2M0 3.2h3.4'],
  u: [5, 'M0 3.2v4a2.5 2.8 0 0 0 5 0M5 3.2v6.8'],
  z: [4.8, 'M0 3.2h4.6l-4.6 6.8h4.8'],
};

/**
 * The space after each letter, in the units of `glyphs`, so it grows with the text.
 */
const gap = 2.3;

type Look = {
  /** Of a capital. */
  height?: number;
  color?: string;
  bold?: boolean;
  /**
   * With `start` the first letter begins at the given point; with `middle` the text is centred on
   * it.
   */
  align?: 'start' | 'middle';
  /** In degrees, clockwise, about the given point. */
  turned?: number;
};

/** Draws a text as lines, which needs no font. The given point is on its baseline. */
export function lettering(text: string, x: number, y: number, look: Look = {}) {
  const { height = 11.2, color = '#FFFFFF', bold, align = 'middle', turned = 0 } = look;
  // Where the next letter begins, in glyph units before scaling.
  let end = 0;
  const letters = [...text].map((letter) => {
    // Each character needs an entry in `glyphs`: one without it makes this destructuring throw.
    // Add new letters there before using them in a text.
    const [width, line] = glyphs[letter];
    const start = end;
    // For "AB", A starts at 0 and moves `end` to 7.4 + 2.3 = 9.7; B starts there and moves it to
    // 9.7 + 6.2 + 2.3 = 18.2.
    end += width + gap;
    // Only the x of each capital `M` is shifted, because the glyphs' other commands are relative
    // and follow it. In "AB", the second stroke of B moves from `M3.4` to `M13.1`. A new glyph
    // must keep to this, and its `M` can't have a negative x, which the pattern doesn't match.
    // Rounding removes floating-point noise.
    return line.replace(/M([\d.]+)/g, (_, left) => `M${+(start + Number(left)).toFixed(2)}`);
  });
  // `end` includes a gap after the last letter, which must not count when centring. "AB" is 18.2 -
  // 2.3 = 15.9 wide, so it moves left by 7.95.
  const left = align === 'middle' ? (gap - end) / 2 : 0;
  // The transforms work from right to left: the letters move up by their ten units so that the
  // baseline lies at the origin, then they are scaled, turned about that origin and moved to the
  // given point. The stroke is scaled too: at the default height of 11.2, a width of 1.1 becomes
  // about 1.23.
  return `<path d="${letters.join('')}" transform="translate(${x} ${y}) rotate(${turned}) scale(${height / 10}) translate(${left.toFixed(1)} -10)" stroke="${color}" stroke-width="${bold ? 1.7 : 1.1}" stroke-linecap="round" stroke-linejoin="round"/>`;
}
