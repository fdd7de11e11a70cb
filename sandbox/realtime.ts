import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';

/** The message types of the realtime service's protocol that a subscriber needs. */
const action = {
  heartbeat: 0,
  connected: 4,
  close: 7,
  closed: 8,
  error: 9,
  attach: 10,
  attached: 11,
  detach: 12,
  detached: 13,
  message: 15,
  auth: 17,
};
const flags = { resumed: 1 << 2, subscribe: 1 << 18 };
const longestSilence = 15_000;

type Message = { action: number; [member: string]: any };
type Listener = { socket: WebSocket; channels: Set<string> };

type Report = { after: number; success: boolean };

/** The application subscribes when the installer powers the device on. A few seconds later the device reports. */
const usual: Report[] = [{ after: 3000, success: true }];

/** Devices whose MAC address ends like this report differently. */
const reserved: Record<string, Report[]> = {
  // Between the two reports the installer has corrected the fault.
  e1: [
    { after: 3000, success: false },
    { after: 25_000, success: true },
  ],
  e2: [],
  e3: [...usual, { after: 5000, success: true }],
};

/** The channels on which devices report that they have reached the platform. */
export function createRealtime() {
  const sent = new Map<string, object[]>();
  /** Client ids by token. */
  const tokens = new Map<string, string>();
  const listeners = new Set<Listener>();
  const timers = new Set<NodeJS.Timeout>();

  const send = (socket: WebSocket, message: Message) => socket.send(JSON.stringify(message));
  const sentOn = (channel: string) => sent.get(channel) ?? sent.set(channel, []).get(channel)!;
  // A channel's serial is the number of its messages so far.
  const deliver = (socket: WebSocket, channel: string, serial: number) =>
    send(socket, {
      action: action.message,
      channel,
      id: `m${serial}`,
      channelSerial: `${serial}`,
      timestamp: Date.now(),
      messages: [sentOn(channel)[serial - 1]],
    });

  function publish(channel: string, data: unknown) {
    const serial = sentOn(channel).push({ name: 'status', data: JSON.stringify(data), encoding: 'json' });
    for (const { socket, channels } of listeners) if (channels.has(channel)) deliver(socket, channel, serial);
  }

  function install(channel: string) {
    for (const { after, success } of reserved[channel.slice(-2)] ?? usual)
      timers.add(setTimeout(() => publish(channel, { success }), after).unref());
  }

  function greet(socket: WebSocket, token: string, connectionKey: string) {
    const clientId = tokens.get(token);
    if (!clientId) {
      const error = { code: 40142, statusCode: 401, message: 'token expired' };
      send(socket, { action: action.error, error });
      return;
    }
    const connectionDetails = { clientId, connectionKey, maxIdleInterval: longestSilence };
    send(socket, { action: action.connected, connectionId: connectionKey.slice(0, 8), connectionDetails });
  }

  function attach({ socket, channels }: Listener, { channel, channelSerial }: Message) {
    const now = sentOn(channel).length;
    // A client that names a serial has reconnected, and gets the messages that it missed.
    const from = Number(channelSerial ?? now);
    channels.add(channel);
    send(socket, {
      action: action.attached,
      channel,
      channelSerial: `${from}`,
      flags: flags.subscribe | (channelSerial ? flags.resumed : 0),
    });
    for (let serial = from + 1; serial <= now; serial++) deliver(socket, channel, serial);
    if (!channelSerial) install(channel);
  }

  function serve(socket: WebSocket, query: URLSearchParams) {
    const connectionKey = query.get('resume') ?? randomUUID();
    const listener: Listener = { socket, channels: new Set() };
    const beat = setInterval(() => send(socket, { action: action.heartbeat }), longestSilence / 2);
    listeners.add(listener);
    socket.on('close', () => {
      clearInterval(beat);
      listeners.delete(listener);
    });
    socket.on('message', (text) => {
      const message: Message = JSON.parse(String(text));
      const { channel } = message;
      if (message.action === action.heartbeat) send(socket, message);
      else if (message.action === action.auth) greet(socket, message.auth.accessToken, connectionKey);
      else if (message.action === action.attach) attach(listener, message);
      else if (message.action === action.detach) {
        listener.channels.delete(channel);
        send(socket, { action: action.detached, channel });
      } else if (message.action === action.close) {
        send(socket, { action: action.closed });
        socket.close();
      }
    });
    greet(socket, query.get('access_token') ?? '', connectionKey);
  }

  const drop = () => listeners.forEach(({ socket }) => socket.terminate());

  return {
    serve,
    publish,
    openToken(clientId: string) {
      const token = randomUUID();
      tokens.set(token, clientId);
      return token;
    },
    /** Clients need a new token to reconnect. */
    expire() {
      tokens.clear();
      drop();
    },
    /** The channels that have a subscriber. */
    heard: () => [...listeners].flatMap(({ channels }) => [...channels]),
    reset() {
      timers.forEach(clearTimeout);
      [timers, tokens, sent].forEach((each) => each.clear());
      drop();
    },
  };
}
