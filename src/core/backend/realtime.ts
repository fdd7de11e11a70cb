import type { ClientOptions, Realtime } from 'ably';
import { API_BASE_URL } from '@/core/config';
import { ErrorLogger } from '@/core/reporting/log';
import { tessaron } from './client';
import { call, contentOf } from './results';

/** What a device reports about its connection to the platform. */
export type RealtimeStatusMessage = { data?: { success?: boolean } };

export const _getAblyToken = (deviceId: string) =>
  call<{ result?: { token?: string } }>(() => tessaron.get(`/ably/token${deviceId}`), {
    language: 'en',
    fallback: 'network',
    label: '_getAblyToken',
  });

type Channel = { messageHandler: (message: RealtimeStatusMessage) => void; deviceId: string };

/**
 * Listens to the channel of a device, whose name is its MAC address in lower case without colons. What was said while
 * the connection was lost for a moment still comes. Gives the function that ends it.
 */
export function createAblyChannelConnection({ messageHandler, deviceId }: Channel) {
  let client: Realtime | undefined;
  let closed = false;

  async function open() {
    // A heavy library, which only those need who install a camera or a bridge.
    const { Realtime } = await import('ably');
    if (closed) return;
    client = new Realtime({ ...service(), ...optionsFor(deviceId) });
    await client.channels.get(deviceId).subscribe((message) => {
      if (!closed) messageHandler(message);
    });
  }
  open().catch((error) => ErrorLogger(`Subscribing socket client. deviceId = ${deviceId}`, error));

  return () => {
    closed = true;
    client?.close();
  };
}

const optionsFor = (deviceId: string): ClientOptions => ({
  // Its own lines would show addresses that hold a token.
  logLevel: 0,
  // After a refused token the client would wait for a quarter of a minute. A device that reports meanwhile isn't heard.
  disconnectedRetryTimeout: 1000,
  authCallback: async (_, give) => {
    const result = await _getAblyToken(deviceId);
    const token = contentOf(result)?.token;
    if (token) {
      give(null, token);
      return;
    }
    ErrorLogger(`Authenticating socket client. deviceId = ${deviceId}`, new Error('No token'));
    give('No token', null);
  },
});

/** The backend's stand-in serves the channels too: from the browser's page, or from an address without encryption. */
function service(): ClientOptions {
  if (API_BASE_URL.startsWith('https:')) return {};
  const { protocol, hostname, port } = new URL(API_BASE_URL, globalThis.location?.href);
  const tls = protocol === 'https:';
  return {
    endpoint: hostname,
    tls,
    ...(port && { port: Number(port), tlsPort: Number(port) }),
    transports: ['web_socket'],
    useBinaryProtocol: false,
  };
}
