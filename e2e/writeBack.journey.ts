/*
 * Follows the reports that the app sends to the write-back service once an order is placed. The
 * tests order through the screens, then poll the sandbox's `reports` until something has arrived,
 * because sending goes on after the thank-you text. They cover a service that is down, a second
 * tab and a suggested order.
 */
import type { Page } from 'playwright-core';

import { addToBasket, openCheckout, shown } from './fillBasket';
import { mainTabs } from './landmarks';
import { openApp } from './openApp';
import { openSignedIn, signIn } from './signIn';

async function placeOrder(page: Page) {
  await openCheckout(page);
  await shown(page, 'checkout_list').evaluate(list => list.scrollTo(0, list.scrollHeight));
  await shown(page, 'place_order_button').last().click();
  await page.getByTestId('confirm_order_modal_thank_you_text').waitFor();
}

async function order(page: Page, quantity: number) {
  await addToBasket(page, 'crisps-paprika-40', quantity);
  await placeOrder(page);
}

test('a report outlasts a service that is down and a restart, and arrives once', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  expectErrors(/status of 503/);
  site.faults = [{ path: 'write-back/*', kind: 'fail', status: 503 }];
  await signIn(page, '501234101');
  await order(page, 6);
  // A second request shows that the report was kept after the first 503 and tried again.
  while (site.requests('POST', 'write-back/*').length < 2) await page.waitForTimeout(100);

  await page.reload();
  // Lifted only after the reload, so the page from before it can not have delivered the report.
  site.faults = [];
  const { reports } = site.world.writeBack;
  while (reports.size === 0) await page.waitForTimeout(100);
  // Time for a second copy to arrive, which would show below as another report or as a repeat.
  await page.waitForTimeout(4500);
  const [placed] = [...site.world.orders.values()].flat();
  expect([...reports.values()]).toMatchObject([
    { repeats: 0, report: { traits: { actions: [{ id: String(placed?.id), actionName: 'add', qty: '6' }] } } },
  ]);
});

test('a second tab, which has no queue, still orders and reports', async () => {
  const { page: first, site } = await openApp({ market: 'Poland' });
  await signIn(first, '501234101');
  await mainTabs(first).waitFor();
  await first.waitForTimeout(2000);
  // Pages of one context share their storage, so this tab needs no sign-in of its own.
  const page = await first.context().newPage();
  await page.goto(first.url());
  await order(page, 6);
  while (site.world.writeBack.reports.size === 0) await page.waitForTimeout(100);
});

test('a suggested order that is bought is known to a catalogue that arrives priced', async () => {
  const { page, site } = await openSignedIn({ market: 'DominicanRepublic' });
  await shown(page, 'add-basket-button').first().click();
  await page.getByTestId('go_to_basket_button').click();
  await placeOrder(page);
  const { reports } = site.world.writeBack;
  while (reports.size === 0) await page.waitForTimeout(100);
  const names = [...reports.values()].flatMap(({ report }) =>
    report.traits.actions.map(({ actionName }) => actionName),
  );
  expect(names).toContain('purchase1');
  expect(names).not.toContain('unauthorized');
});
