/** Six pairs of hexadecimal digits. */
export const macAddressPattern = /^[a-fA-F0-9]{2}(:[a-fA-F0-9]{2}){5}$/;

/** The last pair is complete, and another one follows. */
const wantsColon = (text: string) => /(^|:)[\dA-Z]{2}$/.test(text) && text.split(':').length < 6;

function append(text: string, character: string) {
  if (character === ':' && text.endsWith(':')) return text;
  return text + (wantsColon(text) && character !== ':' ? ':' : '') + character;
}

/**
 * What a field shows for a text that was typed or pasted over the one before. Colons come by themselves to what is added
 * at the end. Anywhere else they would move the digits behind them to other pairs, and a deleted one would be back at
 * once.
 */
export function formatMacAddressInput(text: string, before = '') {
  // Labels and other programs write hyphens.
  const typed = text.trim().replaceAll('-', ':').toUpperCase();
  const kept = /^[\dA-F]{12}$/.test(typed) ? '' : before.toUpperCase();
  const other = /[^\dA-Z:]/.test(typed);
  if (other || typed.length <= kept.length || !typed.startsWith(kept)) return typed;
  const shown = [...typed.slice(kept.length)].reduce(append, kept);
  return wantsColon(shown) ? `${shown}:` : shown;
}

/** Some addresses are stored without colons. */
export const withColons = (serial: string) =>
  serial.includes(':') ? serial : serial.replace(/..(?=(..)+$)/g, '$&:');

export const withoutColons = (address: string) => address.replace(/[\s:]/g, '');
