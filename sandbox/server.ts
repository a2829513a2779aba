import type { IncomingMessage } from 'node:http';
import { type AddressInfo, connect, type Socket } from 'node:net';
import { serve } from '@hono/node-server';

import { createSandbox } from './app';
import { builtApp, watchedApp } from './serving/appFiles';

/** Starts a sandbox on this machine only; port 0 takes a free one. */
export async function startSandbox({
  app,
  port = 0,
}: {
  app: { folder: string } | { bundler: string };
  port?: number;
}) {
  const { fetch, siteOf } = createSandbox('folder' in app ? builtApp(app.folder) : watchedApp(app.bundler));
  // Idle connections stay open: a busy client would send its next request into one that is just being closed.
  const server = serve({ fetch, port, hostname: '127.0.0.1', serverOptions: { keepAliveTimeout: 0 } });
  if ('bundler' in app) {
    // The page hears of changed sources over a socket of the bundler's.
    server.on('upgrade', (request: IncomingMessage, socket: Socket, head: Buffer) => {
      const { hostname, port: bundlerPort } = new URL(app.bundler);
      const bundler = connect(Number(bundlerPort), hostname, () => {
        const headers = request.rawHeaders.map((text, index) => (index % 2 ? `${text}\r\n` : `${text}: `)).join('');
        bundler.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers}\r\n`);
        bundler.write(head);
        socket.pipe(bundler).pipe(socket);
      });
      bundler.on('error', () => socket.destroy());
      socket.on('error', () => bundler.destroy());
    });
  }
  await new Promise<void>((resolve, reject) => {
    server.once('listening', resolve);
    server.once('error', reject);
  });
  const { port: taken } = server.address() as AddressInfo;
  return {
    address: `http://localhost:${taken}`,
    siteOf,
    stop: () =>
      new Promise<void>(resolve => {
        server.close(() => resolve());
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}
