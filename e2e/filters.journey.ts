/*
 * Sets a date range in the filter sheet of the controls page and checks that the sheet, its
 * calendar and the filtered rows agree when the language is Thai.
 */
import { openApp } from './openApp';

test('a range picked inside the filter sheet filters the list, in Thai with Buddhist years', async () => {
  const { page } = await openApp({
    market: 'Thailand',
    at: '#controls',
    // Months count from 0, so this is 20 March 2025, at noon. The rows' dates and the calendar's
    // month depend on it.
    before: ({ page }) => page.clock.setSystemTime(new Date(2025, 2, 20, 12)),
  });
  const section = page.getByTestId('section A filtered list');
  const rows = section.getByTestId('filtered rows');
  await rows.getByText('20/03/2025').waitFor();
  await section.getByTestId('language th_TH').click();
  // The Buddhist year is 543 ahead: 2025 becomes 2568. The calendar's ids below keep 2025.
  await rows.getByText('20/03/2568').waitFor();

  await section.getByTestId('show_filter_button').click();
  const sheet = page.getByTestId('filterBottomSheet_Wrapper');
  await sheet.getByTestId('accordion_1').click();

  // Leaving the calendar leaves the sheet open.
  await sheet.getByTestId('txt_date_picker-container').click();
  await page.getByTestId('btn_cross_icon_close').click();
  await page.getByTestId('btn_cross_icon_close').waitFor({ state: 'detached' });

  await sheet.getByTestId('txt_date_picker-container').click();
  await page.getByTestId('calendar.day_2025-03-21').click();
  // The later day was picked first; the range still has to read from the 3rd to the 21st.
  await page.getByTestId('calendar.day_2025-03-03').click();
  await page.getByTestId('vw_filter_footer').click();
  await sheet.getByText('03/03/2568-21/03/2568').waitFor();

  await sheet.getByTestId('filterBottomSheet_Footer').click();
  await section.getByTestId('show_filter_button').getByText('2').waitFor();
  expect(await rows.textContent()).toBe('Phone credit · Voucher · 20/03/2568');
});
