/*
 * Registers newcomers of four markets, whose forms ask for the same things in a different order.
 * The shop, tax id and phone come from the sandbox world through shopOf, so what is typed is what
 * the site knows, and typeCode reads the code from what the site has sent. In Turkey, Poland and
 * Mexico the way ends on the new user's first screen, where the stored user or the recorded
 * request is checked. In Russia it ends at a request for papers, without a log-in.
 */
import type { Site } from '@sandbox/serving/site';
import type { Page } from 'playwright-core';

import { atRest, isInSight, landingPage, mainTabs } from './landmarks';
import { openApp } from './openApp';
import { choosePassword, openRegistration, shopOf, typeCode } from './register';
import { signIn } from './signIn';

const next = (page: Page) => page.getByTestId('next-step-button');

/** The registration has given way to the new user's first screen. */
const hasArrived = (page: Page) => page.getByTestId('vw_registration').waitFor({ state: 'hidden' });

/**
 * Clicks one after the other in the order given. A click waits for its element, so one list may
 * lead across several screens.
 */
async function tick(page: Page, ...testIDs: string[]) {
  for (const testID of testIDs) await page.getByTestId(testID).click();
}

async function giveName(page: Page) {
  await page.getByTestId('txt_input_field_name').fill('Ada');
  await page.getByTestId('txt_input_field_surname').fill('Paz');
}

const terms = 'registration_checkbox_text_terms_and_conditions';
const dataProtection = 'registration_checkbox_text_privacy_policy';

test('Turkey: the phone comes first, and a wrong code does not end it', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Turkey' });
  // This newcomer has five shops: the '(5)' in the footer and the five contacts of the stored user
  // both count them.
  const { taxId, mobile } = shopOf(site, 2);
  await openRegistration(page);
  await page.getByTestId('txt_input_field_id').fill(taxId);
  await page.getByTestId('txt_registration_field_phone_number').fill(mobile);
  // Grey for its first seconds.
  await page.locator('[data-testid=vw_registration_welcome_step_btn]:not([aria-disabled])').click();
  // The first press goes without the owner box and has to bring this warning; the box is ticked
  // after it, and the same button pressed again.
  await page.getByTestId('vw_registration_first_step_owner_of_this_outlet_warning').waitFor();
  await tick(page, 'registration_first_step_owner_of_this_outlet', 'vw_registration_welcome_step_btn');

  expectErrors(/status of 401/);
  await typeCode(page, site, '000000');
  await page.getByTestId('vw_overLay').getByTestId('vw_input_error_text').waitFor();
  await typeCode(page, site);

  await page.getByTestId('vw_footer_title').getByText('(5)').waitFor();
  await giveName(page);
  // Data protection is left out at first, so the step has to hold the user back with a warning.
  await tick(page, terms, 'user_detail_next_step');
  await page.getByTestId('icon_warning').waitFor();
  await tick(page, dataProtection, 'user_detail_next_step');
  await choosePassword(page);
  await hasArrived(page);
  expect(site.world.users.at(-1)?.customer.contact).toHaveLength(5);
});

test('Poland: a refused number can be sent again, the code comes by mail, and the consents are kept', async () => {
  const { page, site, expectErrors } = await openApp({
    market: 'Poland',
    // The mail is offered once another code may be asked for.
    before({ site: { world } }) {
      world.featureFlags['Authentication.ResendCodeTimeInSec'] = '1';
    },
  });
  // The tax id goes in with dashes below: ten digits such as 1234567890 become 123-456-78-90.
  const { taxId, storeId, mobile } = shopOf(site);
  await openRegistration(page);
  // As it is printed.
  await page.getByTestId('txt_input_field_id').fill(taxId.replace(/(...)(...)(..)/, '$1-$2-$3-'));
  await page.getByTestId('txt_login_field_sap_number').fill(storeId);
  expectErrors(/status of 500/);
  site.faults = [{ path: 'main/auth/validateTaxId', kind: 'fail', status: 500 }];
  await tick(page, 'vw_registration_welcome_step1_btn_inner', 'vw_clear_all_yes_cmp_reward_order');
  await page.getByTestId('vw_input_error_text').waitFor();
  // The fields are not filled again: the next press has to succeed with what survived the failure.
  site.faults = [];
  await tick(page, 'vw_registration_welcome_step1_btn_inner');

  await page.getByTestId('txt_mobile_verification').fill(mobile);
  // The code goes to the phone first. The second click waits until the resend button can be
  // pressed, and that leads to the mail field.
  await tick(page, 'vw_send_code_btn_inner', 'btn_secondary_link_btn_btn_resend_code_button');
  await page.getByTestId('txt_email_verification').fill('ada@mail.test');
  await tick(page, 'vw_send_code_btn_inner');
  await typeCode(page, site);
  expect(site.outbox.at(-1)?.to).toBe('ada@mail.test');

  // The button stands far below the fields, and leads back to the first that is missing.
  await tick(page, 'user_detail_next_step');
  await page.locator('[data-testid=txt_input_field_name]:focus').waitFor();
  // A position read while the page still scrolls would say nothing about where the field ends up.
  await atRest(page);
  expect(await isInSight(page.getByTestId('txt_input_field_name-container'))).toBe(true);
  await giveName(page);
  await page.getByTestId('txt_input_field_email').fill('ada@mail.test');
  await tick(page, terms, 'registration_checkbox_text_sms_consent', 'user_detail_next_step');
  await choosePassword(page);
  await hasArrived(page);
  // The user id is built from the phone although the code went by mail. Only the SMS box was
  // ticked, so the push consent has to stay false.
  expect(site.world.users.at(-1)?.customer).toMatchObject({
    userId: `${mobile}@phone.test`,
    consent: { smsNotification: true, pushNotification: false },
  });
});

// Both ways share the helpers, but the code falls elsewhere: by phone it is typed before the
// names, by Google after all details, and there no password is chosen.
describe('Mexico', () => {
  // Stops before the next button is pressed, because the two ways differ there: one still needs a
  // phone number, for the other that press opens Google's window.
  async function begin(option: 'phone' | 'google') {
    const app = await openApp({ market: 'Mexico' });
    await openRegistration(app.page);
    await tick(app.page, `${option}-sign-button`, 'next-step-button');
    await app.page.getByTestId('customer-id-field-input-field').fill(shopOf(app.site).storeId);
    return app;
  }

  async function giveDetails(page: Page) {
    await page.getByTestId('second-last-name-field-input-field').fill('Luna');
    // Opens the date and confirms it as the picker offers it, then opens the list of genders.
    await tick(page, 'birth-date-field-container', 'vw_filter_footer', 'dropDownPress');
    const gender = page.getByTestId('gender-field-item-female');
    await gender.waitFor();
    await atRest(page);
    await gender.click();
    // The two consent boxes share one test id, so they are told apart by their place.
    const boxes = page.getByTestId('controlled_text_check_box-container');
    for (const place of [0, 1]) await boxes.nth(place).click();
    await next(page).click();
  }

  async function staysSignedIn(page: Page, site: Site) {
    await hasArrived(page);
    // The array must match in length too, so this stands for exactly one registration, and a
    // successful one. The reload then shows that the session outlasts the page.
    expect(site.requests('POST', 'support/quorva/register/*')).toMatchObject([{ status: 200 }]);
    await page.reload();
    await mainTabs(page).waitFor();
  }

  test('by phone', async () => {
    const { page, site } = await begin('phone');
    await page.getByTestId('phone-number-field-input-field').fill(shopOf(site).mobile);
    await tick(page, 'next-step-button', 'store-address-next-step-button');
    await typeCode(page, site);
    await page.getByTestId('first-name-field-input-field').fill('Ada');
    await page.getByTestId('second-name-field-input-field').fill('Paz');
    await giveDetails(page);
    await choosePassword(page);
    await staysSignedIn(page, site);
  });

  test('by Google', async () => {
    const { page, site } = await begin('google');
    // The wait for the popup has to begin before the click, or the window could open unnoticed.
    const [provider] = await Promise.all([page.waitForEvent('popup'), next(page).click()]);
    await provider.locator('[name=username]').fill('newcomer@google.test');
    await provider.locator('[name=password]').fill('Snacks2024');
    await provider.locator('button').click();
    await tick(page, 'store-address-next-step-button');
    // Google has told the two other names.
    await page.getByTestId('phone-field-input-field').fill('5500000000');
    await giveDetails(page);
    await typeCode(page, site);
    await staysSignedIn(page, site);
  });
});

describe('Russia', () => {
  // The first test presses it to open the portal; in the second its presence shows that the open
  // check stops the user.
  const button = (page: Page) => page.getByTestId('confirmation_modal_try_again');

  test('a registration ends where the papers are asked for', async () => {
    const { page, site } = await openApp({ market: 'Russia' });
    const { taxId, mobile } = shopOf(site);
    await openRegistration(page);
    await page.getByTestId('txt_input_field_id').fill(taxId);
    await page.getByTestId('txt_registration_field_phone_number').fill(mobile);
    await tick(page, 'registration_first_step_checkbox_text_privacy_policy', 'vw_registration_welcome_step_btn');
    await typeCode(page, site);
    await tick(page, terms, dataProtection, 'user_detail_next_step');
    await choosePassword(page);
    const [portal] = await Promise.all([page.context().waitForEvent('page'), button(page).click()]);
    await portal.waitForURL(/store-validation/);
    await tick(page, 'btn_modal_close');
    await landingPage(page).waitFor();
    // Nobody may be logged in at the end: the site has seen no authentication request at all.
    expect(site.requests('POST', 'identity/api/v1/authn')).toEqual([]);
  });

  test('a store whose check is open again holds its user, who is signed out by closing that', async () => {
    const { page, site } = await openApp({ market: 'Russia' });
    const [user] = site.world.users;
    const [store] = user?.customer.contact ?? [];
    if (!user || !store?.taxId) throw new Error('Russia has no user with a store.');
    await signIn(page, user.customer.phone);
    await mainTabs(page).waitFor();
    // Changed after the first sign-in went through, so that the reload is what finds the check
    // open. The enrolment is kept by tax id, hence the guard above.
    user.enrolment[store.taxId] = 'In Progress';
    await page.reload();
    await button(page).waitFor();
    await tick(page, 'btn_modal_close');
    await landingPage(page).waitFor();
    // One more reload shows that the user is really signed out, and that closing did not merely
    // change the screen.
    await page.reload();
    await landingPage(page).waitFor();
  });
});
