import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { backend } from '@sandbox/serving/backend';
import type { Context } from 'hono';

/** The drawings of this folder, the same for all markets. */
export const pictures = backend().get('/pictures/:file{[\\w-]+\\.svg}', async context => {
  const drawing = await readFile(join(__dirname, context.req.param('file'))).catch(() => undefined);
  if (!drawing) return context.notFound();
  return context.body(drawing, 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=604800' });
});

/** Answers with data that names pictures or media, also within markup: each becomes a whole address of the sandbox. */
export function answerWithPictures(context: Context, data: object) {
  const { origin } = new URL(context.req.url);
  const text = JSON.stringify(data).replace(/"(\/pictures\/|\/\w+\/media\/)/g, `"${origin}$1`);
  return context.body(text, 200, { 'content-type': 'application/json' });
}
