/*
 * Brings a signed-in user to the activity tab and puts a picture into a photo slot, for journeys
 * that go on from the page it returns.
 */
import type { Page } from 'playwright-core';

import type { Market } from '@/config/markets';

import { shown } from './fillBasket';
import { openSignedIn } from './signIn';

export async function openSellMore(market: Market) {
  const app = await openSignedIn({ market });
  await app.page.getByTestId('ActivityTab').click();
  return app;
}

/** Fills a slot through the browser's stand-in for the camera. */
export async function takePhoto(page: Page, slot: string) {
  await shown(page, `vw_camera_Container${slot}`).click();
  // The wait starts before the click that opens the chooser, since an event that fires earlier
  // would be missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId(`vw_choose_camera${slot}`).click();
  await (await chooser).setFiles('src/resources/images/medal.png');
}
