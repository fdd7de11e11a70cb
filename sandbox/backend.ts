import { randomUUID } from 'node:crypto';

import { createHolds } from './holds';
import { createPanels } from './panels';
import { createRealtime } from './realtime';
import { seed } from './seeds/seed';

export type Received = { method: string; path: string; headers: object; body: unknown; time: string };

/** A reply that a test wants in place of the real one. */
export type Script = {
  /** `*` in the path matches any text. Of the body, only the members named here are compared. */
  request: { method?: string; path?: string; body?: Record<string, unknown> };
  /** With `status`, `body` or `none`, the request isn't carried out. Without them it gets the real reply. */
  reply: {
    status?: number;
    body?: unknown;
    /** Closes the connection without a reply. */
    none?: boolean;
    /** The request waits until the hold of this name is lifted. */
    hold?: string;
  };
  /** How many more requests get this reply; all of them if absent. */
  times?: number;
};

export type Backend = ReturnType<typeof createBackend>;

const keptRequests = 2000;

/** `paths` are the paths of all routes, such as `/v1/customers/:id`. */
export function createBackend(paths: string[]) {
  const start = () => ({
    ...seed(),
    sessions: new Map<string, { userId: string; expired: boolean }>(),
    /** By customer id: the e-mail address of the account at the tracking provider. */
    trackingAccounts: new Map<string, string>(),
    scripts: [] as Script[],
    requests: [] as Received[],
    panels: createPanels(),
    holds: createHolds(),
  });
  const state = start();
  const realtime = createRealtime();

  return {
    state,
    realtime,
    reset() {
      Object.assign(state, start());
      realtime.reset();
    },

    openSession(userId: string) {
      const token = randomUUID();
      state.sessions.set(token, { userId, expired: false });
      return token;
    },

    /** Catches mistyped paths in tests. Parts with digits are ids and other parameters, which no route contains. */
    serves: (pattern: string) =>
      paths.some((path) => pattern.split(/[/*]/).every((word) => path.includes(word) || /\d/.test(word))),

    keep(request: Received) {
      state.requests.push(request);
      if (state.requests.length > keptRequests) state.requests.shift();
    },

    takeScript(method: string, path: string, body: unknown) {
      const script = state.scripts.find(({ request }) => fits(request, method, path, body));
      if (script?.times !== undefined && --script.times < 1) {
        state.scripts.splice(state.scripts.indexOf(script), 1);
      }
      return script?.reply;
    },
  };
}

function fits(wanted: Script['request'], method: string, path: string, body: unknown) {
  const pattern = (wanted.path ?? '*').split('*').map((part) => part.replace(/[^\w/-]/g, '\\$&'));
  return (
    (wanted.method ?? method).toUpperCase() === method &&
    new RegExp(`^${pattern.join('.*')}$`).test(path) &&
    includes(body, wanted.body ?? {})
  );
}

function includes(value: any, part: any): boolean {
  if (part === null || typeof part !== 'object') return value === part;
  return Object.keys(part).every((key) => includes(value?.[key], part[key]));
}
