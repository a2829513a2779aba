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

/** From the end of the button's own 100 ms until the frame with the new number is drawn. */
const timeOfPlus = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>(resolve => {
        const field = document.querySelector<HTMLInputElement>('[data-testid="vw_text_input_increment_counter_card"]');
        const plus = document.querySelector<HTMLElement>('[data-testid$="btn_product_info_increase_product_quantity"]');
        const before = field?.value;
        plus?.click();
        const due = performance.now() + 100;
        requestAnimationFrame(function look() {
          if (field?.value === before) requestAnimationFrame(look);
          else setTimeout(() => resolve(performance.now() - due));
        });
      }),
  );

test('a plus on a long basket in a large catalogue shows on a slow phone too, and says how soon', async () => {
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

  await page.getByRole('tab', { name: 'OrderTab' }).click();
  await page.getByTestId('pressable_brand_card_bbv_brandCard_101').click();
  await page.getByTestId('vw_text_input_increment_counter_card').first().waitFor();

  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const times: number[] = [];
  for (let turn = 0; turn < 7; turn += 1) {
    // Until the last change has been kept on the device.
    await page.waitForTimeout(1500);
    times.push(await timeOfPlus(page));
  }
  // No limit for the figure itself: it depends on what else the machine does.
  process.stdout.write(`A plus took ${times.map(Math.round).join(', ')} ms.\n`);
});
