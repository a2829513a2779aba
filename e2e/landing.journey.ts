/*
 * Opens the app without a sign-in and checks the greeting twice, in the market's own language and
 * after the switch to English, before it goes on to the log-in. Texts are matched by part and may
 * stand on the page more than once, so the first is enough.
 */
import { landingPage } from './landmarks';
import { openApp } from './openApp';

test.each([
  {
    market: 'Poland',
    own: ['Wszystko dla sklepu', 'Zbieraj punkty za'],
    english: ['Everything for your store', 'Collect points with'],
  },
  { market: 'Mexico', own: ['Pide cuando mejor te venga'], english: ['Order whenever it suits you'] },
] as const)('$market greets who is not signed in, in either language, and leads to the log-in', async greeting => {
  const { page } = await openApp({ market: greeting.market });
  for (const text of greeting.own) await page.getByText(text).first().waitFor();

  await page.getByTestId('show_dropdown_button').click();
  await page.getByTestId('lang_selector_select_language_button_en').click();
  for (const text of greeting.english) await page.getByText(text).first().waitFor();
  // The sheet has to be gone first, or it could still cover the button that is tapped next.
  await page.getByTestId('bottom_sheet_modal').waitFor({ state: 'hidden' });

  await landingPage(page).click();
  await page.getByTestId('vw_login').waitFor();
});
