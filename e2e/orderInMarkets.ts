import { ownLocale } from '@sandbox/world/languages';
import { settleOrder } from '@sandbox/world/orders/pastOrders/settle';
import { translationsIn } from '@sandbox/world/translations/translations';
import type { Locator, Page } from 'playwright-core';

import { type Market, markets } from '@/config/markets';
import { AccountView } from '@/translations/keys/account';

import { addToBasket, openCheckout, shown, withoutSuggestedOrders } from './fillBasket';
import { isInSight } from './landmarks';
import { openSignedIn } from './signIn';
import { fillTestCard } from './testCard';

interface Habits {
  /** Basket and history name their amounts without tax; the checkout adds it. */
  isNet?: true;
  /** A levy on sugar is part of the price, but not of the order's subtotal. */
  leviesSugar?: true;
  asksSurvey?: true;
  paysByCard?: true;
  /** An order is in the history only once it is delivered. */
  listsInvoices?: true;
  /** The calendar's years ahead of the common era. */
  era?: number;
}

const habits: Record<Market, Habits> = {
  Argentina: {},
  Brazil: {},
  Chile: {},
  Colombia: {},
  DominicanRepublic: {},
  Mexico: { paysByCard: true },
  MexicoWholesaler: {},
  NewZealand: {},
  Poland: { isNet: true, leviesSugar: true },
  Portugal: { isNet: true },
  Romania: { listsInvoices: true },
  Russia: { asksSurvey: true },
  Spain: { isNet: true },
  Thailand: { era: 543 },
  Turkey: { isNet: true },
};

/** However the market writes money: a mark before the last two digits is the decimal one. */
async function amountIn(text: Locator) {
  const written = await text.innerText();
  return Number(written.replace(/\D/g, '')) / (/\d[.,]\d\d(?!\d)/.test(written) ? 100 : 1);
}

async function payByCard(page: Page) {
  await page.getByTestId('nameOnCard-input-field').fill('Ana Ríos');
  await fillTestCard(page);
  await shown(page, 'place_order_button').last().click();
}

/** A journey for every third market: three files of them run side by side. */
export function orderInMarkets(first: 0 | 1 | 2) {
  test.each(markets.filter((_, place) => place % 3 === first))(
    'in %s basket, checkout, request and history agree on what an order costs',
    order,
  );
}

async function order(market: Market) {
  const { isNet, leviesSugar, asksSurvey, paysByCard, listsInvoices, era } = habits[market];
  const { page, site } = await openSignedIn({ market, before: withoutSuggestedOrders });
  if (asksSurvey) await page.getByTestId('btn_CloseBtn').click();
  await addToBasket(page, leviesSugar ? 'cola-classic-500' : 'crisps-salt-40', 7);
  await page.getByTestId('BasketTab').click();
  const inBasket = await amountIn(shown(page, 'checkout_button').getByTestId('txt_sub_title'));
  expect(inBasket).toBeGreaterThan(0);

  await openCheckout(page);
  if (era) {
    const thisYear = new Date().getFullYear() + era;
    expect(await shown(page, 'checkout_list').innerText()).toMatch(new RegExp(`/(${thisYear}|${thisYear + 1})`));
  }
  await page.getByTestId('txt_term_condition_subTitle_text').scrollIntoViewIfNeeded();
  const placeOrder = page.getByLabel('btn_placeOrder', { exact: true });
  const totalPrice = await amountIn(placeOrder.getByTestId('txt_sub_title'));
  await placeOrder.click();
  if (paysByCard) await payByCard(page);
  const wayOn = page.getByTestId('go_to_homepage_modal');
  await wayOn.waitFor();
  expect(await isInSight(wayOn)).toBe(true);
  await wayOn.click();

  expect([...site.requests('POST', '*/order'), ...site.requests('POST', 'bff/orders')]).toMatchObject([
    { status: 200, body: [{ totalPrice, ...(isNet && !leviesSugar && { subtotal: inBasket }) }] },
  ]);
  if (!isNet) expect(totalPrice).toBe(inBasket);

  if (listsInvoices) settleOrder(site.world, '4500001', 'delivered');
  const language = ownLocale(market);
  const yourOrders = translationsIn(language, market)[AccountView.your_orders]?.[language];
  await shown(page, 'btn_header_right').click();
  await page.getByTestId(`${yourOrders}_account_menu_row_section`).click();
  expect(await amountIn(page.getByTestId('txt_order_amount').first())).toBe(inBasket);
}
