/*
 * Builds the fastify server that answers for the backend under `/v1` and takes control requests
 * under `/sandbox`. A request passes the `onRequest` hook for cross-origin headers, then body
 * parsing, then the `preHandler` hook, which records it and may answer it from a script. Otherwise
 * it reaches a handler made by `serve`, which wraps the route's result in the usual envelope.
 * Errors thrown on the way end in the one error handler. Hooks, routes and chat share one
 * `backend`.
 */
import fastify, { type FastifyReply, type FastifyRequest } from 'fastify';

import { cameraRoutes } from './api/cameras';
import { controlRoutes } from './api/control';
import { cryptoRoutes } from './api/crypto';
import { customerRoutes } from './api/customers';
import { deviceRoutes } from './api/devices';
import { premiseRoutes } from './api/premises';
import { recordRoutes } from './api/records';
import { reportRoutes } from './api/reports';
import type { Call, OpenRoutes, Routes } from './api/route';
import { openSessionRoutes, sessionRoutes, signedIn } from './api/session';
import { staffRoutes } from './api/staff';
import { ticketRoutes } from './api/tickets';
import { trackingRoutes } from './api/tracking';
import { createBackend } from './backend';
import { serveChat } from './chat/service';
import { Refusal } from './data/refusal';
import { serveSockets } from './sockets';

const openRoutes: OpenRoutes = { ...openSessionRoutes };
/** `recordRoutes` has the generic routes. It comes first, so that the others can replace some of them. */
const routes: Routes = {
  ...recordRoutes,
  ...sessionRoutes,
  ...customerRoutes,
  ...staffRoutes,
  ...premiseRoutes,
  ...deviceRoutes,
  ...cameraRoutes,
  ...trackingRoutes,
  ...ticketRoutes,
  ...reportRoutes,
  ...cryptoRoutes,
};

/** Enough for an uploaded document, which is Base64 text in the JSON body. */
const bodyLimit = 20 * 1024 * 1024;

/** The whole stand-in, except for the files of the browser build. */
export function createApp() {
  const lines = [...Object.keys(openRoutes), ...Object.keys(routes)];
  // A key such as `GET /customers/:id` becomes the path `/v1/customers/:id`. The control routes
  // are left out, so `backend.serves` doesn't know them.
  const backend = createBackend(lines.map((line) => `/v1${line.split(' ')[1]}`));
  const app = fastify({ bodyLimit, forceCloseConnections: true });
  serveSockets(app, {
    '/': backend.realtime.serve,
    '/ble': (socket) => backend.state.panels.serve(socket),
  });

  // The application sends a JSON content type even without a body, which the usual parser rejects.
  app.removeContentTypeParser('application/json');
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (request, text, done) => {
    if (text) void app.getDefaultJsonParser('error', 'error')(request, text as string, done);
    else done(null);
  });

  // The headers are set before anything can fail, since a page on another port couldn't read a
  // refusal without them. A preflight request ends here, so it needs no route and isn't recorded.
  app.addHook('onRequest', async (request, reply) => {
    allowLocalPages(request, reply);
    if (request.method === 'OPTIONS') return reply.code(204).send();
  });

  // A `Refusal` brings its own status and texts. Other errors keep the status that fastify gave
  // them, such as 413 for a body over `bodyLimit`, or get 500.
  app.setErrorHandler((error: Error & { statusCode?: number }, _request, reply) => {
    if (error instanceof Refusal) {
      const { status, tr, en, errorCode } = error;
      return reply.code(status).send({ ...refused(tr, en), errorCode });
    }
    // A route throws a TypeError when the request lacks a field.
    const status = error instanceof TypeError ? 400 : (error.statusCode ?? 500);
    return reply.code(status).send(refused('İstek okunamadı', error.message));
  });

  const callOf = (request: FastifyRequest): Call => ({
    backend,
    db: backend.state.db,
    params: request.params as Call['params'],
    query: request.query as Call['query'],
    body: request.body,
    headers: request.headers,
    token: request.headers.authorization?.replace(/^Bearer /, '') ?? '',
  });

  function serve(prefix: string, table: OpenRoutes) {
    for (const [line, answer] of Object.entries(table)) {
      const [method, path] = line.split(' ');
      app.route({
        method,
        url: prefix + path,
        handler: async (request) => {
          const data = await answer(callOf(request));
          // A string goes out without the envelope, so a route that returns text must return the
          // finished body.
          return typeof data === 'string' ? data : { success: true, data };
        },
      });
    }
  }

  // The body isn't parsed before this stage, and both the record and the script need it. The
  // session is checked later, in the handler, so a script also answers requests without a valid
  // token.
  app.addHook('preHandler', async (request, reply) => {
    const { method, url, headers, body } = request;
    if (!url.startsWith('/v1/')) return;
    backend.keep({ method, path: url, headers, body, time: new Date().toISOString() });

    // `url` still has its query string, so a script's path must cover it: `/v1/customers` doesn't
    // match `/v1/customers?take=5`, but `/v1/customers*` does. The script is taken before the
    // wait, so a held request has already used up one of its `times`.
    const scripted = backend.takeScript(method, url, body);
    if (scripted?.hold) await backend.state.holds.wait(scripted.hold);
    if (scripted?.none) {
      reply.hijack();
      // A browser silently retries a request whose connection closes without a reply, but not after an invalid reply.
      request.raw.socket.end('?');
    } else if (scripted?.status || scripted?.body !== undefined) {
      const { status = 200, body: given } = scripted;
      // A script with only the status 500 gets the refusal, one with only 201 the empty success. A
      // `null` body counts as given.
      const usual =
        status < 300 ? { success: true, data: {} } : refused('Beklenmeyen hata', 'Unexpected error');
      return reply.code(status).send(given === undefined ? usual : given);
    }
  });

  serve('/sandbox', controlRoutes);
  serve('/v1', openRoutes);
  serve(
    '/v1',
    Object.fromEntries(
      Object.entries(routes).map(([line, answer]) => [
        line,
        (call) => answer({ ...call, ...signedIn(call) }),
      ]),
    ),
  );

  serveChat(app, backend);

  // Wildcards give way to more specific routes, so these catch what no other route serves. Being
  // routes, they pass the `preHandler` hook, so an unknown `/v1` address is recorded and can be
  // scripted.
  const unknown = () => {
    throw new Refusal(404, 'No such address', 'Böyle bir adres yok');
  };
  app.all('/v1/*', unknown);
  app.all('/sandbox/*', unknown);

  return app;
}

const refused = (tr: string, en: string) => ({ success: false, message: { tr, en } });

/** A development server has another port, so the application's requests are cross-origin there. */
function allowLocalPages({ headers }: FastifyRequest, reply: FastifyReply) {
  const { origin } = headers;
  if (!origin || !/^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin)) return;
  // With credentials allowed, browsers don't accept `*` as the origin, so the reply names the one
  // that asked, and `vary` keeps caches from reusing it for another.
  reply.headers({
    'access-control-allow-origin': origin,
    'access-control-allow-credentials': 'true',
    'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
    'access-control-allow-headers': headers['access-control-request-headers'] ?? '*',
    'access-control-max-age': '600',
    vary: 'Origin',
  });
}
