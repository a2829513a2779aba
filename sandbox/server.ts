import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';

import { createSandbox } from './app';

/** Starts a sandbox on this machine only; port 0 takes a free one. */
export async function startSandbox({ appFolder, port = 0 }: { appFolder: string; port?: number }) {
  const { fetch, siteOf } = createSandbox(appFolder);
  const server = serve({ fetch, port, hostname: '127.0.0.1' });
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
