/*
 * Checks stored file names and photo crops against fixed examples.
 */
import { fileName, photoPart } from './fileShape';

test.each([
  ['Bakım Sözleşmesi', 'pdf', 'Bakım Sözleşmesi.pdf'],
  ['../../shared_prefs/user', 'xml', '_.._shared_prefs_user.xml'],
  ['Kat\\2: [son] 50%?', '../a', 'Kat_2_ _son_ 50__..._a'],
  ['..', undefined, '_'],
  ['ş'.repeat(300), 'jpg', `${'ş'.repeat(80)}.jpg`],
])('a file "%s" of type %s is stored as "%s"', (name, type, expected) => {
  expect(fileName(name, type)).toBe(expected);
});

// The first picture allows a scale of min(4000 / 300, 3000 / 400) = 7.5, so the part is 2250 by
// 3000 and starts at (4000 - 2250) / 2 = 875.
test.each([
  [
    { width: 4000, height: 3000 },
    { originX: 875, originY: 0, width: 2250, height: 3000 },
  ],
  [
    { width: 900, height: 1600 },
    { originX: 0, originY: 200, width: 900, height: 1200 },
  ],
])('a photo is cut from the middle of the picture', (picture, part) => {
  expect(photoPart(picture)).toEqual(part);
});
