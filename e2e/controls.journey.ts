import { atRest, isInSight } from './landmarks';
import { openApp } from './openApp';

test('every control is drawn without an error', async () => {
  const market = 'Poland';
  const { page } = await openApp({ market, at: '#controls' });
  const sections = page.getByTestId(/^section /);
  await sections.first().waitFor();
  for (const section of await sections.all()) await section.scrollIntoViewIfNeeded();

  // Pictures load when they are scrolled to, and one of them is meant to fail.
  await page.locator('img[alt="img_fast_image_loaded"]').waitFor();
  await page
    .getByTestId('img_product_info_image_container_failed')
    .getByTestId('activity_indicator')
    .waitFor({ state: 'detached' });

  await page.getByTestId('circle_btn_plus_controls').click();
  await page.getByTestId('quantity').getByText('2').waitFor();

  // The press takes the focus from the field: 7 becomes 12, and plus steps from there.
  const card = page.getByTestId('vw_product_info_container_reduced');
  await card.getByTestId('product_info_add_to_basket_btnreduced').click();
  await card.locator('input').fill('7');
  await card.getByTestId('circle_btn_product_info_increase_product_quantity').click();
  await card.locator('input[value="18"]').waitFor();

  // In half of a small phone's screen a card is higher than its window.
  await page.setViewportSize({ width: 360, height: 240 });
  for (const [card, button] of [
    ['Failed payment', 'vw_clear_all_no_'],
    ['RepeatExpressOrder', 'btn_ContinueShoppingBtn'],
  ] as const) {
    await page.getByTestId(`open ${card}`).click();
    const lastButton = page.getByTestId(button);
    await lastButton.click();
    await lastButton.waitFor({ state: 'detached' });
  }

  // Where a family has no bold letters, the browser thickens its normal ones, which keep their width.
  const [thin, bold] = await page.evaluate(() =>
    ['', 'bold'].map(weight => {
      const text = document.createElement('canvas').getContext('2d');
      if (text) text.font = `${weight} 100px SourceSansPro-Regular`;
      return text?.measureText('Add to basket').width;
    }),
  );
  expect(bold).not.toBe(thin);

  // As tall as the page, so that the picture shows all of it.
  const height = await page.getByTestId('controls').evaluate(element => element.scrollHeight);
  await page.setViewportSize({ width: 390, height });
  await page.evaluate(() => document.fonts.ready);
  await page.screenshot({ path: `dist/pictures/controls-${market}.png` });
});

test('a small phone that shows everything large cuts off neither buttons nor titles', async () => {
  const { page } = await openApp({
    market: 'Chile',
    at: '#controls',
    before: start => start.page.setViewportSize({ width: 308, height: 560 }),
  });
  await page.getByTestId('open Failed payment').click();
  await atRest(page);
  for (const button of ['vw_clear_all_no_', 'vw_clear_all_yes_']) {
    expect(await isInSight(page.getByTestId(button))).toBe(true);
  }
  await page.getByTestId('vw_clear_all_no_').click();

  await page.getByTestId('Date of birth-container').click();
  await atRest(page);
  expect(await isInSight(page.getByTestId('btn_cross_icon_close'))).toBe(true);

  // In half of the screen the weeks scroll, and the year can be chosen all the same.
  await page.setViewportSize({ width: 308, height: 300 });
  await page.getByTestId('Text_With_Icon_Year').click();
  await page.getByTestId('btn_cross_icon_close').click();
  await page.getByTestId('calendar.day_1990-05-31').click();
  await page.getByTestId('vw_filter_footer').click();
  await page.locator('input[value="31/05/1990"]').waitFor();
});
