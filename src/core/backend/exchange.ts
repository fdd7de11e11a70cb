export type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';
export type SentRequest = { url: string; method: Method; data?: string; headers: Record<string, string> };
export type Reply = { status: number; data: any };

/** In milliseconds. The phone's network layer has no timeout of its own: a button could stay busy for ever. */
export const timeouts = {
  usual: 30_000,
  /** For an upload or a download. */
  file: 5 * 60_000,
  /** For a smart panel's messages. Short enough to retry while the application still waits for the panel's answer. */
  cipher: 8_000,
  /** The backend replies only after the gateway has contacted its panel. */
  gateway: 3 * 60_000,
};

/** Sends a request. Gives the reply with its body as text, or nothing if no reply came in time. */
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

/** Parses the body of a reply. A body that isn't JSON, such as an HTML page, stays a text. */
export function parsed(text: string) {
  try {
    return text ? withoutNulls(JSON.parse(text)) : undefined;
  } catch {
    return text;
  }
}

/**
 * Removes the nulls that the backend sends for missing fields, which the types declare as optional. A device's `config`
 * keeps its nulls, because it is written back.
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
