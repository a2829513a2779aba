import { openApp } from './openApp';
import { signIn } from './signIn';

test('the bell leads to the unread ones, and one that is opened counts as read once the back end knows', async () => {
  const { page, site, expectErrors } = await openApp({ market: 'Poland' });
  await signIn(page, '501234101');
  const bell = page.getByTestId('btn_header_bell_right');
  await bell.getByText('9').click();
  await page.getByTestId('show_filter_button').click();
  await page
    .getByTestId(/^product_summary_radio_button/)
    .last()
    .click();
  await page.getByTestId('filterBottomSheet_Footer').click();
  const count = page.getByTestId(/^product_display_count_priceorganisms_notification/);
  await count.getByText('9').waitFor();

  expectErrors(/status of 500/);
  site.faults = [{ path: '*/processRead', kind: 'fail', status: 500 }];
  for (const left of ['9', '8']) {
    const answer = page.waitForResponse(response => /processRead/.test(response.url()));
    await page.getByTestId('pressable_notification_card_3').click();
    await answer;
    await page.getByTestId('notification_modal').getByTestId('btn_modal_close').click();
    await page.getByTestId('notification_modal').waitFor({ state: 'detached' });
    await count.getByText(left).waitFor();
    site.faults = [];
  }
  await page.getByTestId('btn_header_left').last().click();
  await bell.getByText('8').waitFor();
});

test('the search finds words with and without their accents, and remembers the last one', async () => {
  const { page } = await openApp({ market: 'Spain' });
  await signIn(page, '612345101');
  await page.getByTestId('btn_header_bell_right').click();
  const search = page.getByTestId('vw_notificationList_container').getByTestId('btn_header_Search_right');
  const results = page.getByTestId('vw_searched_product');
  await search.click();
  for (const phrase of ['PROMOCION', 'cancéló']) {
    await page.getByTestId('textInput_search_header').fill(phrase);
    await results
      .getByText(phrase === 'PROMOCION' ? 'Nueva promoción' : 'Tu pedido se canceló')
      .first()
      .waitFor();
  }
  await page.getByTestId('btn_search_header_back').click();
  await search.click();
  await page.getByTestId('recent_search_item_cancéló').click();
  await results.getByText('Tu pedido se canceló').first().waitFor();
});

test('text messages that were switched on are on after a restart', async () => {
  const { page } = await openApp({ market: 'Spain' });
  async function openSettings() {
    await page.getByTestId('btn_header_right').click();
    await page.getByTestId('Notificaciones_account_menu_row_section').click();
  }
  await signIn(page, '612345101');
  await openSettings();
  await page.getByTestId('vw_sms_setting_switch_btn_off').click();
  await page.getByTestId('vw_sms_setting_switch_btn_on').waitFor();
  await page.reload();
  await openSettings();
  await page.getByTestId('vw_sms_setting_switch_btn_on').waitFor();
});
