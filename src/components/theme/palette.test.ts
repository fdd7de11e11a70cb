/*
 * Checks that a state without a colour of its own gives undefined.
 */
import { stateColor, yesNo } from './palette';

test('an unknown state has no colour', () => {
  const paid = yesNo('red', 'green');
  expect(stateColor(paid, false)).toBe('green');
  expect(stateColor(paid, 'UPDATED')).toBeUndefined();
  // Plain objects inherit `constructor`, so a lookup without the own-key check would return a
  // function here.
  expect(stateColor(paid, 'constructor')).toBeUndefined();
});
