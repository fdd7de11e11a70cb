import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';

import files from '@fastify/static';

import { createApp } from './app';

type Options = {
  /** 0 takes any free port. */
  port?: number;
  /** The folder of the browser build. */
  site?: string;
};

export async function startSandbox({ port = 0, site = 'dist' }: Options = {}) {
  const app = createApp();
  await app.register(files, { root: resolve(site) });
  // The application opens at any path, and ignores it.
  app.setNotFoundHandler((_request, reply) => reply.sendFile('index.html'));
  await app.listen({ port, host: 'localhost' });
  return { url: `http://localhost:${(app.server.address() as AddressInfo).port}`, close: () => app.close() };
}
