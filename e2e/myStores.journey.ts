/*
 * Covers a user's stores: changing to another with goods in the basket, renaming one and finding
 * it by search, and adding one. The first two tests share an owner of many stores, who starts at
 * the first and whose other stores are looked up by name. What they do is checked both on the
 * screen, mostly by the store name in the header, and in the sandbox, by the requests it logged or
 * the stores it holds.
 */
import type { Page } from 'playwright-core';

import type { Market } from '@/config/markets';

import { addToBasket, shown } from './fillBasket';
import { openApp } from './openApp';
import { signIn } from './signIn';

/** As the owner of many stores, at the first of them. */
async function openAsOwnerOfMany(market: Market) {
  const app = await openApp({
    market,
    // Home would congratulate one of the stores on its bonus, over whatever screen is open by then.
    before: ({ site: { world } }) => {
      world.rewards.announcedAt = [];
    },
  });
  const { page, site } = app;
  const owner = site.world.users.find(({ customer }) => customer.phone.endsWith('950'))?.customer;
  const stores = owner?.contact ?? [];
  await signIn(page, owner?.phone ?? '');
  await page.getByTestId(`store_selection_option_${stores[0]?.storeId}`).click();
  await page.getByTestId('store_selection_next_step').click();
  await page.getByTestId('home_view_header').waitFor();
  // Looks only among this owner's stores. An unknown name gives an empty id, which fits no option
  // in the list, so the test stops at that step.
  return { ...app, idOf: (name: string) => stores.find(store => store.name === name)?.storeId ?? '' };
}

async function openMyStores(page: Page) {
  await shown(page, 'btn_header_right').click();
  // The label is matched in Polish, plural or singular, so this works only while the app speaks
  // Polish.
  await page.getByText(/^(Moje sklepy|Mój sklep)$/).click();
  await page.getByTestId('scv_flatList_store_view').waitFor();
}

const headerNames = (page: Page, name: string) =>
  shown(page, 'vw_current_store_name').getByText(name).first().waitFor();

test('a switch with a filled basket asks first, and everything is the new store’s afterwards', async () => {
  const { page, site, idOf } = await openAsOwnerOfMany('Poland');
  const storeId = idOf('Credit low');
  await addToBasket(page, 'crisps-salt-40', 12);
  await shown(page, 'test-onPickerClick').last().click();
  await page.getByTestId(`store_selection_option_${storeId}`).click();
  await page.getByTestId('btn_ConfirmStore').click();
  const change = page.getByTestId('vw_clear_all_yes_change_store_alert');
  await change.waitFor();
  // Emptied while the question still waits for its answer, so that only what the change itself
  // asks for is checked below.
  site.log = [];
  await change.click();

  await headerNames(page, 'Credit low');
  await page.getByTestId('HomeTab').click();
  await page.getByText('88%').waitFor();
  await page.getByTestId('BasketTab').click();
  // One element has to fit both: the store picker, and disabled.
  await shown(page, 'test-onPickerClick').and(page.locator('[aria-disabled=true]')).waitFor();
  expect(await shown(page, /^vw_basket_product/).count()).toBe(0);

  const asked = site.log.filter(({ headers }) => headers.storeid);
  // Requests that name no store were left out above. A single one that still named the old store
  // would make the set larger and fail here.
  expect(new Set(asked.map(({ headers }) => headers.storeid))).toEqual(new Set([storeId]));
  // The check above would also pass if hardly anything were fetched again, so each of these areas
  // must have been asked for at least once.
  for (const path of [/product/, /promotion/i, /credit-management/, /order\/credit/, /wmr-service/, /points/])
    expect(asked.map(request => request.path)).toContainEqual(expect.stringMatching(path));
});

test('a renamed store is found by its new name', async () => {
  const { page, idOf } = await openAsOwnerOfMany('Poland');
  await openMyStores(page);
  await page.getByTestId('vw_store_info_pencil_circle_touchable_button').click();
  // This name is refused with an error at the field; the next one, with Polish letters, is
  // accepted.
  await page.getByTestId('txt_input_field_storename').fill('salt & <pepper>');
  await page.getByTestId('nick_name_btn_save_handle').click();
  await page.getByTestId('vw_input_error_text').waitFor();
  await page.getByTestId('txt_input_field_storename').fill('Pod Różą');
  await page.getByTestId('nick_name_btn_save_handle').click();
  await page.getByTestId('vw_clear_all_no_edit_profile_view').click();
  await headerNames(page, 'Pod Różą');

  // Another store becomes the current one first, so that the renamed one has to be found by the
  // search.
  await shown(page, `sl_list_item_${idOf('No returns')}`).click();
  await headerNames(page, 'No returns');
  await shown(page, 'vw_btn_store_header_view').click();
  await shown(page, 'btn_header_Search_right').click();
  // Small letters without accents have to find "Pod Różą".
  await page.getByTestId('textInput_search_header').fill('pod roza');
  // A click needs exactly one match in Playwright, so this also checks that the search leaves a
  // single store.
  await page
    .getByTestId('ssic_store_list')
    .getByTestId(/^sl_list_item_/)
    .click();
  await shown(page, /^vw_store_info_nickname_/)
    .getByText('Pod Różą')
    .waitFor();
});

test('an added store is offered in the header', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  const own = site.world.users[0]?.customer.contact[0];
  const added = site.world.newcomers[2]?.stores[1];
  // Missing values are typed as empty fields, so a store that may be undefined can be handed over
  // as it is.
  const send = async ({ taxId = '', storeId = '' } = {}) => {
    await page.getByTestId('txt_input_field_id').fill(taxId);
    await page.getByTestId('txt_login_field_sap_number').fill(storeId);
    await page.getByTestId('vw_registration_welcome_step1_btn_inner').click();
  };
  await signIn(page, '501234101');
  await openMyStores(page);
  await page.getByTestId('vw_btn_add_store').click();

  expectErrors(/status of 400/);
  await send(own);
  await page.getByText('Ten sklep jest już dodany').first().waitFor();
  await page.getByTestId('vw_clear_all_yes_vw_login_failure').click();
  // The right store number with another store's tax id: the two have to belong together, or the
  // data is refused.
  await send({ ...added, taxId: own?.taxId });
  await page.getByText('Nieprawidłowe dane sklepu').first().waitFor();
  await page.getByTestId('vw_clear_all_yes_vw_login_failure').click();
  await send(added);

  await page.getByTestId('scv_registration_welcome').waitFor({ state: 'detached' });
  await shown(page, 'test-onPickerClick').last().click();
  await page.getByTestId(`store_selection_option_${added?.storeId}`).click();
  await page.getByTestId('btn_ConfirmStore').click();
  await headerNames(page, added?.name ?? '');
  // The store was added to this user without being taken from the newcomer, who still has all
  // four.
  expect(site.world.newcomers[2]?.stores).toHaveLength(4);
});
