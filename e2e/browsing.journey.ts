/*
 * Follows a user through the order tab in four markets, from a brand or category to the number on
 * the basket's badge. The helpers find a product's card by its key, and each test begins with
 * `startOrder`. The markets differ in when they question a change of category: Mexico asks as soon
 * as the other category is opened, Chile when its first product is added, while the Turkish store
 * swaps by a button in the list's header.
 */
import { productId } from '@sandbox/world/catalogue/range';
import type { Page } from 'playwright-core';

import type { Market } from '@/config/markets';

import { badge, shown, withoutSuggestedOrders } from './fillBasket';
import { openSignedIn, signIn } from './signIn';

/**
 * Playwright refuses to click a locator with several matches, so the first visible one is taken.
 */
const seen = (page: Page, testID: string | RegExp) => shown(page, testID).first();
const card = (page: Page, key: string) => seen(page, `vw_product_info_container_${productId(key)}`);
const add = (page: Page, key: string) =>
  card(page, key)
    .getByTestId(/add_to_basket_btn/)
    .click();
const openOrderTab = (page: Page) => page.getByRole('tab', { name: 'OrderTab' }).click();

/**
 * Suggested orders are switched off before the app opens, so the badge counts what the test itself
 * adds.
 */
async function startOrder(market: Market) {
  const { page } = await openSignedIn({ market, before: withoutSuggestedOrders });
  await openOrderTab(page);
  return page;
}

test('in Spain from a brand through the filter to the badge of the basket', async () => {
  const page = await startOrder('Spain');
  await seen(page, 'pressable_brand_card_bbv_brandCard_104').click();
  await seen(page, 'show_filter_button').click();
  await page.getByTestId('vw_accordion_container').last().click();
  await seen(page, 'checkbox_btn_Formato mediano').click();
  await page.getByText('Mostrar 4 productos').click();
  // Shows that the filter has taken effect; before that the add below could meet a list that is
  // still changing.
  await card(page, 'nuts-salted-60').waitFor({ state: 'hidden' });

  // Sold in fours, six at least.
  await add(page, 'nuts-cashew-180');
  // The first multiple of 4 that reaches 6 is 8. A plus then adds a whole four, which makes 12.
  await badge(page, 8);
  await card(page, 'nuts-cashew-180').getByTestId('circle_btn_product_info_increase_product_quantity').click();
  await badge(page, 12);
});

test('a mixed Turkish store chooses beverages, swaps to snacks, and is asked again after signing out', async () => {
  const page = await startOrder('Turkey');
  await seen(page, 'btn_category_selection_card_beverages').click();
  await card(page, 'cola-classic-500').waitFor();
  await seen(page, 'vw_list_header_component').getByTestId('svg_reward_button_atom').click();
  await card(page, 'crisps-paprika-40').waitFor();
  // `count` answers at once instead of waiting, so the snack's card has to be awaited first; until
  // then the cola could still be there.
  expect(await card(page, 'cola-classic-500').count()).toBe(0);

  await page.getByRole('tab', { name: 'HomeTab' }).click();
  await seen(page, 'btn_header_right').click();
  await page.getByText('Çıkış yap', { exact: true }).click();
  await page.getByText('Evet', { exact: true }).click();
  await signIn(page, { mobile: '5321234101', remembered: '5321234101' });
  await openOrderTab(page);
  await seen(page, 'btn_category_selection_card_beverages').waitFor();
});

test('Mexico asks before another category empties the basket', async () => {
  const page = await startOrder('Mexico');
  await seen(page, 'vw_category_card_container_1').click();
  await add(page, 'crisps-paprika-40');
  await badge(page, 1);
  await openOrderTab(page);
  await seen(page, 'vw_category_card_container_1').getByText('1', { exact: true }).waitFor();

  await seen(page, 'vw_category_card_container_2').click();
  // Declining keeps the basket, so the badge stays at 1, and the same question comes again at the
  // next try.
  await seen(page, 'btn_ContinueShoppingBtn').click();
  await badge(page, 1);
  await seen(page, 'vw_category_card_container_2').click();
  // Agrees to the change: the other category's products follow, and the crisps are gone from the
  // basket.
  await seen(page, 'go_to_basket_button').click();
  await card(page, 'biscuits-chocolate-75').waitFor();
  // An empty basket is recognised by the missing 1 on the tab. This too is read at once, after the
  // new category has been awaited.
  expect(await page.getByTestId('vw_animatable_BasketTab').getByText('1').count()).toBe(0);
});

test('Chile asks at the add, and offers no filter that is sold out', async () => {
  const page = await startOrder('Chile');
  await seen(page, 'vw_category_card_container_1').click();
  await add(page, 'crisps-paprika-40');
  await add(page, 'crisps-paprika-130');
  await badge(page, 2);
  await seen(page, 'show_filter_button').click();
  await page.getByTestId('vw_accordion_container').last().click();
  await seen(page, 'checkbox_btn_280 g').click();
  await seen(page, 'checkbox_btn_40 g').click();
  await page.getByText('Mostrar 6 productos').waitFor();
  await seen(page, 'btn_filter_modal_close').click();

  await openOrderTab(page);
  await seen(page, 'vw_category_card_container_2').click();
  await add(page, 'cola-classic-500');
  await seen(page, 'add_to_basket_button').click();
  // The badge falls from 2 to 1: agreeing removed both bags of crisps and then added the cola,
  // which would otherwise have made 3.
  await badge(page, 1);
  await card(page, 'cola-classic-500').getByTestId('vw_text_input_increment_counter_card').waitFor();
});
