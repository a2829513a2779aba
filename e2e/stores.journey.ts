/*
 * Checks how a user with several stores picks one after signing in. The first test follows the
 * choice into the requests and tabs and through a reload; the second adds stores to the sandbox
 * before the start and searches for one of them.
 */
import { unusedCredit } from '@sandbox/world/stores/credits';
import { createStore } from '@sandbox/world/stores/stores';
import type { Page } from 'playwright-core';

import { mainTabs } from './landmarks';
import { openApp } from './openApp';
import { signIn } from './signIn';

const next = (page: Page) => page.getByTestId('store_selection_next_step');
const option = (page: Page, storeId = '') => page.getByTestId(`store_selection_option_${storeId}`);

test('one of several stores is chosen once, and everything is loaded for it', async () => {
  const { page, site } = await openApp({ market: 'Poland' });
  // The orders-only store is the third of the second user; the missing rewards tab below is its
  // mark.
  const ordersOnly = site.world.users[1]?.customer.contact[2]?.storeId;
  await signIn(page, '501234202');
  await next(page).waitFor();
  // Who leaves without a choice is asked again.
  await page.reload();
  await option(page, ordersOnly).click();
  // Listening starts before the click, or a quick response could be missed.
  const credit = page.waitForResponse(/credit-management/);
  await next(page).click();

  await page.getByTestId('BasketTab').waitFor();
  expect(await page.getByTestId('RewardsTab').count()).toBe(0);
  await credit;
  // The single entry shows that credit was asked for the chosen store and for no other.
  expect(site.requests('GET', 'bff/credit-management').map(({ query, status }) => [query.payerId, status])).toEqual([
    [ordersOnly, 200],
  ]);
  await page.reload();
  await page.getByTestId('BasketTab').waitFor();
  expect(await page.getByTestId('RewardsTab').count()).toBe(0);
});

test('a store beyond the first three is found in the sheet', async () => {
  const { page } = await openApp({
    market: 'Chile',
    before: ({ site }) => {
      const names = ['Kiosko Central', 'Bazar Ñuñoa', 'Almacén del Puerto'];
      // The numbers go on from the index: 3, 4 and 5.
      const more = names.map((name, index) => createStore('Chile', 202, index + 3, { name, default: false }));
      site.world.users[1]?.customer.contact.push(...more);
      for (const { storeId } of more) site.world.credits.set(storeId, unusedCredit('Chile'));
    },
  });
  await signIn(page, '912345202');
  await page.getByTestId('vw_list_footer').click();
  // Typed without the tilde, this must still find Ñuñoa.
  await page.getByTestId('textInput_search_header').fill('nunoa');
  const sheet = page.getByTestId('vw_StoreDropDown_wrapper');
  // Once this store is gone the search has taken effect. The click below also needs exactly one
  // option left, since Playwright refuses an ambiguous locator.
  await sheet.getByText('Almacén del Puerto').waitFor({ state: 'detached' });
  await sheet.getByTestId(/^store_selection_option_/).click();
  await page.getByTestId('vw_storeselection_footer').click();

  await sheet.waitFor({ state: 'detached' });
  expect(await page.getByTestId(/^store_selection_list_item_/).allInnerTexts()).toEqual([
    expect.stringMatching('Bazar'),
  ]);
  await page.screenshot({ path: 'dist/pictures/stores-Chile.png' });
  await next(page).click();
  await mainTabs(page).waitFor();
});
