const secret = /token|pass?word|passcode|authorization|installer_code|qr_code/i;
/** As text, these hold a camera's login or a document's content. Records under the same keys are kept. */
const secretAsText = /^(user|username|content)$/i;
const mayHoldSecrets = new RegExp(`${secret.source}|user|content`, 'i');
const mark = '[redacted]';
/** Longer texts are the contents of files. */
const longest = 20_000;

/** A copy without secrets at any depth, also inside a JSON text such as a request body. */
export function redact(value: unknown, seen = new Set<unknown>()): unknown {
  if (typeof value === 'string') return redactText(value, seen);
  if (typeof value !== 'object' || value === null) return value;
  if (seen.has(value)) return '[circular]';

  const inside = new Set(seen).add(value);
  if (Array.isArray(value)) return value.map((item) => redact(item, inside));
  // The name and the message of an error aren't enumerable: a plain copy would lose them.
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
  // Not every text that begins with a bracket is JSON: "[200] @GET /users/refresh-token".
  if (!/^\s*[[{]\s*["[{]/.test(text) || !mayHoldSecrets.test(text)) return text;
  try {
    return JSON.stringify(redact(JSON.parse(text), seen));
  } catch {
    return mark;
  }
}
