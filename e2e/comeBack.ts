import type { Site } from '@sandbox/serving/site';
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

/** Starts the app again two hours later, when the token of the last run has ended. */
export async function restartHoursLater(page: Page, site: Site) {
  // By the sandbox's own clock no time has passed: a new token has to outlast the two hours, too.
  site.world.identity.settings.tokenLifetime = 3 * 3600;
  await page.clock.setSystemTime(Date.now() + 2 * 3_600_000);
  await page.reload();
}
