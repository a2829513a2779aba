/*
 * Follows a session through its life: sign-in, reload, sign-out, change of user, a token that runs
 * out and a session that the server refuses. Journeys end a session by emptying
 * site.world.identity.sessions, after which calls get a 401, and then check that the app goes on
 * where it was or lands at the log-in. They judge this by passwordSignIns, by loadsOfHome and by
 * the status codes in site.log. Calls still under way would blur these, so atLeisure often comes
 * before the log is emptied.
 */
import { endAccessTokens } from '@sandbox/access/accessTokens';
import type { Site } from '@sandbox/serving/site';
import type { Page } from 'playwright-core';

import { comeBackAfter, passTime, restartHoursLater } from './comeBack';
import { addToBasket, openCheckout, shown } from './fillBasket';
import { landingPage, mainTabs } from './landmarks';
import { atLeisure, follow, openApp } from './openApp';
import { loginForm, openSignedIn, signIn, submitForm } from './signIn';

async function signOut(page: Page) {
  await shown(page, 'btn_header_right').click();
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
  // The three digits before the @ of the user name are listed, so 501234101 shows up as '101'. A
  // second entry would mean that the reload had needed the password again.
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
  // Several calls were refused, yet only one more password sign-in follows: the first '202' is
  // signIn, the second the renewal.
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
  await restartHoursLater(page, site);
  await mainTabs(page).waitFor();
  // The renewal after the restart must use the second user's password. A '101' in last place would
  // mean that the first user's was still kept.
  expect(passwordSignIns(site)).toEqual(['101', '303', '303']);
});

const home = (page: Page) => shown(page, 'home_view_header');

/** What a Home of one's own asks for. */
const ofHome = ['main*/order/credit', 'main*/product', 'bff/wmr-service'];
/**
 * One answer of 200 per path is enough, so refused or failed tries before it do no harm. The order
 * is that of ofHome.
 */
const loadsOfHome = (site: Site) => ofHome.map(path => site.requests('GET', path).some(({ status }) => status === 200));

test('the next one at a phone finds neither a password nor the tabs of the last one', async () => {
  const { page, site } = await openApp({ market: 'Poland' });
  await landingPage(page).click();
  await submitForm(page, { mobile: '501234101' });
  await home(page).waitFor();
  // Nobody remembers the password.
  await restartHoursLater(page, site);
  await submitForm(page, { mobile: '501234101' });
  await home(page).waitFor();
  await signOut(page);

  await landingPage(page).click();
  const { phone, password } = loginForm(page);
  expect([await phone.inputValue(), await password.inputValue()]).toEqual(['', '']);
  // Waits out the calls of the last user, which would otherwise land in the emptied log and pass
  // for those of the next.
  await atLeisure(page);
  site.log = [];
  await submitForm(page, { mobile: '501234303' });
  await home(page).waitFor();
  await atLeisure(page);
  expect(loadsOfHome(site)).toEqual([true, true, true]);
});

/** Moves the browser to where the same day is less than half over. */
async function beginMorning({ page }: { page: Page }) {
  const browser = await page.context().newCDPSession(page);
  // Etc/GMT+12 is twelve hours behind UTC, in spite of its sign. At 15:00 UTC the clock then reads
  // 03:00 on the same date; before noon UTC itself will do.
  const timezoneId = new Date().getUTCHours() < 12 ? 'Etc/UTC' : 'Etc/GMT+12';
  await browser.send('Emulation.setTimezoneOverride', { timezoneId });
}

test('who comes back after a long absence orders at new prices, and not at all once the credit is blocked', async () => {
  const { page, site } = await openSignedIn({ market: 'Poland', before: beginMorning });
  site.world.identity.settings.tokenLifetime = 24 * 3600;
  await addToBasket(page, 'crisps-salt-40', 3);
  await page.getByTestId('BasketTab').click();
  await shown(page, 'checkout_button').waitFor();
  await atLeisure(page);
  site.log = [];
  // Blocked only after the basket was filled, so the app can learn of it only by loading the
  // credit again on its return.
  for (const credit of site.world.credits.values()) credit.block = 'Y';

  // Not for long enough that the next day begins, which ends the basket.
  await comeBackAfter(page, 45);
  await home(page).waitFor();
  await atLeisure(page);
  expect(loadsOfHome(site)).toEqual([true, true, true]);
  await page.getByTestId('BasketTab').click();
  await shown(page, 'go_to_checkout_button').locator('[aria-disabled=true]').waitFor();
});

test('a start whose session is refused loads all of Home after the silent sign-in', async () => {
  const { page, site, expectErrors } = await openSignedIn({ market: 'Poland' });
  expectErrors(/status of 401/);
  site.world.identity.sessions = [];
  site.log = [];
  await page.reload();
  await home(page).waitFor();
  await atLeisure(page);
  expect(passwordSignIns(site)).toEqual(['101']);
  expect(loadsOfHome(site)).toEqual([true, true, true]);
});

test('from the log-in after a refused session no way leads back to the tabs', async () => {
  const { page, site, expectErrors } = await openSignedIn({ market: 'Mexico' });
  expectErrors(/status of 401/);
  // An inactive user cannot be signed in silently either, so the refused session ends at the
  // log-in.
  for (const user of site.world.users) user.standing = 'inactive';
  site.world.identity.sessions = [];
  await page.getByTestId('OrderTab').click();
  await page.getByTestId('RewardsTab').click();
  await page.getByTestId('vw_login').waitFor();
  await shown(page, 'btn_header_left').click();
  await landingPage(page).waitFor();
  expect(await mainTabs(page).count()).toBe(0);
});

/** Keeps the handlers of the intervals for which no journey has the time. */
async function holdTimers({ page }: { page: Page }) {
  // Runs before the app's own scripts at every load of the page, so the app finds setInterval
  // already replaced.
  await page.addInitScript(() => {
    // Keeps the browser's own function. The replacement below calls it by this name; through
    // window it would call itself without end.
    const { setInterval } = window;
    const handlers: (() => void)[] = [];
    Object.assign(window, {
      runTimers() {
        for (const handler of handlers) handler();
      },
      setInterval: (handler: () => void, time: number) => {
        // Intervals of a minute or more are noted and still started. One of 5,000 ms runs as usual
        // but is not touched by runTimers.
        if (time >= 60_000) handlers.push(handler);
        return setInterval(handler, time);
      },
    });
  });
}

/** Who has several stores would be asked for one, if the screens began anew. */
async function openWithStores({ remember = true } = {}) {
  const app = await openApp({ market: 'Poland', before: holdTimers });
  const { page, site, expectErrors } = app;
  await signIn(page, '501234202', { remember });
  await page
    .getByTestId(/^store_selection_option_/)
    .first()
    .click();
  await page.getByTestId('store_selection_next_step').click();
  await home(page).waitFor();

  // Ends the session on the server and lets the app's long intervals fire at once, so that their
  // calls meet the refusal. Emptying the log lets refused and passwordSignIns count from here.
  async function runOut() {
    await atLeisure(page);
    expectErrors(/status of 401/);
    site.world.identity.sessions = [];
    site.log = [];
    await page.evaluate('runTimers()');
  }
  /** The access token lives for an hour. The app has some minutes to see its end coming. */
  async function passHour() {
    await atLeisure(page);
    // 57 of the 60 minutes have passed, so the held timers find the end near and renew the token.
    // The 5 minutes after that bring the clock to 62, past the end of the first token.
    await passTime(page, 57);
    const renewal = page.waitForResponse(/v1\/token/);
    await page.evaluate('runTimers()');
    await renewal;
    await atLeisure(page);
    await passTime(page, 5);
    // A password begins another session, which a refresh token goes on with.
    if (remember) site.world.identity.sessions.shift();
  }
  /** The same while the app is put away for some minutes. The first call of a phone that wakes up gets lost. */
  async function passHourAway() {
    await atLeisure(page);
    await passTime(page, 45);
    // Ends the access tokens on the server's side to match the clock: 45 minutes here and 20 in
    // comeBackAfter make 65.
    endAccessTokens(site.world.identity);
    expectErrors(/net::ERR_FAILED/);
    // Only the first call to the identity provider is cut off, as times: 1 then removes the route.
    // A second try goes through, but its token comes a second late.
    await page.route(/\/identity\//, route => route.abort(), { times: 1 });
    site.faults = [{ path: 'identity/v1/token', kind: 'late', seconds: 1 }];
    await comeBackAfter(page, 20);
  }
  const refused = () => site.log.filter(({ status }) => status === 401).length;
  return { ...app, runOut, passHour, passHourAway, refused };
}

async function openProfile(page: Page) {
  await shown(page, 'btn_header_right').click();
  await page
    .getByTestId(/_account_menu_row_section$/)
    .first()
    .click();
  return page.getByTestId('txt_input_field_name');
}

test.each([
  { pass: 'passHour', remember: false },
  { pass: 'passHourAway', remember: true },
] as const)('a name that is typed when the hour ends is saved: %j', async ({ pass, remember }) => {
  const app = await openWithStores({ remember });
  const { page, site } = app;
  const name = await openProfile(page);
  await name.fill('Basia');
  // The name is typed but not saved yet. Were the screen built anew during the renewal, it would
  // be gone before the save.
  await app[pass]();
  await page.getByTestId('btn_save_handle').click();
  await page.getByTestId('vw_clear_all_no_edit_profile_view_save_confirmation').click();
  // Looks into the server's world and not at the field, so the name must really have arrived.
  // Place 1 is the user with 202.
  expect(site.world.users[1]?.customer.firstName).toBe('Basia');
  expect(passwordSignIns(site)).toEqual(remember ? ['202', '202'] : ['202']);
});

test('a basket that is filled before the hour ends is ordered after it', async () => {
  const { page, site, passHour } = await openWithStores();
  await addToBasket(page, 'crisps-salt-40', 7);
  await passHour();
  await openCheckout(page);
  await page.getByLabel('btn_placeOrder', { exact: true }).click();
  await page.getByTestId('go_to_homepage_modal').waitFor();
  // An array of one matches only exactly one order, so an order placed twice fails as well.
  expect(site.requests('POST', 'bff/orders')).toMatchObject([{ status: 200 }]);
});

test('who follows a link after some minutes away stays on its page, and hears of no error', async () => {
  const { page, site, passHourAway } = await openWithStores({ remember: false });
  await passHourAway();
  site.log = [];
  await follow(page, 'YourFavourites');
  await page.waitForResponse(response => response.url().endsWith('/favorites') && response.ok());
  const error = page.getByTestId('min_order_description_card_close_image_touchable');
  // The wait is meant to fail: 1.5 seconds without the error card are the proof that none came.
  await expect(error.waitFor({ timeout: 1500 })).rejects.toThrow('Timeout');
  expect(site.requests('GET', 'main/favorites').map(({ status }) => status)).toEqual([200]);
  expect(await shown(page, 'store_selection_next_step').count()).toBe(0);
});

test('a checkout that opens when the session has ended early stays, and the order is placed', async () => {
  const { page, site, expectErrors } = await openWithStores();
  await addToBasket(page, 'crisps-salt-40', 7);
  await page.getByTestId('BasketTab').click();
  await atLeisure(page);
  expectErrors(/status of 401/);
  site.world.identity.sessions = [];
  await openCheckout(page);
  await page.getByLabel('btn_placeOrder', { exact: true }).click();
  await page.getByTestId('go_to_homepage_modal').waitFor();
  expect(site.requests('POST', 'bff/orders')).toMatchObject([{ status: 200 }]);
});

test('who is changing the profile when the token runs out goes on typing', async () => {
  const { page, site, runOut, refused } = await openWithStores();
  const name = await openProfile(page);
  await name.fill('Ba');
  await runOut();
  // Typed slowly, at 200 ms a key, so that the letters fall into the time of the renewal. If the
  // field were replaced or refilled, some would be missing from the final 'Basia Maria'.
  await name.pressSequentially('sia', { delay: 200 });
  await atLeisure(page);
  expect(refused()).toBeGreaterThan(0);
  expect(passwordSignIns(site)).toEqual(['202']);
  await name.pressSequentially(' Maria');
  expect(await name.inputValue()).toBe('Basia Maria');
});

test('who is at the checkout when the token runs out places the order', async () => {
  const { page, site, runOut, refused } = await openWithStores();
  await addToBasket(page, 'crisps-salt-40', 7);
  await openCheckout(page);
  await runOut();
  await atLeisure(page);
  // Makes sure that the refusal did happen before the order is placed, as the journey would prove
  // nothing without it.
  expect(refused()).toBeGreaterThan(0);
  await page.getByLabel('btn_placeOrder', { exact: true }).click();
  await page.getByTestId('go_to_homepage_modal').waitFor();
  expect(site.requests('POST', 'bff/orders')).toMatchObject([{ status: 200 }]);
});

test("who signs in over somebody else's session is not taken for them, though the app ends before the account has come", async () => {
  const { page, site } = await openSignedIn({ market: 'Poland' });
  // The gap skips the second user: last is the name of the first one, the 101, and next that of
  // the third, the 303.
  const [last = '', , next = ''] = site.world.users.map(({ customer }) => customer.firstName ?? '');
  await page.getByText(last).waitFor();
  await follow(page, 'Login');
  site.faults = [{ path: 'main-v2/account', kind: 'late', seconds: 30 }];
  const accountLoad = page.waitForRequest(/main-v2\/account/);
  await submitForm(page, { mobile: '501234303', remembered: '501234101' });
  // Waits for the request, not its answer, which is 30 seconds away. The reload thus comes while
  // the app does not yet know whose account it has.
  await accountLoad;
  site.faults = [];
  await page.reload();
  await page.getByText(next).waitFor();
  expect(await page.getByText(last).count()).toBe(0);
});
