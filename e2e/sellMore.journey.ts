/*
 * Walks through the tab with the sell-more cards in several markets: opens cards and their detail
 * screens, fills the basket, switches stores, lets calls fail and downloads a file. Every journey
 * starts at signInAs, which returns the page together with site, the simulated server. Journeys
 * change site.world and site.faults before the app loads what depends on them. What was loaded
 * they read from the request log, which can be emptied to count from a certain moment on.
 */
import { readFile } from 'node:fs/promises';
import { productId } from '@sandbox/world/catalogue/range';
import type { Page } from 'playwright-core';

import type { Market } from '@/config/markets';

import { shown } from './fillBasket';
import { closeError } from './landmarks';
import { openApp } from './openApp';
import { signIn } from './signIn';

/**
 * Matches by the beginning of the test id, so without a type every card of the kind fits. The type
 * goes into the pattern as it is: brackets in it would act as regular expression syntax.
 */
const card = (page: Page, kind: string, type = '') => shown(page, new RegExp(`^${kind}_thumbnail_container_${type}`));
const back = (page: Page) => shown(page, 'btn_header_left').first().click();
const says = (page: Page, id: string, text: string) => shown(page, id).getByText(text, { exact: true }).waitFor();

/**
 * The owner is a place in the list of users, 0 being the first. Their stores come back in the
 * order of the world. A place without a user gives an empty phone and no stores.
 */
async function signInAs(market: Market, owner = 0) {
  const app = await openApp({ market });
  const customer = app.site.world.users[owner]?.customer;
  await signIn(app.page, customer?.phone ?? '');
  return { ...app, stores: customer?.contact ?? [] };
}

test("Poland: each kind's screen from its card, a must-have into the basket, and the way back from the racks", async () => {
  const { page, site } = await signInAs('Poland');
  await page.getByTestId('ActivityTab').click();

  await card(page, 'availability', 'Snacks Racks With Min').click();
  await says(page, 'racks_card_1', 'Liczba: 1');
  await shown(page, 'racks_card_2').click();
  await says(page, 'txt_racks_sales', 'Listwa wisząca');
  await shown(page, 'btn_carousel_right').click();
  await says(page, 'txt_racks_sales', 'Stojak podłogowy');
  await shown(page, 'rack_cooler_btn_check_display').click();
  await page.getByTestId('vw_zoom_image_0').waitFor();
  await page.getByTestId('btn_modal_close_racks_and_coolers').click();
  await back(page);
  await back(page);

  await card(page, 'availability', 'Cooler Shelf').first().click();
  await shown(page, 'btn_view_monthly_progress').click();
  // The third match is waited for, so at least three entries must carry the word.
  await page.getByText('Oczekuje').nth(2).waitFor();
  await page.getByTestId('trouble_login_close_button').click();
  await back(page);

  await card(page, 'firstpositionchallenge').click();
  await says(page, 'badge_available_points', '20 pkt');
  await shown(page, 'scv_firstposition_challenge_view').evaluate(element => element.scrollBy(0, 100));
  await page.getByTestId('hcv_sticky').getByTestId('btn_header_left').click();

  await card(page, 'musthaves').first().click();
  const row = shown(page, `vw_product_info_container_${productId('crisps-salt-40')}`);
  await row.getByTestId(/add_to_basket_btn/).click();
  // The field lies within a row that a tap opens.
  await row.getByRole('textbox').click();
  await page.waitForTimeout(400);
  await row.getByRole('textbox').fill('3');
  await row.getByRole('textbox').blur();
  await shown(page, 'scv_heroSKU_details').evaluate(element => element.scrollTo(0, 0));
  await back(page);
  await page.getByTestId('vw_animatable_BasketTab').getByText('3', { exact: true }).waitFor();

  await shown(page, 'bt_recommendation_more').last().click();
  await shown(page, 'racks_redirectToRacksDetail').last().click();
  await says(page, 'racks_card_1', 'Dwudrzwiowa');
  await shown(page, 'rack_detail_btn_go_to_homepage').click();
  await card(page, 'musthaves').first().waitFor();
  // Several screens were opened from the tab and left again, yet the must-haves were asked for
  // once in the whole journey.
  expect(site.requests('GET', '*/musthaveproducts/*')).toHaveLength(1);
});

test('Spain: its own order, and a store that only collects sees neither prices nor a basket', async () => {
  const { page, stores } = await signInAs('Spain', 1);
  await page.getByTestId(`store_selection_option_${stores[0]?.storeId}`).click();
  await page.getByTestId('store_selection_next_step').click();
  await page.getByTestId('ActivityTab').click();
  await card(page, 'availability').first().waitFor();
  // The pattern fits cards of any kind, so this looks at whichever stands first in the tab. It has
  // to show 3/3, as the first must-have does further down.
  await shown(page, /_thumbnail_container_/)
    .first()
    .getByText('3/3')
    .waitFor();

  // Waits at the end until the name of the chosen store is shown, so that the next step does not
  // act on the former store.
  const switchTo = async (place: number) => {
    await shown(page, 'test-onPickerClick').last().click();
    await page.getByTestId(`store_selection_option_${stores[place]?.storeId}`).click();
    await page.getByTestId('btn_ConfirmStore').click();
    await shown(page, 'vw_current_store_name')
      .getByText(stores[place]?.name ?? '')
      .last()
      .waitFor();
  };
  // There and back behind the tab's back.
  await page.getByTestId('HomeTab').click();
  await switchTo(1);
  await switchTo(0);
  await page.getByTestId('ActivityTab').click();
  // The first store has 3/3 and the second 2/3, so a tab that kept the store in between would fail
  // here.
  await card(page, 'musthaves').first().getByText('3/3').waitFor();

  await switchTo(1);
  await card(page, 'musthaves').first().getByText('2/3').click();
  await shown(page, 'order_one_product_text').nth(2).waitFor();
  // count() does not wait, and on a list that is still empty it would be 0 anyway. Hence the wait
  // for the third product first.
  expect(await shown(page, /add_to_basket_btn|^total_price_text/).count()).toBe(0);
  expect(await page.getByTestId(/^(availability|firstpositionchallenge)_thumbnail/).count()).toBe(0);
});

test('a part that failed leaves the others standing, and alone is loaded when the tab returns', async () => {
  const { page, site, expectErrors } = await signInAs('Romania');
  expectErrors(/status of 500/);
  site.faults.push({ path: '*/musthaveproducts/*', kind: 'fail', status: 500 });
  // Each display carries a single field. The cards have to be drawn all the same, and the check
  // for NaN and undefined below looks for traces of the fields that are absent.
  site.world.challenges.set(site.world.users[0]?.customer.contact[0]?.storeId ?? '', {
    mustHaves: [],
    displays: [{ minThresholdFlag: true }, { mustHaveTargetType: 'Cooler Shelf Participation' }],
    visits: [],
  });
  await page.getByTestId('ActivityTab').click();
  await card(page, 'availability').nth(1).waitFor();
  await shown(page, 'flSellMoreList').getByTestId('activity_indicator').first().waitFor({ state: 'detached' });
  expect(await shown(page, 'flSellMoreList').innerText()).not.toMatch(/NaN|undefined/);

  site.faults = [];
  // Emptied before the tab returns, so the sum of 0 below speaks of the second visit alone: the
  // parts that arrived the first time are not asked for again.
  site.log = [];
  site.world.challenges.clear();
  await closeError(page);
  await page.getByTestId('HomeTab').click();
  await page.getByTestId('ActivityTab').click();
  await card(page, 'musthaves').first().waitFor();
  expect(site.requests('GET', '*/firstposition/*').length + site.requests('GET', '*/racksandcoolers/*').length).toBe(0);
});

test("a tip's file is saved under its own name, an error page is not, and its video opens", async () => {
  const { page, site, expectErrors } = await signInAs('Turkey');
  expectErrors(/status of 404/);
  await page.getByTestId('ActivityTab').click();
  await shown(page, 'bt_recommendation_more').first().click();
  // dispatchEvent reaches the element without the checks of click, which would insist that it is
  // visible and not covered.
  await page.getByTestId('vw_announcement_videos_wrapper_icon_tip-eye-level').dispatchEvent('click');
  await shown(page, 'video_content').getByText('Çok satanlar').waitFor();
  await back(page);
  await shown(page, 'announcement_carousel_card').getByTestId('touchable_text_container').nth(2).dispatchEvent('click');

  site.faults.push({ path: '*/checklist.pdf*', kind: 'fail', status: 404 });
  await shown(page, 'key_tips_download_button').click();
  await page.getByRole('alertdialog', { name: 'Dosya indirilemedi' }).getByRole('button').click();

  site.faults = [];
  // The wait for the download is set up before the click, or a quick one could be missed.
  const [file] = await Promise.all([page.waitForEvent('download'), shown(page, 'key_tips_download_button').click()]);
  expect(file.suggestedFilename()).toMatch(/^checklist_\d+\.pdf$/);
  // A saved error page could bear the right name too, so the content must begin as a PDF does.
  expect(await readFile(await file.path(), 'utf8')).toMatch(/^%PDF/);
});

test('a store without challenges is told so, and how they earn points', async () => {
  // Owner 2 is the third user, whose store has no challenges.
  const { page } = await signInAs('Poland', 2);
  await page.getByTestId('ActivityTab').click();
  await shown(page, 'flSellMoreList').getByTestId('txt_emptyBasketTitle').waitFor();

  await shown(page, /how_to_earn_points/)
    .first()
    .click();
  await page.getByTestId('target_redeem_description_card_text_3').waitFor();
});
