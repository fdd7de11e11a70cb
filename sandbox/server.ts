import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import { setTimeout } from 'node:timers/promises';

import files from '@fastify/static';
import type { FastifyRequest } from 'fastify';

import { createApp } from './app';

type Options = {
  /** 0 takes any free port. */
  port?: number;
  /** The folder of the browser build. */
  site?: string;
  /** In milliseconds, the longest time that a reply takes. */
  delay?: number;
};

export async function startSandbox({
  port = 0,
  site = 'dist',
  delay = Number(process.env.DELAY ?? 0),
}: Options = {}) {
  const app = createApp();
  if (delay > 0) slowDown(app, delay);
  await app.register(files, { root: resolve(site) });
  // The application opens at any path, and ignores it.
  app.setNotFoundHandler((_request, reply) => reply.sendFile('index.html'));
  await app.listen({ port, host: 'localhost' });
  return { url: `http://localhost:${(app.server.address() as AddressInfo).port}`, close: () => app.close() };
}

/** Carries out each of the application's requests late, and replies later still: also out of order. */
function slowDown(app: ReturnType<typeof createApp>, delay: number) {
  const pause = async ({ url }: FastifyRequest) => {
    if (url.startsWith('/v1/')) await setTimeout((Math.random() * delay) / 2);
  };
  app.addHook('preHandler', pause);
  app.addHook('onSend', pause);
}
