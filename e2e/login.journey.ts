/*
 * Follows the log-in through its good and bad ends: a wrong password, a locked user, an account
 * that cannot be fetched, a new phone number, a session ended while away and a sign-in through the
 * browser. The tests prepare the sandbox by its faults and sessions, then act in the form. The
 * main tabs stand for being signed in and the landing page or log-in button for being signed out.
 * Several reload the page or count requests, to show what the app remembers and what it sends
 * twice.
 */
import type { Page } from 'playwright-core';

import { comeBackAfter } from './comeBack';
import { landingPage, lastCode, mainTabs } from './landmarks';
import { atLeisure, openApp } from './openApp';
import { loginForm, signIn, submitForm } from './signIn';

/**
 * Closes the message about a failed log-in; its absence shows that the form can be used again.
 */
const tryAgain = (page: Page) => page.getByTestId('vw_clear_all_yes_vw_login_failure');

test.each([
  { market: 'Poland', mobile: '501234101' },
  { market: 'Mexico', mobile: '5512345101' },
  { market: 'Chile', mobile: '912345101' },
] as const)('$market: after a wrong password the right one leads in', async ({ market, mobile }) => {
  const { page, expectErrors } = await openApp({ market });
  expectErrors(/status of 401/);
  await signIn(page, { mobile, password: 'Snacks2025' });
  await tryAgain(page).click();
  await tryAgain(page).waitFor({ state: 'detached' });
  await page.getByTestId('vw_input_error_text').waitFor();
  await page.screenshot({ path: `dist/pictures/login-${market}.png` });

  const form = loginForm(page);
  await form.password.fill('Snacks2024');
  // The error has to go as soon as the password is changed, before anything is sent.
  await page.getByTestId('vw_input_error_text').waitFor({ state: 'detached' });
  await form.password.press('Enter');
  await mainTabs(page).waitFor();
});

test('a locked user is told whom to call, and what was typed goes', async () => {
  const { page } = await openApp({ market: 'Poland' });
  await signIn(page, '501234404');
  await page.getByTestId('password_recovery_modal_try_again').waitFor();
  await page.getByTestId('btn_modal_close').click();
  // The password is read once, without a retry, so the test first waits until the typed number has
  // left its field.
  await page.locator('input[value="501234404"]').waitFor({ state: 'detached' });
  expect(await loginForm(page).password.inputValue()).toBe('');
});

test('changed permissions of the stores do not hold up a sign-in', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  expectErrors(/status of 401/);
  await signIn(page, '501234808');
  await mainTabs(page).waitFor();
  // Exactly one save of the account and one call for points: the changed permissions must not set
  // off the same calls again.
  expect(site.requests('PUT', 'main*/account')).toHaveLength(1);
  expect(site.requests('POST', 'main*/points/*')).toHaveLength(1);
  await page.reload();
  await mainTabs(page).waitFor();
});

test('who signs in but gets no account is still signed out at the next start', async () => {
  const { page, expectErrors } = await openApp({
    market: 'Poland',
    // The log-in itself works and only the call for the account fails, which leaves the user
    // halfway in.
    before: ({ site }) => {
      site.faults = [{ path: 'main*/account', kind: 'fail', status: 500 }];
    },
  });
  expectErrors(/status of 500/);
  await signIn(page, '501234101');
  await tryAgain(page).click();
  // The restart would reveal a session kept from the failed attempt: the tabs would come up and
  // not the landing page.
  await page.reload();
  await landingPage(page).waitFor();
});

test('a new phone number is proved, the terms are accepted, and the new password signs in', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Romania' });
  expectErrors(/status of 401/);
  await signIn(page, '0721234606');
  const code = page.getByTestId('txt_default_number_input_field_code');
  await code.waitFor();
  // The outbox is read once and gives an empty code if nothing was sent, so the field is waited
  // for before this.
  await code.fill(lastCode(site));
  await page.getByTestId('pop_verify_default__btn_verify').click();
  await page.getByTestId('checkbox_text_terms_and_conditions_update').click();
  await page.getByTestId('next_step_btn_terms_and_conditions_update').click();
  await page.getByTestId('txt_create_password').fill('Crisps2025');
  await page.getByTestId('txt_create_confirm_password').fill('Crisps2025');
  await page.getByTestId('btn_create_password').click();
  // The tabs follow directly on the new password, without a second visit to the form.
  await mainTabs(page).waitFor();
});

test('who was signed out while away signs in once, however soon another app is looked at', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  expectErrors(/status of 401/);
  await landingPage(page).click();
  await submitForm(page, { mobile: '501234101' });
  await mainTabs(page).waitFor();
  await atLeisure(page);
  // The sandbox forgets all sessions while the app still believes in its own.
  site.world.identity.sessions = [];
  // With every answer a second late, the calls of the two tabs are still open when the app is
  // left.
  site.faults = [{ path: 'main*', kind: 'late', seconds: 1 }];
  await page.getByTestId('OrderTab').click();
  await page.getByTestId('RewardsTab').click();
  await comeBackAfter(page, 45, () => page.getByTestId('vw_login').waitFor());
  site.faults = [];
  await submitForm(page, { mobile: '501234101' });
  await mainTabs(page).waitFor();
  await atLeisure(page);
  await comeBackAfter(page, 0);
  await atLeisure(page);
  // A second set of tabs would show that the one sign-in had led into the app twice.
  expect(await mainTabs(page).count()).toBe(1);
});

test('a sign-in in the browser takes the place of who was remembered', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Mexico' });
  await signIn(page, '5512345101');
  await mainTabs(page).waitFor();
  await page.getByTestId('btn_header_right').click();
  await page.getByTestId('log-in-image').click();
  await page.getByTestId('confirmation_modal_try_again').first().click();
  await landingPage(page).click();
  // The box is still ticked after signing out, so the first user is the one remembered when
  // another signs in.
  await page.locator('[aria-checked="true"]').waitFor();
  await page.getByTestId('google-sign-button').click();
  // The window opens on the click, so the wait for it has to start along with the click.
  const [provider] = await Promise.all([page.waitForEvent('popup'), loginForm(page).submit.click()]);
  await provider.locator('[name=username]').fill('5512345303');
  await provider.locator('[name=password]').fill('Snacks2024');
  await provider.locator('button').click();
  await mainTabs(page).waitFor();

  // Renewed with the first user's password, this session would become that user's.
  site.world.identity.sessions = [];
  expectErrors(/status of 401/);
  await page.reload();
  await page.getByTestId('vw_login').waitFor();
  // The one password sign-in is that of the first user. A second would mean that the app had used
  // the remembered password to renew the other user's session.
  expect(site.requests('POST', 'identity/api/v1/authn')).toHaveLength(1);
});
