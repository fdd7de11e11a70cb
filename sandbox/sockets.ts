import type { FastifyInstance } from 'fastify';
import { WebSocketServer, type WebSocket } from 'ws';

type Serve = (socket: WebSocket, query: URLSearchParams) => void;

/** The lasting connections of a server that has pages as well, each kind at a path of its own. */
export function serveSockets(app: FastifyInstance, byPath: Record<string, Serve>) {
  const sockets = new WebSocketServer({ noServer: true });
  app.server.on('upgrade', (request, socket, head) => {
    const { pathname, searchParams } = new URL(request.url ?? '', 'http://localhost');
    const serve = byPath[pathname];
    // The chat service answers at a path of its own, and turns away what nobody answers.
    if (serve) sockets.handleUpgrade(request, socket, head, (opened) => serve(opened, searchParams));
  });
  // The server closes once nobody is connected to it any more.
  app.addHook('preClose', async () => sockets.clients.forEach((socket) => socket.terminate()));
}
