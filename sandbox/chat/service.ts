import { readFileSync } from 'node:fs';

import type { FastifyInstance } from 'fastify';
import { Server } from 'socket.io';

import type { Backend } from '../backend';
import { chatWidget } from './widget';

type Said = { message: string; customData?: { token?: string }; session_id: string };

/** Stands in for the assistant: greets users by name and repeats what they write. May reply with several messages. */
function answers({ state }: Backend, { message, customData }: Said) {
  const session = state.sessions.get(customData?.token?.replace(/^Bearer /, '') ?? '');
  const user = session && !session.expired && state.db.table('USER').get(session.userId);
  if (!user) return ['Sizi tanıyamadım. Lütfen yeniden giriş yapınız.'];
  if (message === '/baslangic_mesaji') return [`Merhaba ${user.name}`, 'Size nasıl yardımcı olabilirim?'];
  return [`“${message}” dediniz. Burada yalnızca deneme için varım.`];
}

/** The chat service, and the script and picture that the chat page loads from other servers in production. */
export function serveChat(app: FastifyInstance, backend: Backend) {
  const sockets = new Server(app.server, { path: '/mobil.socket.io/', cors: { origin: '*' } });
  sockets.on('connection', (socket) => {
    socket.on('session_request', (request?: { session_id?: string }) =>
      socket.emit('session_confirm', { session_id: request?.session_id ?? socket.id }),
    );
    socket.on('user_uttered', (said: Said) => {
      for (const text of answers(backend, said)) socket.emit('bot_uttered', { text });
    });
  });
  app.addHook('preClose', async () => void sockets.disconnectSockets(true));

  // The chat page has no origin, so the browser treats all its requests as cross-origin.
  app.get('/chat-widget.js', async (_request, reply) => {
    reply.header('access-control-allow-origin', '*').type('text/javascript');
    return chatWidget();
  });
  app.get('/assets/icons/chatbot_light.svg', async (_request, reply) =>
    reply.type('image/svg+xml').send(readFileSync('src/core/icons/drawings/ChatbotLight.svg')),
  );
}
