/*
 * Plays what reaches a store as news: the bell's list with its filter, search and settings, and
 * messages and links that arrive while the app is open. Tests get an app with back ends of its
 * own, so they may change `site.world` or `site.faults` freely. A push built by `messageOf` shows
 * up in the dialog that `popup` finds, and `leadOn` follows it. The later tests bring the app into
 * a state first, then send the news and check what became of that state.
 */
import type { Page } from 'playwright-core';

import { addToBasket, badge, shown } from './fillBasket';
import { atLeisure, follow, openApp } from './openApp';
import { openSignedIn, signIn } from './signIn';

const messageOf = (type: string) => ({ title: 'News for you', alert: '', extras: { type, messageId: '3' } });
/**
 * A message can lie over an open notification, so the last dialog in the document is taken. The
 * locator is looked up anew at each use: once one dialog closes, it stands for the next.
 */
const popup = (page: Page) => shown(page, 'notification_modal').last();
const leadOn = (page: Page) => popup(page).getByTestId('notification_modal_try_again').click();

test('the bell leads to the unread ones, and one that is opened counts as read once the back end knows', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  const bell = page.getByTestId('btn_header_bell_right');
  await bell.getByText('9').click();
  await page.getByTestId('show_filter_button').click();
  await page
    .getByTestId(/^product_summary_radio_button/)
    .last()
    .click();
  await page.getByTestId('filterBottomSheet_Footer').click();
  const count = page.getByTestId(/^product_display_count_priceorganisms_notification/);
  await count.getByText('9').waitFor();

  expectErrors(/status of 500/);
  site.faults = [{ path: '*/processRead', kind: 'fail', status: 500 }];
  // The first round meets the 500, so the count must stay at 9 although the notification was
  // opened. The faults are cleared at its end, the second round gets through, and the count falls
  // to 8.
  for (const left of ['9', '8']) {
    // Listening starts before the press, or a quick answer could be missed.
    const answer = page.waitForResponse(response => /processRead/.test(response.url()));
    await page.getByTestId('pressable_notification_card_3').click();
    await answer;
    await page.getByTestId('notification_modal').getByTestId('btn_modal_close').click();
    await page.getByTestId('notification_modal').waitFor({ state: 'detached' });
    await count.getByText(left).waitFor();
    site.faults = [];
  }
  await page.getByTestId('btn_header_left').last().click();
  await bell.getByText('8').waitFor();
});

test('the search finds words with and without their accents, and remembers the last one', async () => {
  const { page } = await openApp({ market: 'Spain' });
  await signIn(page, '612345101');
  await page.getByTestId('btn_header_bell_right').click();
  const search = page.getByTestId('vw_notificationList_container').getByTestId('btn_header_Search_right');
  const results = page.getByTestId('vw_searched_product');
  await search.click();
  // One phrase lacks the accent of "promoción", the other has one too many for "canceló". The
  // order counts: the last phrase is the one looked for among the recent searches below.
  for (const phrase of ['PROMOCION', 'cancéló']) {
    await page.getByTestId('textInput_search_header').fill(phrase);
    await results
      .getByText(phrase === 'PROMOCION' ? 'Nueva promoción' : 'Tu pedido se canceló')
      .first()
      .waitFor();
  }
  await page.getByTestId('btn_search_header_back').click();
  await search.click();
  await page.getByTestId('recent_search_item_cancéló').click();
  await results.getByText('Tu pedido se canceló').first().waitFor();
});

test('text messages that were switched on are on after a restart', async () => {
  const { page } = await openApp({ market: 'Spain' });
  async function openSettings() {
    await page.getByTestId('btn_header_right').click();
    await page.getByTestId('Notificaciones_account_menu_row_section').click();
  }
  await signIn(page, '612345101');
  await openSettings();
  await page.getByTestId('vw_sms_setting_switch_btn_off').click();
  // Without this wait the reload could come before the app has dealt with the press.
  await page.getByTestId('vw_sms_setting_switch_btn_on').waitFor();
  await page.reload();
  await openSettings();
  await page.getByTestId('vw_sms_setting_switch_btn_on').waitFor();
});

test('notifications go on opening after a message that was tapped over one', async () => {
  const { page, push } = await openSignedIn({ market: 'Poland' });
  const card = page.getByTestId('pressable_notification_card_3');
  const close = popup(page).getByTestId('notification_modal_close_text');
  await page.getByTestId('btn_header_bell_right').click();
  await card.click();
  await popup(page).waitFor();
  await push(messageOf('Order Delivered'));
  // An iPhone shows the message after the notification.
  if (globalThis.phone === 'iPhone') await close.click();
  await popup(page).getByText('News for you').waitFor();
  await close.click();
  await page.getByTestId('notification_modal').waitFor({ state: 'detached' });
  await card.click();
  await popup(page).waitFor();
});

test.each(['message', 'link'])('a %s about an order tells its news in a history that is open already', async way => {
  const { page, site, push } = await openSignedIn({ market: 'Mexico' });
  await shown(page, 'btn_header_right').click();
  await page.getByTestId('Tus pedidos_account_menu_row_section').click();
  const newest = shown(page, 'vw_order_products').first();
  await newest.getByText('En Curso').waitFor();

  // The orders change in the back end alone, and all of them do, so whichever row is first can
  // read "Cancelado" only after the open list has learned of it.
  for (const order of [...site.world.pastOrders.values()].flat()) order.orderStatus = 'Cancelled';
  if (way === 'message') {
    await push(messageOf('Order Cancellation'));
    await leadOn(page);
  } else await follow(page, 'OrderHistory');
  await newest.getByText('Cancelado').waitFor();
  // One step back has to reach the account menu; a second history laid over the first would show
  // up here.
  await shown(page, 'btn_header_left').click();
  await shown(page, 'Tus pedidos_account_menu_row_section').waitFor();
});

test('messages lead to a new promotion and to the points of a target, and the basket stays', async () => {
  const rules = /promotion\/rule/;
  const { page, site, push } = await openSignedIn({
    market: 'Poland',
    async before(start) {
      // The filter has to be in place before the app asks for anything, so that its first load
      // lacks promotion 7002. Once the route is taken away below, the next load brings 7002 as
      // something new.
      await start.page.route(rules, async route => {
        const answer = await route.fetch();
        const { promotions, ...others }: { promotions: { id: string }[] } = await answer.json();
        await route.fulfill({ json: { ...others, promotions: promotions.filter(({ id }) => id !== '7002') } });
      });
    },
  });
  await addToBasket(page, 'crisps-salt-40', 12);
  await page.unroute(rules);
  await push(messageOf('New Promotion'));
  await leadOn(page);
  await shown(page, 'carousel-promotion-title-promotion-7002').first().waitFor();
  await badge(page, 12);

  const store = site.world.users[0]?.customer.contact[0];
  if (store) store.points = 98_765;
  await push(messageOf('Target Achieved'));
  await leadOn(page);
  await page
    .getByText(/98.?765/)
    .filter({ visible: true })
    .first()
    .waitFor();
});

test('a quantity that is being typed among scrolled findings outlasts the coming of a new promotion', async () => {
  const { page, push } = await openSignedIn({ market: 'Poland' });
  await page.getByTestId('OrderTab').click();
  await shown(page, 'btn_header_Search_right').click();
  await page.getByTestId('vw_searched_product').getByRole('textbox').first().fill('a');
  const findings = shown(page, 'vw_flatlist_searched_product');
  await findings.waitFor();

  const rules = /promotion\/rule/;
  // A promise runs its executor at once, so `send` is the real resolver before the route exists.
  // Requests for the rules wait until it is called; later ones pass straight through.
  let send = () => {};
  const isSent = new Promise<void>(resolve => (send = resolve));
  await page.route(rules, async route => {
    await isSent;
    await route.continue();
  });
  await push(messageOf('New Promotion'));
  await popup(page).getByTestId('btn_modal_close').click();
  await shown(page, 'vw_sectionList_notification_list').waitFor();
  await shown(page, 'btn_header_left').click();

  await findings.evaluate(element => element.scrollBy(0, 600));
  await findings
    .getByTestId(/^product_info_add_to_basket_btn/)
    .nth(2)
    .click();
  const quantity = findings.getByRole('textbox').first();
  // Selecting everything lets the 1 replace the old quantity. The rules arrive between the two
  // digits, and the 2 goes to whatever has the focus, not to this locator. The badge shows 12 only
  // if the field kept both its text and its focus.
  await quantity.press('ControlOrMeta+a');
  await page.keyboard.type('1');
  const isThere = page.waitForResponse(rules);
  send();
  await isThere;
  await atLeisure(page);
  await page.keyboard.type('2');
  await quantity.blur();
  await badge(page, 12);
});
