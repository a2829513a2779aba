import { startSandbox } from '@sandbox/server';
import type { PushMessage } from '@sandbox/serving/pushMessage';
import type { Site } from '@sandbox/serving/site';
import { type Browser, chromium, type Page } from 'playwright-core';

import type { Market } from '@/config/markets';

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
  const page = await context.newPage();
  const problems: string[] = [];
  // The cache of suggested orders knows none at first, and a browser logs each 404.
  const expected: RegExp[] = [/status of 404 .*\/suggested-orders\/so\?/];
  page.on('pageerror', error => problems.push(`page error: ${error.stack ?? error.message}`));
  page.on('console', message => {
    if (message.type() === 'error') problems.push(`console error: ${message.text()} (${message.location().url})`);
  });
  open.push({ sandbox, page, market, problems, expected });
  const site = sandbox.siteOf(market);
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
export async function closeApps() {
  const ended = open;
  open = [];
  for (const { sandbox, page, market, problems, expected } of ended) {
    await page.context().close();
    await sandbox.stop();
    const unknown = sandbox.siteOf(market).log.filter(entry => entry.status === 501);
    problems.push(...unknown.map(entry => `unknown request: ${entry.method} ${entry.path}`));
    expect(problems.filter(problem => !expected.some(text => text.test(problem)))).toEqual([]);
  }
}

export const closeBrowser = () => browser?.close();
