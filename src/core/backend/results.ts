import { ErrorLogger } from '@/core/reporting/log';
import { SessionStore } from '@/core/session/session';
import { languageOf } from '@/texts/texts';
import { RefusedRequest, tessaron } from './client';
import type { Reply } from './exchange';

export const statefulResponses = {
  SUCCEED: 'succeed',
  FAILED: 'failed',
  INVALID: 'invalid',
  UNKNOWN: 'unknown',
  MEMORY: 'memory',
  MISSING_INPUTS: 'missingInputs',
} as const;

export type ServiceSuccess<Data> = { status: 'succeed'; data: Data; response?: ResponseEnvelope<Data> };
export type ServiceFailure = {
  status: 'failed';
  error: { message: string; code: number };
  /** The backend has neither agreed nor refused: no reply came, or it failed itself. */
  unanswered?: boolean;
  /** Unanswered, and sent: what was to be made may be there, and must not be made once more unseen. */
  mayExist?: boolean;
  /** It may exist, and the next attempt looks for it before anything is sent. */
  looksFirst?: boolean;
  /** The body of a refusal that came as a success: some tell by it what to do next. */
  response?: ResponseEnvelope;
};
export type ServiceResult<Data = unknown> = ServiceSuccess<Data> | ServiceFailure;

/** A text of the backend in each language that it writes. */
export type Translations = Partial<Record<'tr' | 'en', string>>;

export type ResponseEnvelope<Data = unknown> = {
  success?: boolean;
  data?: Data;
  message?: Translations;
  errorCode?: string;
};
/** The rows of a query with the number of all matches. */
export type QueryResult<Row> = { result: [{ data: Row[]; count: number }] };
/** A single record, read or written. */
export type RecordResult<Row> = { result: [Row] };

/** Stands in for a text of the backend where it gave none. */
export const defaultErrorText = 'Error';

type Send = () => Promise<Reply | undefined>;
export type Options = {
  /** The language of the backend's message; the signed-in user's unless given. */
  language?: string;
  fallback?: string;
  /** The word under which a failure is logged. */
  label?: string;
  accept?: (body?: ResponseEnvelope) => boolean;
  /** The request makes something new each time that it is sent. */
  creates?: boolean;
};

/**
 * For calls whose failures no screen quotes: signing in comes before the user's language is known, and what concerns the
 * staff has a text of its own.
 */
export const english = (label?: string): Options => ({ language: 'en', fallback: 'network', label });

// A reply without the flag is a success: several of the backend's services never send it.
const notRefused = (body?: ResponseEnvelope) => body?.success !== false;

/** For the services of which only a reply that says so is a success. */
export const confirmed = (body?: ResponseEnvelope) => body?.success === true;

/** Any request as a service result. It never rejects. */
export async function call<Data>(send: Send, options: Options = {}): Promise<ServiceResult<Data>> {
  const { accept = notRefused, label } = options;
  try {
    const reply = await send();
    if (!reply) {
      if (label) ErrorLogger(label, new Error('No reply'));
      return failure(reply, options);
    }
    if (!accept(reply.data)) return { ...failure(reply, options), response: reply.data };
    const body: ResponseEnvelope<Data> | undefined = reply.data;
    return { status: 'succeed', data: body?.data === undefined ? ({} as Data) : body.data, response: body };
  } catch (error) {
    const refused = error instanceof RefusedRequest;
    // The client has logged a refusal already.
    if (label || !refused) ErrorLogger(label ?? 'send a request', error);
    if (refused) return failure(error.reply, options);
    // Whatever else went wrong, the request wasn't carried out.
    return failure(undefined, { ...options, creates: false });
  }
}

/** Sends what makes a new record. */
export const create = <Data>(path: string, body: object, limit?: number) =>
  call<Data>(() => tessaron.post(path, body, limit), { creates: true });

/** Deletes a record. One that isn't there any more counts as deleted: the reply to an earlier try may have been lost. */
export async function remove(path: string, options?: Options): Promise<ServiceResult> {
  const result = await call(() => tessaron.delete(path), options);
  return isGone(result) ? { status: 'succeed', data: {} } : result;
}

/** The backend has answered that it has no such record, or has given none. */
export const isGone = (result: ServiceResult) =>
  result.status === 'failed' &&
  !result.unanswered &&
  (result.error.code === 404 || (!!result.response && result.response.success !== false));

function failure(reply: Reply | undefined, options: Options): ServiceFailure {
  const language = options.language ?? SessionStore.getUser().language;
  const texts: Translations | undefined = reply?.data?.message;
  const message = language && texts?.[languageOf(language)];
  const unanswered = !reply || reply.status >= 500;
  return {
    status: 'failed',
    error: { message: message || (options.fallback ?? defaultErrorText), code: reply?.status || 404 },
    unanswered,
    ...(unanswered && options.creates && { mayExist: true }),
  };
}

/** The backend's own reason for a failure. That of a server error (5xx) counts only where `serverErrors` is set. */
export function failureText(result: ServiceResult, fallback: string, { serverErrors = false } = {}) {
  if (result.status !== 'failed') return fallback;
  const { code, message } = result.error;
  const given = message !== defaultErrorText && (serverErrors || code < 500);
  return (given && message) || fallback;
}

/** The backend's own text, where it gave one, above what is said of the failure anyway. */
export const belowReason = (result: ServiceResult, text: string) =>
  [failureText(result, '', { serverErrors: true }), text].filter(Boolean).join('\n\n');

/** What a service without queries and records gives: whatever stands in the reply's `result`. Nothing if it failed. */
export const contentOf = <Content>(result: ServiceResult<{ result?: Content }>) =>
  result.status === 'succeed' ? result.data.result : undefined;

/** The record that was read or written, or nothing if the request failed or there is none. */
export const recordOf = <Row>(result: ServiceResult<{ result?: [Row] }>): Row | undefined =>
  contentOf(result)?.[0];

/** The rows of a query, or nothing if it failed. */
export const rowsOf = <Row>(result: ServiceResult<QueryResult<Row>>) => recordOf(result)?.data;

// The same for a request that is on its way.
export const content = async <Content>(request: Promise<ServiceResult<{ result?: Content }>>) =>
  contentOf(await request);
export const record = async <Row>(request: Promise<ServiceResult<RecordResult<Row>>>) =>
  recordOf(await request);
export const rows = async <Row>(request: Promise<ServiceResult<QueryResult<Row>>>) => rowsOf(await request);
