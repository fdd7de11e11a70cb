/** The calling code that a new number gets. */
export const homeCode = '+90';

export type Phone = { phoneCode: string; phoneNumber: string };

/**
 * Numbers are stored as "+90 532 123 45 67". A number without a code is one from home; one from abroad stays in the
 * groups in which it was written.
 */
export function splitPhone(text = ''): Phone {
  const [, code, rest] = /^\s*(\+\d+)\s+(.*)$/.exec(text) ?? [
    undefined,
    homeCode,
    text.replace(homeCode, ''),
  ];
  return { phoneCode: code, phoneNumber: code === homeCode ? rest.replace(/\s/g, '') : rest };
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
