/*
 * Places orders in three markets and compares what the page confirms with what the site holds: its
 * orders, its payments and the requests it received. Each journey signs in, fills the basket,
 * opens the checkout and presses the order button, often a second time after a refusal, a lost
 * answer or a restart. The order of steps matters: a fault is set just before the press that it
 * should meet and removed before the next one, because `site` keeps its state throughout a
 * journey.
 */
import type { Site } from '@sandbox/serving/site';
import type { Page } from 'playwright-core';

import { addToBasket, openCheckout, shown, withoutSuggestedOrders } from './fillBasket';
import { closeError } from './landmarks';
import { openApp, restartBeforeAnswer } from './openApp';
import { signIn } from './signIn';
import { fillTestCard } from './testCard';

const confirmation = (page: Page) => page.getByTestId('confirm_order_modal_thank_you_text').waitFor();
const placeOrder = (page: Page) => shown(page, 'place_order_button').last().click();
/**
 * This reads the texts without waiting for them, so call it after `confirmation`.
 */
const steps = (page: Page) => page.getByTestId('step_description_text').allInnerTexts();
/**
 * All stores' orders in one list, built anew at each call, so a list taken before an order does
 * not show it.
 */
const ordersOf = (site: Site) => [...site.world.orders.values()].flat();

async function scrollToEnd(page: Page) {
  await shown(page, /^checkout_(split_)?list$/).evaluate(list => {
    // More than the list can scroll; the browser stops at the end.
    list.scrollTop = list.scrollHeight;
  });
  await page.getByTestId('txt_term_condition_subTitle_text').scrollIntoViewIfNeeded();
}

/** Where the list stands with its button in view, once it has stopped growing and the app has heard of its last move. */
async function restingPlace(page: Page) {
  const measure = () => shown(page, 'checkout_list').evaluate(list => [list.scrollTop, list.scrollHeight] as const);
  for (;;) {
    // A trial click scrolls the button into view and waits until it could be pressed, but does not
    // press it. It runs in each round, because a list that has grown may have pushed the button
    // away.
    await shown(page, 'place_order_button').last().click({ trial: true });
    const [top, height] = await measure();
    await page.waitForTimeout(500);
    const [laterTop, laterHeight] = await measure();
    // Both numbers count: a list that goes from [900, 1500] to [900, 1700] has kept its place but
    // still grows, so another round follows. Once two readings half a second apart agree, the
    // offset is returned.
    if (top === laterTop && height === laterHeight) return top;
  }
}

async function payOnCredit(page: Page) {
  await page.getByTestId('touchable_selection_card_containerpayment_method_selector').click();
  await page
    .getByTestId(/product_summary_radio_button1$/)
    .first()
    .click();
  // Without `exact` a label that merely contains this text would match as well.
  await page.getByLabel('vw_confirm_payment_method_btn', { exact: true }).click();
}

test('in Poland an order on credit goes with its note, and a second one follows after a refusal', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  await addToBasket(page, 'crisps-paprika-40', 6);
  await openCheckout(page);
  await payOnCredit(page);
  await page.getByTestId('txt_on_input_field_name').fill(' Od podwórka ');
  await scrollToEnd(page);
  // The session has run out: the order is refused, and credit stays chosen.
  expectErrors(/status of 401/);
  site.world.identity.sessions = [];
  await placeOrder(page);
  await closeError(page);
  // It is confirmed although its own answer never comes.
  expectErrors(/ERR_INCOMPLETE_CHUNKED_ENCODING/);
  site.faults = [{ method: 'POST', path: 'bff/orders', kind: 'lost' }];
  await placeOrder(page);
  // The confirmation has to come even if the user tries to leave right after the press.
  await page.keyboard.press('Escape');
  await confirmation(page);
  site.faults = [];
  // The array must match in length, too: one request for each press, and none sent again by
  // itself. The note was typed as " Od podwórka " and arrives without its outer spaces. The lost
  // order has status 200 here because the site did accept it; only the page never got the answer.
  expect(site.requests('POST', 'bff/orders')).toMatchObject([
    { status: 401 },
    { status: 200, body: [{ paymentType: '', customerRemarksText: 'Od podwórka' }] },
  ]);
  // The 30 shows that credit outlived the refusal; an order without credit lacks it, as a later
  // journey checks.
  expect((await steps(page))[1]).toContain('30');

  await page.getByTestId('go_to_homepage_modal').click();
  await page.getByRole('tab', { name: 'HomeTab', selected: true }).waitFor();
  await page.getByTestId('BasketTab').click();
  await shown(page, 'basket_view_empty_result').waitFor();

  await addToBasket(page, 'crisps-salt-40', 5);
  await openCheckout(page);
  expectErrors(/status of 500/);
  site.faults.push({ method: 'POST', path: 'bff/orders', kind: 'fail', status: 500 });
  await placeOrder(page);
  await closeError(page);
  // The list was emptied after the first order, so this removes just the failure that was pushed
  // above.
  site.faults.pop();
  await placeOrder(page);
  await confirmation(page);
  // Four presses make two orders: the ones answered with 401 and 500 leave nothing behind, while
  // the one whose answer was lost counts.
  expect(ordersOf(site).map(({ itemCount }) => itemCount)).toEqual([8, 5]);
  // The path means the field in the body's first entry. The first order's note must not travel on
  // to the second.
  expect(site.requests('POST', 'bff/orders').at(-1)?.body).not.toHaveProperty('0.customerRemarksText');
});

test('in Spain a split basket becomes two orders, and keeps the part that was not created', async () => {
  const { page, site } = await openApp({ market: 'Spain' });
  await signIn(page, '612345101');
  await addToBasket(page, 'crisps-salt-40', 4);
  await addToBasket(page, 'cola-classic-500', 5);
  await openCheckout(page);

  // A checkout that waits on its tab goes when the basket changes.
  await addToBasket(page, 'crisps-cheese-40', 1);
  await openCheckout(page);
  // The site will create the first part of the next split order and lose the other, so the snacks
  // are ordered and the cola is not.
  site.world.ordering.losesNextSecondPart = true;
  await scrollToEnd(page);
  await placeOrder(page);
  await closeError(page);
  // The exact list matters: the cola is still there, and the snacks that were ordered have left
  // the basket.
  expect(await shown(page, /^vw_basket_product_left_detail_title_/).allInnerTexts()).toEqual([
    expect.stringContaining('Cola'),
  ]);

  // With snacks beside the cola that was kept, the basket is split once more, and this time both
  // parts go through.
  await addToBasket(page, 'crisps-salt-40', 4);
  await openCheckout(page);
  await scrollToEnd(page);
  await placeOrder(page);
  await confirmation(page);
  // A dot does not match a line break, so "Bebidas" has to open the line right after the one with
  // "Snacks".
  expect((await steps(page))[0]).toMatch(/^Snacks.*\nBebidas/);
  // The first snack order stems from the attempt that lost its second part; the other two come
  // from the repeated one.
  expect(ordersOf(site).map(({ categoryType }) => categoryType)).toEqual([['SNACK'], ['SNACK'], ['BEVERAGE']]);
  await page.getByTestId('btn_modal_close').click();
  await shown(page, 'basket_view_empty_result').waitFor();
});

test('in Mexico a declined card orders nothing, a good one pays, and is saved for the next time', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Mexico', before: withoutSuggestedOrders });
  const form = page.frameLocator('[data-testid="webView_payment_gateway"] iframe');
  const name = page.getByTestId('nameOnCard-input-field');
  await signIn(page, '5512345101');
  await addToBasket(page, 'crisps-paprika-40', 6);
  await openCheckout(page);
  await scrollToEnd(page);
  // Measured before the press, since the way back from the payment has to end at this very offset.
  const place = await restingPlace(page);
  await placeOrder(page);
  // At 0 the comparison below would prove nothing, because a list that starts afresh stands there
  // as well.
  expect(place).toBeGreaterThan(0);
  await name.waitFor();
  await page.getByTestId('vw_checkout_view_container').getByTestId('btn_header_left').click();
  await page.waitForFunction(top => document.querySelector('[data-testid="checkout_list"]')?.scrollTop === top, place);
  await placeOrder(page);

  expectErrors(/status of 402/);
  // Quotes, an apostrophe and a backslash are what a text loses or breaks on when it is put into a
  // script or JSON unescaped. The same name is expected back, unchanged, with the saved card.
  await name.fill('Ana "la Güera" O\'Neil \\');
  await form.getByText('4000 0000 0000 9995').click();
  await placeOrder(page);
  await page.getByText('no tiene saldo suficiente').waitFor();
  await page.getByTestId('vw_clear_all_no_stripe_webview_failure').click();
  await fillTestCard(page);
  await placeOrder(page);
  await confirmation(page);

  const [order, ...others] = ordersOf(site);
  // The declined attempt must not have left an order of its own.
  expect(others).toEqual([]);
  // One authorisation in all, over the order's total and tied to its id; a second entry would fail
  // the match by length alone.
  expect(site.world.payments.authorisations).toMatchObject([{ amount: order?.totalPrice, orderId: order?.id }]);
  expect(site.requests('POST', 'payments/payments/checkout')[0]?.headers.requesttraceid).toMatch(/^[\w-]{36}$/);
  // Mexico reports nothing about suggested orders.
  expect(JSON.stringify(site.requests('POST', 'write-back/*'))).not.toContain('createRecommendation');

  await page.getByTestId('go_to_homepage_modal').click();
  await addToBasket(page, 'crisps-paprika-40', 6);
  await openCheckout(page);
  const { savedCards } = site.world.payments;
  // The spreads are read before anything is pushed, so one saved card becomes four. That makes the
  // list of cards long enough to outgrow a small box.
  savedCards.push(...savedCards, ...savedCards, ...savedCards);
  await placeOrder(page);
  await form.getByText('VISA •••• 4242').first().waitFor();
  await page.locator('input[readonly][value^="Ana"]').waitFor();
  expect(await name.inputValue()).toBe('Ana "la Güera" O\'Neil \\');

  // A phone does not scroll what lies below the page's box.
  await form.locator('#saved label').last().click();
  await form.locator('html').evaluate(
    root =>
      new Promise<void>(resolve => {
        // Looks again at each frame until the box holds its whole content: 480 in a box of 300
        // goes on, 480 in 480 resolves.
        const look = () => (root.scrollHeight > root.clientHeight ? requestAnimationFrame(look) : resolve());
        look();
      }),
  );
});

test('an order that arrived without an answer stays as it was first placed, whatever is chosen then', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  await addToBasket(page, 'crisps-paprika-40', 6);
  await openCheckout(page);
  await page.getByTestId('txt_on_input_field_name').fill('Od podwórka');
  await scrollToEnd(page);
  expectErrors(/ERR_INCOMPLETE_CHUNKED_ENCODING/, /status of 500/);
  // Two faults are needed. With the first alone the app can still confirm the order, as the Polish
  // journey above shows; with the lookup failing too, it has to report an error although the order
  // exists.
  site.faults = [
    { method: 'POST', path: 'bff/orders', kind: 'lost' },
    { method: 'GET', path: 'main-v2/order', kind: 'fail', status: 500 },
  ];
  await placeOrder(page);
  await closeError(page);

  site.faults = [];
  // Credit and a new note are chosen for an order that the site already has, so neither may take
  // effect.
  await payOnCredit(page);
  await page.getByTestId('txt_on_input_field_name').fill('Od frontu');
  await placeOrder(page);
  await confirmation(page);
  await page.getByTestId('confirm_order_modal_first_chosen_text').waitFor();
  // No 30 here: the order is shown with its first way of payment, not with the credit chosen
  // since.
  expect((await steps(page))[1]).not.toContain('30');
  expect(ordersOf(site)).toHaveLength(1);
});

test('an order that arrives while the app ends is neither sent nor paid again', async () => {
  const { page, site } = await openApp({ market: 'Mexico', before: withoutSuggestedOrders });
  const form = page.frameLocator('[data-testid="webView_payment_gateway"] iframe');
  await signIn(page, '5512345101');
  await addToBasket(page, 'crisps-paprika-40', 6);
  await openCheckout(page);
  await placeOrder(page);
  await page.getByTestId('nameOnCard-input-field').fill('Ana Ríos');
  await fillTestCard(page);
  // The press is handed over as a function, not yet begun, so that the restart can be tied to the
  // request it causes.
  await restartBeforeAnswer(page, /\/orders?$/, () => placeOrder(page));

  // The basket is still filled after the restart, as the app never learned that its order arrived.
  await openCheckout(page);
  await placeOrder(page);
  await form.getByText('VISA •••• 4242').waitFor();
  await placeOrder(page);
  await confirmation(page);
  // Two rounds through the payment, yet one order and one authorisation. Compared as a pair, a
  // failure shows both numbers at once.
  expect([ordersOf(site).length, site.world.payments.authorisations.length]).toEqual([1, 1]);
  await page.getByTestId('btn_modal_close').click();
  await shown(page, 'basket_view_empty_result').waitFor();
});
