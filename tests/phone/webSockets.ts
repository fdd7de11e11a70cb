/*
 * Provides the phone's WebSocket module on top of the ws package and reports what happens on each
 * socket through `tell`. Sockets are kept under the id that the caller passes to `connect`, and an
 * unknown id is ignored.
 */
import WebSocket from 'ws';

type Tell = (event: string, message: object) => void;

/** The phone's WebSockets, which all connect to `server`. */
export function webSockets(server: string, tell: Tell) {
  const sockets = new Map<number, WebSocket>();
  return {
    connect(url: string, _protocols: unknown, _options: unknown, id: number) {
      const { pathname, search } = new URL(url);
      // Only the path and the query of the requested address are kept. Replacing http also turns
      // https into wss.
      const socket = new WebSocket(server.replace('http', 'ws') + pathname + search);
      sockets.set(id, socket);
      socket.on('open', () => tell('websocketOpen', { id, protocol: '' }));
      socket.on('message', (data) => tell('websocketMessage', { id, type: 'text', data: String(data) }));
      socket.on('close', (code) => tell('websocketClosed', { id, code, reason: '' }));
      socket.on('error', ({ message }) => tell('websocketFailed', { id, message }));
    },
    send: (message: string, id: number) => sockets.get(id)?.send(message),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
    addListener: () => {},
    removeListeners: () => {},
  };
}
