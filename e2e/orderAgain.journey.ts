/*
 * Fills baskets the quick ways, from suggested orders and from past ones, in markets whose
 * banners, cards and questions differ. The tests press a banner, card or row, answer the dialog
 * that comes up, and compare `basketCount` before and after. Two of them make a service fail
 * through `site.faults` and check what stays on the screen. The helpers at the top pick visible
 * elements, because the same test ids turn up in several places.
 */
import { productId } from '@sandbox/world/catalogue/range';
import type { Page } from 'playwright-core';

import { addToBasket, shown } from './fillBasket';
import { openSignedIn } from './signIn';

const tap = (page: Page, id: string) => shown(page, id).first().click();
/**
 * Drops whatever is not a digit from the tab's text, so a tab without a number counts as 0. It
 * reads once and does not wait for a change, so callers first wait for something that shows the
 * basket has been dealt with.
 */
const basketCount = async (page: Page) =>
  Number((await page.getByTestId('vw_animatable_BasketTab').innerText()).replace(/\D/g, ''));
const basketOpens = (page: Page) => shown(page, 'checkout_button').waitFor();
const popup = (page: Page) => page.getByTestId('suggested_order_popup_container');
const question = (page: Page) => page.getByTestId('clear_already_in_cart_popup');

/**
 * `nth` counts from zero. What the tab holds depends on the market and the service: suggested
 * orders in Spain and Turkey, past orders in Romania, and in Brazil while suggestions fail.
 */
async function openThirdTab(page: Page) {
  await page.getByTestId('OrderTab').click();
  await page
    .getByRole('tab', { name: /^TabMenu_/ })
    .nth(2)
    .click();
}

test('in Spain the banner on Home fills the basket, and asks before it does so again', async () => {
  const { page } = await openSignedIn({ market: 'Spain' });
  await shown(page, 'add-basket-button').waitFor();
  await tap(page, 'add-basket-button');
  await popup(page).waitFor();
  const once = await basketCount(page);
  expect(once).toBeGreaterThan(0);
  await tap(page, 'btn_overlay_modal_close');

  await tap(page, 'add-basket-button');
  await popup(page).waitFor();
  // The second press has only raised the question so far, so the count must not have moved. It may
  // grow once the question is answered below.
  expect(await basketCount(page)).toBe(once);
  await tap(page, 'go_to_basket_button');
  await popup(page).waitFor({ state: 'detached' });
  expect(await basketCount(page)).toBeGreaterThan(once);

  await openThirdTab(page);
  await shown(page, 'suggested_order_flatlist').waitFor();
  await tap(page, 'btn_select');
  await shown(page, 'btn_order_products').first().waitFor();
});

test('in Romania a past order goes into the basket', async () => {
  const { page } = await openSignedIn({ market: 'Romania' });
  await openThirdTab(page);
  await shown(page, 'btn_order_products').first().waitFor();
  await tap(page, 'btn_order_products');
  await shown(page, 'btn_browseProductButton').waitFor();
  await tap(page, 'btn_browseProductButton');
  await tap(page, 'go_to_basket_button');
  await basketOpens(page);
  expect(await basketCount(page)).toBeGreaterThan(0);
});

test('the past orders are filtered and paged, and a page that fails leaves the rows', async () => {
  const { page, site, expectErrors } = await openSignedIn({ market: 'Romania' });
  // Hands back the pending wait, so a test can start listening, then press or scroll, and await
  // the answer last.
  const asked = (query: RegExp) => page.waitForResponse(answer => query.test(answer.url()));
  await openThirdTab(page);
  await tap(page, 'show_filter_button');
  const sheet = page.getByTestId('filterBottomSheet_Wrapper');
  await sheet.getByTestId('accordion_1').click();
  await sheet.getByText(/6 luni|șase luni/).click();
  // The end of the pattern is anchored, so it fits the first page alone: the request for a further
  // page goes on with `&offset=20&loadMore=true`.
  const filtered = asked(/salesHistory\?limit=20&sortBy=desc&from=[\d-]+&till=[\d-]+&enableReturn=false$/);
  await sheet.getByTestId('filterBottomSheet_Footer').click();
  await filtered;
  await shown(page, 'show_filter_button').getByText('1').waitFor();

  expectErrors(/status of 500/);
  // Added after the first page has arrived, so the fault hits the page that scrolling asks for,
  // and the rows already there can be checked afterwards.
  site.faults.push({ path: '*/salesHistory', kind: 'fail', status: 500 });
  const further = asked(/from=.*&offset=20&loadMore=true$/);
  await shown(page, 'order_history_FlatList').evaluate(list => list.scrollBy(0, list.scrollHeight));
  expect((await further).status()).toBe(500);
  await shown(page, 'btn_order_products').first().waitFor();
});

test('Turkey asks before the other category replaces the basket, from a banner and from a card', async () => {
  const { page } = await openSignedIn({ market: 'Turkey' });
  await shown(page, 'add-basket-button').first().waitFor();
  await addToBasket(page, 'crisps-paprika-40', 2);
  await page.getByTestId('HomeTab').click();
  await shown(page, 'add-basket-button').last().click();
  await question(page).waitFor();
  await tap(page, 'go_to_basket_button');
  expect(await page.getByTestId('suggested_order_popup_header_text').innerText()).toMatch(/çecek/);
  await tap(page, 'btn_ContinueShoppingBtn');

  await tap(page, `product_info_add_to_basket_btn${productId('crisps-paprika-40')}`);
  // The button is sought inside the question, because other popups use the same test id. The
  // basket held the banner's order until now; a count of exactly 1 shows that the crisps replaced
  // it and were not added to it.
  await question(page).getByTestId('go_to_basket_button').click();
  await question(page).waitFor({ state: 'detached' });
  expect(await basketCount(page)).toBe(1);
  await openThirdTab(page);
  await shown(page, 'suggested_order_flatlist').waitFor();
});

test("Mexico's express card fills the basket and shows it in the sheet; so does the choice of another category", async () => {
  const { page } = await openSignedIn({ market: 'Mexico' });
  await shown(page, 'express-order-countdown').scrollIntoViewIfNeeded();
  await tap(page, 'express-order-button-1');
  await shown(page, 'home-banner-total-quantity-banner').waitFor();
  await shown(page, 'home-banner-list-footer-add-product-button').last().click();
  await shown(page, 'vw_flatlist_product_catalogue').waitFor();

  await page.getByTestId('OrderTab').click();
  await tap(page, 'vw_category_card_container_2');
  await tap(page, 'go_to_basket_button');
  expect(await shown(page, 'home-banner-title-text').innerText()).toMatch(/dulces/i);
  await shown(page, 'home-banner-list-footer-goto-basket-button').last().click();
  await basketOpens(page);
});

test("Chile's banner lets the store pick a category", async () => {
  const { page } = await openSignedIn({ market: 'Chile' });
  await tap(page, 'add-basket-button');
  await tap(page, 'vw_category_card_container_2');
  await shown(page, 'home-banner-total-quantity-banner').waitFor();
  expect(await basketCount(page)).toBeGreaterThan(0);
});

test('while the suggested-order service fails Home has no banner, and the third tab lists past orders', async () => {
  const { page, site, expectErrors } = await openSignedIn({
    market: 'Brazil',
    // Home asks for suggestions as soon as it opens, so the fault must be there before the start.
    // Expecting the error afterwards is early enough, since `closeApps` judges the collected
    // problems at the end.
    before: start => {
      start.site.faults.push({ path: '*/suggestedorder', kind: 'fail', status: 500 });
    },
  });
  expectErrors(/status of 500/);
  // Its room has gone, too.
  expect(await page.getByTestId('vw_suggested_sku_main_container').count()).toBe(0);
  await openThirdTab(page);
  await shown(page, 'btn_order_products').first().waitFor();

  // The service works again, and going back to Home must bring the banner without a restart.
  site.faults = [];
  await page.getByTestId('HomeTab').click();
  await shown(page, 'vw_suggested_sku_main_container').waitFor();
});
