/*
 * Checks how measures of the design are scaled to a window, how small text is kept from shrinking
 * too far and how rows become a map of styles. Calculators are built for explicit window sizes, so
 * the results don't depend on the real window.
 */
import { buildSizeCalculators, buildSizeMap, getSizes, type ModelSizes } from './sizes';

const at = (width: number, height: number) => (model: ModelSizes) =>
  getSizes(buildSizeCalculators({ width, height }), model);

// On the small phone, 14 scales to 14 * 300 / 375 = 11.2, but text loses at most 2, so 12 is
// expected.
test.each([
  ['the size of the design', 375, 790, { height: 100, marginTop: 10, width: 100, padding: 10, fontSize: 14 }],
  ['a phone', 393, 852, { height: 110.98, marginTop: 11.1, width: 104.8, padding: 10.48, fontSize: 14.672 }],
  [
    'a tablet',
    800,
    1280,
    { height: 186.33, marginTop: 16.2, width: 213.33, padding: 21.33, fontSize: 29.87 },
  ],
  ['a small phone', 300, 640, { height: 82.04, marginTop: 8.2, width: 80, padding: 8, fontSize: 12 }],
])('measures are scaled to %s', (_, width, height, expected) => {
  const style = at(
    width,
    height,
  )({
    modelHeight: 100,
    modelMarginTop: 10,
    modelWidth: 100,
    modelPadding: 10,
    modelFontSize: 14,
  });
  for (const [member, size] of Object.entries(expected)) {
    expect(style[member as keyof typeof style]).toBeCloseTo(size, 1);
  }
});

test('no text is smaller than 9, and a measure of 0 is left out of the style', () => {
  // 8 scales to about 8.4 and could shrink to 6, so the bound of 9 decides.
  expect(at(393, 852)({ modelFontSize: 8 })).toEqual({ fontSize: 9 });
  expect(at(375, 790)({ modelHeight: 0, modelWidth: 100 })).toEqual({ width: 100 });
});

test('a later row replaces an earlier one of the same name; an empty row gives an empty style', () => {
  const rows = [
    { variableName: 'title', values: { modelWidth: 1 } },
    { variableName: 'title', values: { modelWidth: 2 } },
    { variableName: 'empty' },
  ];
  expect(buildSizeMap(rows, getSizes, buildSizeCalculators({ width: 375, height: 790 }))).toEqual({
    title: { width: 2 },
    empty: {},
  });
});
