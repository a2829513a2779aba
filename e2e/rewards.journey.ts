/*
 * Tests how rewards are found and chosen: the catalogue and its filters, the bag, offers, the
 * history and the bonus announced on Home. signedIn opens a market as one of its users, waits
 * until the page is quiet and hands back the app with tap and restart. Many checks come in pairs,
 * as counted reads the number on the screen while site.requests tells what the app really asked
 * for. A restart loads the page anew, so only what was stored or comes from the site is still
 * there.
 */
import type { Site } from '@sandbox/serving/site';
import type { Page } from 'playwright-core';

import type { Market } from '@/config/markets';

import { addToBasket, openCheckout, shown } from './fillBasket';
import { closeError, lastCode } from './landmarks';
import { atLeisure, openApp } from './openApp';
import { signIn } from './signIn';

/**
 * as const keeps 'fail' a literal type instead of a plain string, so the object fits the list of
 * faults.
 */
const catalogueFails = { path: 'main/rewards', kind: 'fail', status: 500 } as const;

/**
 * The owner is the ending of the phone number: 202 finds the first user whose number ends in 202.
 * prepare runs before the app opens, so its faults already meet the first load.
 */
async function signedIn(market: Market, owner = 101, prepare?: (site: Site) => void) {
  const app = await openApp({ market, before: ({ site }) => prepare?.(site) });
  const { page, site } = app;
  const customer = site.world.users.map(user => user.customer).find(({ phone }) => phone?.endsWith(String(owner)));
  await signIn(page, customer?.phone ?? '');
  // These two owners have to choose a store after signing in. One that has an announcement is
  // preferred, otherwise their first is taken.
  if (owner === 202 || owner === 950) {
    const store =
      customer?.contact.find(({ storeId }) => site.world.rewards.announcedAt.includes(storeId)) ?? customer?.contact[0];
    await page.getByTestId(`store_selection_option_${store?.storeId}`).click();
    await page.getByTestId('store_selection_next_step').click();
  }
  await page.getByTestId('RewardsTab').waitFor();
  await atLeisure(page);
  return {
    ...app,
    // Presses the first match, while the helper of the same name in the reward orders takes the
    // last.
    tap: (id: string | RegExp) => shown(page, id).first().click(),
    async restart(screen?: string) {
      // The old query is cut off first, so links do not pile up. With a screen name the app starts
      // on that screen, without one at its plain address.
      await page.goto(`${page.url().split('?')[0]}${screen ? `?link=dalveroconsumer://app/${screen}` : ''}`);
    },
  };
}

/**
 * The match is exact, so a count of 4 is not found in 14.
 */
const counted = (page: Page, count: number) =>
  shown(page, /^product_display_count_price/)
    .getByText(String(count), { exact: true })
    .waitFor();
const topTab = (page: Page, name: string) => page.getByText(name, { exact: true }).click();

async function tick(page: Page, choice: string) {
  await page
    .getByTestId(/^vw_filterItemContainer/)
    .filter({ hasText: choice })
    .getByTestId(/^checkbox_btn_/)
    .click();
}

test('in Turkey a reward goes from Home into the bag, outlives a restart and is checked out up to the code', async () => {
  const { page, site, tap, restart } = await signedIn('Turkey');
  await tap('redeem_now_btn_202');
  await tap('vw_RewardDetail_AddToBag_btn');
  await page.getByTestId('txt_basket_reward_detail_price_202').getByText('120 puan').waitFor();

  const store = site.world.users[0]?.customer.contact[0];
  // The reward costs 120 points. With 20 left, 100 are missing, and the total becomes 20 points
  // plus 38,50 in money. The app learns of the change through the restart.
  if (store) store.points = 20;
  await restart();
  await tap('vw_trade_point_button');
  await tap('vw_reward_bag');
  await page.getByTestId('txt_checkout_total').getByText('20 puan + 38,50').waitFor();
  await tap('vw_checkout_btn');
  const field = page.getByTestId('txt_default_number_input_field_code');
  await field.waitFor();
  await field.fill(lastCode(site));
  await tap('pop_verify_default__btn_verify');
  await shown(page, 'vw_reward_bag').waitFor({ state: 'detached' });
});

test('a filter ends with the visit, and Home never shows it', async () => {
  const { page, site, tap } = await signedIn('NewZealand');
  const asked = () => site.requests('GET', 'main/rewards').map(({ query }) => query.rewardType);
  await shown(page, 'redeem_now_btn_101').waitFor();
  await tap('vw_trade_point_button');
  await tap('vw_btn_showall_brands');
  await counted(page, 12);

  await tap('show_filter_button');
  await tap('accordion_3');
  await tick(page, 'Products');
  await tick(page, 'Payment cards');
  await tap('filterBottomSheet_Footer');
  await counted(page, 4);
  expect(await shown(page, 'RewardCatalog_redeem_now_btn_105').getAttribute('aria-disabled')).toBe('true');

  await tap('HomeTab');
  await shown(page, 'redeem_now_btn_101').waitFor();
  await tap('vw_trade_point_button');
  // Neither the filter nor the choice of all brands, which had brought 12, is left on this visit.
  await counted(page, 6);
  // Two requests for the whole test: the filtered one joins both choices with a comma, and neither
  // Home nor the second visit had to ask again.
  expect(asked()).toEqual(['All', 'Product,Visa Card']);
});

test('a change of store over a filtered catalogue brings the whole catalogue of the new store', async () => {
  const { page, site, tap } = await signedIn('NewZealand', 202);
  await tap('vw_trade_point_button');
  await tap('show_filter_button');
  await tap('accordion_3');
  await tick(page, 'Products');
  await tick(page, 'Payment cards');
  await tap('filterBottomSheet_Footer');
  await counted(page, 4);

  const owner = site.world.users.find(({ customer }) => customer.phone.endsWith('202'));
  const other = owner?.customer.contact[1]?.storeId ?? '';
  // Forgets the requests made so far, so that the check at the end sees those after the change of
  // store alone.
  site.log = [];
  await shown(page, 'test-onPickerClick').last().click();
  await tap(`store_selection_option_${other}`);
  // Begins before the store is confirmed, as the answer could otherwise pass unnoticed.
  const loaded = page.waitForResponse(/\/main\/rewards\?/);
  await tap('btn_ConfirmStore');
  await loaded;
  await counted(page, 6);
  // A single request, without the filter and under the new store's id; a second one with the old
  // filter would fail the match.
  expect(site.requests('GET', 'main/rewards')).toMatchObject([
    { query: { rewardType: 'All' }, headers: { storeid: other } },
  ]);
});

test('the catalogue recovers from a failed first load, and no failure lets a bag over the limit through', async () => {
  const { page, site, tap, restart, expectErrors } = await signedIn('Spain', 101, failing => {
    failing.faults = [catalogueFails];
  });
  expectErrors(/500/);
  await closeError(page);
  site.faults = [];
  await tap('vw_trade_point_button');
  await tap('vw_btn_showall_brands');
  await tap('vw_btn_showall_brands');
  await tap('RewardCatalog_redeem_now_btn_114');
  await tap('vw_RewardDetail_AddToBag_btn');
  await tap('icon_close');
  // The same reward a second time, which takes the bag over the user's points.
  await tap('vw_RewardDetail_AddToBag_btn');
  await page.getByTestId('rn_modal').waitFor(); // too few points for two
  await page.keyboard.press('Escape');
  await page.getByTestId('rn_modal').waitFor({ state: 'detached' });

  // The bag outlives the restart, but the catalogue cannot be loaded. The checkout has to end in
  // an error then, and not let the bag pass unchecked.
  site.faults = [catalogueFails];
  await restart('RewardsCatalogue');
  await closeError(page);
  await tap('vw_reward_bag');
  await tap('vw_checkout_btn');
  await closeError(page);
  site.faults = [];
  await tap('vw_reward_bag');
  await tap('vw_checkout_btn');
  // With the catalogue back, the checkout finds the bag over the limit, and this button of its
  // popup leads to the rewards.
  await tap('vw_rewards_btn_title_no_vw_block_factor_container');
  await page.getByRole('tab', { name: 'RewardsTab', selected: true }).waitFor();
  // Holds for the whole test: no attempt got as far as asking for a code.
  expect(site.requests('POST', 'main/auth/generateCode')).toEqual([]);
});

test('an offer gives its code, and a filter that finds none can be taken back', async () => {
  const { page, site, tap } = await signedIn('Chile', 303);
  await tap('RewardsTab');
  await topTab(page, 'Ofertas');
  await tap('btn_view_code');
  await page.getByTestId('vw_offer_301').getByText('CLUB-3013030').waitFor();
  // Showing the code of an offer is an order too, one that costs no points.
  expect(site.requests('POST', 'main*/order')[0]?.body).toMatchObject([{ totalPoints: 0, cartItems: [{ id: 301 }] }]);

  await tap('show_filter_button');
  await tick(page, 'Sin código');
  await tap('filterBottomSheet_Footer');
  await page.getByTestId('vw_empty_targets').waitFor();
  await tap('show_filter_button');
  // The first choice stays ticked, so both kinds are asked for and the offer comes back.
  await tick(page, 'Con código');
  await tap('filterBottomSheet_Footer');
  await page.getByTestId('vw_offer_301').getByText('CLUB-3013030').waitFor();
  // Requests without a code parameter drop out through the empty list. Of the others, 'null'
  // belongs to the list before any filter and 'false' to 'Sin código'.
  expect(site.requests('GET', 'main/rewards').flatMap(({ query }) => query.code ?? [])).toEqual(['null', 'false', '']);
});

test('the history shows a code, and reads on past a page without rows', async () => {
  const { page, site, tap, restart } = await signedIn('Turkey', 202);
  await restart('YourRewardsView');
  await counted(page, 3);
  const pages = site.requests('GET', 'main*/order').filter(({ query }) => query.limit === '20');
  // Exactly two pages of 20 are read, the first without an offset. A page that yields no rows must
  // not end the reading, or the count of 3 would not be reached.
  expect(pages.map(({ query }) => query.offset)).toEqual([undefined, '20']);
  // The rows are drawn one by one.
  await shown(page, 'icon-down').nth(2).waitFor();
  await tap('icon-down');
  // Fits a line such as RW1234-1 - Süresi doldu: the code, and after it that it has expired.
  expect(await page.getByTestId(/^vw_reward_history_counponInfo_/).innerText()).toMatch(/RW\d+-1 -\s*Süresi doldu/);
});

test('in Poland a redeemed product goes into the basket, travels with the order and is not offered again', async () => {
  const { page, site, tap } = await signedIn('Poland');
  await addToBasket(page, 'crisps-salt-40', 6);
  await tap('BasketTab');
  await tap('redirect_to_reward_products_catalogue_view');
  // Reward 105 is listed but cannot be chosen, so the test goes on with 102.
  expect(await shown(page, /^img_right_container_105/).isDisabled()).toBe(true);
  await tap(/^img_right_container_102/);
  await tap('btn_rewards_to_basket');
  await shown(page, /^vw_basket_reward_section_container/)
    .getByTestId(/^title_text_102/)
    .first()
    .waitFor();
  await shown(page, 'description_text_basket_reward_section').getByText('2').waitFor();

  await openCheckout(page);
  await shown(page, 'place_order_button').last().click();
  await tap('go_to_homepage_modal');
  // The redeemed product travels inside the ordinary order, as its only reward item.
  expect(site.requests('POST', 'bff/orders')).toMatchObject([
    { status: 200, body: [{ rewardItems: [{ itemId: '102' }] }] },
  ]);

  await addToBasket(page, 'crisps-salt-40', 1);
  await tap('BasketTab');
  await tap('redirect_to_reward_products_catalogue_view');
  // count() does not wait, so another reward has to be on the screen before the absence of 102
  // means anything.
  await shown(page, /^img_right_container_103/).waitFor();
  expect(await shown(page, /^img_right_container_102/).count()).toBe(0);
});

test.each(['Poland', 'Turkey'] as const)(
  '%s: a due bonus is announced on Home and leads to the catalogue',
  async market => {
    const { page, tap } = await signedIn(market, 950);
    // Finds a number that begins with 5, such as 5 or 50, but not the 5 in 15.
    await page.getByTestId('rn_modal').getByText(/\b5/).waitFor();
    await page.getByTestId('rn_modal').getByTestId('touchable_text_container').click();
    await tap('RewardCatalog_redeem_now_btn_201');
    await shown(page, 'img_fast_image_rp_bonus_reward_icon_footer').waitFor();
  },
);
