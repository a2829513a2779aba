/*
 * Starts and uses the app with harmful input: null flags, gaps in the content, broken kept state,
 * an address that keeps refusing, and links that arrive before new terms are accepted. The harm is
 * put in place through the site's faults or world, a changed route, or `reopenWith`, which writes
 * into the phone's own store between two runs. Each journey then checks that the main screens, the
 * session or the basket can still be reached as far as they should be.
 */
import { publishAgain } from '@sandbox/bench/documents';
import type { Page } from 'playwright-core';

import { CountrySiteId } from '@/config/markets';

import { addToBasket, badge } from './fillBasket';
import { landingPage, mainTabs } from './landmarks';
import { follow, openApp } from './openApp';
import { openSignedIn, signIn } from './signIn';

/** Closes the app, puts these texts among those that the phone keeps, and opens the app again. */
async function reopenWith(page: Page, kept: Record<string, string>) {
  const app = page.url();
  // Another page of the same origin is needed: it shares the app's IndexedDB, and the app no
  // longer runs there to overwrite what is put in.
  await page.goto(new URL('/', app).href); // the app writes its own state as it closes
  // The script goes over as text, with the entries written into it as JSON. It resolves when the
  // transaction is complete, not at the single puts, so the app cannot open before the texts are
  // stored.
  await page.evaluate(`new Promise(resolve => {
    indexedDB.open('keyValueStore.${CountrySiteId.Poland}').onsuccess = ({ target }) => {
      const writing = target.result.transaction('values', 'readwrite');
      for (const [key, text] of ${JSON.stringify(Object.entries(kept))}) writing.objectStore('values').put(text, key);
      writing.oncomplete = resolve;
    };
  })`);
  await page.goto(app);
}

test('flags that come as null cost one start, and a phone that holds such flags recovers', async () => {
  const { page, site } = await openApp({
    market: 'Poland',
    before: fresh => {
      // Status 200 matters: to the app this is a successful answer, and only its content is
      // unusable.
      fresh.site.faults = [{ path: 'main*/featuresList', kind: 'fail', status: 200, body: { featureFlags: null } }];
    },
  });
  await page.getByTestId('main_splash_container').waitFor();
  await page.waitForLoadState('networkidle');
  // Shows that the flags were really asked for, so that the splash screen stands there because of
  // the answer.
  expect(site.requests('GET', 'main*/featuresList')).not.toEqual([]);

  site.faults = [];
  // The site answers properly again, so what could still stop the start is the null that the phone
  // keeps.
  await reopenWith(page, { 'persist:root:global': '{"featureFlags":null}' });
  await landingPage(page).waitFor();
});

/** An entry as its editors can leave it: null for the lists that it does not use, and a gap before each that it does. */
const withGaps = (entry: object) => ({
  ...{ images: null, videos: null, lists: null, parameters: null },
  ...Object.fromEntries(
    Object.entries(entry).map(([field, value]) => [field, Array.isArray(value) ? [null, ...value] : value]),
  ),
});

test('gaps in the content cost no screen', async () => {
  const { page } = await openApp({
    market: 'Poland',
    before: async fresh => {
      await fresh.page.route(/main.*\/content(\?|$)/, async route => {
        const answer = await route.fetch();
        const { data } = await answer.json();
        // The gaps come at both levels: the list of entries starts with null, and so does each
        // list inside an entry. An entry with `lists: [a]` arrives with `lists: [null, a]` and
        // `images: null`.
        await route.fulfill({ response: answer, json: { data: [null, ...data.map(withGaps)] } });
      });
    },
  });
  await page.getByText('Zbieraj punkty za').first().waitFor();
  await signIn(page, '501234101');
  await mainTabs(page).waitFor();
  await page.reload();
  await page.getByTestId('carousel-announcements-title-crisps-offer').click();
  await page.getByTestId('carousel-announcements-title-crisps-offer').waitFor({ state: 'hidden' });
});

test('a phone that keeps what ends each start goes on without it at the third, with session and basket', async () => {
  const { page, expectErrors } = await openSignedIn({ market: 'Poland' });
  await addToBasket(page, 'crisps-salt-40', 4);
  await badge(page, 4);
  expectErrors(/reading 'id'/);
  const user = '{"loginstatus":true,"userDetail":{"customers":null}}';
  // A function, because each failing start needs a new wait, begun before the navigation that
  // causes the error.
  const breaks = () => page.waitForEvent('pageerror');
  // The count of failed starts is set to 0 along with the broken user, so this start is the first
  // to fail, the reload after it the second, and the third has to succeed.
  await Promise.all([breaks(), reopenWith(page, { 'persist:root:user': user, 'persist:failedStarts': '0' })]);
  await Promise.all([breaks(), page.reload()]);
  await page.reload();
  // Four pieces as before: the broken user was dropped, but not the basket.
  await badge(page, 4);
});

test('an address that keeps refusing signs in again once', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  expectErrors(/status of 401/);
  site.faults = [{ path: '*/delivery-services', kind: 'fail', status: 401 }];
  await signIn(page, '501234101');
  // Refused, Home and then the basket each turn to the main API.
  const estimate = () => page.waitForResponse(/order\/deliveryEstimate/);
  await estimate();
  // The wait stands before the click in the list, so that a quick answer is not missed.
  await Promise.all([estimate(), page.getByTestId('BasketTab').click()]);
  // Time for a further sign-in to show itself, if the refusals caused one.
  await page.waitForTimeout(1500);

  await mainTabs(page).waitFor();
  expect(site.requests('GET', '*/delivery-services').length).toBeGreaterThan(1);
  // The user's own sign-in and a single renewal, although the address refused more than once.
  expect(site.requests('POST', 'identity/api/v1/authn')).toHaveLength(2);
});

test('a link leads to a document from the new terms, but not past them', async () => {
  const { page } = await openApp({
    market: 'Romania',
    before: fresh => publishAgain(fresh.site.world, 'terms-and-conditions'),
  });
  const accept = page.getByTestId('next_step_btn_terms_and_conditions_update');
  await signIn(page, '0721234101');
  await accept.waitFor();

  // While the terms wait, a link to Home must not open it. The document's link does work, and the
  // way back from there has to end at the terms again.
  await follow(page, 'Home');
  await follow(page, 'HtmlContent/T&C');
  await page.getByTestId('html_content_render').waitFor();
  await follow(page, 'Home');
  await page.getByTestId('btn_header_left').last().click();
  await accept.waitFor();
  expect(await mainTabs(page).count()).toBe(0);
});
