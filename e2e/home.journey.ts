/*
 * Checks what a store meets on Home: banners chosen for it, the club's picture and a survey that
 * is asked once. The `before` step trims the site's content ahead of the first start, so that the
 * number of banners on the page is known.
 */
import { openApp } from './openApp';
import { signIn } from './signIn';

test('a store sees what concerns it, and a banner leads on', async () => {
  const { page } = await openApp({
    market: 'Poland',
    before: ({ site }) => {
      const { content } = site.world;
      const wanted = new Set(['next-delivery', 'all-products', 'crisps-offer']);
      // Three banners stay, of which this store should see one; the other two are there to be left
      // out.
      content.stores = content.stores.filter(({ id }) => wanted.has(id));
      site.world.deliveryRounds = [{ cutOffIn: 5, leadTime: 48 }];
    },
  });
  await signIn(page, '501234101');
  // The next delivery is too far, and the products are for stores of another type.
  const offer = page.getByTestId('carousel-announcements-title-crisps-offer');
  await offer.waitFor();
  expect(await page.getByTestId('vw_item').count()).toBe(1);

  await offer.click();
  await page.getByRole('tab', { name: 'OrderTab', selected: true }).waitFor();
});

test('the club shows its picture', async () => {
  const { page } = await openApp({
    market: 'Mexico',
    before: ({ site }) => {
      // With the club's banner alone, `vw_item` names a single element; Playwright refuses to
      // click when a locator matches several.
      site.world.content.stores = site.world.content.stores.filter(({ id }) => id === 'loyalty-club');
    },
  });
  await signIn(page, '5512345101');
  await page.getByTestId('vw_item').getByTestId('img_fast_image_vw_carousel_card_image').click();
  await page.getByTestId('img_fast_image_club_model').waitFor();
  await page.getByTestId('btn_close_club_model').click();
  await page.getByTestId('img_fast_image_club_model').waitFor({ state: 'detached' });
});

test('a store answers the welcome survey once', async () => {
  const { page, site } = await openApp({ market: 'Russia' });
  await signIn(page, '9161234101');
  await page.getByTestId('survey_question_option2').click();
  await page.getByTestId('submit_button').click();
  await page.getByTestId('overlay_survey').waitFor({ state: 'detached' });

  await page.reload();
  await page.getByTestId('vw_item').first().waitFor();
  // A second request for the survey would come during the start, so the count waits until the
  // network is quiet.
  await page.waitForLoadState('networkidle');
  // Counted over both starts: after the answer the reload does not even ask for the survey.
  expect(site.requests('GET', 'main/survey')).toHaveLength(1);
  expect(site.requests('POST', 'main/survey')).toEqual([expect.objectContaining({ status: 200 })]);
});
