/*
 * Sends messages and exceptions to Sentry, together with a scope made of a tag, the last user set
 * and an optional context. The scope is built before the client has loaded, so a report carries
 * the user of the moment of the call, even if `setUser` runs during the loading.
 */
import { IS_PRODUCTION, REPORTING_DSN } from '@/core/config';
import { redact } from './redact';

type Context = { name?: string; value?: unknown };
type ReportOptions = { tagInfo?: string; context?: Context };

const emptyUser = { user_id: '', email: '', fcm_token: '', token: '' };

/** The client is by far the heaviest library: it loads with the first report, and never without a project key. */
async function loadClient() {
  const client = await import('@sentry/react-native');
  client.init({
    dsn: REPORTING_DSN,
    environment: IS_PRODUCTION ? 'production' : 'development',
    normalizeDepth: 10,
    integrations: [client.extraErrorDataIntegration({ depth: 9 })],
  });
  return client;
}

class Reporter {
  readonly tagName = 'logInfo';
  user: object = emptyUser;
  private client?: ReturnType<typeof loadClient>;

  setUser(user: object) {
    this.user = redact(user) as object;
    return user;
  }

  createScope({ tagInfo = '', context = {} }: ReportOptions = {}) {
    const hasContext = Object.keys(context).length > 0;
    // A context without tag information leaves the report untagged; only a report with neither is
    // tagged 'unknown'.
    const tag = tagInfo || (hasContext ? undefined : 'unknown');
    return {
      tags: tag ? { [this.tagName]: tag } : {},
      contexts: {
        user: this.user,
        ...(hasContext && { [context.name ?? '']: redact(context.value) }),
      },
    };
  }

  sendMessage(text: string, options?: ReportOptions) {
    this.send((client, scope) => client.captureMessage(text, scope), options);
  }

  sendError(error: unknown, options?: ReportOptions) {
    this.send((client, scope) => client.captureException(redactError(error), scope), options);
  }

  private send(
    capture: (client: Awaited<ReturnType<typeof loadClient>>, scope: never) => void,
    options?: ReportOptions,
  ) {
    if (!REPORTING_DSN) return;
    const scope = this.createScope(options);
    // Reports made during the loading share one promise. A failure clears it, so that the next
    // report tries to load the client again.
    this.client ??= loadClient();
    // A report that can't be delivered changes nothing for the user.
    this.client.then((client) => capture(client, scope as never)).catch(() => (this.client = undefined));
  }
}

function redactError(error: unknown) {
  if (!(error instanceof Error)) return redact(error);
  // The copy leaves the caller's error unchanged. It takes over the original stack, because its
  // own would point to this function.
  const copy = new Error(error.message);
  return Object.assign(copy, redact({ ...error }), { name: error.name, stack: error.stack });
}

export const ErrorReporter = new Reporter();
