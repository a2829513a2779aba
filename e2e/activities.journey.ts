/*
 * Goes through the ways a Polish user earns points, with games, a wheel and its quiz, videos and
 * surveys, and also plays the video that is there before signing in. The tests for points start
 * from one helper, which opens the wanted tab and hands back the site together with a live view of
 * a store's balance. They prepare the site's world or its faults, act in the page or in an
 * embedded frame, and then compare what is shown with what the site holds or was sent.
 */
import type { Page } from 'playwright-core';

import { openApp } from './openApp';
import { signIn } from './signIn';

/**
 * `balance` is a function because the points change during a test: each call reads the store
 * again, while `storeId` is taken once. The store is the first contact of the world's first user;
 * without one the balance is 0 and the id undefined.
 */
async function openTab(name: string) {
  const app = await openApp({ market: 'Poland' });
  await signIn(app.page, '501234101');
  await app.page.getByRole('tab', { name: 'ActivityTab' }).click();
  await app.page.getByText(name, { exact: true }).click();
  const [store] = app.site.world.users[0]?.customer.contact ?? [];
  return { ...app, balance: () => store?.points ?? 0, storeId: store?.storeId };
}

const pageIn = (page: Page, id: string) => page.getByTestId(id).frameLocator('iframe');
const orientationOf = (page: Page) => page.evaluate(() => globalThis.lockedOrientation);
/**
 * Takes the last visible match and drops whatever isn't a digit, so "1 250 pkt" reads as 1250. A
 * minus sign or a decimal comma is lost in the same way, and a text without digits gives 0.
 */
const shownNumber = async (page: Page, id: string) =>
  Number((await page.getByTestId(id).filter({ visible: true }).last().innerText()).replace(/\D/g, ''));

test('a game is played to its score, which uses a play and stands on the board', async () => {
  const { page, site, storeId } = await openTab('Gry');
  await page.getByTestId('btn_play_now_Free_Kick').first().click();
  await page.getByTestId('btnPlayNow').click();
  const game = pageIn(page, 'webview_activity_games');
  await game.locator('#start').click();
  expect(await orientationOf(page)).toBe('LANDSCAPE');
  // This runs inside the frame, so `parent` is the page around the game. It gets broken JSON,
  // `null`, a bare number and an object with a score of 1, and none of them may count: the score
  // below still has to be 150.
  await game.locator('body').evaluate(() => {
    for (const message of ['{', 'null', '7', '{"eventName":"win","score":1}']) parent.postMessage(message, '*');
  });
  for (const move of ['↖', '↗', '↑']) await game.getByText(move).click();
  await game.locator('#finish').click();

  expect(await page.getByTestId('gbv_game_score').innerText()).toBe('150');
  expect(await orientationOf(page)).toBe('PORTRAIT');
  // `toMatchObject` compares the length of an array too, so exactly one score may have been sent,
  // and for this store.
  expect(site.requests('POST', 'main/games/score/*')).toMatchObject([
    { path: `main/games/score/free-kick/${storeId}`, body: { score: 150 } },
  ]);

  await page.getByTestId('txtLatestWinner').click();
  await page.getByTestId('touchable_see_all_for_Ranking tego tygodnia').click();
  const board = page.getByTestId('activity_games_leader_board_detail_flatlist');
  await board.getByText(/^9 - /).waitFor();
  await page.keyboard.press('Escape');
  // The board has to be gone before the next Escape, or both presses could fall on the same layer.
  await board.waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  await page.getByTestId('btnPlayNow').click();
  await page.getByTestId('tv_remaining_rights_Free_Kick').getByText(/^2 /).waitFor();
});

test('a spin and its quiz raise the balance; a wrong answer does not', async () => {
  const { page, site, balance, push } = await openTab('Gry');
  async function play(answer: string) {
    // Set before the spin, because the 25 points that the invitation names depend on the slice
    // where the wheel stops.
    site.world.activities.nextSlice = 3;
    await page.getByTestId('btn_play_now_Spin_The_wheel').first().click();
    await page.getByTestId('wheelOfFortune_spin_btn').click();
    // A locator searches anew at each use, so this one can see the invitation come, go and come
    // back.
    const invitation = page.getByText(/^25 punktów!/);
    await invitation.waitFor();
    // The invitation gives way to a message that is tapped, and comes back.
    await push({ title: 'We miss you', alert: '', extras: { type: 'Non Active User', messageId: '3' } });
    await page.getByTestId('notification_modal').getByText('We miss you').waitFor();
    await invitation.waitFor({ state: 'hidden' });
    await page.keyboard.press('Escape');
    await invitation.waitFor();
    await page.getByTestId('confirmation_modal_try_again').click();
    await page.getByText(answer, { exact: true }).click();
    await page.getByTestId('games_quiz_submit').click();
  }

  await play('Na zapleczu');
  await page.getByText('To nie jest dobra odpowiedź').waitFor();
  // Read after the wrong answer, so the comparison covers the second round alone: from 100 points
  // the message has to say 125, and the balance on the page has to agree.
  const before = balance();
  await play('Na wysokości oczu');
  await page.getByText(`Masz teraz ${before + 25} pkt`).waitFor();
  await page.getByTestId('confirmation_modal_try_again').click();
  await page.getByTestId('tv_remaining_rights_Spin_The_wheel').getByText(/^3 /).waitFor();
  expect(await shownNumber(page, 'txt_points_balance')).toBe(before + 25);
});

test('a message that was read while the wheel turned leads nobody away from the quiz', async () => {
  const { page, site, push } = await openTab('Gry');
  site.world.activities.nextSlice = 3;
  await page.getByTestId('btn_play_now_Spin_The_wheel').first().click();
  await page.getByTestId('wheelOfFortune_spin_btn').click();
  await push({ title: 'It is here', alert: '', extras: { type: 'Order Delivered', messageId: '3' } });
  const close = page.getByTestId('notification_modal_close_text');
  await close.waitFor();
  // The wheel stops below the message.
  await page.waitForTimeout(4000);
  await close.click();
  await page.getByText(/^25 punktów!/).waitFor();
  await page.getByTestId('confirmation_modal_try_again').click();
  // What waited would lead on a moment later.
  await page.waitForTimeout(1000);
  await page.getByText('Na wysokości oczu', { exact: true }).click();
});

test('a video that is watched to its end earns its points, and can not be skipped', async () => {
  const { page, site, balance } = await openTab('Filmy');
  await page.getByTestId('vw_videos_wrapper_icon_video_card0').click();
  await page.getByTestId('vw_videos_wrapper_icon_video-new-drinks').click();
  // Read before the video has ended, since its 15 points are added at the end.
  const before = balance();
  // Matches a remaining time below ten seconds, such as -00:08, so the player knows the video's
  // length by then.
  await page.getByText(/^-00:0/).waitFor();
  // A tap hides the controls, and one on their place brings them back.
  await page.getByTestId('vw_btn_video_player_container_video-new-drinks').click();
  // `force` skips Playwright's wait until the icon can take a click, which would not end while the
  // controls are hidden.
  await page.getByTestId('video_control_pause_icon_video-new-drinks').click({ force: true });

  await page.getByTestId('video_control_slider_video-new-drinks').click();
  await page.getByTestId('vw_clear_all_no__vw_on_skip_video').click();
  await page.getByTestId('video_control_pause_icon_video-new-drinks').click();
  await page.getByText('Zdobywasz 15 pkt!').waitFor();
  await page.getByTestId('confirmation_modal_try_again').click();

  await page.getByTestId('vw_video_completed_icon_1').waitFor();
  await page.getByTestId('vw_video_completed_icon_0').waitFor();
  expect(await shownNumber(page, 'txt_points_balance')).toBe(before + 15);
  // Two cards are marked as completed above, yet a single report may have gone out.
  expect(site.requests('POST', 'main/activity')).toHaveLength(1);
});

test('a survey whose report fails keeps its answers, and earns its points when it is sent again', async () => {
  const { page, site, expectErrors } = await openTab('Ankiety');
  // The browser logs the failed report with its status, so that error is announced before it
  // happens.
  expectErrors(/status of 500/);
  site.faults = [{ kind: 'fail', status: 500, path: 'main/activity' }];
  await page.getByTestId('btn_survey_item_0').click();
  const survey = pageIn(page, 'webview_activity_survey');
  await survey.getByLabel('Tak').first().check();
  await survey.getByLabel('Nie').last().check();
  await survey.getByText('Wyślij').click();
  await page.getByTestId('vw_clear_all_no_vw_failure_modal').click();

  site.faults = [];
  // No answer is filled in again, so the second report rests on what the frame has kept.
  await survey.getByText('Wyślij').click();
  await page.getByText('Zdobywasz 20 pkt!').waitFor();
  await page.getByTestId('confirmation_modal_try_again').click();
  await page.getByTestId('vw_video_completed_icon_survey-deliveries').waitFor();
});

test('the registration video plays, and back leaves the full screen before the page', async () => {
  const { page } = await openApp({ market: 'Poland' });
  await page.getByTestId('welcome_video_player_wrap').click();
  await page.getByTestId('btn_fullscreen').click();
  await page.getByTestId('img_fast_image_registration_video_poster_image').waitFor({ state: 'detached' });
  await page.getByTestId('registration_video_touch_area').click();
  // 00:00 doesn't match, so this waits until playback has moved on, to between one and seven
  // seconds.
  await page.getByText(/^00:0[1-7]$/).waitFor();

  await page.keyboard.press('Escape');
  // The button is back once the full screen has closed. Without this wait the second Escape could
  // come while the first is still being handled.
  await page.getByTestId('btn_fullscreen').waitFor();
  await page.keyboard.press('Escape');
  await page.getByTestId('welcome_registration_video_wrapper').waitFor({ state: 'detached' });
});
