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
  /**
   * The request may have been carried out: no reply came, or a server error (5xx), or nothing that confirms the new
   * record. The value says what happens if it is sent again:
   * - `change`: no harm.
   * - `creation`: a second record, so the user has to look for the first one.
   * - `safeCreation`: no second record, as the application looks for the first one, or the backend recognises it.
   */
  unanswered?: 'change' | 'creation' | 'safeCreation';
  /** The record exists already, from an earlier attempt or from somebody else, without what was entered last. */
  storedBefore?: boolean;
  /** The body of a reply that counts as a failure despite its 2xx status. Some callers treat this case differently. */
  response?: ResponseEnvelope;
};
export type ServiceResult<Data = unknown> = ServiceSuccess<Data> | ServiceFailure;

/** A text from the backend, by language. */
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

/** The message of a failure for which the backend gave none. */
const defaultErrorText = 'Error';

/** The failure of a request that isn't sent, as data for it is missing. */
export const notSent: ServiceFailure = { status: 'failed', error: { message: defaultErrorText, code: 404 } };

type Send = () => Promise<Reply | undefined>;
export type Options = {
  /** The language of the backend's message; the signed-in user's unless given. */
  language?: string;
  fallback?: string;
  /** The word under which a failure is logged. */
  label?: string;
  accept?: (body?: ResponseEnvelope) => boolean;
  /** The request isn't idempotent: sent again, it creates another record. */
  creates?: boolean;
};

/**
 * For requests whose failure messages no screen shows: at sign-in the user's language isn't known yet, and the staff
 * screens have texts of their own.
 */
export const english = (label?: string): Options => ({ language: 'en', fallback: 'network', label });

// A reply without the `success` flag counts as a success: several of the backend's services never send it.
const notRefused = (body?: ResponseEnvelope) => body?.success !== false;

/** For requests that fail unless the reply has `success: true`. */
export const confirmed = (body?: ResponseEnvelope) => body?.success === true;

/** Turns a request into a service result. Never rejects. */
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
    // After any other error the request wasn't carried out, or its session is over: nobody looks for a new record then.
    return failure(undefined, { ...options, creates: false });
  }
}

export const create = <Data>(path: string, body: object, limit?: number) =>
  call<Data>(() => tessaron.post(path, body, limit), { creates: true });

/** Deletes a record. One that no longer exists counts as deleted: the reply to an earlier try may have been lost. */
export async function remove(path: string, options?: Options): Promise<ServiceResult> {
  const result = await call(() => tessaron.delete(path), options);
  return isGone(result) ? { status: 'succeed', data: {} } : result;
}

/** The record doesn't exist: the backend replied with a 404, or with a success that lacks the record. */
export const isGone = (result: ServiceResult) =>
  result.status === 'failed' &&
  !result.unanswered &&
  !result.storedBefore &&
  (result.error.code === 404 || (!!result.response && result.response.success !== false));

function failure(reply: Reply | undefined, options: Options): ServiceFailure {
  const language = options.language ?? SessionStore.getUser().language;
  const texts: Translations | undefined = reply?.data?.message;
  const message = language && texts?.[languageOf(language)];
  // A reply with a 2xx status, such as an empty one, may lack what confirms a new record.
  const unconfirmed = options.creates && reply && reply.status < 300 && reply.data?.success !== false;
  return {
    status: 'failed',
    error: { message: message || (options.fallback ?? defaultErrorText), code: reply?.status || 404 },
    ...((!reply || reply.status >= 500 || unconfirmed) && {
      unanswered: options.creates ? 'creation' : 'change',
    }),
  };
}

/** The backend's message for a failure, or `fallback`. Skips messages of server errors (5xx) without `serverErrors`. */
export function failureText(result: ServiceResult, fallback: string, { serverErrors = false } = {}) {
  if (result.status !== 'failed') return fallback;
  const { code, message } = result.error;
  const given = message !== defaultErrorText && (serverErrors || code < 500);
  return (given && message) || fallback;
}

/** Puts the backend's message for a failure, if there is one, above the text. */
export const withBackendMessage = (result: ServiceResult, text: string) =>
  [failureText(result, '', { serverErrors: true }), text].filter(Boolean).join('\n\n');

/** The `result` of a reply that holds neither the rows of a query nor a record. Nothing if the request failed. */
export const contentOf = <Content>(result: ServiceResult<{ result?: Content }>) =>
  result.status === 'succeed' ? result.data.result : undefined;

/** The record that was read or written, or nothing if the request failed or there is none. */
export const recordOf = <Row>(result: ServiceResult<{ result?: [Row] }>): Row | undefined =>
  contentOf(result)?.[0];

/** The rows of a query, or nothing if it failed. */
export const rowsOf = <Row>(result: ServiceResult<QueryResult<Row>>) => recordOf(result)?.data;

// The same for a pending request.
export const content = async <Content>(request: Promise<ServiceResult<{ result?: Content }>>) =>
  contentOf(await request);
export const record = async <Row>(request: Promise<ServiceResult<RecordResult<Row>>>) =>
  recordOf(await request);
export const rows = async <Row>(request: Promise<ServiceResult<QueryResult<Row>>>) => rowsOf(await request);

/** Keeps a failure, and gives what `map` makes of the data of a success. */
export async function mapData<Data, Part>(
  request: Promise<ServiceResult<Data>>,
  map: (data: Data) => Part,
): Promise<ServiceResult<Part>> {
  const result = await request;
  return result.status === 'failed' ? result : { status: 'succeed', data: map(result.data) };
}

/** The id of a record that is being written. A reply without the record confirms nothing. */
export async function idOf(
  request: Promise<ServiceResult<RecordResult<{ id: string }>>>,
): Promise<ServiceResult<string>> {
  const result = await request;
  if (result.status === 'failed') return result;
  const id = recordOf(result)?.id;
  return id ? { status: 'succeed', data: id } : failure(undefined, { creates: true });
}
