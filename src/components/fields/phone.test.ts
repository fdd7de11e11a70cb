import { joinPhone, splitPhone } from './phone';

test.each([
  ['+90 532 123 45 67', '+90', '5321234567'],
  ['+49 151 234 56 789', '+49', '15123456789'],
  ['+905321234567', '+90', '5321234567'],
  ['532 123 45 67', '+90', '5321234567'],
  [undefined, '+90', ''],
])('%s has the code %s and the digits %s', (stored, phoneCode, phoneNumber) => {
  expect(splitPhone(stored)).toEqual({ phoneCode, phoneNumber });
});

test.each(['+90 532 123 45 67', '+49 151 234 56 789'])('%s is written back as it was', (stored) => {
  expect(joinPhone(splitPhone(stored))).toBe(stored);
});
