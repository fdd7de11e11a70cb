import { stateColor, yesNo } from './palette';

test('a state that the record does not know has no colour', () => {
  const paid = yesNo('red', 'green');
  expect(stateColor(paid, false)).toBe('green');
  expect(stateColor(paid, 'UPDATED')).toBeUndefined();
  expect(stateColor(paid, 'constructor')).toBeUndefined();
});
