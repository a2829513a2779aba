/*
 * Plays a store owner's way through the campaigns of the rewards tab in a real browser, against a
 * sandbox site of the test's own market. Each test opens the app, signs in and only then goes to
 * the tab, since the cards belong to a signed-in store. What the user sees is checked through the
 * page, what the back end holds or was asked through `site`. Faults pushed onto `site.faults` stay
 * in force until they are popped, so their place between the taps decides which load fails.
 */
import { productId } from '@sandbox/world/catalogue/range';
import type { Page } from 'playwright-core';

import { openCheckout, shown } from './fillBasket';
import { openApp } from './openApp';
import { signIn } from './signIn';

const tap = (page: Page, id: string) => shown(page, id).first().click();
const cards = (page: Page) => shown(page, 'vw_target_campaign_topcontainer_vw_campaign');
const closeError = (page: Page) => tap(page, 'min_order_description_card_close_image_touchable');

test('a campaign is joined and completed, and a restart finds the progress and the points', async () => {
  const { page, site } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  await tap(page, 'RewardsTab');
  // A locator is looked up anew at each use, so this one still works after the reload further
  // down, as long as the same campaign comes first.
  const nuts = cards(page).first();
  // A picture that is not visible has no box, and the comparison below then fails on undefined.
  const picture = await nuts.getByTestId('img_product_info_image_container_').first().boundingBox();
  expect(picture?.height).toBeLessThan(0.65 * 390); // else the button lies below the screen
  await nuts.getByTestId('btn_target_campaign_conditions_vw_campaign').click();
  await page.getByText('Jak to działa').waitFor();
  await tap(page, 'btn_campaign_conditions_close');
  await nuts.getByText('153 punktów').waitFor();
  await nuts.getByTestId('btn_target_campaign_join_vw_campaign').click();
  await nuts.getByTestId('btn_target_campaign_products_vw_campaign').click();

  const id = productId('nuts-salted-60');
  const product = shown(page, `vw_product_info_container_${id}`);
  await product.getByTestId(`product_info_add_to_basket_btn${id}`).click();
  await product.getByRole('textbox').fill('4');
  await product.getByRole('textbox').blur();
  await openCheckout(page);
  const store = site.world.users[0]?.customer.contact[0];
  // Copied as a number before the order: `store` is read again afterwards, and its points must
  // have grown by then.
  const balance = store?.points ?? 0;
  await shown(page, 'place_order_button').last().click();
  await page.getByTestId('confirm_order_modal_thank_you_text').waitFor();
  expect(store?.points).toBe(balance + 153);

  await page.reload();
  await tap(page, 'RewardsTab');
  await nuts.getByTestId('progress_bar_congrats_title').waitFor();
  // Lets a space stand before the last three digits: 1153 is sought as `1\s?153`, which finds both
  // "1153" and "1 153".
  await shown(page, 'vw_targets')
    .getByText(new RegExp(String(balance + 153).replace(/(\d{3})$/, '\\s?$1')))
    .waitFor();
});

test("the search over a campaign's products opens in their tab, whose arrow leads back to them", async () => {
  const { page } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  await tap(page, 'RewardsTab');
  await cards(page).first().getByTestId('btn_target_campaign_join_vw_campaign').click();
  await cards(page).first().getByTestId('btn_target_campaign_products_vw_campaign').click();
  await tap(page, 'btn_header_Search_right');
  await shown(page, 'textInput_search_header').fill('cola');
  await shown(page, /^vw_product_info_container_/)
    .first()
    .waitFor();
  await tap(page, 'btn_search_header_back');
  await shown(page, 'vw_flatlist_campaign_products').waitFor();
});

test('a failed load is repeated at the next visit, and a failed reload keeps the cards', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  // Limited to GET, so a join sent by another method still gets through and only the loading of
  // targets fails.
  const failure = { method: 'GET', path: 'main/targets/*', kind: 'fail', status: 500 } as const;
  expectErrors(/500/);
  site.faults.push(failure);
  await signIn(page, '501234101');
  await tap(page, 'RewardsTab');
  await closeError(page);
  site.faults.pop();
  await tap(page, 'HomeTab');
  await tap(page, 'RewardsTab');
  await shown(page, 'btn_monthly_target_join').waitFor();

  site.faults.push(failure);
  await tap(page, 'btn_monthly_target_join');
  await closeError(page);
  // The reload after the join has failed by now, and the cards of the earlier load must still be
  // there.
  expect(await cards(page).count()).toBe(7);
  site.faults.pop();
  await tap(page, 'HomeTab');
  await tap(page, 'RewardsTab');
  await shown(page, 'vw_monthly_target_2').getByText('Cel łączny').waitFor();
  await tap(page, 'HomeTab');
  await tap(page, 'RewardsTab');
  // Four loads: the failed first one, its repeat, the failed reload after the join and the repeat
  // of that. The last visit follows a good load and adds none.
  expect(site.requests('GET', failure.path)).toHaveLength(4);
});

test('a store that does not order gets one sheet of products, and no ordering control', async () => {
  const { page } = await openApp({ market: 'Poland' });
  await signIn(page, '501234303');
  await tap(page, 'RewardsTab');
  await cards(page).first().getByTestId('btn_target_campaign_products_vw_campaign').click();
  await shown(page, 'btn_overlay_modal_close').waitFor();
  // Counting does not wait, so the close button is awaited first: before the sheet is open, the
  // zero below would prove nothing.
  expect(await page.getByTestId('vw_overlay_modal_content_container').count()).toBe(1);
  expect(await page.getByTestId('progress_bar_start_order_button').count()).toBe(0);
  await page.getByRole('dialog').waitFor(); // it takes keys once it has faded in
  await page.keyboard.press('Escape');
  await shown(page, 'btn_overlay_modal_close').waitFor({ state: 'detached' });
});
