/** Six pairs of hexadecimal digits. */
export const macAddressPattern = /^[a-fA-F0-9]{2}(:[a-fA-F0-9]{2}){5}$/;

/**
 * What a field shows for a text that was typed or pasted over the one before. Colons come by themselves, but not while
 * the user deletes, or a deleted one would be back at once.
 */
export function formatMacAddressInput(text: string, before = '') {
  // Labels and other programs write hyphens.
  const typed = text.trim().replaceAll('-', ':').toUpperCase();
  const whole = /^[\dA-F]{12}$/.test(typed);
  const other = /[^\dA-Z:]/.test(typed);
  if (other || (typed.length <= before.length && !whole)) return typed;
  const pairs = typed.replaceAll(':', '').match(/..?/g) ?? [];
  return pairs.join(':') + (pairs.length < 6 && pairs.at(-1)?.length === 2 ? ':' : '');
}

/** Some addresses are stored without colons. */
export const withColons = (serial: string) =>
  serial.includes(':') ? serial : serial.replace(/..(?=(..)+$)/g, '$&:');

export const withoutColons = (address: string) => address.replace(/[\s:]/g, '');
