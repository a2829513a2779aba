/*
 * Checks which page a main tab shows when it is opened, pressed again or returned to. The selected
 * state of a tab serves as proof throughout, read by waiting for it after each press.
 */
import { openApp } from './openApp';
import { signIn } from './signIn';

test('tabs open their first page, also when they are pressed again, and back ends on Home', async () => {
  const { page } = await openApp({ market: 'Poland' });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  // Waits for the selected state, as a tab can be visible without being open.
  const opened = (name: string) => page.getByRole('tab', { name, exact: true, selected: true }).waitFor();

  await signIn(page, '501234101');
  await opened('HomeTab');

  for (const { main, first, other } of [
    { main: 'RewardsTab', first: 'TabMenu_Cele', other: 'TabMenu_Katalog nagród' },
    { main: 'OrderTab', first: 'TabMenu_Wszystkie produkty', other: 'TabMenu_Wybrane promocje' },
  ]) {
    await tab(main).click();
    await opened(main);
    await opened(first);

    await tab(other).click();
    await opened(other);
    // The main tab is already open here; pressing it must still lead from the other page to the
    // first.
    await tab(main).click();
    await opened(first);

    // From another tab as well.
    await tab(other).click();
    await opened(other);
    await tab('BasketTab').click();
    await opened('BasketTab');
    await tab(main).click();
    await opened(first);
  }

  await page.keyboard.press('Escape');
  await opened('HomeTab');
  // On Home a further step back changes nothing. The tab bar is checked as well, to show that the
  // app is still there.
  await page.keyboard.press('Escape');
  await opened('HomeTab');
  expect(await tab('OrderTab').isVisible()).toBe(true);
});

test('with snacks chosen in Turkey, the order tab returns to their list', async () => {
  const { page, site } = await openApp({ market: 'Turkey' });
  await signIn(page, site.world.users[0]?.customer.phone ?? '');
  await page.getByTestId('OrderTab').click();
  await page.getByTestId('btn_category_selection_card_snacks').click();
  await page.getByRole('tab', { name: 'TabMenu_Favorileriniz' }).click();
  await page.getByRole('tab', { name: 'TabMenu_Favorileriniz', selected: true }).waitFor();
  // The category was chosen before the visit to the favourites, so the tab leads to the product
  // list and not back to the choice of categories.
  await page.getByTestId('OrderTab').click();
  await page.getByRole('tab', { name: 'TabMenu_Tüm ürünler', selected: true }).waitFor();
});
