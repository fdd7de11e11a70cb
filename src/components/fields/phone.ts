/** The calling code that a new number gets. */
export const homeCode = '+90';

export type Phone = { phoneCode: string; phoneNumber: string };

// How many digits a calling code has is told by its first ones.
const withCode = /^\s*(\+(?:[17]|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3}))[\s.-]*(.*)$/;

/** Chats and address books also copy invisible marks, which say in which direction the number is read. */
const withoutMarks = (text: string) => text.replace(/[\s().\-\p{Cf}]/gu, '');

/**
 * Numbers are stored as "+90 532 123 45 67", by other applications also without the blanks or as "+1 212-555-0100". A
 * number without a code is one from home; one from abroad stays as it was written.
 */
export function splitPhone(text = ''): Phone {
  const [, code, rest] = withCode.exec(text) ?? [undefined, homeCode, text];
  // At home a number is often written with the 0 that is dialled before it.
  const number = code === homeCode ? withoutMarks(rest).replace(/^0(?=\d{10}$)/, '') : rest;
  return { phoneCode: code, phoneNumber: number };
}

/** What a field for a number from home holds when `text` was typed or pasted over the number before. */
export function typedAtHome(text: string, before: string) {
  // Ten digits may begin with 90 by themselves. With one more it can only be the code.
  const typed = withoutMarks(text).replace(/^\+90|^0*90(?=\d{9})/, '');
  // Who deletes the first digit types another one, and needs a 0 behind it.
  if (text.length < before.length) return typed;
  const number = typed.replace(/^0/, '');
  // Cut to its ten digits, a longer one would pass for another number.
  return number.length > 10 ? before : number;
}

/** The number without its code, as it is written. */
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

/** What is wrong with a number that was typed, by the name of its warning. */
export function phoneFault({ phoneCode, phoneNumber }: Phone) {
  // Only numbers from home are known to have ten digits and nothing else.
  const atHome = phoneCode === homeCode;
  if (atHome && phoneNumber.length !== 10) return 'phoneLength';
  if (!(atHome ? /^\d+$/ : /^[\d\s()./-]+$/).test(phoneNumber)) return 'phoneFormat';
}
