/** The calling code that a new number gets. */
export const homeCode = '+90';

export type Phone = { phoneCode: string; phoneNumber: string };

// The first digits of a calling code determine its length.
const withCode = /^\s*(\+(?:[17]|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3}))[\s.-]*(.*)$/;

/** Numbers copied from chats and address books may contain invisible marks for the writing direction. */
const withoutMarks = (text: string) => text.replace(/[\s().\-\p{Cf}]/gu, '');

/**
 * Numbers are stored as "+90 532 123 45 67", by other applications also without the blanks or as "+1 212-555-0100". A
 * number without a code gets the home code. A foreign number keeps its format.
 */
export function splitPhone(text = ''): Phone {
  const [, code, rest] = withCode.exec(text) ?? [undefined, homeCode, text];
  // Domestic numbers are often written with a leading 0.
  const number = code === homeCode ? withoutMarks(rest).replace(/^0(?=\d{10}$)/, '') : rest;
  return { phoneCode: code, phoneNumber: number };
}

/** The field's new value when `text` replaces the domestic number `before`, by typing or pasting. */
export function typedDomesticNumber(text: string, before: string) {
  // A number of ten digits may begin with 90. In a longer one, 90 is the calling code.
  const typed = withoutMarks(text).replace(/^\+90|^0*90(?=\d{9})/, '');
  // The user may be deleting the first digit to type another one: a 0 that now comes first must stay.
  if (text.length < before.length) return typed;
  const number = typed.replace(/^0/, '');
  // Cut to ten digits, a longer number would be wrong but look valid.
  return number.length > 10 ? before : number;
}

/** Without the code, such as "532 123 45 67". */
export function groupedNumber({ phoneCode, phoneNumber }: Phone) {
  if (phoneCode !== homeCode) return phoneNumber;
  const groups = [
    phoneNumber.slice(0, 3),
    phoneNumber.slice(3, 6),
    phoneNumber.slice(6, 8),
    phoneNumber.slice(8),
  ];
  return groups.filter(Boolean).join(' ');
}

export const joinPhone = (phone: Phone) => `${phone.phoneCode} ${groupedNumber(phone)}`.trim();

/** The name of the warning for an invalid number. */
export function phoneFault({ phoneCode, phoneNumber }: Phone) {
  // Only domestic numbers are sure to have exactly ten digits.
  const domestic = phoneCode === homeCode;
  if (domestic && phoneNumber.length !== 10) return 'phoneLength';
  if (!(domestic ? /^\d+$/ : /^[\d\s()./-]+$/).test(phoneNumber)) return 'phoneFormat';
}
