import type { Site } from '@sandbox/serving/site';
import type { Page } from 'playwright-core';

import { landingPage, mainTabs } from './landmarks';
import { openApp } from './openApp';
import { signIn } from './signIn';

async function signOut(page: Page) {
  await page.getByTestId('btn_header_right').click();
  await page.getByTestId('log-in-image').click();
  await page.getByTestId('confirmation_modal_try_again').first().click();
  await landingPage(page).waitFor();
}

/** Who has shown a password to the identity provider, oldest first. */
const passwordSignIns = (site: Site) =>
  site.requests('POST', 'identity/api/v1/authn').map(({ body }) => JSON.stringify(body).match(/\d{3}(?=@)/)?.[0]);

test('who has one store signs in once and is still there after a reload', async () => {
  const { page, site } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  await mainTabs(page).waitFor();
  await page.reload();
  await mainTabs(page).waitFor();
  expect(passwordSignIns(site)).toEqual(['101']);
});

test('a storm of refused calls signs in again once, and a store is chosen anew', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  await signIn(page, '501234202');
  await page
    .getByTestId(/^store_selection_option_/)
    .nth(1)
    .click();
  site.world.identity.sessions = [];
  expectErrors(/status of 401/);
  const accountLoad = page.waitForResponse(/main-v2\/account/);
  await page.getByTestId('store_selection_next_step').click();
  await accountLoad;
  await page.getByTestId('store_selection_next_step').waitFor();
  expect(site.log.filter(({ status }) => status === 401).length).toBeGreaterThan(1);
  expect(passwordSignIns(site)).toEqual(['202', '202']);
});

test('a sign-out that the provider refuses ends signed out', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  await mainTabs(page).waitFor();
  site.world.identity.settings.clearingFails = true;
  expectErrors(/status of 503/);
  await signOut(page);
  await page.reload();
  await landingPage(page).waitFor();
});

test('the next user of a phone stays who it is when the session is renewed', async () => {
  const { page, site } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  await mainTabs(page).waitFor();
  await signOut(page);
  await signIn(page, { mobile: '501234303', remembered: '501234101' });
  await mainTabs(page).waitFor();
  // Two hours later the token has run out.
  site.world.identity.settings.tokenLifetime = 3 * 3600;
  await page.clock.setSystemTime(Date.now() + 2 * 3_600_000);
  await page.reload();
  await mainTabs(page).waitFor();
  expect(passwordSignIns(site)).toEqual(['101', '303', '303']);
});
