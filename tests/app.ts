import { randomUUID } from 'node:crypto';
import { expect, test as base, type Page, type Request } from '@playwright/test';
import { password } from '../sandbox/seeds/accounts';
import { startSandbox } from '../sandbox/server';
import { ownTimers } from './timers';

type RequestPattern = { method?: string; path?: string; body?: object };
type Reply = { status?: number; body?: unknown; none?: boolean };
type Script = { request?: RequestPattern; reply?: Reply; times?: number };
type SentRequest = { method: string; path: string; headers: Record<string, string>; body: any };

/** Controls the sandbox, and reads the requests that the application has sent to it. */
function sandboxAt(url: string) {
  const ask = async (method: string, path: string, body?: object) => {
    const reply = await fetch(`${url}/sandbox${path}`, {
      method,
      body: body && JSON.stringify(body),
      headers: body && { 'content-type': 'application/json' },
    });
    expect(reply.ok, `${method} ${path}`).toBe(true);
    return (await reply.json()).data;
  };
  const requests = async (path: string): Promise<SentRequest[]> =>
    (await ask('GET', `/requests?path=${encodeURIComponent(path)}`)).requests;
  return {
    reset: () => ask('POST', '/reset'),
    expireTokens: () => ask('POST', '/expire'),
    replyWith: (script: Script) => ask('POST', '/replies', script),
    /**
     * Holds back the next request of that kind. The returned function waits until it has arrived, then lets the backend
     * answer it, or answers it with `reply`.
     */
    async hold(request: RequestPattern, reply: Reply = {}) {
      const hold = randomUUID();
      await ask('POST', '/replies', { request, reply: { ...reply, hold }, times: 1 });
      return () => ask('DELETE', `/holds/${hold}`);
    },
    replyNormally: () => ask('DELETE', '/replies'),
    addRows: (model: string, count: number) => ask('POST', '/rows', { model, count }),
    get: (path: string) => ask('GET', path),
    post: (path: string, body: object = {}) => ask('POST', path, body),
    requests,
    /** The bodies of the queries for one model. */
    queries: async (model: string) =>
      (await requests('/queries')).map(({ body }) => body).filter((body) => body.model === model),
    forgetRequests: () => ask('DELETE', '/requests'),
  };
}

export type Sandbox = ReturnType<typeof sandboxAt>;

async function storedUser(url: string, email: string) {
  const call = async (path: string, init: RequestInit) =>
    (await (await fetch(`${url}/v1${path}`, init)).json()).data;
  const { token } = await call('/users/login', {
    method: 'POST',
    body: JSON.stringify({ email, password }),
    headers: { 'content-type': 'application/json' },
  });
  const { result } = await call('/users/me', { headers: { authorization: `Bearer ${token}` } });
  return JSON.stringify({ token, ...result[0] });
}

/** Opens the application with a stored session, as on the day after a sign-in, and waits for the dashboard's data. */
async function openAs(page: Page, url: string, email: string) {
  const user = await storedUser(url, email);
  await page.addInitScript((text) => {
    // Only once: after a reload the application must find what it has stored itself.
    if (sessionStorage.getItem('opened')) return;
    sessionStorage.setItem('opened', 'yes');
    localStorage.setItem('user', text);
  }, user);

  const finished: string[] = [];
  const note = (request: Request) => finished.push(`${request.url()} ${request.postData()}`);
  page.on('requestfinished', note).on('requestfailed', note);
  await page.goto(url);
  const customers = page.getByRole('tab', { name: /Müşteriler|Customers/ });
  await expect(customers).toBeVisible();
  // The dashboard's own requests would otherwise mix with those of the test.
  const expected = ['integrators/report', '"TICKET"', ...((await customers.isEnabled()) ? ['"DEVICE"'] : [])];
  for (const part of expected)
    await expect.poll(() => finished.some((line) => line.includes(part)), part).toBe(true);
  page.off('requestfinished', note).off('requestfailed', note);
}

type Fixtures = {
  /** The lengths of the application's timers that are shortened for the test. */
  pauses: number[];
  sandbox: Sandbox;
  /** Opens the application signed in, by default with an account that has all permissions. */
  openApp: (email?: string) => Promise<void>;
};

/** The heights of a phone's own bars. They cover the window's edges: nothing there can be read or pressed. */
const phoneBars = { top: 32, topMax: 32, bottom: 48, bottomMax: 48 };

export const test = base.extend<Fixtures, { server: string }>({
  server: [
    async ({}, give) => {
      const { url, close } = await startSandbox({ site: process.env.SITE });
      await give(url);
      await close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ server }, give) => give(server),
  pauses: [[], { option: true }],
  page: async ({ page, pauses }, give) => {
    await ownTimers(page, pauses);
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setSafeAreaInsetsOverride', { insets: phoneBars });
    await give(page);
  },
  sandbox: async ({ server }, give) => {
    const sandbox = sandboxAt(server);
    await sandbox.reset();
    await give(sandbox);
  },
  openApp: async ({ page, server, sandbox }, give) => {
    await give(async (email = 'deniz@cinarli.example') => {
      await openAs(page, server, email);
      await sandbox.forgetRequests();
    });
  },
});

/** Calls the backend as the signed-in account. Returns the first result. */
export const callBackend = (page: Page, method: string, path: string, body: object): Promise<any> =>
  page.evaluate(
    async ([method, path, body]) => {
      const { token } = JSON.parse(localStorage.getItem('user')!);
      const headers = { authorization: `Bearer ${token}`, 'content-type': 'application/json' };
      const reply = await fetch(`/v1${path}`, { method, headers, body: JSON.stringify(body) });
      return (await reply.json()).data.result[0];
    },
    [method, path, body] as const,
  );

/** The stored records of a model that the signed-in account may see. */
export const stored = async (page: Page, model: string, where?: object, include?: object): Promise<any[]> =>
  (await callBackend(page, 'POST', '/queries', { model, where, include })).data;

export { expect, password };
