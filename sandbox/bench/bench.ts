/*
 * Builds the Hono app behind the control page. It serves the page's own files and, for each
 * market, routes that read and change that market's simulated site. One GET gathers the whole
 * state into a single JSON answer; the PUT and POST routes write to the objects that siteOf gives,
 * or hand the work to a helper. siteOf is called within each request, so a handler works on the
 * site as it is at that time.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { SandboxEnv } from '@sandbox/serving/backend';
import type { PushMessage } from '@sandbox/serving/pushMessage';
import type { Fault, Site } from '@sandbox/serving/site';
import { slices } from '@sandbox/world/activities/games';
import { settleOrder } from '@sandbox/world/orders/pastOrders/settle';
import type { WriteBack } from '@sandbox/world/orders/writeBack';
import { judgePhotos, reviewsOf } from '@sandbox/world/photoTasks/review';
import type { Identity } from '@sandbox/world/session/identity';
import { closeTicket } from '@sandbox/world/support/support';
import { Hono } from 'hono';

import { type Market, markets } from '@/config/markets';

import { type CatalogueSwitches, catalogueOf, switchCatalogue } from './catalogue';
import { documentsOf, publishAgain } from './documents';
import { type Enrolment, enrolmentsOf, setEnrolment } from './enrolments';
import { ordersOn } from './orders';
import { peopleOf } from './people';
import { listPush } from './pushes';
import { reportsOf } from './reports';
import { supportOn } from './support';

const pageFolder = join(__dirname, 'page');

/** The page beside the phone, and what it asks. Its state is the sites' own. */
export function bench(siteOf: (market: Market) => Site, endpoints: Hono<SandboxEnv>) {
  // A route stands there once for each of its handlers.
  const known = new Map(
    endpoints.routes
      .filter(route => route.method !== 'ALL' && !route.path.startsWith('/app'))
      .map(({ method, path }) => [`${method} ${path}`, { method, path: path.slice(1).replace(/:[^/]+/g, '*') }]),
  );

  // Reads the file anew for each request, so an edit of the page shows at the next reload without
  // a restart.
  const page = (file: string) => readFile(join(pageFolder, file), 'utf8');
  const app = new Hono()
    .get('/', async context => context.html(await page('index.html')))
    .get('/bench/style.css', async context =>
      context.body(await page('style.css'), 200, { 'content-type': 'text/css' }),
    )
    .get('/bench/script.js', async context =>
      context.body(await page('script.js'), 200, { 'content-type': 'text/javascript' }),
    )
    // Browsers ask for it by themselves.
    .get('/favicon.ico', context => context.body(null, 204))
    .get('/bench/markets', context => context.json(markets));

  // The market is written into each path instead of being a parameter, so an unknown market
  // matches no route and siteOf gets only names from markets.
  for (const market of markets) {
    app
      .get(`/bench/${market}`, context => {
        // The page asks for this about once a second and redraws only when the text differs from
        // its last answer. known is a Map, which JSON would write as {}, so its values are spread
        // into an array. While nextSlice is undefined JSON leaves it out, and the page then reads
        // it as 0.
        const { outbox, log, faults, world } = siteOf(market);
        return context.json({
          outbox,
          log,
          faults,
          endpoints: [...known.values()],
          people: peopleOf(world),
          identity: world.identity.settings,
          documents: documentsOf(world),
          catalogue: catalogueOf(world),
          enrolments: enrolmentsOf(world),
          wheel: { slices, nextSlice: world.activities.nextSlice },
          orders: ordersOn(world),
          reviews: reviewsOf(world),
          reports: reportsOf(world),
          support: supportOn(world),
        });
      })
      .put(`/bench/${market}/identity`, async context => {
        const { identity } = siteOf(market).world;
        // The body takes the place of the settings as a whole, so the page sends both of its
        // fields even when one of them changed.
        identity.settings = await context.req.json<Identity['settings']>();
        return context.json(identity.settings);
      })
      .post(`/bench/${market}/documents/:id/versions`, context => {
        publishAgain(siteOf(market).world, context.req.param('id'));
        return context.json({});
      })
      .put(`/bench/${market}/enrolments`, async context => {
        setEnrolment(siteOf(market).world, await context.req.json<Enrolment>());
        return context.json({});
      })
      .put(`/bench/${market}/catalogue`, async context => {
        switchCatalogue(siteOf(market).world, await context.req.json<CatalogueSwitches>());
        return context.json({});
      })
      .put(`/bench/${market}/ordering`, async context => {
        const { losesNextSecondPart } = await context.req.json<{ losesNextSecondPart: boolean }>();
        siteOf(market).world.ordering.losesNextSecondPart = losesNextSecondPart;
        return context.json({});
      })
      .post(`/bench/${market}/orders/:id/:outcome{delivered|cancelled}`, context => {
        const { id, outcome } = context.req.param();
        // The pattern in the path lets only delivered or cancelled through, so the other branch is
        // reached just for cancelled.
        settleOrder(siteOf(market).world, id, outcome === 'delivered' ? outcome : 'cancelled');
        return context.json({});
      })
      .put(`/bench/${market}/reports`, async context => {
        const { mode, itemStatus } = await context.req.json<Pick<WriteBack, 'mode' | 'itemStatus'>>();
        // Copies the two fields by name, so anything else in the body is ignored and the rest of
        // writeBack stays as it is.
        Object.assign(siteOf(market).world.writeBack, { mode, itemStatus });
        return context.json({});
      })
      .post(`/bench/${market}/reviews/:id/:verdict`, context => {
        const { id, verdict } = context.req.param();
        // The push goes back in the answer because the page has to post it into the phone's frame
        // itself. If it is undefined, JSON drops the field and the page posts nothing.
        return context.json({ push: judgePhotos(siteOf(market).world, id, verdict) });
      })
      .post(`/bench/${market}/tickets/:id/closed`, context => {
        closeTicket(siteOf(market).world.support, context.req.param('id'));
        return context.json({});
      })
      .put(`/bench/${market}/pushes`, async context => {
        listPush(siteOf(market), await context.req.json<PushMessage>());
        return context.json({});
      })
      .put(`/bench/${market}/wheel`, async context => {
        // For "by chance" the page sends {}, since JSON.stringify drops an undefined field.
        // nextSlice then becomes undefined here, which clears an earlier choice.
        siteOf(market).world.activities.nextSlice = (await context.req.json<{ nextSlice?: number }>()).nextSlice;
        return context.json({});
      })
      .put(`/bench/${market}/faults`, async context => {
        // Replaces the whole list, order included. To take one fault back the page sends the list
        // without it, and [] ends them all.
        siteOf(market).faults = await context.req.json<Fault[]>();
        return context.json(siteOf(market).faults);
      })
      .post(`/bench/${market}/reset`, context => {
        siteOf(market).reset();
        return context.json({});
      });
  }
  return app;
}
