export type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';
export type SentRequest = { url: string; method: Method; data?: string; headers: Record<string, string> };
export type Reply = { status: number; data: any };

/** The phone's own network layer waits for ever, and so would whoever has pressed a button. */
export const timeouts = {
  usual: 30_000,
  /** One that is sent or fetched. */
  file: 5 * 60_000,
  /** Leaves time to ask again while a smart panel's answer is still waited for. */
  deciphering: 8_000,
  /** The backend answers once the gateway has spoken with its panel. */
  gateway: 3 * 60_000,
};

/** A request and its reply, or nothing when none came in time. The body is given as text. */
export async function exchange(
  { url, method, data, headers }: SentRequest,
  limit: number,
): Promise<Reply | undefined> {
  const abort = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<undefined>((giveUp) => {
    timer = setTimeout(() => {
      giveUp(undefined);
      abort.abort();
    }, limit);
  });

  const answer = async () => {
    const response = await fetch(url, {
      method: method.toUpperCase(),
      body: data,
      headers,
      credentials: 'include',
      signal: abort.signal,
    });
    return { status: response.status, data: await response.text() };
  };
  try {
    return await Promise.race([answer(), late]);
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

/** The record that a body holds; a body that is none, such as a page of HTML, stays a text. */
export function parsed(text: string) {
  try {
    return text ? withoutNulls(JSON.parse(text)) : undefined;
  } catch {
    return text;
  }
}

/**
 * The backend writes null for what a record doesn't have, also where others have a text: here it is absent, as the
 * types say. A device's `config` stays whole, because it is written back.
 */
export function withoutNulls(value: unknown): any {
  if (typeof value !== 'object' || value === null) return value ?? undefined;
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(withoutNulls);
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, member]) => member !== null)
      .map(([key, member]) => [key, key === 'config' ? member : withoutNulls(member)]),
  );
}
