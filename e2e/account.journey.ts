/*
 * Signs a Polish user in and walks through the account page, from a switch to English to a
 * sign-out that is first cancelled and then confirmed; the order matters, because the English
 * texts clicked later rest on the language chosen first.
 */
import { landingPage } from './landmarks';
import { openApp } from './openApp';
import { signIn } from './signIn';

test('a user opens the account, changes the language, and signs out after a question', async () => {
  const { page } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  await page.getByTestId('btn_header_right').click();
  await page.getByTestId('profile_Title').getByText('Barbara Nowak').waitFor();

  await page.getByTestId('show_dropdown_button').click();
  await page.getByTestId('lang_selector_select_language_button_en').click();
  await page.getByTestId('bottom_sheet_modal').waitFor({ state: 'hidden' });

  const question = page.getByText('Do you want to log out?');
  // Without `exact`, Playwright ignores case and matches parts of a text, so an open question
  // would match as well.
  await page.getByText('Log out', { exact: true }).click();
  await question.waitFor();
  await page.getByText('Cancel', { exact: true }).click();
  await question.waitFor({ state: 'hidden' });
  await page.getByTestId('profile_Title').waitFor();

  await page.getByText('Log out', { exact: true }).click();
  await page.getByText('Yes', { exact: true }).click();
  await landingPage(page).waitFor();
  // The next start finds nobody signed in.
  await page.reload();
  await landingPage(page).waitFor();
});
