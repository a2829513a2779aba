/*
 * Publishes legal documents anew in the sandbox at different moments, before the first sign-in,
 * during a session and during a save, and follows how the app asks for them. Each time the user
 * ticks the box and confirms. Three of the tests then compare the account saves in the sandbox's
 * log with the documents and versions expected, while the last one looks at the page left
 * underneath.
 */
import { publishAgain } from '@sandbox/bench/documents';
import type { Site } from '@sandbox/serving/site';
import type { Page } from 'playwright-core';

import { restartHoursLater } from './comeBack';
import { mainTabs } from './landmarks';
import { atLeisure, openApp } from './openApp';
import { openSignedIn, signIn, submitForm } from './signIn';

/** What was accepted, save by save. */
const acceptances = (site: Site) =>
  site.requests('PUT', 'main*/account').map(({ body }) => {
    // The way through JSON gives a copy without a type, so that its fields can be read freely. A
    // record with the contentId "gdpr" and the version 1 becomes "gdpr 1", and each save gives a
    // list of its own.
    const { termsAccepted } = JSON.parse(JSON.stringify(body));
    return termsAccepted.map((record: Record<string, unknown>) => `${record.contentId} ${record.version_number}`);
  });

/**
 * Confirms what was ticked. That it is gone also tells that the page with the terms has closed.
 */
const next = (page: Page) => page.getByTestId('next_step_btn_terms_and_conditions_update');

test('new terms are asked for after the sign-in, read, accepted once and not asked for again', async () => {
  const { page, site } = await openApp({
    market: 'Romania',
    // Published before the app opens, so the very first sign-in already meets version 2.
    before: fresh => publishAgain(fresh.site.world, 'terms-and-conditions'),
  });
  await signIn(page, '0721234101');

  await next(page).click();
  await page.getByTestId('vw_with_icon_container').waitFor();
  await page.getByTestId('vw_checkbox_btn_sub_title_container').click();
  await page.getByTestId('html_content_render').getByText('Contul tău').waitFor();
  await page.getByTestId('btn_header_left').last().click();
  await page.getByTestId('checkbox_text_terms_and_conditions_update').click();
  await next(page).click();
  await mainTabs(page).waitFor();

  // After the restart the tabs have to come without another question, and the log must still hold
  // a single save.
  await page.reload();
  await mainTabs(page).waitFor();
  expect(acceptances(site)).toEqual([['terms-and-conditions 2']]);
});

test('who was signed out after a new privacy policy had come is asked for it', async () => {
  const { page, site } = await openSignedIn({ market: 'Argentina', remember: false });
  // The policy changes while the user is signed in. The reload still reaches Home, and the
  // question is answered after the next sign-in.
  publishAgain(site.world, 'privacy-policy');
  await page.reload();
  await page.getByTestId('home_view_header').waitFor();
  await atLeisure(page);
  // Nobody remembers the password.
  await restartHoursLater(page, site);
  await submitForm(page, { mobile: site.world.users[0]?.customer.phone ?? '' });
  await page.getByTestId('checkbox_text_terms_and_conditions_update').click();
  await next(page).click();
  await mainTabs(page).waitFor();
  expect(acceptances(site)).toEqual([['privacy-policy 2']]);
});

test('an account that stays closed until new terms are accepted opens with them', async () => {
  const { page, site, expectErrors } = await openApp({
    market: 'Romania',
    before: ({ site: { world } }) => {
      // Set for every user, so that whoever signs in below meets a closed account.
      for (const user of world.users) user.accountRefusal = '133';
      publishAgain(world, 'terms-and-conditions');
    },
  });
  expectErrors(/status of 401 .*\/account/);
  await signIn(page, '0721234101');
  await page.getByTestId('checkbox_text_terms_and_conditions_update').click();
  await next(page).click();
  await mainTabs(page).waitFor();
  // Only the terms were published again, yet "gdpr" goes along in its first version, and both are
  // accepted in one save.
  expect(acceptances(site)).toEqual([['terms-and-conditions 2', 'gdpr 1']]);
});

test('new terms that come to a user at work lie over the page, to which the arrows lead back', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Chile' });
  await signIn(page, site.world.users[1]?.customer.phone ?? '');
  await page
    .getByTestId(/^store_selection_option_/)
    .first()
    .click();
  await page.getByTestId('store_selection_next_step').click();
  await page.getByTestId('home_view_header').waitFor();
  await atLeisure(page);
  await page.getByTestId('btn_header_right').first().click();
  await page
    .getByTestId(/_account_menu_row_section$/)
    .first()
    .click();
  await page.getByTestId('txt_input_field_name').fill('Berta');

  expectErrors(/status of 401 .*\/account/);
  // Both changes come after the name is typed and before it is saved, so that the user meets them
  // in the middle of work.
  publishAgain(site.world, 'terms-and-conditions');
  for (const user of site.world.users) user.accountRefusal = '133';
  await page.getByTestId('btn_save_handle').click();
  // First the user hears that the name is saved.
  await page.getByTestId('vw_clear_all_no_edit_profile_view_save_confirmation').click();
  await page.getByTestId('checkbox_text_terms_and_conditions_update').click();
  await next(page).click();
  // Who has several stores may go on with another one.
  await page.getByTestId('store_selection_next_step').waitFor();
  // Two steps back, first from the choice of store and then from the terms. Pages underneath can
  // have arrows of their own, so the last one in the document is taken.
  await page.getByTestId('btn_header_left').last().click();
  await page.getByTestId('store_selection_next_step').waitFor({ state: 'detached' });
  await page.getByTestId('btn_header_left').last().click();
  await next(page).waitFor({ state: 'detached' });
  // The typed name is still in its field, so the page was kept under the terms and not opened
  // afresh.
  expect(await page.getByTestId('txt_input_field_name').inputValue()).toBe('Berta');
});
