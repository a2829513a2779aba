import type { Page } from 'playwright-core';

import { landingPage } from './landmarks';
import { atLeisure, openApp, type Start } from './openApp';

/** The same in all layouts of the screen. */
export const loginForm = (page: Page) => ({
  phone: page.getByTestId(/^txt_input_field_phone(-input-field)?$/),
  password: page.getByTestId(/^txt_login_field_password(-input-field)?$/),
  submit: page.getByTestId(/^(vw_login_btn|next-step-button)$/),
});

interface Who {
  mobile: string;
  password?: string;
  /** Whose phone number the form shows by itself. */
  remembered?: string;
}

/** Types into the form that is open. All users of the sandbox have the same password. */
export async function submitForm(page: Page, { mobile, password = 'Snacks2024', remembered }: Who) {
  const form = loginForm(page);
  if (remembered) await page.locator(`input[value="${remembered}"]`).waitFor();
  await form.phone.fill(mobile);
  await form.password.fill(password);
  await form.submit.click();
}

interface Options {
  /** Ticks the box, which is empty by itself. */
  remember?: boolean;
}

/** From the landing page. */
export async function signIn(page: Page, user: string | Who, { remember = true }: Options = {}) {
  const who = typeof user === 'string' ? { mobile: user } : user;
  const form = loginForm(page);
  await landingPage(page).click();

  const byPhone = page.getByTestId('phone-sign-button');
  await form.phone.or(byPhone).waitFor();
  if (await byPhone.isVisible()) {
    await byPhone.click();
    await form.submit.click();
  }
  if (remember && !who.remembered) await page.getByTestId('vw_remember_me').click();
  await submitForm(page, who);
}

/** Opens the app, signs the market's first user in, and lets Home load. */
export async function openSignedIn({ remember, ...start }: Start & Options) {
  const app = await openApp(start);
  await signIn(app.page, app.site.world.users[0]?.customer.phone ?? '', { remember });
  await app.page.getByTestId('home_view_header').waitFor();
  await atLeisure(app.page);
  return app;
}
