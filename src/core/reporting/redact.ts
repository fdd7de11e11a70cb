const secret = /token|pass?word|passcode|authorization|installer_code|qr_code/i;
/** Who signs in to a camera, and what stands in a document. Elsewhere these names hold records, which stay. */
const secretAsText = /^(user|username|content)$/i;
const mayHoldSecrets = new RegExp(`${secret.source}|user|content`, 'i');
const mark = '[redacted]';
/** Longer texts are files. */
const longest = 20_000;

/**
 * A copy without secrets, whatever the depth. Request bodies travel as JSON text, so a text that holds a record is
 * opened as well.
 */
export function redact(value: unknown, seen = new Set<unknown>()): unknown {
  if (typeof value === 'string') return redactText(value, seen);
  if (typeof value !== 'object' || value === null) return value;
  if (seen.has(value)) return '[circular]';

  const inside = new Set(seen).add(value);
  if (Array.isArray(value)) return value.map((item) => redact(item, inside));
  // The message and the stack of an error aren't enumerable: a plain copy would lose them.
  const members = value instanceof Error ? { ...value, name: value.name, message: value.message } : value;
  return Object.fromEntries(
    Object.entries(members).map(([key, member]) => [
      key,
      isSecret(key, member) ? mark : redact(member, inside),
    ]),
  );
}

const isSecret = (key: string, value: unknown) =>
  secret.test(key) || (typeof value === 'string' && secretAsText.test(key));

function redactText(text: string, seen: Set<unknown>) {
  if (text.length > longest) return `[${text.length} characters]`;
  // "[200] @GET /users/refresh-token" is no record.
  if (!/^\s*[[{]\s*["[{]/.test(text) || !mayHoldSecrets.test(text)) return text;
  try {
    return JSON.stringify(redact(JSON.parse(text), seen));
  } catch {
    return mark;
  }
}
