import type { Page } from 'playwright-core';

/**
 * From now on it is that much later for the page. The date alone: with Playwright's clock the time since the page's
 * start would begin anew.
 */
export const passTime = (page: Page, minutes: number) =>
  page.evaluate(passed => {
    const now = () => before.now() + passed;
    const before = Date;
    globalThis.Date = new Proxy(before, {
      construct: (target, given, made) => Reflect.construct(target, given.length > 0 ? given : [now()], made),
      get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
    });
  }, minutes * 60_000);

/** Puts the app away and brings it back so many minutes later. A phone can tell what the user comes for before that. */
export async function comeBackAfter(page: Page, minutes: number, tellBefore?: () => Promise<void>) {
  const enter = (state: 'hidden' | 'visible') =>
    page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await enter('hidden');
  await passTime(page, minutes);
  await tellBefore?.();
  await enter('visible');
}
