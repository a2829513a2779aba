import type { Page } from 'playwright-core';

/** From the landing page, with the password that all users of the sandbox have. */
export async function signIn(page: Page, mobile: string) {
  await page.getByTestId('btn_login_text').click();
  await page.getByTestId('mobile').fill(mobile);
  await page.getByTestId('password').fill('Snacks2024');
  await page.getByTestId('btn_sign_in').click();
}
