import { productsOf } from '@sandbox/world/catalogue/products';
import type { Page } from 'playwright-core';

import { CountrySiteId } from '@/config/markets';

import { openApp } from './openApp';
import { signIn } from './signIn';

/** Makes these the lines that the device has kept; the next start prices them. */
const keepBasket = (page: Page, lines: object[]) =>
  page.evaluate(
    ({ database, productsData }) =>
      new Promise(resolve => {
        const opening = indexedDB.open(database);
        opening.onsuccess = () => {
          const writing = opening.result.transaction('values', 'readwrite');
          const basket = { productsData, expirationDate: new Date().toISOString() };
          writing.objectStore('values').put(JSON.stringify(basket), 'persist:root:productCart');
          writing.oncomplete = () => resolve(undefined);
        };
      }),
    { database: `keyValueStore.${CountrySiteId.Spain}`, productsData: lines },
  );

/** Only what is measured runs at a slow phone's pace; the way there need not. */
export async function onSlowPhone<Time>(page: Page, measure: () => Promise<Time>) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const time = await measure();
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await browser.detach();
  return time;
}

// No limit for the figures themselves: they depend on what else the machine does.
export const report = (what: string, times: number[]) =>
  process.stdout.write(`${what} took ${times.map(Math.round).join(', ')} ms.\n`);

/** Home of a store with 5,000 products under 500 promotions, and 200 lines in its basket. */
export async function openLargeShop() {
  const { page, site } = await openApp({
    market: 'Spain',
    before: ({ site: { world } }) => {
      world.catalogue.isLarge = true;
    },
  });
  await signIn(page, '612345101');
  await page.getByRole('tab', { name: 'OrderTab' }).waitFor();
  const app = page.url();
  // A page of the same origin without the app, which would write its own basket over this one.
  await page.route('**/blank', route => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.waitForTimeout(1500);
  await page.goto(new URL('/blank', app).href);
  const products = site.world.users[0]?.customer.contact.slice(0, 1).flatMap(store => productsOf(site.world, store));
  const lines = (products ?? []).filter(({ outStock }) => !outStock).map(({ id }) => ({ id, item: {}, quantity: 1 }));
  await keepBasket(page, lines.slice(0, 200));
  await page.goto(app);
  return page;
}
