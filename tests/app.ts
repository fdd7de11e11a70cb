import { randomUUID } from 'node:crypto';
import { expect, test as base, type Page, type Request } from '@playwright/test';
import { password } from '../sandbox/seeds/accounts';
import { startSandbox } from '../sandbox/server';
import { ownTimers } from './timers';

type Asked = { method?: string; path?: string; body?: object };
type Reply = { status?: number; body?: unknown; none?: boolean };
type Script = { request?: Asked; reply?: Reply; times?: number };
type SentRequest = { method: string; path: string; headers: Record<string, string>; body: any };

/** What a test does behind the application's back, and what it sees of the requests. */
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
     * Lets the next request of that kind wait. The function that comes back waits for the request, and lets its reply
     * go: the true one, or another.
     */
    async hold(request: Asked, reply: Reply = {}) {
      const hold = randomUUID();
      await ask('POST', '/replies', { request, reply: { ...reply, hold }, times: 1 });
      return () => ask('DELETE', `/holds/${hold}`);
    },
    replyTruly: () => ask('DELETE', '/replies'),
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

/** Opens the application as somebody who signed in the day before. */
async function openAs(page: Page, url: string, email: string) {
  const user = await storedUser(url, email);
  await page.addInitScript((text) => {
    // Once only: a reload or a sign-out must find what the application left.
    if (sessionStorage.getItem('opened')) return;
    sessionStorage.setItem('opened', 'yes');
    localStorage.setItem('user', text);
  }, user);
  await openDashboard(page, url);
}

/** Opens the application as who is signed in already. */
export async function openDashboard(page: Page, url = '/') {
  const over: string[] = [];
  const note = (request: Request) => over.push(`${request.url()} ${request.postData()}`);
  page.on('requestfinished', note).on('requestfailed', note);
  await page.goto(url);
  const customers = page.getByRole('tab', { name: /Müşteriler|Customers/ });
  await expect(customers).toBeVisible();
  // What the dashboard asks for by itself would otherwise get among the requests of the test.
  const first = ['integrators/report', '"TICKET"', ...((await customers.isEnabled()) ? ['"DEVICE"'] : [])];
  for (const part of first)
    await expect.poll(() => over.some((line) => line.includes(part)), part).toBe(true);
  page.off('requestfinished', note).off('requestfailed', note);
}

type Fixtures = {
  /** The lengths of the timers that a test needn't wait for. */
  pauses: number[];
  sandbox: Sandbox;
  /** `await openApp('deniz@cinarli.example')`; that account may do everything. */
  openApp: (email?: string) => Promise<void>;
};

/** The window wears them as on a phone: what lies beneath is neither read nor pressed there. */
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

/** Any call of the backend by the account that is signed in. */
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

/** What the backend holds, as that account sees it. */
export const stored = async (page: Page, model: string, where?: object, include?: object): Promise<any[]> =>
  (await callBackend(page, 'POST', '/queries', { model, where, include })).data;

export { expect, password };
