/*
 * Fills baskets in three markets and takes them towards the checkout, past the rules that hold an
 * order back. Spain covers the minimums, gifts and a suggestion, Turkey the deductions for racks
 * and returns, and Portugal failing requests and a second order. The small helpers read the page
 * as it is at that moment, so each test compares totals before and after a step. A checkout counts
 * as open once its button has left the page.
 */
import { productId } from '@sandbox/world/catalogue/range';
import { deliveryDay } from '@sandbox/world/orders/deliveries';
import type { Page } from 'playwright-core';

import { addToBasket, shown } from './fillBasket';
import { closeError } from './landmarks';
import { openApp } from './openApp';
import { openSignedIn, signIn } from './signIn';

const checkOut = (page: Page) => shown(page, 'checkout_button').click();
const checkoutOpens = (page: Page) => shown(page, 'checkout_button').waitFor({ state: 'detached' });
const alertOf = (page: Page) => page.getByTestId('txt_alert_title').innerText();
const quantityOf = (page: Page, key: string) =>
  shown(page, `vw_product_add_to_basket_${productId(key)}`)
    .getByRole('textbox')
    .first();

/**
 * Keeps the digits alone, so an amount with two decimals is read in hundredths: "1.234,50" becomes
 * 123450. Totals can then be subtracted and compared as whole numbers.
 */
async function totalOf(page: Page) {
  const written = await shown(page, 'checkout_button').getByTestId('txt_sub_title').innerText();
  return Number(written.replace(/\D/g, ''));
}

test('in Spain a basket grows past its minimum and takes its gifts and the suggestion along', async () => {
  const { page } = await openApp({ market: 'Spain' });
  await signIn(page, '612345101');
  await addToBasket(page, 'crisps-salt-40', 1);
  await page.getByTestId('BasketTab').click();
  await checkOut(page);
  expect(await alertOf(page)).toMatch(/^Tu pedido debe ser de al menos 25,00/);
  await page.getByTestId('btn_AddProductBtn').click();
  await page.getByRole('tab', { name: 'OrderTab', selected: true }).waitFor();

  await addToBasket(page, 'cola-classic-1000', 4);
  await page.getByTestId('BasketTab').click();
  await shown(page, 'freebies_choose_action_button').click();
  await page.getByTestId(`add_to_basket_btn_${productId('can-lemon-330')}`).click();
  await page.getByTestId('btn_freeProducts_drawer_confirmButton').click();
  await checkOut(page);
  // The cola has lifted the basket over its general minimum but doesn't count as a snack, so the
  // snacks' own minimum still stands in the way. Three bags in place of one meet it.
  expect(await alertOf(page)).toMatch(/^Tu pedido de snacks debe ser de al menos 25,00/);
  await page.getByTestId('btn_overlay_modal_close').click();

  await quantityOf(page, 'crisps-salt-40').fill('3');
  await checkOut(page);
  // The first suggestion is sold out.
  expect(await page.getByTestId('txt_product_left_detail_title').innerText()).toContain('Picante');
  await page.getByTestId('btn_GoToBasket').click();
  await checkoutOpens(page);

  // After a reload nothing is left in the page's memory, so the suggested product and the gift
  // have to come from what was stored.
  await page.reload();
  await page.getByTestId('BasketTab').click();
  expect(await quantityOf(page, 'crisps-chili-130').inputValue()).toBe('1');
  await shown(page, `freebiesText_${productId('can-lemon-330')}`).waitFor();
});

test('in Turkey racks and returns lower the total, and each is cleared by itself', async () => {
  const { page } = await openSignedIn({ market: 'Turkey' });
  await addToBasket(page, 'crisps-salt-40', 4);
  await page.getByTestId('BasketTab').click();
  const full = await totalOf(page);

  await shown(page, 'yd_add_rack_to_deposit').first().click();
  await page.getByTestId('deposit_info_add_to_basket_btndeposit_9001').click();
  await page.getByTestId('btn_back_to_basket').click();
  const withRack = await totalOf(page);
  expect(withRack).toBe(full - 9000);

  await shown(page, 'yd_add_rack_to_deposit').last().click();
  const returnable = shown(page, 'vw_flatlist_product_return_catalogue');
  await returnable
    .getByTestId(/^product_info_add_to_basket_btn/)
    .first()
    .click();
  await page.getByTestId('BasketTab').click();
  const returned = withRack - (await totalOf(page));
  expect(returned).toBeGreaterThan(0);

  // The second clear button removes the rack first; the returns then move up to its place, so the
  // same index serves twice. With a full total of 50000, a rack of 9000 and returns of 2000, the
  // totals are 48000 and then 50000.
  for (const left of [full - returned, full]) {
    await shown(page, 'clear_basket').nth(1).click();
    await page.getByTestId('vw_clear_all_yes_basket_view').click();
    expect(await totalOf(page)).toBe(left);
  }
});

test('in Portugal a second order has no minimum, and failing back ends leave the basket usable', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Portugal' });
  const { phone = '', contact = [] } = site.world.users[0]?.customer ?? {};
  expectErrors(/status of (500|401)/);
  await signIn(page, phone);
  await addToBasket(page, 'crisps-salt-40', 1);
  site.faults.push({ path: '*/suggested-sku', kind: 'fail', status: 500 });
  await page.getByTestId('BasketTab').click();
  const total = await totalOf(page);
  await checkOut(page);
  expect(await alertOf(page)).toContain('24,00');
  await page.getByTestId('btn_overlay_modal_close').click();

  const refusals = [{ status: 500 }, { status: 401, body: { errorCode: '120' } }];
  for (const refusal of refusals) {
    site.faults.push({ path: '*/order/delivery-data', kind: 'fail', ...refusal });
    await checkOut(page);
    await closeError(page);
    expect(await totalOf(page)).toBe(total);
    // Takes off the refusal that this turn added. The fault for the suggestions was pushed earlier
    // and stays to the end, so the last checkout has to open without them.
    site.faults.pop();
  }
  // The basket is still the one that fell short of 24,00. What lifts the minimum is this order,
  // which the store already has for the first delivery round.
  site.world.orders.set(contact[0]?.storeId ?? '', [
    { id: '1', deliveryDate: deliveryDay(site.world.deliveryRounds[0]) },
  ]);
  // The session has ended early.
  site.world.identity.sessions = [];
  // No session is left on the site, so the checkout can open only if the app gets over the refusal
  // without sending the user away.
  await checkOut(page);
  await checkoutOpens(page);
});
