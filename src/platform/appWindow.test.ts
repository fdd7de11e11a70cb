/*
 * Checks both sides of the 600 limit: narrower windows come back whole, wider ones are cut to a
 * phone's shape.
 */
import { appWindowIn } from './appWindow';

test.each([
  ['a phone', [360, 780], [360, 780]],
  ['a phone with a small display size', [540, 1170], [540, 1170]],
  ['an opened foldable', [673, 841], [360, 673]],
  ['a tablet', [800, 1280], [369, 800]],
  ['a tablet in landscape', [1280, 800], [369, 800]],
])('the part of the window that the application fills on %s', (_, [width, height], part) => {
  // Relies on `appWindowIn` returning width before height.
  expect(Object.values(appWindowIn({ width, height }))).toEqual(part);
});
