/*
 * Checks how phone numbers are split into code and digits, joined again and tidied while they are
 * typed.
 */
import { joinPhone, splitPhone, typedAtHome } from './phone';

// Domestic numbers are reduced to their ten digits. Foreign ones lose only what separates them
// from the code: the hyphen after `+1` goes, the later ones stay.
test.each([
  ['+90 532 123 45 67', '+90', '5321234567'],
  ['+44 7700 900 123', '+44', '7700 900 123'],
  ['+447700900123', '+44', '7700900123'],
  ['+3585012345', '+358', '5012345'],
  ['+1-212-555-0100', '+1', '212-555-0100'],
  ['+90 (532) 123-45-67', '+90', '5321234567'],
  ['+905321234567', '+90', '5321234567'],
  ['532 123 45 67', '+90', '5321234567'],
  ['0532 123 45 67', '+90', '5321234567'],
  [undefined, '+90', ''],
])('%s has the code %s and the digits %s', (stored, phoneCode, phoneNumber) => {
  expect(splitPhone(stored)).toEqual({ phoneCode, phoneNumber });
});

// Only numbers already in the stored format fit here: `+905321234567` would come back with blanks.
test.each(['+90 532 123 45 67', '+44 7700 900 123', '+1 (212) 555-0100'])(
  '%s is written back as it was',
  (stored) => {
    expect(joinPhone(splitPhone(stored))).toBe(stored);
  },
);

// The second column is the number before the change. An eleventh digit leaves it as it was.
test.each([
  ['0', '', ''],
  ['05321234567', '', '5321234567'],
  ['+90 (0532) 123 45 67', '', '5321234567'],
  ['53212345678', '5321234567', '5321234567'],
  ['75321234567', '5321234567', '5321234567'],
  ['051234567', '4051234567', '051234567'],
  ['5051234567', '051234567', '5051234567'],
])('%s typed over "%s" at home gives %s', (text, before, number) => {
  expect(typedAtHome(text, before)).toBe(number);
});
