import { productsOf } from '@sandbox/world/catalogue/products';
import type { Locator, Page } from 'playwright-core';

import { CountrySiteId } from '@/config/markets';

import { shown } from './fillBasket';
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

/**
 * From the end of the button's own 100 ms until the frame with the new number is drawn, and until the one with the
 * priced basket is. The badge of so long a basket may read "999+" before and after, but it is made anew for each count.
 */
const timeOfPlus = (control: Locator) =>
  control.evaluate(element => {
    function timeUntilNew(read: () => unknown) {
      const before = read();
      return new Promise<number>(resolve => {
        function look() {
          if (read() === before) requestAnimationFrame(look);
          else setTimeout(() => resolve(performance.now() - due));
        }
        // Looking costs a frame each time, which the pause would not have drawn.
        setTimeout(() => requestAnimationFrame(look), 100);
      });
    }
    const times = Promise.all([
      timeUntilNew(() => element.querySelector('input')?.value),
      timeUntilNew(() => document.querySelector('[data-testid="vw_animatable_BasketTab"]')?.firstChild),
    ]);
    element
      .querySelector<HTMLElement>('[data-testid^="circle_btn"][data-testid$="increase_product_quantity"]')
      ?.click();
    const due = performance.now() + 100;
    return times;
  });

/** From the end of the search bar's 100 ms until the frame with the new results is drawn. */
const timeOfSearch = (page: Page, phrase: string) =>
  page.evaluate(
    text =>
      new Promise<number>(resolve => {
        const found = () => document.querySelector('[data-testid$="search_result_count"]')?.textContent;
        const before = found();
        document.querySelector<HTMLInputElement>('[data-testid="textInput_search_header"]')?.select();
        const due = performance.now() + 100;
        document.execCommand('insertText', false, text);
        requestAnimationFrame(function look() {
          if (found() === before) requestAnimationFrame(look);
          else setTimeout(() => resolve(performance.now() - due));
        });
      }),
    phrase,
  );

/** Only what is measured runs at a slow phone's pace; the way there need not. */
async function onSlowPhone<Time>(page: Page, measure: () => Promise<Time>) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const time = await measure();
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await browser.detach();
  return time;
}

// No limit for the figures themselves: they depend on what else the machine does.
const report = (what: string, times: number[]) =>
  process.stdout.write(`${what} took ${times.map(Math.round).join(', ')} ms.\n`);

/** On the first product of a list or a page. */
async function reportPlus(page: Page, where: string, place: Locator) {
  const control = place.getByTestId(/^vw_add_to_basket/).first();
  await control.waitFor();
  const add = control.getByTestId(/add_to_basket_btn/);
  if (await add.isVisible()) await add.click();
  const times: [shown: number, settled: number][] = [];
  for (let turn = 0; turn < 3; turn += 1) {
    // Until the last change has been kept on the device.
    await page.waitForTimeout(1200);
    times.push(await onSlowPhone(page, () => timeOfPlus(control)));
  }
  report(
    `A plus ${where}`,
    times.map(([number]) => number),
  );
  report(
    '  With prices and badge it',
    times.map(([, settled]) => settled),
  );
}

test('a plus on a long basket and a search in a large catalogue show on a slow phone too, and say how soon', async () => {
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

  await shown(page, 'carousel-card-action-button').first().waitFor();
  await reportPlus(page, 'on Home', shown(page, 'carousel-card-action-button'));

  await page.getByRole('tab', { name: 'OrderTab' }).click();
  await page.getByTestId('pressable_brand_card_bbv_brandCard_101').click();
  await reportPlus(page, 'in the catalogue', shown(page, 'vw_flatlist_product_catalogue'));
  await page
    .getByRole('tab', { name: /^TabMenu_/ })
    .nth(1)
    .click();
  await reportPlus(page, 'among the promotions', shown(page, 'vw_sectionList_promotion_catalogue'));

  await shown(page, 'btn_header_Search_right').click();
  const times: number[] = [];
  for (const phrase of ['a', 'co', 'k', 'pa', 'e']) {
    await page.waitForTimeout(400);
    times.push(await onSlowPhone(page, () => timeOfSearch(page, phrase)));
  }
  report('A search', times);
  const results = shown(page, 'vw_flatlist_searched_product');
  await reportPlus(page, 'on a result', results);
  await results.getByTestId('pic_redirect_to_proof').first().click();
  await reportPlus(page, "on a product's page", shown(page, 'scv_product_proof'));
}, 120_000);
