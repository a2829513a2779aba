/*
 * Follows one photo target from its guide through photos and submission to the reward. The browser
 * does the shopkeeper's part; judgePhotos then changes the sandbox world directly, and a reload
 * lets the app find the result.
 */
import { judgePhotos } from '@sandbox/world/photoTasks/review';

import { shown } from './fillBasket';
import { openSellMore, takePhoto } from './photoChallenges';

test('Poland: a target from its guide to the popup on Home and the points history', async () => {
  const { page, site } = await openSellMore('Poland');
  const press = (id: string) => shown(page, id).last().click();
  const store = site.world.users[0]?.customer.contact[0];
  const executionId = `execution-${store?.storeId}-1`;
  const submit = shown(page, 'vw_btn_reward_proof');

  await shown(page, 'start_here_button').first().click();
  await press('continue_btn');
  await page.getByText('Odblaski i odbicia').waitFor();
  await press('continue_btn');
  // Read once more, the guidelines lead back to the target, not to its guide.
  await press('vw_store_execution_photo_guidelines');
  await page.getByText('Odblaski i odbicia').last().waitFor();
  await press('btn_header_left');
  for (const task of [0, 1, 2]) {
    await takePhoto(page, `task_${task}_photo_0`);
    await shown(page, `btn_view_task_${task}_photo_0`).waitFor();
  }
  await press('btn_delete_task_2_photo_0');
  await press('vw_clear_all_no_seis_ClearAllConfirmation');
  // Without a photo for its last task the target cannot be sent. The replacement is photo 1, as
  // the deleted photo's number 0 is not used again.
  await submit.and(page.locator('[aria-disabled=true]')).waitFor();
  await takePhoto(page, 'task_2_photo_1');
  await submit.click();
  await press('vw_clear_all_no_transferPoint_view');
  await page.getByText('Sprawdzamy Twoje zdjęcia').nth(2).waitFor();

  // Read before the judging, which changes this same store object.
  const balance = store?.points ?? 0;
  // The first target is judged twice but its 240 points count once: a balance of 1,000 becomes
  // 1,320 with the other target's 80.
  for (const id of [executionId, executionId, `execution-${store?.storeId}-3`]) judgePhotos(site.world, id, 'complete');
  expect(store?.points).toBe(balance + 240 + 80);
  await page.reload();
  await page.getByText('Zdobywasz 240 pkt').waitFor();
  await page.getByTestId('rn_modal').getByTestId('touchable_text_container').click();
  await page.getByText('Sklep idealny').first().waitFor();

  // The second target waits for the next load.
  expect(await page.getByText('Zdobywasz 80 pkt').count()).toBe(0);
  // One entry means that the popup just closed was reported, and the target still waiting was not.
  const told = site.requests('PUT', 'main/perfectstore/executionUpdateNotifyUser').map(({ body }) => body);
  expect(told).toEqual([{ executionId, notifyUserStatus: true }]);
});
