/*
 * Starts the app in a browser against the sandbox and checks what a user meets first: the landing
 * page, a popup, the splash or the screen of a link. Each test opens an app of its own through
 * openApp. Failures that must hit the start are set up in `before`, because the requests they
 * concern are made while the app opens. Tests that recover lift the failure first and then bring
 * the connection back. Browser errors that a failure causes are announced with expectErrors.
 */
import type { Fault } from '@sandbox/serving/site';

import { views } from '@/config/routes/views';
import { startTargetOf } from '@/navigation/links';

import { shown } from './fillBasket';
import { mainTabs } from './landmarks';
import { openApp } from './openApp';
import { loginForm, openSignedIn } from './signIn';

/**
 * Here this is a test id for getByTestId, not the locator function of the same name in landmarks.
 */
const landingPage = 'btn_login_text';

test.each(['Poland', 'Mexico'] as const)('the app opens as %s', async market => {
  const { page, site } = await openApp({ market });
  await page.getByTestId(landingPage).waitFor();
  expect(site.requests('GET', 'main*/featuresList')).toHaveLength(1);
  // Routes and their parameters stay out of the address bar.
  expect(new URL(page.url()).pathname).toBe(`/${market}/app/`);
});

test.each<[string, Fault]>([
  ['texts fail', { path: 'main*/translation', kind: 'fail', status: 500 }],
  ['content fails', { path: 'main*/content', kind: 'fail', status: 503 }],
])('when %s, the user is told and can only close the app', async (_, fault) => {
  const { page, expectErrors } = await openApp({
    market: 'Turkey',
    before: ({ site }) => {
      site.faults = [fault];
    },
  });
  // One pattern serves both rows, since 500 and 503 both begin with 50.
  expectErrors(/status of 50/);
  // The app is closed by the only button, and by the phone's own.
  await page.getByTestId('confirmation_modal_try_again').waitFor();
  await page.keyboard.press('Escape');
  await page.waitForURL('about:blank');
});

test('without flags the splash waits, and goes on when they come', async () => {
  const { page, site, expectErrors } = await openApp({
    market: 'Spain',
    before: ({ site: fresh }) => {
      fresh.faults = [{ path: 'main*/featuresList', kind: 'fail', status: 500 }];
    },
  });
  expectErrors(/status of 500/, /ERR_INTERNET_DISCONNECTED/);
  await page.getByTestId('main_splash_container').waitFor();

  // Whatever else the start loads is there before the connection goes.
  await page.waitForLoadState('networkidle');
  await page.context().setOffline(true);
  // Lifted while the page is still offline, so that a request made on reconnecting finds the flags
  // served.
  site.faults = [];
  await page.context().setOffline(false);
  await page.getByTestId(landingPage).waitFor();
});

test('a start without network says so, and goes on when the network is back', async () => {
  // Cuts off the market's back ends and nothing else: the page itself still has to load.
  const backEnds = '**/Chile/main*/**';
  const { page, expectErrors } = await openApp({
    market: 'Chile',
    before: async ({ page: fresh }) => {
      await fresh.route(backEnds, route => route.abort('internetdisconnected'));
      await fresh.addInitScript(() => {
        let isOnline = false;
        Object.defineProperty(navigator, 'onLine', { get: () => isOnline });
        // Stands in for the network's return. The flag changes before `online` is sent, as a
        // listener that reads navigator.onLine would otherwise still get false.
        window.addEventListener('back online', () => {
          isOnline = true;
          window.dispatchEvent(new Event('online'));
        });
      });
    },
  });
  expectErrors(/ERR_INTERNET_DISCONNECTED/);
  await page.getByText('No internet Connection').waitFor();

  // The back ends must answer again before the event, or what the app then asks for would be
  // aborted too.
  await page.unroute(backEnds);
  await page.evaluate(() => window.dispatchEvent(new Event('back online')));
  await page.getByTestId(landingPage).waitFor();
  await page.getByText('No internet Connection').waitFor({ state: 'detached' });
});

test('a network that is lost later leaves nothing of the popup undrawn', async () => {
  const { page, expectErrors } = await openApp({ market: 'Mexico' });
  await page.getByTestId(landingPage).waitFor();
  // A picture cannot be fetched once the network is gone, so both must be among the loaded
  // resources beforehand. Resource names are full URLs, hence the search for a part.
  await page.waitForFunction(
    pictures => {
      const loaded = performance.getEntriesByType('resource').map(({ name }) => name);
      return pictures.every(picture => loaded.some(name => name.includes(picture)));
    },
    ['noInternet', 'helpCardIcon'],
  );
  await page.waitForLoadState('networkidle');
  // What the page behind it still loads may fail now; a picture or font of the popup fails the journey.
  expectErrors(/ERR_INTERNET_DISCONNECTED(?!.*(noInternet|helpCardIcon|\.ttf))/, /WASM URL failed/);
  await page.context().setOffline(true);
  await page.getByText('Sin conexión').waitFor();
  await page.getByTestId('img_fast_image_vw_helpline_number_call_icon').waitFor();

  await page.context().setOffline(false);
  await page.getByText('Sin conexión').waitFor({ state: 'detached' });
});

// Both apps start signed out: the first link opens its screen directly, the second ends at the
// login.
test('a link that starts the app opens its screen once the start is over, or asks to sign in', async () => {
  const document = await openApp({ market: 'Russia', at: '?link=dalveroconsumer://app/HtmlContent' });
  await document.page.getByTestId('hcv_header_download').waitFor();
  const account = await openApp({ market: 'Russia', at: '?link=dalveroconsumer://app/PointsBreakdown' });
  await account.page.getByTestId('vw_login').waitFor();
});

const linkTo = (screen: string) => `dalveroconsumer://app/${screen}`;
/**
 * Worked out from the routes when the tests are collected, so a screen that links can newly start
 * on joins the loop and the title by itself.
 */
const started = Object.values(views).filter(screen => startTargetOf(linkTo(screen), { signedIn: true }));

test(`there is a way to the tabs from every screen that a link can start the app on: ${started}`, async () => {
  const { page } = await openSignedIn({ market: 'Poland' });
  for (const screen of started) {
    // A URL that begins with a question mark replaces the query and keeps the path, so this starts
    // the same market again, still signed in.
    await page.goto(new URL(`?link=${linkTo(screen)}`, page.url()).href);
    const back = shown(page, 'btn_header_left');
    await back.waitFor();
    // A count does not wait, so it says something only after the screen's own header is there.
    expect(await mainTabs(page).count()).toBe(0);
    // Login is left through its submit button, the other screens through the back button.
    await (screen === views.login ? loginForm(page).submit : back).click();
    await mainTabs(page).waitFor();
  }
});
