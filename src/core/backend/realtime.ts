import type { ClientOptions, Realtime } from 'ably';
import { API_BASE_URL } from '@/core/config';
import { pause } from '@/core/pause';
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

const retryPause = 1000;

type Channel = { messageHandler: (message: RealtimeStatusMessage) => void; deviceId: string };

/**
 * Listens to a device's channel. `deviceId` is the device's MAC address in lower case without colons. Messages sent
 * during a short connection loss still arrive. Returns the function that closes the connection.
 */
export function createAblyChannelConnection({ messageHandler, deviceId }: Channel) {
  let client: Realtime | undefined;
  let closed = false;
  const log = (error: unknown) => ErrorLogger(`Subscribing socket client. deviceId = ${deviceId}`, error);

  async function open(): Promise<void> {
    // A heavy library, needed only to install a camera or a bridge. Browsers download it, which fails without a network.
    const library = await import('ably').catch(log);
    if (closed) return;
    if (!library) {
      await pause(retryPause);
      return open();
    }
    client = new library.Realtime({ ...service(), ...optionsFor(deviceId) });
    await client.channels.get(deviceId).subscribe((message) => {
      if (!closed) messageHandler(message);
    });
  }
  open().catch(log);

  return () => {
    closed = true;
    client?.close();
  };
}

const optionsFor = (deviceId: string): ClientOptions => ({
  // The library's own log lines would show URLs that contain a token.
  logLevel: 0,
  // By default the client waits 15 seconds after a refused token, and 30 after two minutes without a connection. It would
  // miss what the device reports meanwhile.
  disconnectedRetryTimeout: retryPause,
  suspendedRetryTimeout: retryPause,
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

/** The backend's stand-in also serves the channels. Unlike the backend, its address is relative or unencrypted. */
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
