/*
 * Follows promotions from Home's banners to their products and the basket, and checks the search
 * and the behaviour when a load fails. start opens the app without signing in and returns enter
 * for that, so a test can arrange faults in between. The helpers find banners, cards and the
 * product count by id, and swipe turns the banners one at a time, so a test must know which banner
 * is in front. Counts read earlier in a test serve as the measure for later ones.
 */
import { productId } from '@sandbox/world/catalogue/range';
import type { Page } from 'playwright-core';

import type { Market } from '@/config/markets';

import { badge, shown } from './fillBasket';
import { closeError, landingPage } from './landmarks';
import { atLeisure, openApp } from './openApp';
import { signIn } from './signIn';

const card = (page: Page, key: string) => shown(page, `vw_product_info_container_${productId(key)}`);
/**
 * The same title can occur more than once in the page, on Home and on the promotion's own screen.
 * Callers choose with first or last.
 */
const titles = (page: Page, id: number) => shown(page, `carousel-promotion-title-promotion-${id}`);
/** Home lies behind the other tabs, with its banners. */
const banner = (page: Page, id: number) => titles(page, id).first();
const count = (page: Page) =>
  shown(page, 'product_display_count_priceorganisms_promotion_display_count_card_component');
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

async function start(market: Market, owner = '101') {
  const app = await openApp({ market });
  // The user is found by the end of the phone number, which is the same in each market while the
  // beginning differs.
  const user = app.site.world.users.find(({ customer }) => customer.phone?.endsWith(owner));
  return { ...app, enter: () => signIn(app.page, user?.customer.phone ?? '') };
}

/** From a banner to the next one, with the mouse. */
async function swipe(page: Page, from: number) {
  await banner(page, from).waitFor();
  // Content that is still loading could move the banner after its position has been measured.
  await atLeisure(page);
  await banner(page, from).evaluate(element => element.scrollIntoView({ block: 'center', inline: 'nearest' }));
  // The height is measured after the scrolling, because the mouse works with positions in the
  // window and not with elements.
  const { y = 0 } = (await banner(page, from).boundingBox()) ?? {};
  await page.mouse.move(250, y);
  await page.mouse.down();
  // The move of 150 pixels to the left is made in five steps, so the page sees a drag and not a
  // single jump.
  await page.mouse.move(100, y, { steps: 5 });
  await page.mouse.up();
  await page.waitForTimeout(600);
}

test('from a banner on Home through its promotion and its product into the basket', async () => {
  const { page, enter } = await start('Poland');
  await enter();
  await swipe(page, 7014);
  await shown(page, 'promotion_carousel_card_item_promotion-7001').getByTestId('add_to_basket_btn_promo').click();
  await page.getByTestId('vw_animatable_BasketTab').getByText(/\d/).waitFor();
  // Adding from the banner must not leave Home.
  expect(await shown(page, 'home_view_header').count()).toBe(1);

  await swipe(page, 7001);
  await banner(page, 7002).click();
  await count(page).waitFor();
  // The last title belongs to the promotion's screen. Being less than 100 pixels from the left
  // edge shows that its carousel stands at the chosen promotion.
  expect((await titles(page, 7002).last().boundingBox())?.x).toBeLessThan(100);
  const ofOne = Number(await count(page).textContent());

  await shown(page, 'pic_redirect_to_proof').first().click();
  await shown(page, /^product_proof_add_to_basket_btn/).click();
  await shown(page, 'circle_btn_product_proof_increase_product_quantity').waitFor();
  await shown(page, 'btn_header_left').click();
  // Returning from the product must bring back the same promotion, so the count has to equal the
  // one read before.
  await count(page).getByText(String(ofOne)).waitFor();

  await page
    .getByRole('tab', { name: /^TabMenu_/ })
    .first()
    .click();
  await page
    .getByRole('tab', { name: /^TabMenu_/ })
    .nth(1)
    .click();
  await card(page, 'crisps-paprika-40').waitFor();
  // Another tab has to lift the limit to one promotion, which shows in a count above the earlier
  // one.
  expect(Number(await count(page).textContent())).toBeGreaterThan(ofOne);
});

test('a phrase without accents finds its product, and is offered at the next search', async () => {
  const { page, enter } = await start('Spain');
  await enter();
  await openTab(page, 'OrderTab');
  await shown(page, 'btn_header_Search_right').click();
  await shown(page, 'textInput_search_header').fill('pimenton');
  await card(page, 'crisps-paprika-40').waitFor();
  // Without taking the focus from the field, as on a phone.
  await shown(page, 'btn_search_header_back').dispatchEvent('click');

  await shown(page, 'btn_header_Search_right').click();
  // The earlier phrase is tapped and not typed, which proves that it was remembered.
  await shown(page, 'recent_search_item_pimenton').click();
  await card(page, 'crisps-paprika-40')
    .getByTestId(/add_to_basket_btn/)
    .click();
  await badge(page, 1);
  await card(page, 'crisps-paprika-40').getByTestId('pic_redirect_to_proof').click();
  await shown(page, 'scv_product_proof').getByTestId('carousel-promotion-title-promotion-7001').click();
  // An exact match is needed, as a plain 1 would also be found in 10 or 21.
  await count(page).getByText('1', { exact: true }).waitFor();
});

test("in Mexico two banners lead to their own route types' promotions", async () => {
  const { page, enter } = await start('Mexico');
  await enter();
  await swipe(page, 7014);
  await banner(page, 7001).click();
  await count(page).waitFor();
  await shown(page, 'vw_headerTitle_text').getByText(/salad/).waitFor();

  await openTab(page, 'HomeTab');
  // Home still stands at the banner to which the first swipe led, so this one starts from 7001.
  await swipe(page, 7001);
  await banner(page, 7002).click();
  await shown(page, 'vw_headerTitle_text')
    .getByText(/dulces/i)
    .waitFor();
  await count(page).waitFor();
});

// Only failing products are reported to the user. The other two failures pass silently, but all
// three must end the loaders and be made good at the next visit.
test.each([
  { path: 'main/promotion/rule', isTold: false },
  { path: 'main/content', isTold: false },
  { path: '*/product', isTold: true },
])(
  'when $path fails, Home keeps no loader, and the next visit to the tab finds the promotions',
  async ({ path, isTold }) => {
    const { page, site, enter, expectErrors } = await start('Romania');
    // The landing page is awaited before the fault is added, so the app's own start isn't
    // disturbed.
    await landingPage(page).waitFor();
    site.faults.push({ path, kind: 'fail', status: 500 });
    expectErrors(/status of 500/);
    await enter();
    await page.getByTestId('home_view_header').waitFor();
    // Pictures that are out of sight wait with theirs.
    const loaders = page.locator('[data-testid="activity_indicator"]:not([data-testid^="img_"] *)');
    // The locator is evaluated again until nothing matches, so waiting for the last loader to go
    // means waiting for all of them.
    await loaders.last().waitFor({ state: 'detached' });
    if (isTold) await closeError(page);
    site.faults = [];
    await openTab(page, 'OrderTab');
    await page
      .getByRole('tab', { name: /^TabMenu_/ })
      .nth(1)
      .click();
    await count(page).waitFor();
  },
);
