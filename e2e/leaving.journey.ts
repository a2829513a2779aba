/*
 * Checks what stays on the screen when a page is left while something is open or still under way:
 * a sheet, a question, a bag, an order, a transfer or a photo. The tests drive the page by taps,
 * links and pushed messages, and change the sandbox's world through the site. Many end with the
 * same probe, which taps a tab and waits for its page, so that a cover left behind makes them time
 * out. Where an answer has to be late or lost, that is arranged before the press that sends the
 * request.
 */
import { endAccessTokens } from '@sandbox/access/accessTokens';
import type { Page } from 'playwright-core';

import { comeBackAfter } from './comeBack';
import { addToBasket, openCheckout, shown } from './fillBasket';
import { atLeisure, follow, openApp } from './openApp';
import { takePhoto } from './photoChallenges';
import { openRegistration, shopOf } from './register';
import { loginForm, openSignedIn, signIn } from './signIn';

/** It leads to the history of orders. */
const message = {
  title: 'Your order has arrived',
  alert: '',
  extras: { type: 'Order Delivered', messageId: '3' },
};

/** Nothing covers the app: a tab takes a tap, and shows its page. */
async function isUsable(page: Page) {
  // Playwright clicks only where the element itself would receive the tap. Under a leftover sheet
  // or modal this waits until it times out, even if the tab can be seen.
  await page.getByTestId('OrderTab').click();
  await shown(page, /^pressable_brand_card_/)
    .first()
    .waitFor();
}

test('the bag and what is said of too few points go with their page', async () => {
  const { page } = await openSignedIn({
    market: 'NewZealand',
    // No store has a point left, so putting the reward into the bag brings up the message about
    // too few points.
    before({ site }) {
      for (const store of site.world.users.flatMap(user => user.customer.contact)) store.points = 0;
    },
  });
  await shown(page, 'redeem_now_btn_101').click();
  await shown(page, 'vw_RewardDetail_AddToBag_btn').click();
  await page.getByTestId('confirmation_modal_try_again').last().click();
  await shown(page, 'home_view_header').waitFor();
  await isUsable(page);
  // Coming back matters as much as leaving: a bag or message that the page had kept would show
  // again here, and cover the tabs.
  await page.getByTestId('RewardsTab').click();
  await isUsable(page);
});

test('a sheet goes when a link or a quick tap leads to another tab, and is gone at the next visit', async () => {
  const { page } = await openSignedIn({ market: 'NewZealand' });
  await follow(page, 'RewardsCatalogue');
  await shown(page, 'show_filter_button').click();
  await page.getByTestId('filterBottomSheet_Footer').waitFor();
  await follow(page, 'Home');
  await shown(page, 'home_view_header').waitFor();
  await isUsable(page);

  await follow(page, 'RewardsCatalogue');
  // The taps below go to bare coordinates, so the boxes must be read from a page that stands
  // still.
  await atLeisure(page);
  // Both places are read before the first tap, so that nothing has to be looked up between the two
  // and the second follows at once.
  const [filter, home] = await Promise.all([
    shown(page, 'show_filter_button').boundingBox(),
    page.getByTestId('HomeTab').boundingBox(),
  ]);
  for (const box of [filter, home]) {
    // Unlike a click, a tap on the touchscreen does not wait until the target is free, so the
    // second one can fall while the sheet is still opening. It goes to the middle: a box at x 300
    // with a width of 40 is tapped at 320. An element that is not visible has no box and is passed
    // over.
    if (box) await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
  }
  await follow(page, 'Home');
  await isUsable(page);
  // A sheet whose opening was cut short by the quick tap would turn up at this visit.
  await follow(page, 'RewardsCatalogue');
  await isUsable(page);
});

test('Chile: offers that wait for their visit cover nothing', async () => {
  const { page, site } = await openApp({ market: 'Chile' });
  await signIn(page, '912345202');
  // The ids come from the user at index 1, who has to be the one with the number above. Two stores
  // are needed, one to begin with and one to change to.
  const [first, second] = site.world.users[1]?.customer.contact ?? [];
  await page.getByTestId(`store_selection_option_${first?.storeId}`).click();
  await page.getByTestId('store_selection_next_step').click();
  await page.getByTestId('RewardsTab').click();
  await page.getByText('Ofertas', { exact: true }).click();
  await atLeisure(page);
  await page.getByText('Metas', { exact: true }).click();
  await shown(page, 'test-onPickerClick').last().click();
  await page.getByTestId(`store_selection_option_${second?.storeId}`).click();
  await page.getByTestId('btn_ConfirmStore').click();
  await atLeisure(page);
  // This tap is the check itself: a cover would take it, and the header of Home would not come.
  await page.getByTestId('HomeTab').click();
  await shown(page, 'home_view_header').waitFor();
});

test('a history under the list of stores covers nothing when another store is chosen there', async () => {
  const { page, site } = await openApp({
    market: 'Poland',
    // Home would congratulate one of the stores on its bonus.
    before: ({ site: { world } }) => {
      world.rewards.announcedAt = [];
    },
  });
  // The owner is found by the end of the phone number, and needs at least two stores: the first
  // for the sign-in, the second for the change in the list.
  const owner = site.world.users.find(({ customer }) => customer.phone.endsWith('950'))?.customer;
  const [first, second] = owner?.contact ?? [];
  await signIn(page, owner?.phone ?? '');
  await page.getByTestId(`store_selection_option_${first?.storeId}`).click();
  await page.getByTestId('store_selection_next_step').click();
  await page.getByTestId('home_view_header').waitFor();
  // The order counts: the history has to be opened before the list of stores, so that it lies
  // underneath when another store is chosen.
  for (const screen of ['PointsBreakdown', 'YourRewardsView', 'MyStores']) {
    await follow(page, screen);
    await atLeisure(page);
  }
  await shown(page, `sl_list_item_${second?.storeId}`).click();
  await atLeisure(page);
  await follow(page, 'Home');
  await isUsable(page);
});

test('Home shows when another store takes away the tab in use', async () => {
  const { page, site } = await openApp({ market: 'Poland' });
  const stores = site.world.users[1]?.customer.contact ?? [];
  await signIn(page, '501234202');
  await page.getByTestId(`store_selection_option_${stores[0]?.storeId}`).click();
  await page.getByTestId('store_selection_next_step').click();
  await page.getByTestId('RewardsTab').click();
  await atLeisure(page);
  await shown(page, 'test-onPickerClick').last().click();
  // It only orders.
  await page.getByTestId(`store_selection_option_${stores[2]?.storeId}`).click();
  await page.getByTestId('btn_ConfirmStore').click();
  // The tab must be gone from the document, not just out of sight. Only then has the new store
  // taken effect, and only then does it mean something that Home shows.
  await page.getByTestId('RewardsTab').waitFor({ state: 'detached' });
  await shown(page, 'home_view_header').waitFor();
});

test('a bag that waits for the news of the connection to end goes with its page', async () => {
  const { page, expectErrors } = await openSignedIn({ market: 'NewZealand' });
  // Being offline makes requests fail with errors of their own, which are announced before they
  // can occur.
  expectErrors(/ERR_INTERNET_DISCONNECTED|WASM URL failed/);
  await shown(page, 'redeem_now_btn_101').click();
  await shown(page, 'vw_RewardDetail_AddToBag_btn').click();
  await shown(page, 'vw_reward_bag').waitFor();
  await page.context().setOffline(true);
  await page.getByTestId('no_internet_modal').waitFor();
  await page.context().setOffline(false);
  await page.getByTestId('no_internet_modal').waitFor({ state: 'detached' });
  // The link follows the end of the modal with no wait between them, to catch a bag that would
  // show itself again at just that moment.
  await follow(page, 'Home');
  await isUsable(page);
});

test('the question whether to empty the basket is gone at the next visit', async () => {
  const { page } = await openSignedIn({ market: 'NewZealand' });
  await addToBasket(page, 'crisps-salt-40', 24);
  await page.getByTestId('BasketTab').click();
  await shown(page, 'clear_basket').first().click();
  await page.getByTestId('vw_clear_all_yes_basket_view').waitFor();
  // The question is left without an answer, by a link instead of one of its buttons.
  await follow(page, 'Home');
  await page.getByTestId('BasketTab').click();
  // No answer is not a yes: the basket can still be checked out.
  await shown(page, 'checkout_button').waitFor();
  // A question that comes back late gets the time to do so before the tabs are tried.
  await atLeisure(page);
  await isUsable(page);
});

// Without a limit the order goes through and its success is told. With a limit of 1 the sandbox
// answers 422, and another modal with another button tells of the refusal.
test.each([
  { end: 'succeeds', dailyLimit: undefined, button: 'go_to_homepage_modal' },
  { end: 'is refused', dailyLimit: 1, button: 'btn_overlay_modal_close' },
])('an order $end while the user has gone on, and says so there', async ({ dailyLimit, button }) => {
  const { page, site, expectErrors } = await openSignedIn({ market: 'NewZealand' });
  if (dailyLimit) expectErrors(/status of 422/);
  await addToBasket(page, 'crisps-salt-40', 24);
  await openCheckout(page);
  // Set only when the checkout is open, so that the way there is the same in both cases and the
  // limit meets the order alone.
  site.world.ordering.dailyLimit = dailyLimit;
  // The order leaves two seconds after the press.
  await shown(page, 'place_order_button').last().click();
  await follow(page, 'Home');
  await page.getByTestId(button).click();
  await isUsable(page);
});

test('an order that ends in the pocket says so after a long absence, before the log-in asks who it is', async () => {
  const { page, site } = await openSignedIn({ market: 'NewZealand', remember: false });
  await addToBasket(page, 'crisps-salt-40', 24);
  await openCheckout(page);
  // The answer takes three seconds, so the absence begins while the order is still under way.
  site.faults = [{ method: 'POST', path: '*/order', kind: 'late', seconds: 3 }];
  await shown(page, 'place_order_button').last().click();
  await comeBackAfter(page, 45);
  // The order of these two waits is the point of the test: the end of the order is told and closed
  // first, and only then is the log-in looked for.
  await page.getByTestId('go_to_homepage_modal').click();
  await loginForm(page).phone.waitFor();
  // Coming back must not send the order a second time.
  expect(site.requests('POST', '*/order')).toHaveLength(1);
});

test.each([true, false])(
  'an order whose answer a phone in the pocket has lost says so too, though the session has run out: remembered %s',
  async remember => {
    const { page, site, expectErrors } = await openSignedIn({ market: 'NewZealand', remember });
    await addToBasket(page, 'crisps-salt-40', 24);
    await openCheckout(page);
    expectErrors(/status of 401/, /ERR_FAILED/);
    // The request does reach the sandbox, so the order is placed. Then the access tokens end and
    // the answer is dropped, which the app sees as a failed request, and the absence follows. The
    // app has to find out by itself that the order went through.
    await page.route(/\/order$/, async route => {
      await route.fetch();
      endAccessTokens(site.world.identity);
      await route.abort();
      await comeBackAfter(page, 45);
    });
    await shown(page, 'place_order_button').last().click();
    await page.getByTestId('go_to_homepage_modal').click();
    // With a remembered user the app goes on as before; anyone else has to log in once the order's
    // end has been told.
    if (remember) await isUsable(page);
    else await loginForm(page).phone.waitFor();
    // One request in the log shows that the app did not simply order again after the lost answer.
    expect(site.requests('POST', '*/order')).toHaveLength(1);
  },
);

test('an order that ends under a message says so before that leads on', async () => {
  const { page, push } = await openSignedIn({ market: 'NewZealand' });
  await addToBasket(page, 'crisps-salt-40', 24);
  await openCheckout(page);
  // Listening starts before the press, since an answer that came earlier would be missed and the
  // wait would never end.
  const ordered = page.waitForResponse(answer => answer.request().method() === 'POST' && /order$/.test(answer.url()));
  await shown(page, 'place_order_button').last().click();
  await push(message);
  await page.getByTestId('notification_modal').waitFor();
  // The message is closed only after the order has been answered, so that both are there at once.
  // Closing it must then show the end of the order first and the history after that.
  await ordered;
  await atLeisure(page);
  await page.getByTestId('notification_modal_try_again').click();
  await page.getByTestId('go_to_homepage_modal').click();
  await shown(page, 'order_history_FlatList').first().waitFor();
});

test('"back", a long absence and a link take nobody from a transfer before its end is told', async () => {
  const { page, site } = await openApp({ market: 'Poland' });
  const [from, to] = site.world.users[1]?.customer.contact ?? [];
  await signIn(page, '501234202');
  await page.getByTestId(`store_selection_option_${from?.storeId}`).click();
  await page.getByTestId('store_selection_next_step').click();
  await page.getByTestId('home_view_header').waitFor();
  await atLeisure(page);
  await follow(page, 'PointsBreakdown');
  await page.getByTestId('btn_transfer_points').click();
  await page.getByTestId('transfer_receiver').click();
  await page.getByTestId(`store_selection_option_${to?.storeId}`).click();
  await page.getByTestId('btn_ConfirmStore').click();
  await page.getByTestId('transfer_points-input-field').fill('40');
  await page.getByTestId('btn_transfer').click();
  // Set last, after all the steps that lead here, so that only the transfer itself is held up.
  site.faults = [{ kind: 'late', path: 'main/points/transfer', seconds: 3 }];
  // Going on only when the request has left makes sure that "back" meets a transfer under way. The
  // wait is set up along with the click, so that a quick request is not missed.
  await Promise.all([page.waitForRequest(/points\/transfer/), page.getByTestId('vw_clear_all_no_transfer').click()]);
  await page.keyboard.press('Escape');
  await comeBackAfter(page, 45);
  await follow(page, 'Home');
  // None of the three, the key, the absence or the link, may take this text away. Only after it is
  // closed does the link's page count.
  await page.getByText('Punkty zostały przeniesione').waitFor();
  await page.getByTestId('btn_modal_close').last().click();
  await shown(page, 'home_view_header').waitFor();
  await isUsable(page);
});

test('a photo that is sent while a message is read says so before that leads on', async () => {
  const { page, site, push } = await openSignedIn({ market: 'Turkey' });
  await page.getByTestId('ActivityTab').click();
  await shown(page, 'bt_vistrel_start').nth(1).click();
  // Three seconds for the upload leave time to push the message and have it read before the
  // success is told.
  site.faults = [{ kind: 'late', path: 'bff/vistrelimages/upload', seconds: 3 }];
  await takePhoto(page, 'task_photo_1');
  await push(message);
  await page.getByTestId('notification_modal_try_again').click();
  await shown(page, 'vw_clear_all_no_vw_success_modal_task_photo_1').click();
  await shown(page, 'order_history_FlatList').first().waitFor();
});

test('a link to the log-in shows it at once, over a registration that asks for its code', async () => {
  const { page, site } = await openApp({ market: 'Turkey' });
  const { taxId, mobile } = shopOf(site, 2);
  await openRegistration(page);
  await page.getByTestId('txt_input_field_id').fill(taxId);
  await page.getByTestId('txt_registration_field_phone_number').fill(mobile);
  // The selector fits the button only while it is not disabled, so this waits until the app has
  // accepted both fields.
  await page.locator('[data-testid=vw_registration_welcome_step_btn]:not([aria-disabled])').click();
  await page.getByTestId('registration_first_step_owner_of_this_outlet').click();
  await page.getByTestId('vw_registration_welcome_step_btn').click();
  await page.getByTestId('txt_default_number_input_field_code').waitFor();
  await follow(page, 'Login');
  // A tap that gets through proves that the log-in lies on top and that the registration
  // underneath does not cover it.
  await page.getByTestId('vw_remember_me').click();
});
