import type { FastifyInstance } from 'fastify';
import { WebSocketServer, type WebSocket } from 'ws';

type Serve = (socket: WebSocket, query: URLSearchParams) => void;

/** Serves WebSockets from the same port as the HTTP routes. */
export function serveSockets(app: FastifyInstance, byPath: Record<string, Serve>) {
  const sockets = new WebSocketServer({ noServer: true });
  app.server.on('upgrade', (request, socket, head) => {
    const { pathname, searchParams } = new URL(request.url ?? '', 'http://localhost');
    const serve = byPath[pathname];
    // The chat service accepts the connections at its own path, and closes those at unknown paths.
    if (serve) sockets.handleUpgrade(request, socket, head, (opened) => serve(opened, searchParams));
  });
  // The server waits for open WebSockets before it closes.
  app.addHook('preClose', async () => sockets.clients.forEach((socket) => socket.terminate()));
}
