import type { Site } from '@sandbox/site';
import type { Page } from 'playwright-core';

import { openApp } from './openApp';

const acceptances = (site: Site) =>
  site.requests('PUT', 'main*/account').map(({ body }) => JSON.parse(JSON.stringify(body)).termsAccepted);

/** The log-in's own screen and the landing page differ by market; a link leads there in each of them. */
async function signIn(page: Page, site: Site) {
  await page.evaluate(() => window.postMessage({ type: 'link', url: 'dalveroconsumer://app/Login' }, location.origin));
}
