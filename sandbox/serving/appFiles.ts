import { readFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import type { MiddlewareHandler } from 'hono';

/** Where the app itself comes from. */
export interface AppFiles {
  page(): Promise<string>;
  /** Scripts, pictures and whatever else the page asks for. */
  files: MiddlewareHandler;
}

/** A file with its content's hash in its name never changes, so browsers may keep it, and what they compiled of it. */
const hasHash = (path: string) => /[-.][0-9a-f]{32}\./.test(path);

export const builtApp = (folder: string): AppFiles => ({
  page: () => readFile(join(folder, 'index.html'), 'utf8'),
  files: serveStatic({
    root: relative(process.cwd(), folder),
    precompressed: true,
    onFound: (path, { header }) => {
      if (hasHash(path)) header('cache-control', 'max-age=31536000, immutable');
    },
  }),
});

/** The bundler's own server, which follows the sources while they change. */
export const watchedApp = (bundler: string): AppFiles => ({
  page: async () => (await fetch(bundler)).text(),
  files: async (context, next) => {
    const { pathname, search } = new URL(context.req.url);
    const { method, headers, body } = context.req.raw;
    const answer = await fetch(`${bundler}${pathname}${search}`, {
      method,
      headers,
      body,
      duplex: 'half',
    } as RequestInit);
    if (answer.status === 404) return next();
    // The answer arrives unpacked, so its length and packing no longer hold.
    const kept = [...answer.headers].filter(([name]) => name !== 'content-encoding' && name !== 'content-length');
    return new Response(answer.body, { status: answer.status, headers: kept });
  },
});
