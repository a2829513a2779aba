/*
 * Takes a user who cannot log in through password recovery, in a page that talks to the sandbox
 * site. Both tests reach the code dialog through askForCode and answer it with typeCode; one goes
 * on to a log-in with the new password, the other stops where codes are no longer accepted. The
 * tests also read and change site.world directly, to set up an account or to check it. Refusals
 * that a step provokes are announced through expectErrors before that step runs.
 */
import type { Page } from 'playwright-core';

import { landingPage, mainTabs } from './landmarks';
import { openApp } from './openApp';
import { typeCode } from './register';
import { loginForm, submitForm } from './signIn';

const forgottenPassword = (page: Page) =>
  page.getByTestId(/^txt_secondary_link_text_(forgot_pwd_link|lv_Secondary_LinkButton)$/);

/** From the log-in to the dialog that waits for the code, or says why there is none. */
async function askForCode(page: Page, phone: string) {
  await forgottenPassword(page).click();
  await page.getByTestId('txt_mobile_verification').fill(phone);
  await page.getByTestId('vw_send_code_btn_inner').click();
}

test('who forgot the password gets a new one with the code that the phone was sent', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  const phone = '501234101';
  const owner = site.world.users.find(({ customer }) => customer.phone === phone);
  expectErrors(/status of 401/);
  await landingPage(page).click();
  await submitForm(page, { mobile: phone, password: 'Forgotten1' });
  await page.getByTestId('vw_clear_all_yes_vw_login_failure').click();
  // Set after the refused log-in, so that the 'active' expected at the end has to come from the
  // recovery itself.
  if (owner) owner.standing = 'locked';
  await askForCode(page, phone);
  await typeCode(page, site, '000000');
  await page.getByTestId('vw_overLay').getByTestId('vw_input_error_text').waitFor();
  // Without a third argument typeCode takes the code that was really sent.
  await typeCode(page, site);

  const password = page.getByTestId('reset_password_input_field');
  const confirmation = page.getByTestId('reset_confirm_password_input_field');
  const refusal = page.getByTestId('scv_reset_password').getByTestId('vw_input_error_text').first();
  expectErrors(/status of 400/);
  // The first value has to be refused before the second goes into the same fields. For
  // 'Crisps2025' the proof is the button awaited after the loop.
  for (const next of ['Password1', 'Crisps2025']) {
    await password.fill(next);
    await confirmation.fill(next);
    await page.getByTestId('vw_reset_password_btn').click();
    if (next === 'Password1') await refusal.waitFor();
  }
  await page.getByTestId('Go_to_account_btn_label').click();
  await forgottenPassword(page).waitFor();
  expect(owner).toMatchObject({ standing: 'active', password: 'Crisps2025' });
  const form = loginForm(page);
  expect([await form.phone.inputValue(), await form.password.inputValue()]).toEqual(['', '']);
  await submitForm(page, { mobile: phone, password: 'Crisps2025' });
  await mainTabs(page).waitFor();
});

test('after too many wrong codes there are no more, also after a restart', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Chile' });
  const notice = page.getByTestId('password_recovery_modal_try_again');
  expectErrors(/status of 40[01]/);
  await landingPage(page).click();
  await askForCode(page, '912345101');
  for (const code of ['000001', '000002', '000003', '000004']) await typeCode(page, site, code);
  await notice.click();

  // The reload drops what the page held in memory. In the second round no code is typed, so the
  // notice can only come from a limit that was kept elsewhere.
  await page.reload();
  await landingPage(page).click();
  await askForCode(page, '912345101');
  await notice.waitFor();
});
