import { API_BASE_URL } from '@/core/config';
import { log } from '@/core/reporting/log';
import { ErrorReporter } from '@/core/reporting/reporter';
import { endSession, watchSession } from '@/core/session/endSession';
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

/** Thrown for a reply with an error status. */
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

/** The requests that obtain a token. If one of them gets a 401, the client must not try to renew the token. */
export const sessionPaths = { login: '/users/login', renewal: '/users/refresh-token' };

type Renewal = () => Promise<ServiceResult<{ token: string }>>;
let askForToken: Renewal;

/** Sets, once at start, how a token is renewed. Importing the renewal here would be circular: it uses this client. */
export const renewTokensWith = (renewal: Renewal) => void (askForToken = renewal);

/** The token had expired and couldn't be renewed, so the backend hasn't carried out the request. */
class NotRenewed extends Error {}

/** The session ended before the reply came. */
class SessionOver extends Error {}

/**
 * Sends requests with the session's token, and renews it when it has expired. A request resolves to its reply, or to
 * nothing if none came. It rejects with a `RefusedRequest` for an error status.
 */
export class ApiClient {
  constructor(readonly baseURL: string) {}

  get = (path: string) => this.request({ method: 'get', path });
  post = (path: string, body?: unknown, limit?: number) =>
    this.request({ method: 'post', path, body, limit });
  put = (path: string, body?: unknown) => this.request({ method: 'put', path, body });
  patch = (path: string, body?: unknown) => this.request({ method: 'patch', path, body });
  delete = (path: string) => this.request({ method: 'delete', path });
  download = (path: string) => this.request({ method: 'get', path, limit: timeouts.file, file: true });

  private async request(request: Request): Promise<Reply | undefined> {
    const user = SessionStore.getUser();
    const isOpen = watchSession();
    try {
      return await this.send(request, user, isOpen);
    } catch (error) {
      const expired =
        error instanceof RefusedRequest && error.status === 401 && request.path !== sessionPaths.login;
      if (!expired || !user.token) throw error;
      // Another request may have renewed the token, or the user signed out, while this one was on its way.
      const stillCurrent = SessionStore.getUser().token === user.token;
      if (request.path === sessionPaths.renewal) {
        if (stillCurrent) endSession();
        return undefined;
      }
      if (stillCurrent && !(await renewToken())) throw new NotRenewed(request.path);
      const renewed = SessionStore.getUser();
      // Somebody may have signed in again since: the request must not be sent with their token.
      if (!renewed.token || !isOpen()) throw error;
      return this.send(request, renewed, isOpen);
    }
  }

  private async send(request: Request, user: SessionUser, isOpen: () => boolean) {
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
    // The page that waits for this reply is gone. After a success it would open the next page above the login, or send
    // another request with the next user's token.
    if (!isOpen()) throw new SessionOver(path);
    if (!answer) return undefined;
    const succeeded = answer.status >= 200 && answer.status < 300;
    const reply = succeeded && file ? answer : { ...answer, data: parsed(answer.data) };

    // Smart panel messages, enciphered or not, stay out of error reports: they hold keypad codes and Wi-Fi passwords.
    const reportable = <Message extends { data?: unknown }>(message: Message): Message =>
      path.startsWith('/crypto/') ? { ...message, data: undefined } : message;
    const line = `[${reply.status}] @${method.toUpperCase()} ${path}`;
    if (succeeded) {
      log(line);
      if (file) return reply;
      if (!reply.data?.success) report(reportable(sent), reportable(reply), user);
      // A reply that isn't JSON comes from a proxy, not from the backend, so it counts as no reply.
      return typeof reply.data === 'string' ? undefined : reply;
    }
    log(`catch ${line}`, reply.data?.message ?? '');
    report(reportable(sent), new RefusedRequest(path, reportable(sent), reportable(reply)), user);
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
  const result = await askForToken();
  removeToast();
  const token = result.status === 'succeed' && result.data.token;
  return !!token && SessionStore.updateToken(token);
}

export const apiClients = new Map([
  ['TESSARON', new ApiClient(API_BASE_URL)],
  ['LOGS', new ApiClient(`${API_BASE_URL}/log/v1`)],
] as const);

/** The client that every service sends with. */
export const tessaron = apiClients.get('TESSARON')!;
