/*
 * Follows orders through the account's history: a new one until it is delivered, a long filtered
 * list to its last page, and an invoice to the saved file. `openHistory` leads there and returns
 * once a row is shown, so the tests can read the list at once. Where timing matters, they check
 * the requests the back end got as well as the screen.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';

import { addToBasket, openCheckout, shown } from './fillBasket';
import { openSignedIn } from './signIn';

async function openHistory(page: Page, row: string) {
  await shown(page, 'btn_header_right').click();
  await page.getByTestId(`${row}_account_menu_row_section`).click();
  await page.getByTestId('vw_order_products').first().waitFor();
}

test('a placed order is at the top and, once delivered, opens from the delivered tab', async () => {
  const { page } = await openSignedIn({ market: 'Argentina' });
  await addToBasket(page, 'crisps-salt-40', 12);
  await openCheckout(page);
  await page.getByLabel('place_order_button', { exact: true }).click();
  await page.getByTestId('go_to_homepage_modal').click();
  await openHistory(page, 'Tus pedidos');
  const today = new Date().toLocaleDateString('en-GB');
  // Rows are told apart by their date, written as 31/12/2025. Playwright refuses to act on several
  // matches, so the placed order has to be the only row of today.
  const newest = () => page.getByTestId('vw_order_products').filter({ hasText: today });
  await newest().getByText('En curso').waitFor();

  const bench = await page.context().newPage();
  await bench.goto(`${new URL(page.url()).origin}/?market=Argentina`);
  await bench.locator('#orders li', { hasText: '4500001' }).getByText('Deliver', { exact: true }).click();
  await bench.locator('#orders li', { hasText: '4500001' }).getByText('Delivered').waitFor();
  await bench.close();

  await page.getByTestId('delivered_orders_tab').click();
  // The old row must go first, or the amount could be read from the list that is being left.
  await newest().getByText('En curso').waitFor({ state: 'hidden' });
  const amount = await newest().getByTestId('txt_order_amount').textContent();
  await newest().getByTestId('btn_order_products').click();
  expect(await page.getByTestId('txt_order_price').textContent()).toBe(amount);
  await page
    .getByTestId(/^txt_qty/)
    .getByText('12')
    .waitFor();
});

test('a filtered list is paged to its end past a page that fails, and the chart grows', async () => {
  const { page, site, expectErrors } = await openSignedIn({ market: 'Mexico' });
  await openHistory(page, 'Tus pedidos');
  await page.locator('[data-testid="chart_bars"][d*="a8 8"]').waitFor();
  // A narrow phone shows the amounts from their first digit on.
  await page.setViewportSize({ width: 308, height: 844 });
  // While the chart is missing, `Number(undefined)` gives NaN, which is not above 0, so the wait
  // simply goes on.
  await page.waitForFunction(
    () => Number(document.querySelector('[data-testid=vw_weekly_chart] svg')?.getBoundingClientRect().left) > 0,
  );
  await page.setViewportSize({ width: 390, height: 844 });

  await page.getByTestId('show_filter_button').click();
  await page
    .getByTestId(/^checkbox_btn_/)
    .first()
    .click();
  await page.getByText('Mostrar resultados').click();
  await page
    .getByTestId(/^product_display_count_price/)
    .getByText('37')
    .waitFor();

  const list = page.getByTestId('order_history_FlatList');
  const oldest = new Date(Date.now() - 211 * 86_400_000).toLocaleDateString('en-GB');
  // Lists the offsets asked for in this order type, in sequence; a request without one counts as
  // '0', and other order types drop out.
  const offsets = () =>
    site.requests('GET', '*/order').flatMap(({ query }) => (query.orderType === 'ZOR' ? (query.offset ?? '0') : []));
  // Gives up quietly after 40 turns, so the callers check the outcome themselves.
  async function scrollUntil(isThere: () => boolean | Promise<boolean>) {
    for (let turns = 0; turns < 40 && !(await isThere()); turns += 1) {
      await list.evaluate(element => element.scrollBy(0, element.scrollHeight));
      await page.waitForTimeout(200);
    }
  }

  expectErrors(/status of 500/);
  site.faults.push({ path: '*/order', kind: 'fail', status: 500 });
  await scrollUntil(() => offsets().length > 1);
  await page.waitForTimeout(600);
  site.faults.pop();
  // Moving up a little lets the next scroll reach the end anew and ask again. The 37 orders fit in
  // two pages of 20, so the offsets are '0', then '20' for the page that failed, and '20' once
  // more for its repetition.
  await list.evaluate(element => element.scrollBy(0, -300));
  await page.waitForTimeout(200);
  await scrollUntil(() => list.getByText(oldest).isVisible());
  await list.getByText(oldest).waitFor();
  expect(offsets()).toEqual(['0', '20', '20']);
});

test("New Zealand's invoice arrives as a PDF", async () => {
  const { page } = await openSignedIn({ market: 'NewZealand' });
  await openHistory(page, 'Your orders');
  await page.getByTestId('btn_download_product_invoice').first().click();
  const arriving = page.waitForEvent('download');
  await page.getByTestId('vw_clear_all_yes_invoice_download_success_modal').click();
  const file = await arriving;
  expect(file.suggestedFilename()).toMatch(/^3101097_\d+\.pdf$/);
  expect(await readFile(await file.path(), 'utf8')).toMatch(/^%PDF.*Invoice for order 3101097/s);
  await page.getByText('Your invoice has been saved').waitFor();
});
