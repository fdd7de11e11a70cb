/*
 * Checks where a released row comes to rest and which side's action runs; positions to the right
 * are positive, those to the left negative.
 */
import { swipeRest, swipeTrigger } from './swipeRest';

const widths = { left: 80, right: 60 };
const distances = { left: 130, right: 130 };
/**
 * Zero is falsy, so `swipeRest` falls back to half the button's width: 40 on the left, 30 on the
 * right.
 */
const half = { left: 0, right: 0 };

test.each([
  ['less than half a button', 40, 0, undefined],
  ['more than half the left button', 41, 80, undefined],
  ['more than half the right button', -31, -60, undefined],
  ['a long way right', 131, 80, 'left'],
  ['a long way left', -131, -60, 'right'],
])('a row released after %s', (_, x, rest, triggered) => {
  expect(swipeRest(x, widths, half)).toBe(rest);
  expect(swipeTrigger(x, distances)).toBe(triggered);
});

test('a row does not stay open towards a side without a button', () => {
  expect(swipeRest(200, { left: 0, right: 60 }, half)).toBeCloseTo(0);
  // The result is -0 here, which `toBe(0)` would reject.
  expect(swipeRest(-200, { left: 80, right: 0 }, half)).toBeCloseTo(0);
});

test('a given threshold replaces half the width', () => {
  expect(swipeRest(41, widths, { left: 70, right: 0 })).toBe(0);
  expect(swipeRest(-11, widths, { left: 0, right: 10 })).toBe(-60);
});
