/** Six pairs of hexadecimal digits. */
export const macAddressPattern = /^[a-fA-F0-9]{2}(:[a-fA-F0-9]{2}){5}$/;

/** Whole pairs and what has come of the next one, with or without their colons. */
const pairs = /^([\dA-Z]{2}:*){1,5}[\dA-Z]{0,2}$/;

/**
 * What a field shows for a text that was typed or pasted over the one before. Colons come by themselves to what is added
 * at the end, and to a whole address. Anywhere else they would move the digits behind them to other pairs, and a deleted
 * one would be back at once.
 *
 * A phone drops the answer to a key, and the colon in it, when the next one was already pressed: so all of them are put
 * in each time.
 */
export function formatMacAddressInput(text: string, before = '') {
  // Labels and other programs write hyphens.
  const typed = text.trim().replaceAll('-', ':').toUpperCase();
  // The field has no `maxLength`: that would also count the blanks around a pasted address, and the colons that a busy
  // phone shows twice, and cut off the last digit.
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
