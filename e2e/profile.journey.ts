/*
 * Covers what users do with their own account: the first slides, a changed name, password, number
 * or address, and closing the account. Most tests sign in, go through openProfile, and compare the
 * stored customer with what was typed on the page. Some also empty the back end's sessions or take
 * the last message from its outbox, to show that the app renews its sign-in and that codes go to
 * the right place. Each test opens its own app.
 */
import type { Site } from '@sandbox/serving/site';
import type { Page } from 'playwright-core';

import { addToBasket, badge, shown } from './fillBasket';
import { closeError, landingPage, mainTabs } from './landmarks';
import { atLeisure, follow, openApp } from './openApp';
import { choosePassword, typeCode } from './register';
import { signIn } from './signIn';

const link = (page: Page, id: string) => page.getByTestId(`btn_secondary_link_btn_${id}`);
/**
 * The button of a pop-up carries one of two ids, depending on the kind of pop-up.
 */
const popupButton = (page: Page) =>
  page
    .getByTestId('rn_modal')
    .getByTestId(/^(confirmation_modal_try_again|touchable_text_container)$/)
    .first();
/**
 * The result is read from the world at each call, so a check after saving sees the new values. The
 * first user is meant unless another is named.
 */
const customerOf = (site: Site, owner = 0) => site.world.users[owner]?.customer;

async function openProfile(page: Page) {
  await shown(page, 'btn_header_right').click();
  await page
    .getByTestId(/_account_menu_row_section$/)
    .first()
    .click();
  await page.getByTestId('btn_save_handle').waitFor();
}

test('a new user turns the slides and lands on the tabs, once', async () => {
  const { page, site } = await openApp({ market: 'Russia' });
  await signIn(page, '9161234150');
  await page.getByText('Добро пожаловать!').waitFor();
  const done = page.getByTestId('btn_modal_done');
  // The loop runs until the last slide's button shows, so the number of slides doesn't matter. A
  // click may miss while a slide is turning or once the button has gone, which is why it gives up
  // after a second and its error is ignored.
  while (!(await done.isVisible())) {
    await page
      .getByTestId('touchable_text_container')
      .last()
      .click({ timeout: 1000 })
      .catch(() => {});
    await page.waitForTimeout(500);
  }
  await page.getByText('500 баллов для начала').waitFor();
  await done.click();
  await mainTabs(page).waitFor();
  // The filter runs over all users, so the finished slides must have cleared the mark that would
  // show them again.
  expect(site.world.users.filter(({ customer }) => customer.showOnBoardingScreen)).toEqual([]);
});

test('a name is saved, the basket stays, and a changed password holds for the next silent sign-in', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  await addToBasket(page, 'crisps-salt-40', 2);
  await badge(page, 2);
  await page.getByTestId('HomeTab').click();
  await openProfile(page);
  await page.getByTestId('txt_input_field_name').fill('Basia');
  await page.getByTestId('btn_save_handle').click();
  await page.getByTestId('vw_clear_all_no_edit_profile_view_save_confirmation').click();
  // Only the first name was typed. The last name is checked too, since saving must not lose it.
  expect(customerOf(site)).toMatchObject({ firstName: 'Basia', lastName: 'Nowak' });

  await link(page, 'reset_password_btn').click();
  await page.getByTestId('txt_input_field_current_password').fill('Snacks2024');
  await page.getByTestId('txt_input_field_new_password').fill('Crisps2025');
  await page.getByTestId('txt_input_field_confirm_password').fill('Crisps2025');
  // A session that runs out meanwhile is renewed, and the form stays. A refused call of Home's would lead there.
  await atLeisure(page);
  expectErrors(/status of 40[01]/);
  // With no sessions left, the token that the app holds is refused at its next call.
  site.world.identity.sessions = [];
  await page.getByTestId('vw_change_password_btn').click();
  await closeError(page);
  // The fields aren't filled again: the second try has to succeed with what the form kept.
  await page.getByTestId('vw_change_password_btn').click();
  await popupButton(page).click();
  await shown(page, 'btn_header_right').waitFor();
  await badge(page, 2);

  site.world.identity.sessions = [];
  // The wait is set up before the reload, because the silent sign-in runs while the app starts.
  // Its status 200 shows that the app signs in with the new password and not with the old one.
  const renewal = page.waitForResponse(/api\/v1\/authn/);
  await page.reload();
  expect((await renewal).status()).toBe(200);
  await mainTabs(page).waitFor();
});

test.each(['text message', 'mail'])('a new number is proven by %s, and the store in use stays', async way => {
  const { page, site } = await openApp({
    market: 'Poland',
    before: ({ site: { world } }) => {
      // The time between two codes is cut to one second, as the mail case asks for a code twice
      // within a short time.
      world.featureFlags['Authentication.ResendCodeTimeInSec'] = '1';
    },
  });
  // The second store is chosen on purpose. If the app fell back to the first one, the check of the
  // header at the end would notice.
  const storeId = customerOf(site, 1)?.contact[1]?.storeId;
  await signIn(page, '501234202');
  await page.getByTestId(`store_selection_option_${storeId}`).click();
  await page.getByTestId('store_selection_next_step').click();
  await openProfile(page);
  await link(page, 'forgot_password_btn').click();
  await page.getByTestId('txt_mobile_verification').fill('600700800');
  await page.getByTestId('vw_send_code_btn_inner').click();
  if (way === 'mail') {
    // The first code went to the phone. Choosing mail here leads to a field for the address and to
    // another code.
    await page.getByTestId('vw_overLay').getByText(/mail/i).last().click();
    await page.getByTestId('txt_email_verification').fill('owner202@mail.test');
    await page.getByTestId('vw_send_code_btn_inner').click();
  }
  await typeCode(page, site);
  // The last message in the outbox has to be addressed to the place chosen last.
  expect(site.outbox.at(-1)?.to).toBe(way === 'mail' ? 'owner202@mail.test' : '600700800');
  await choosePassword(page);
  await popupButton(page).click();

  await page.locator('input[value="600700800"]').waitFor();
  await page.getByTestId('btn_save_handle').click();
  await page.getByTestId('vw_clear_all_no_edit_profile_view_save_confirmation').waitFor();
  // The store in use travels as a header of the save, so this shows which one the app still
  // regards as current.
  expect(site.requests('PUT', '*/account').at(-1)?.headers.storeid).toBe(storeId);
});

test('in Poland a new e-mail address takes the code that was sent to it', async () => {
  const { page, site } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  await openProfile(page);
  await link(page, 'change_email_btn').click();
  await page.getByTestId('scv_change_email_container').getByTestId('txt_input_field_email').fill('basia@sklep.pl');
  await page.getByTestId('vw_change_email_btn').click();
  await typeCode(page, site);
  await popupButton(page).click();
  await page.getByTestId('profile_Title').waitFor();
  expect(customerOf(site)?.email).toBe('basia@sklep.pl');
});

test.each(['button', 'link', 'restart'])('a closed account ends on the landing page, by the %s', async way => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  // A closed account refuses whatever still loads.
  await atLeisure(page);
  await openProfile(page);
  await link(page, 'btn_delete_account').click();
  await page.getByTestId('vw_clear_all_yes_edit_profile_view').click();
  // The policy is opened from the question and left again, after which the question must still be
  // there with its answer pending.
  await page.getByTestId('vw_answer_title').getByText('Polityka prywatności').click();
  await page.getByTestId('version_update_html_content_popup').getByTestId('btn_header_left').click();
  await page.getByTestId('vw_answer_title').waitFor();

  if (way === 'button') await popupButton(page).click();
  else if (way === 'link') {
    // Only this way keeps the running app, whose calls are now refused with 401. The other two
    // don't announce any errors.
    expectErrors(/status of 401/);
    await follow(page, 'Home');
  } else await page.reload();
  await landingPage(page).waitFor();
  // The user stays in the world and is only marked, so the standing is checked and not the absence
  // of the user.
  expect(site.world.users[0]?.standing).toBe('inactive');
});
