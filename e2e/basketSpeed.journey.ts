import type { Locator, Page } from 'playwright-core';

import { shown } from './fillBasket';
import { onSlowPhone, openLargeShop, report } from './slowPhone';

/**
 * From the end of the button's own 100 ms until the frame with the new number is drawn, and until the one with the
 * priced basket is. The badge of so long a basket may read "999+" before and after, but it is made anew for each count.
 */
const timeOfPlus = (control: Locator) =>
  control.evaluate(element => {
    function timeUntilNew(read: () => unknown) {
      const before = read();
      return new Promise<number>(resolve => {
        function look() {
          if (read() === before) requestAnimationFrame(look);
          else setTimeout(() => resolve(performance.now() - due));
        }
        // Looking costs a frame each time, which the pause would not have drawn.
        setTimeout(() => requestAnimationFrame(look), 100);
      });
    }
    const times = Promise.all([
      timeUntilNew(() => element.querySelector('input')?.value),
      timeUntilNew(() => document.querySelector('[data-testid="vw_animatable_BasketTab"]')?.firstChild),
    ]);
    element
      .querySelector<HTMLElement>('[data-testid^="circle_btn"][data-testid$="increase_product_quantity"]')
      ?.click();
    const due = performance.now() + 100;
    return times;
  });

/** On the first product of a list or a page. */
async function reportPlus(page: Page, where: string, place: Locator) {
  const control = place.getByTestId(/^vw_add_to_basket/).first();
  await control.waitFor();
  const add = control.getByTestId(/add_to_basket_btn/);
  if (await add.isVisible()) await add.click();
  const times: [shown: number, settled: number][] = [];
  for (let turn = 0; turn < 3; turn += 1) {
    // Until the last change has been kept on the device.
    await page.waitForTimeout(1200);
    times.push(await onSlowPhone(page, () => timeOfPlus(control)));
  }
  report(
    `A plus ${where}`,
    times.map(([number]) => number),
  );
  report(
    '  With prices and badge it',
    times.map(([, settled]) => settled),
  );
}

test('a plus on a long basket shows on a slow phone too, and says how soon', async () => {
  const page = await openLargeShop();
  await shown(page, 'carousel-card-action-button').first().waitFor();
  await reportPlus(page, 'on Home', shown(page, 'carousel-card-action-button'));

  await page.getByRole('tab', { name: 'OrderTab' }).click();
  await page.getByTestId('pressable_brand_card_bbv_brandCard_101').click();
  await reportPlus(page, 'in the catalogue', shown(page, 'vw_flatlist_product_catalogue'));
  await page
    .getByRole('tab', { name: /^TabMenu_/ })
    .nth(1)
    .click();
  await reportPlus(page, 'among the promotions', shown(page, 'vw_sectionList_promotion_catalogue'));

  await shown(page, 'btn_header_Search_right').click();
  await page.getByTestId('textInput_search_header').fill('e');
  const results = shown(page, 'vw_flatlist_searched_product');
  await reportPlus(page, 'on a result', results);
  await results.getByTestId('pic_redirect_to_proof').first().click();
  await reportPlus(page, "on a product's page", shown(page, 'scv_product_proof'));
});
