/** Six pairs of hexadecimal digits. */
export const macAddressPattern = /^[a-fA-F0-9]{2}(:[a-fA-F0-9]{2}){5}$/;

/** Complete pairs and the start of the next one, with or without colons. */
const pairs = /^([\dA-Z]{2}:*){1,5}[\dA-Z]{0,2}$/;

/**
 * Formats the text of a field after an edit; `before` is its previous text. Colons are inserted when digits are added
 * at the end or the address is complete. Elsewhere they would shift the following digits into other pairs, and a
 * deleted colon would reappear at once.
 *
 * A phone drops the formatted text, and the colon in it, if the user has already pressed the next key. So every call
 * inserts all colons.
 */
export function formatMacAddressInput(text: string, before = '') {
  // Addresses copied from labels or other programs may have hyphens.
  const typed = text.trim().replaceAll('-', ':').toUpperCase();
  // The field has no `maxLength`, which would also count the blanks around a pasted address and the colons that a busy
  // phone has doubled, and cut off the last digit.
  if (typed.replaceAll('::', ':').length > Math.max(17, before.length)) return before;
  const [digits, digitsBefore] = [typed, before.toUpperCase()].map(withoutColons);
  const colonDeleted = digits === digitsBefore && typed.length === before.length - 1;
  const added = digits.startsWith(digitsBefore) || digits.length === 12;
  if (!added || colonDeleted || !pairs.test(typed)) return typed;
  return digits.replace(/..(?=.)/g, '$&:') + (digits.length % 2 === 0 && digits.length < 12 ? ':' : '');
}

/** Some addresses are stored without colons. */
export const withColons = (serial: string) =>
  serial.includes(':') ? serial : serial.replace(/..(?=(..)+$)/g, '$&:');

export const withoutColons = (address: string) => address.replace(/[\s:]/g, '');
