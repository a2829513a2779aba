import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { backend } from '@sandbox/serving/backend';
import type { Context } from 'hono';

/** Room beside a product: the card of a category is wider than high, and cuts off what reaches beyond it. */
const onWidePage = (drawing: string) =>
  drawing.replace(
    /width="400" height="400" viewBox="0 (\d+) 400 400"/,
    (_, top) => `width="560" height="420" viewBox="-80 ${Number(top) - 10} 560 420"`,
  );

/** The drawings of this folder, the same for all markets. */
export const pictures = backend().get('/pictures/:file{[\\w-]+\\.svg}', async context => {
  const drawing = await readFile(join(__dirname, context.req.param('file')), 'utf8').catch(() => undefined);
  if (!drawing) return context.notFound();
  const headers = { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=604800' };
  return context.body(context.req.query('page') === 'wide' ? onWidePage(drawing) : drawing, 200, headers);
});

/** Answers with data that names pictures or media, also within markup: each becomes a whole address of the sandbox. */
export function answerWithPictures(context: Context, data: object) {
  const { origin } = new URL(context.req.url);
  const text = JSON.stringify(data).replace(/"(\/pictures\/|\/\w+\/media\/)/g, `"${origin}$1`);
  return context.body(text, 200, { 'content-type': 'application/json' });
}
