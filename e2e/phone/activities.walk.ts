/*
 * Walks through the activities on a phone rendered by the testing library: a game, the wheel, a
 * video and a survey. Nothing plays by itself here, so the test sends the game's score and the
 * player's events by hand.
 */
import { openPhone } from './openPhone';
import { walkToHome } from './walkToHome';

test('a game with its boards, the wheel, a video and a survey', async () => {
  const phone = await openPhone({ market: 'Poland' });
  const { press, find, pressBack, screen, until, fire } = phone;
  const openTab = async (name: string) => fire(await until(() => screen.getByText(name)), 'press');
  await press('welcome_video_player_wrap');
  await find('registration_video');
  pressBack();
  await walkToHome(phone, '501234101');
  await press('ActivityTab');

  await openTab('Gry');
  await press('btn_play_now_Free_Kick');
  await press('btnPlayNow');
  const nativeEvent = { data: '{"eventName":"save_score","score":70}', url: '' };
  fire(await find('webview_activity_games'), 'message', { nativeEvent });
  await find('gbv_game_score');
  await press('txtLatestWinner');
  await find('section_listItem_store_name');
  pressBack();
  await find('btnPlayNow');
  pressBack();

  phone.site.world.activities.nextSlice = 1;
  await press('btn_play_now_Spin_The_wheel');
  await press('wheelOfFortune_spin_btn');
  await press('confirmation_modal_try_again');
  await press('games_quiz_quit');

  await openTab('Filmy');
  await press('vw_videos_wrapper_icon_video_card0');
  await press('vw_videos_wrapper_icon_video-new-drinks');
  // The player is taken from the view's props, and its events must come in their natural order:
  // ready, upon which the app has to start playing, and then the end, which brings up the dialog
  // pressed next.
  const { player } = (await find('vw_video_player_video-new-drinks')).props;
  player.emit('statusChange', { status: 'readyToPlay' });
  await until(() => expect(player.playing).toBe(true));
  player.emit('playToEnd');
  await press('confirmation_modal_try_again');

  await openTab('Ankiety');
  await press('btn_survey_item_0');
  await find('webview_activity_survey');
});
