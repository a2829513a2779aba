/*
 * Puts all back ends behind one HTTP app, with a separate state for each market. The first part of
 * a path names the market; its `Site` is put into the request's context, where the back ends find
 * it. Handlers run in the order they are added: the site must be set before anything that reads
 * it, and the app's page is answered before the CORS and traffic handlers are reached. Paths
 * outside a market go on to the bench, the pictures and the app's files.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';

import { type Market, markets } from '@/config/markets';
import { asScript } from '@/utils/texts';

import { allowedHeaders } from './access/credentials';
import { bff } from './backends/bff';
import { suggestedOrders } from './backends/catalogue/suggestedOrders';
import { payments } from './backends/checkout/payments';
import { writeBack } from './backends/checkout/writeBack';
import { experiments } from './backends/flags/experiments';
import { identity } from './backends/identity/identity';
import { main } from './backends/main';
import { media } from './backends/media/media';
import { invoices } from './backends/orders/invoices';
import { pages } from './backends/pages';
import { photos } from './backends/session/photos';
import { support } from './backends/support/support';
import { bench } from './bench/bench';
import { pictures } from './pictures/pictures';
import type { AppFiles } from './serving/appFiles';
import type { SandboxEnv } from './serving/backend';
import { Site } from './serving/site';
import { systemBars } from './serving/systemBars';
import { traffic } from './serving/traffic';
import { settingsFor } from './settings';

/** Addresses below the market's own, and who answers there. */
const backends = {
  photos,
  main,
  'main-v2': main,
  bff,
  'suggested-orders': suggestedOrders,
  identity,
  experiments,
  payments,
  support,
  'write-back': writeBack,
  pages,
  invoices,
  media,
};

const isMarket = (text: string): text is Market => markets.some(market => market === text);

/** One instance of all back ends, serving the app that talks to them. */
export function createSandbox({ page, files }: AppFiles) {
  // Sites are made at the first request for their market and then kept, so what a user changes
  // lasts as long as this sandbox.
  const sites = new Map<Market, Site>();
  const siteOf = (market: Market): Site => {
    const site = sites.get(market) ?? new Site(market);
    sites.set(market, site);
    return site;
  };

  const market = new Hono<SandboxEnv>();
  market.use(async (context, next) => {
    // The path starts with a slash, so "/Poland/main/content" has an empty part at 0 and the
    // market at 1.
    const name = context.req.path.split('/')[1] ?? '';
    if (!isMarket(name)) return context.notFound();
    context.set('site', siteOf(name));
    await next();
  });
  market.get('/app/', async context => {
    const settings = settingsFor(context.get('site').market, new URL(context.req.url).origin);
    // The settings go in at the very start of the head, so that they are defined before the page's
    // own scripts run.
    return context.html(
      (await page()).replace('<head>', `<head><script>buildSettings=${asScript(settings)}</script>${systemBars}`),
    );
  });
  market.use(cors({ origin: '*', allowHeaders: allowedHeaders, maxAge: 600 }), traffic);
  for (const [path, routes] of Object.entries(backends)) market.route(`/${path}`, routes);

  const app = new Hono<SandboxEnv>();
  // The pattern admits market names only; any other first part falls through to the routes below.
  app.route(`/:market{${markets.join('|')}}`, market);
  app.route('/', bench(siteOf, market));
  app.route('/', pictures);
  app.use(files);
  app.notFound(context =>
    context.json({ message: `The sandbox has no answer for ${context.req.method} ${context.req.path}.` }, 501),
  );
  return { fetch: app.fetch, siteOf };
}
