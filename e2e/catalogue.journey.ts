/*
 * Three journeys around the order tab's catalogue: a new store is led to it by a welcome popup,
 * its loader ends although a request fails, and a failed catalogue returns with the network. Each
 * opens its own app and site and signs in; the last two shape the answers through `site.faults`,
 * one of them also by holding a route back.
 */
import { closeError, landingPage } from './landmarks';
import { openApp } from './openApp';
import { signIn } from './signIn';

test.each([
  ['Poland', '501234202'],
  ['Mexico', '5512345202'],
] as const)('in %s a new store is told of its discount and led to the products', async (market, mobile) => {
  const { page, site } = await openApp({ market });
  await signIn(page, mobile);
  await page.getByTestId(`store_selection_option_${site.world.users[1]?.customer.contact[2]?.storeId}`).click();
  await page.getByTestId('store_selection_next_step').click();

  const popup = page.getByTestId('vw_confirmationModal_Popup_WelcomeDiscountModal');
  // Languages differ in the space before the percent sign, so both "10%" and "10 %" match.
  await popup
    .getByText(/10\s?%/)
    .first()
    .waitFor();
  await popup.locator('[tabindex="0"]').last().click();
  await popup.waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: 'OrderTab', selected: true }).waitFor();
  // The wide pattern may also catch longer paths, so only those that end in product or products
  // count. The list has to be asked for exactly once.
  expect(site.requests('GET', '*/product*').filter(({ path }) => /products?$/.test(path))).toHaveLength(1);
});

test("the order tab's loader ends also when the store's content can't be had", async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Spain' });
  expectErrors(/status of 500/);
  await landingPage(page).waitFor();
  // Set once the landing page stands, so that the failure meets what is asked for from here on.
  site.faults.push({ path: 'main/content', kind: 'fail', status: 500 });
  let answerProducts = () => {};
  const held = new Promise<void>(resolve => {
    answerProducts = resolve;
  });
  // Held back until the loader has been seen; a quick answer could end it before the test looks.
  await page.route(/\/product$/, route => held.then(() => route.continue()));
  await signIn(page, '612345101');

  await page.getByTestId('OrderTab').click();
  // A picture has a spinner of its own, which turns until the picture is scrolled near.
  const loader = page
    .locator('[data-testid^="activity_indicator"]:not([data-testid^="img_product_info_image_container"] *)')
    .filter({ visible: true })
    .first();
  await loader.waitFor();
  answerProducts();
  await loader.waitFor({ state: 'detached' });
  expect(site.requests('GET', 'main/content').at(-1)?.status).toBe(500);
});

test('a catalogue that could not be had comes by itself when the network is back', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  expectErrors(/status of 500/, /ERR_INTERNET_DISCONNECTED/, /WASM URL failed/);
  await landingPage(page).waitFor();
  site.faults = [{ path: '*/product', kind: 'fail', status: 500 }];
  // The wait begins together with the sign-in, since a response that came earlier would go
  // unnoticed.
  await Promise.all([page.waitForResponse(/\/product$/), signIn(page, '501234101')]);
  await page.getByTestId('home_view_header').waitFor();

  await closeError(page);
  const product = page.getByTestId('carousel-product-card-container').first();
  expect(await product.count()).toBe(0);
  await page.context().setOffline(true);
  // The app must have noticed the loss before the network returns, or there is no return for it to
  // react to.
  await page.getByText('Brak połączenia').first().waitFor();
  // Cleared while still offline, so that the first request after the return can succeed.
  site.faults = [];
  await page.context().setOffline(false);
  await product.waitFor();
});
