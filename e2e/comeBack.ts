import type { Page } from 'playwright-core';

/** Puts the app away and brings it back so many minutes later. */
export async function comeBackAfter(page: Page, minutes: number) {
  const enter = (state: 'hidden' | 'visible') =>
    page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  const now = await page.evaluate(() => Date.now());
  await enter('hidden');
  await page.clock.setSystemTime(now + minutes * 60_000);
  await enter('visible');
}
