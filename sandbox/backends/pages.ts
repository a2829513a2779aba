/*
 * Serves web pages in HTML: the two payment pages by their own routers, and otherwise a document
 * found by its name. The fixed paths are added before /:name, which would match them too. A name
 * without a tagged document still gets a page, with the name as its title and a short note as its
 * text.
 */
import { backend } from '@sandbox/serving/backend';
import { html, raw } from 'hono/html';

import { cardForm } from './checkout/cardForm/cardForm';
import { paymentPage } from './rewardOrders/paymentPage';

/**
 * The html template escapes this text, so a quote or > in these rules would arrive as an entity,
 * which browsers do not decode inside a style element.
 */
const style = `
  body { max-width: 640px; margin: auto; padding: 24px; color: #1d2330; font: 16px/1.5 system-ui, sans-serif; }
  h1 { font-size: 24px; }
  h3 { margin-bottom: 0; }
`;

/** What the app opens in the phone's browser: published documents, and sites of others by their names. */
export const pages = backend()
  .route('/card-form', cardForm)
  .route('/reward-payment', paymentPage)
  .get('/:name', context => {
    const { name } = context.req.param();
    const { title = {}, content = {} } =
      context.get('site').world.content.everyone.find(({ id, tags }) => id === name && tags?.length) ?? {};
    // The market's own language comes first.
    const [language = 'en'] = Object.keys(title);
    return context.html(html`<!doctype html>
<html lang="${language.slice(0, 2)}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title[language] ?? name}</title>
    <link rel="icon" href="data:," />
    <style>${style}</style>
  </head>
  <body>
    <h1>${title[language] ?? name}</h1>
    ${content[language] ? raw(content[language]) : html`<p>This page stands for a site outside the app.</p>`}
  </body>
</html>`);
  });
