import { startSandbox } from '@sandbox/server';
import type { PushMessage } from '@sandbox/serving/pushMessage';
import type { Site } from '@sandbox/serving/site';
import { type Browser, chromium, type Page } from 'playwright-core';

import type { Market } from '@/config/markets';

import { keepFailure } from './keepFailure';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

let browser: Browser | undefined;
let open: { sandbox: Sandbox; page: Page; market: Market; problems: string[]; expected: RegExp[] }[] = [];

export interface Start {
  market: Market;
  /** The end of the address, such as "#controls" or "?link=…". */
  at?: string;
  /** Runs before the app asks for anything. */
  before?: (start: { site: Site; page: Page }) => void | Promise<void>;
}

/** Opens the app as a market's build, with back ends and a browser of its own. */
export async function openApp({ market, at = '', before }: Start) {
  browser ??= await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const sandbox = await startSandbox({ app: { folder: process.env.APP_FOLDER ?? 'dist/web' } });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  // Only what never comes fails a journey, however busy the machine is.
  context.setDefaultTimeout(60_000);
  if (globalThis.phone === 'iPhone') {
    await context.addInitScript(() => Object.assign(globalThis, { actsAsIPhone: true }));
  }
  const page = await context.newPage();
  const problems: string[] = [];
  const expected: RegExp[] = [
    // The cache of suggested orders knows none at first, and a browser logs each 404.
    /status of 404 .*\/suggested-orders\/so\?/,
    // The browser's SQLite, while the page before a reload still holds its files: the app does without the queue then.
    /^console error: cannot create file \(/,
  ];
  page.on('pageerror', error => problems.push(`page error: ${error.stack ?? error.message}`));
  page.on('console', message => {
    if (message.type() === 'error') problems.push(`console error: ${message.text()} (${message.location().url})`);
  });
  open.push({ sandbox, page, market, problems, expected });
  const site = sandbox.siteOf(market);
  // A first sign-in earns points, and their popup would come over whatever the journey does by then.
  for (const user of site.world.users) user.greetedStores = user.customer.contact.map(({ storeId }) => storeId);
  await before?.({ site, page });
  await page.goto(`${sandbox.address}/${market}/app/${at}`);

  return {
    page,
    /** The market's back ends: their data, the messages they sent, the requests they got. */
    site,
    /** Errors that belong to the journey, such as the browser's line about an answer with status 500. */
    expectErrors: (...texts: RegExp[]) => expected.push(...texts),
    push: (message: PushMessage) =>
      page.evaluate(data => window.postMessage({ type: 'push', message: data }, window.location.origin), message),
  };
}

/** Closes what the test opened, and fails it for everything that went wrong unexpectedly. */
export async function closeApps(hasFailed: boolean) {
  const ended = open;
  open = [];
  for (const { sandbox, page, market, problems, expected } of ended) {
    const site = sandbox.siteOf(market);
    const unexpected = () => problems.filter(problem => !expected.some(text => text.test(problem)));
    if (hasFailed || unexpected().length > 0) await keepFailure(page, site, problems);
    await page.context().close();
    await sandbox.stop();
    const unknown = site.log.filter(entry => entry.status === 501);
    problems.push(...unknown.map(entry => `unknown request: ${entry.method} ${entry.path}`));
    expect(unexpected()).toEqual([]);
  }
}

/** A link into the app, as the system hands one over from a mail say. */
export const follow = (page: Page, screen: string) =>
  page.evaluate(
    url => window.postMessage({ type: 'link', url }, window.location.origin),
    `dalveroconsumer://app/${screen}`,
  );

/** Until the app has loaded what it wants: an answer that brings a section pushes away what is about to be tapped. */
export async function atLeisure(page: Page) {
  const app = open.find(({ page: first }) => first.context() === page.context());
  const log = app?.sandbox.siteOf(app.market).log ?? [];
  for (let calm = 0; calm < 3; calm += 1) {
    const last = log.at(-1);
    // Without a time limit, a browser that has nothing to draw never calls back.
    await page.evaluate(
      () => new Promise(resolve => setTimeout(() => requestIdleCallback(resolve, { timeout: 2000 }), 100)),
    );
    if (log.at(-1) !== last || log.some(({ status }) => status === undefined)) calm = -1;
  }
}

/** Ends the app when the back end has done what a press asks for and before the answer comes, and starts it again. */
export async function restartBeforeAnswer(page: Page, address: RegExp, press: () => Promise<void>) {
  const isDone = new Promise<void>(resolve =>
    page.route(address, async route => {
      if (route.request().method() !== 'POST') return route.continue();
      await route.fetch();
      resolve();
    }),
  );
  await press();
  await isDone;
  await page.reload();
  await page.unroute(address); // before, it would let the request go on
}

export const closeBrowser = () => browser?.close();
