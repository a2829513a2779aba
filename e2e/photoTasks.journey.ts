/*
 * Takes a user in Turkey through photo tasks: filling and emptying slots, submitting, and reaching
 * a task again from the push with its verdict. Each test starts from openSellMore, acts on the
 * page through the small helpers here, and checks the outcome against the requests and the world
 * that the site object holds. The verdict comes from judgePhotos and reaches the app only when the
 * test hands it to push, so the order of those two calls matters.
 */
import { judgePhotos } from '@sandbox/world/photoTasks/review';
import type { Page } from 'playwright-core';

import { shown } from './fillBasket';
import { openSellMore, takePhoto } from './photoChallenges';

const press = (page: Page, id: string) => shown(page, id).last().click();
const closeOutcome = (page: Page, kind: string, slot: string) =>
  press(page, `vw_clear_all_no_vw_${kind}_modal_${slot}`);
/**
 * The pattern covers every slot, so the locator can match several pictures at once.
 */
const photos = (page: Page) => shown(page, /^vw_image_tasktask_photo/);

async function submit(page: Page) {
  await press(page, 'btn_submit_text');
  await press(page, 'vw_clear_all_no_submit_photos');
}

test("Turkey: a photo task from its card to the verdict's push, which finds the task open", async () => {
  const { page, site, push } = await openSellMore('Turkey');
  await shown(page, 'bt_vistrel_start').first().click();
  await press(page, 'btn_continue_text');
  await shown(page, 'subtitle').waitFor();
  await press(page, 'btn_continue_text');

  for (const slot of ['task_photo_0', 'task_photo_1']) {
    await takePhoto(page, slot);
    await closeOutcome(page, 'success', slot);
  }
  await press(page, 'vw_camera_Containertask_photo_0');
  await press(page, 'vw_delete_photo_task_photo_0');
  await press(page, 'vw_clear_all_no_vw_delete_modal_task_photo_0');
  await closeOutcome(page, 'success', 'task_photo_0');
  await press(page, 'target_guidelines_link');
  await press(page, 'btn_onboarding_task_close');
  // A wait on a locator fails if it matches more than one element, so this also proves that just
  // one of the two photos is left.
  await photos(page).waitFor();
  await submit(page);
  await page.getByText('Fotoğraflarınızı aldık').waitFor();

  const body = site.requests('POST', 'bff/vistrelimages/submit')[0]?.body;
  // The ids, addresses and times are made during the run, so only their type can be checked. The
  // single entry in the list below shows that the deleted photo isn't sent.
  const image = { imageId: expect.any(String), imageUrl: expect.any(String), imageCreatedAt: expect.any(String) };
  const store = site.world.users[0]?.customer.contact[0];
  // The digit is appended as text and not added: a store 12 would give 121, not 13. The second
  // test builds the id of another task of the same store with a 4.
  const executionId = Number(`${store?.storeId}1`);
  expect(body).toEqual({ storeId: store?.storeId, executionId, challengeType: 'Cooler Purity', images: [image] });

  await shown(page, 'bt_vistrel_start').first().click();
  await page.getByText('Fotoğraflarınızı inceliyoruz').waitFor();
  const verdict = judgePhotos(site.world, String(executionId), 'low figure');
  if (verdict) await push(verdict);
  await press(page, 'notification_modal_try_again');
  await page.getByText('payı %45. En az %80').waitFor();
  // Choosing a missing product has to close the list as well, which the next line waits for.
  await shown(page, 'vw_missing_products').getByTestId('pic_redirect_to_proof').first().click();
  await shown(page, 'vw_missing_products').waitFor({ state: 'hidden' });
});

test('Turkey: the back arrows lead from a task that a push opened, over the notifications, to the tabs', async () => {
  const { page, site, push } = await openSellMore('Turkey');
  await shown(page, 'bt_vistrel_start').first().waitFor();
  const verdict = judgePhotos(site.world, `${site.world.users[0]?.customer.contact[0]?.storeId}4`, 'low figure');
  if (verdict) await push(verdict);
  await press(page, 'notification_modal_try_again');
  await shown(page, 'photo_guidelines_link').waitFor();
  await press(page, 'btn_header_left');
  await shown(page, 'vw_notificationList_container').getByTestId('btn_header_left').click();
  await shown(page, 'bt_vistrel_start').first().waitFor();
});

test('Turkey: a failed upload leaves the slots as they were, and a failed submission shows no success', async () => {
  const { page, site, expectErrors } = await openSellMore('Turkey');
  expectErrors(/status of 500/);
  // The fault is set after the sign-in and its pattern covers both the upload and the submission,
  // so the one entry serves the whole test.
  site.faults = [{ method: 'POST', path: 'bff/vistrelimages/*', kind: 'fail', status: 500 }];
  await shown(page, 'bt_vistrel_start').nth(1).click();
  await takePhoto(page, 'task_photo_1');
  await closeOutcome(page, 'error', 'task_photo_1');
  // A count is read at once, without waiting, so it has to come after the error's pop-up has been
  // closed.
  expect(await photos(page).count()).toBe(1);

  await submit(page);
  await page.getByText('Bir sorun oluştu. Lütfen tekrar deneyin.').waitFor();
  // Zero means something only once the error text is there. Read earlier, it would also hold while
  // the answer was still on its way.
  expect(await page.getByText('Fotoğraflarınızı aldık').count()).toBe(0);
});
