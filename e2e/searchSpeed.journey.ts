/*
 * Measures how long the app takes to show the result of a search, among 5,000 products and among
 * 1,000 notifications. reportSearches types one phrase after another into the open search screen,
 * has timeOfSearch measure each inside the browser under onSlowPhone, and hands the times to
 * report. The journeys therefore have to open a search screen first. The product journey also
 * checks how the list of results scrolls.
 */
import dayjs from 'dayjs';
import type { Page } from 'playwright-core';

import { shown } from './fillBasket';
import { openApp } from './openApp';
import { signIn } from './signIn';
import { onSlowPhone, openLargeShop, report } from './slowPhone';

declare const scheduler: { postTask(task: () => void, options: { priority: 'user-blocking' }): void };

/** From the end of the search bar's 100 ms until the first frame with a new count is painted, and that frame's text. */
const timeOfSearch = (page: Page, phrase: string) =>
  page.getByTestId('vw_searched_product').evaluate(
    (screen, text) =>
      new Promise<{ time: number; painted: string | null }>(resolve => {
        function count() {
          const element = screen.querySelector('[data-testid^="product_display_count_price"]');
          return element?.checkVisibility({ visibilityProperty: true }) ? element.textContent : null;
        }
        // Read before the typing, this is the text that look waits to see replaced. A count that
        // is missing or invisible reads as null, which also differs from a text.
        const before = count();
        let due = 0;
        function look() {
          // A phrase that finds the same number as the last would keep this loop running without
          // end, frame by frame.
          if (count() === before) return void requestAnimationFrame(look);
          const end = () => resolve({ time: performance.now() - due, painted: screen.textContent });
          // The first task after this frame.
          scheduler.postTask(end, { priority: 'user-blocking' });
        }
        function startPause() {
          // Input at 2000 makes 2100 due, and a result painted at 2340 counts as 240 ms.
          due = performance.now() + 100;
          // Looking costs a frame each time, which the pause would not have drawn.
          setTimeout(() => requestAnimationFrame(look), 100);
        }
        // insertText fires the input event at once, so the listener has to be there first. In the
        // capture phase it runs before handlers further down the page, so the clock starts ahead
        // of their work.
        addEventListener('input', startPause, { capture: true, once: true });
        screen.querySelector('input')?.select();
        document.execCommand('insertText', false, text);
      }),
    phrase,
  );

/** Each phrase must find another number than the one before it. */
async function reportSearches(page: Page, what: string, phrases: string[]) {
  const screen = page.getByTestId('vw_searched_product');
  await screen.waitFor();
  await page.waitForTimeout(1000);
  const times: number[] = [];
  for (const phrase of phrases) {
    const { time, painted } = await onSlowPhone(page, () => timeOfSearch(page, phrase));
    times.push(time);
    await page.waitForTimeout(600);
    // What was timed is the whole result, not a first part of it.
    expect(await screen.textContent()).toBe(painted);
  }
  report(what, times);
}

test('a search in a large catalogue shows on a slow phone too, says how soon, and can be scrolled far', async () => {
  const page = await openLargeShop();
  await shown(page, 'carousel-card-action-button').first().waitFor();
  await page.getByRole('tab', { name: 'OrderTab' }).click();
  await shown(page, 'btn_header_Search_right').click();
  await reportSearches(page, 'A search among 5,000 products', ['c', 'k', 'co', 'l', 'li', 'a']);

  const list = shown(page, 'vw_flatlist_searched_product');
  const offset = () => list.evaluate(({ scrollTop }) => scrollTop);
  await list.hover();
  await page.mouse.wheel(0, 400);
  await shown(page, 'pressable-back-to-top-icon').waitFor();
  await list.evaluate(element => {
    // The browser cuts scrollTop down to the end of the list, so reading 100,000 back proves that
    // the list reaches that far.
    element.scrollTop = 100_000;
  });
  expect(await offset()).toBe(100_000);

  // Only the wait for a new count matters here; the time is dropped. A new search has to begin at
  // the top.
  await timeOfSearch(page, 'co');
  expect(await offset()).toBe(0);
  expect(await shown(page, 'pressable-back-to-top-icon').count()).toBe(0);
});

test('a search among many notifications shows on a slow phone too, and says how soon', async () => {
  const { page } = await openApp({
    market: 'Spain',
    before: ({ site: { world } }) => {
      const storeId = world.users[0]?.customer.contact[0]?.storeId ?? '';
      const kinds = world.notifications.get(storeId) ?? [];
      const many = Array.from({ length: 1000 }, () => kinds).flat();
      // Five to a day: places 0 to 4 are today, 5 to 9 yesterday, and 999 is 199 days back.
      const dayOf = (place: number) => dayjs().subtract(Math.floor(place / 5), 'day');
      world.notifications.set(
        storeId,
        many.slice(0, 1000).map((kind, place) => ({ ...kind, id: place, date: dayOf(place).format('YYYY-MM-DD') })),
      );
    },
  });
  await signIn(page, '612345101');
  await page.getByTestId('btn_header_bell_right').click();
  await page.getByTestId('vw_notificationList_container').getByTestId('btn_header_Search_right').click();
  await reportSearches(page, 'A search among 1,000 notifications', ['v', 'pro', 'ped', 'punt', 'a', 'recomp']);
});
