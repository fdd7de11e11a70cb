import { API_BASE_URL } from '@/core/config';
import { log } from '@/core/reporting/log';
import { ErrorReporter } from '@/core/reporting/reporter';
import { endSession } from '@/core/session/endSession';
import { SessionStore, type SessionUser } from '@/core/session/session';
import { showToast } from '@/core/toast';
import { exchange, parsed, timeouts, type Method, type Reply, type SentRequest } from './exchange';
import type { ServiceResult } from './results';

type Request = {
  method: Method;
  path: string;
  body?: unknown;
  /** How long to wait for the reply. */
  limit?: number;
  /** The reply is a file as text, not a record. */
  file?: boolean;
};

/** A reply whose status says that the backend refused the request. */
export class RefusedRequest extends Error {
  constructor(
    readonly path: string,
    readonly request: SentRequest,
    readonly reply: Reply,
  ) {
    super(`The backend refused ${request.method.toUpperCase()}`);
  }
  get status() {
    return this.reply.status;
  }
}

/** The requests by which a session begins and goes on: neither may wait for a new token itself. */
export const sessionPaths = { login: '/users/login', renewal: '/users/refresh-token' };

type Renewal = () => Promise<ServiceResult<{ token: string }>>;
let askForToken: Renewal;

/** Says once, at start, how an expired token is exchanged. The service that does it sends through this client. */
export const renewTokensWith = (renewal: Renewal) => void (askForToken = renewal);

/** The request was refused only because its token had expired, and no new one could be had. */
class NotRenewed extends Error {}

let changes = 0;
/** Rises with every request that may change a record: what was loaded at a lower count may be out of date. */
export const changeCount = () => changes;

/**
 * Sends requests with the session's token and renews an expired one. A request resolves to its reply, to nothing when
 * no reply came, and rejects with a `RefusedRequest`.
 */
export class ApiClient {
  constructor(readonly baseURL: string) {}

  get = (path: string) => this.request({ method: 'get', path });
  /** A question that needs a body: a POST that changes nothing. */
  ask = (path: string, body?: unknown, limit?: number) => this.request({ method: 'post', path, body, limit });
  post = (path: string, body?: unknown, limit?: number) => this.change({ method: 'post', path, body, limit });
  put = (path: string, body?: unknown) => this.change({ method: 'put', path, body });
  patch = (path: string, body?: unknown) => this.change({ method: 'patch', path, body });
  delete = (path: string) => this.change({ method: 'delete', path });
  download = (path: string) => this.request({ method: 'get', path, limit: timeouts.file, file: true });

  /** Counts when it is sent and when its reply comes: a list that is loaded in between may lack the change. */
  private async change(request: Request) {
    changes++;
    try {
      return await this.request(request);
    } finally {
      changes++;
    }
  }

  private async request(request: Request): Promise<Reply | undefined> {
    const user = SessionStore.getUser();
    try {
      return await this.send(request, user);
    } catch (error) {
      const expired =
        error instanceof RefusedRequest && error.status === 401 && request.path !== sessionPaths.login;
      if (!expired || !user.token) throw error;
      await SessionStore.takeOverToken();
      // Another request may have renewed the token, or the user signed out, while this one was on its way.
      const stillCurrent = SessionStore.getUser().token === user.token;
      if (request.path === sessionPaths.renewal) {
        if (stillCurrent) endSession();
        return undefined;
      }
      if (stillCurrent && !(await renewToken())) throw new NotRenewed(request.path);
      const renewed = SessionStore.getUser();
      // Whoever has signed in since must not carry out what was asked for before.
      if (!renewed.token || renewed.id !== user.id) throw error;
      // What another tab has left may have expired as well.
      return stillCurrent ? this.send(request, renewed) : this.request(request);
    }
  }

  private async send(request: Request, user: SessionUser): Promise<Reply | undefined> {
    const { method, path, body, limit = timeouts.usual, file } = request;
    const sent: SentRequest = {
      url: this.baseURL + path,
      method,
      data: body === undefined ? undefined : JSON.stringify(body),
      headers: {
        ...(!file && { 'content-type': 'application/json', 'login-type': 'reseller', source: 'Mobile' }),
        ...((file || path === sessionPaths.login) && { 'User-Type': 'INTEGRATOR' }),
        ...(path !== sessionPaths.login && user.token && { Authorization: `Bearer ${user.token}` }),
      },
    };

    const answer = await exchange(sent, limit);
    if (!answer) return undefined;
    const succeeded = answer.status >= 200 && answer.status < 300;
    const reply = succeeded && file ? answer : { ...answer, data: parsed(answer.data) };

    // What travels to and from a smart panel holds keypad codes and Wi-Fi passwords, readable or not.
    const told = <Message extends { data?: unknown }>(message: Message): Message =>
      path.startsWith('/crypto/') ? { ...message, data: undefined } : message;
    const line = `[${reply.status}] @${method.toUpperCase()} ${path}`;
    if (succeeded) {
      log(line);
      if (file) return reply;
      if (!reply.data?.success) report(told(sent), told(reply), user);
      // A page of text comes from somebody on the way, who answers in the backend's place.
      return typeof reply.data === 'string' ? undefined : reply;
    }
    log(`catch ${line}`, reply.data?.message ?? '');
    report(told(sent), new RefusedRequest(path, told(sent), told(reply)), user);
    throw new RefusedRequest(path, sent, reply);
  }
}

function report(payload: SentRequest, outcome: Reply | RefusedRequest, user: SessionUser) {
  const extraData = { user_id: user.id, email: user.email, token: user.token };
  ErrorReporter.setUser(extraData);
  if (outcome instanceof RefusedRequest) {
    const context = { name: 'headers', value: { payload, error: outcome } };
    ErrorReporter.sendError(outcome, { tagInfo: 'Networking Issue', context });
  } else {
    const context = { name: 'headers', value: { payload, response: outcome, extraData } };
    ErrorReporter.sendMessage('Networking Issue', { tagInfo: 'Interceptor', context });
  }
}

let renewal: Promise<boolean> | undefined;

/** One renewal serves every request that fails while it runs. */
function renewToken() {
  renewal ??= renew().finally(() => (renewal = undefined));
  return renewal;
}

async function renew() {
  const removeToast = showToast('Lütfen bekleyiniz...');
  const { token: expired = '' } = SessionStore.getUser();
  const result = await askForToken();
  removeToast();
  const token = result.status === 'succeed' && result.data?.token;
  const { token: current } = SessionStore.getUser();
  // A late renewal must not reach the record of somebody who has signed in since, and another tab may have been first.
  if (current !== expired) return !!current;
  return !!token && SessionStore.updateToken(token);
}

export const apiClients = new Map([
  ['TESSARON', new ApiClient(API_BASE_URL)],
  ['LOGS', new ApiClient(`${API_BASE_URL}/log/v1`)],
] as const);

/** The client that every service sends with. */
export const tessaron = apiClients.get('TESSARON')!;
