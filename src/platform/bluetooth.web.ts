/*
 * Carries Bluetooth operations as JSON messages over one shared WebSocket and matches replies to
 * requests by number. A request waits in a map until its reply arrives or the socket closes, while
 * messages that name an event go to the listeners registered for it. The first request opens the
 * socket, so adding a listener alone connects nothing.
 */
import type { Central, Notice, Peripheral } from './bluetooth';

type Events = { state: string; find: Peripheral; closed: string; notice: Notice };
type Settle = { resolve: (result: any) => void; reject: (error: Error) => void };

const listeners: { [Name in keyof Events]: Set<(value: Events[Name]) => void> } = {
  state: new Set(),
  find: new Set(),
  closed: new Set(),
  notice: new Set(),
};
const waiting = new Map<number, Settle>();
let asked = 0;
let connection: Promise<WebSocket> | undefined;

function listen<Name extends keyof Events>(name: Name, listener: (value: Events[Name]) => void) {
  listeners[name].add(listener);
  return () => void listeners[name].delete(listener);
}

/** The browser build uses no Bluetooth: the stand-in for the backend simulates the panels. */
const connect = () =>
  new Promise<WebSocket>((resolve, reject) => {
    const { origin } = new URL(process.env.EXPO_PUBLIC_API_BASE_URL ?? '', location.href);
    const socket = new WebSocket(`${origin.replace('http', 'ws')}/ble`);
    socket.onopen = () => resolve(socket);
    socket.onclose = () => {
      const error = new Error('No Bluetooth');
      // Forgetting the connection lets the next request open a new socket. The rejection matters
      // only if the socket never opened; requests already sent are rejected from the map.
      connection = undefined;
      reject(error);
      waiting.forEach((request) => request.reject(error));
      waiting.clear();
    };
    socket.onmessage = ({ data }) => {
      const { id, result, error, event, value } = JSON.parse(data);
      if (event) listeners[event as keyof Events].forEach((listener) => listener(value as never));
      else if (error) waiting.get(id)?.reject(new Error(error));
      else waiting.get(id)?.resolve(result);
      waiting.delete(id);
    };
  });

async function ask(operation: string, ...values: unknown[]): Promise<any> {
  // The promise is stored before the socket opens, so requests made meanwhile share it.
  const socket = await (connection ??= connect());
  const id = ++asked;
  return new Promise((resolve, reject) => {
    waiting.set(id, { resolve, reject });
    socket.send(JSON.stringify({ id, operation, values }));
  });
}

export const central: Central = {
  start: async () => {},
  state: () => ask('state').catch(() => 'unsupported'),
  onState: (listener) => listen('state', listener),
  scan(service, _seconds, find) {
    // Listening starts before the request is sent, so no early find is missed. A scan that fails
    // just finds nothing.
    const stop = listen('find', find);
    ask('scan', service).catch(() => {});
    return stop;
  },
  open: (...values) => ask('open', ...values),
  close: (id) => ask('close', id),
  onClosed: (listener) => listen('closed', listener),
  write: (...values) => ask('write', ...values),
  onNotice: (listener) => listen('notice', listener),
};
