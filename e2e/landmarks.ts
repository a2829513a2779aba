import type { Site } from '@sandbox/serving/site';
import type { Locator, Page } from 'playwright-core';

/** Its button that leads to the log-in. */
export const landingPage = (page: Page) => page.getByTestId('btn_login_text');

export const mainTabs = (page: Page) => page.getByTestId('vw_tab_navigator');

/** Closes the message about a call that failed. */
export const closeError = (page: Page) => page.getByTestId('min_order_description_card_close_image_touchable').click();

/** The one-time code in the last text message or mail. */
export const lastCode = (site: Site) => site.outbox.at(-1)?.text.match(/\d{6}/)?.[0] ?? '';

/** Whether the whole of it can be seen without scrolling. */
export const isInSight = (element: Locator) =>
  element.evaluate(
    node =>
      new Promise<boolean>(resolve => {
        const observer = new IntersectionObserver(entries => {
          observer.disconnect();
          resolve(entries.some(entry => entry.intersectionRatio > 0.99));
        });
        observer.observe(node);
      }),
  );

/** Until nothing slides or fades. On a busy machine a sheet that is about to slide in seems to stand, and a tap misses. */
export const atRest = (page: Page) =>
  page.waitForFunction(() =>
    document
      .getAnimations()
      .every(({ playState, effect }) => playState !== 'running' || Number(effect?.getComputedTiming().endTime) > 1000),
  );
