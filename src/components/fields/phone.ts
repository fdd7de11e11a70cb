/** The calling code that a new number gets. */
export const homeCode = '+90';

export type Phone = { phoneCode: string; phoneNumber: string };

// How many digits a calling code has is told by its first ones.
const withCode = /^\s*(\+(?:[17]|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3}))[\s.-]*(.*)$/;

/**
 * Numbers are stored as "+90 532 123 45 67", by other applications also without the blanks or as "+1 212-555-0100". A
 * number without a code is one from home; one from abroad stays as it was written.
 */
export function splitPhone(text = ''): Phone {
  const [, code, rest] = withCode.exec(text) ?? [undefined, homeCode, text];
  return { phoneCode: code, phoneNumber: code === homeCode ? rest.replace(/[\s().-]/g, '') : rest };
}

export function joinPhone({ phoneCode, phoneNumber }: Phone) {
  if (phoneCode !== homeCode) return `${phoneCode} ${phoneNumber}`;
  const groups = [
    phoneNumber.slice(0, 3),
    phoneNumber.slice(3, 6),
    phoneNumber.slice(6, 8),
    phoneNumber.slice(8),
  ];
  return [phoneCode, ...groups].filter(Boolean).join(' ');
}
