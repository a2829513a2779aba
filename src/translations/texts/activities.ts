/*
 * Binds the names that screens use for the texts of games, videos and surveys to the remote keys
 * of those texts. The values are still keys: wording comes in only when they are resolved for a
 * market, a language and a table. A record may borrow keys from other areas, such as home,
 * rewards, sign-in and helpline, so a change to the wording of such a key shows in those areas as
 * well. Several names may share one key, and a screen depends on the name it reads.
 */
import { activityTab, GamesView, SurveyPrompt, SurveysView, VideosView } from '@/translations/keys/activities';
import { Helpline } from '@/translations/keys/common';
import { HomeView } from '@/translations/keys/registration';
import { RewardView } from '@/translations/keys/rewards';
import { Authentication } from '@/translations/keys/signIn';

/**
 * The names of this record go into the flat `Translate` beside those of the other areas. The
 * useTranslation test fails when two areas give the same name, so a new name here must be unique
 * among all of them.
 */
export const activitiesTexts = {
  Submit_Btn_Text: SurveyPrompt.submit_text,
  Close_Btn_Text: SurveyPrompt.close_text,
};

/**
 * Videos and surveys have a title and a content text besides the label of their tab; games have
 * only the content text, and selling more only the label. The survey label is also `survey_header`
 * in `SurveyViewTranslation`, so both change together.
 */
export const ActivityTab = {
  activityGame: activityTab.games,
  activityVideo: activityTab.videos,
  activitySurvey: activityTab.survey,
  activitySellMore: activityTab.sell_more,
  activityVideoTitle: activityTab.activity_video_title,
  activityVideoContent: activityTab.activity_video_content,
  activitySurveyTitle: activityTab.activity_survey_title,
  activitySurveyContent: activityTab.activity_survey_content,
  activityGamesContent: activityTab.activity_games_content,
};

/**
 * Some keys are bound twice, under a name in the style of `gameHeader` and under one like
 * `Header_Title`: the same holds for the remaining rights, trying tomorrow, playing now, the game
 * not open yet, the wheel and the web text for bad luck. To point such a text at another key,
 * change both names, or two screens may word it differently. `activity_games_Sorry_bad_luck` and
 * its `_web` neighbour are separate keys, as are `Try_Tomorrow` and `activity_games_playTomorrow`.
 */
export const GameView = {
  activitiesComingSoon: GamesView.activities_coming_soon,
  activitiesCheckMobile: GamesView.activities_check_mobile,
  activitiesQRCode: GamesView.activities_qr_code,
  badLuck: GamesView.activity_games_Sorry_bad_luck_web,
  gameHeader: GamesView.header_title,
  gameRemainingRights: GamesView.remaining_rights,
  gameTryAgainTomorrow: GamesView.activity_games_tryTomorrow,
  gamePlayNow: GamesView.activity_games_playNow,
  gameNotOpenYet: GamesView.activity_games_notopenedyet,
  activities_games_playAgain: GamesView.activity_games_playAgain,
  activities_games_latestWinners: GamesView.activity_games_latestWinners,
  activities_games_howToPlay: GamesView.activity_games_howToPlay,
  see_all: HomeView.see_all,
  points: HomeView.points,
  activities_games_weeklyLeague: GamesView.activity_games_weeklyLeague,
  activities_games_monthlyLeague: GamesView.activity_games_monthlyLeague,
  activities_games_thisWeekLeaderBoard: GamesView.activities_games_thisWeekLeaderBoard,
  activities_games_thisMonthLeaderBoard: GamesView.activities_games_thisMonthLeaderBoard,
  activities_games_lastWeekLeaderBoard: GamesView.activities_games_lastWeekLeaderBoard,
  activities_games_lastMonthLeaderBoard: GamesView.activities_games_lastMonthLeaderBoard,
  activities_games_yourScore: GamesView.activity_games_yourScore,
  activities_games_noResultFound: GamesView.activities_games_noResultFound,
  activities_games_notopenedyet: GamesView.activity_games_notopenedyet,
  activities_games_gamenotactive: GamesView.activity_games_gamenotactive,
  activities_games_spin_the_wheel: GamesView.activities_games_spin_the_wheel,
  activities_games_quiz_submit: GamesView.activities_games_quiz_submit,
  activities_games_quiz_quit: GamesView.activities_games_quiz_quit,
  activities_games_quiz_you_win: GamesView.activities_games_quiz_you_win,
  activities_games_quiz_earned_point_message: GamesView.activities_games_quiz_earned_point_message,
  activities_games_quiz_reached_point_message: GamesView.activities_games_quiz_reached_point_message,
  activities_games_quiz_success_ok_button_title: GamesView.activities_games_quiz_success_ok_button_title,
  activity_games_Sorry_bad_luck: GamesView.activity_games_Sorry_bad_luck,
  activity_games_Sorry_bad_luck_web: GamesView.activity_games_Sorry_bad_luck_web,
  activity_games_You_can_play_again: GamesView.activity_games_You_can_play_again,
  activity_games_Wrong_answer: GamesView.activity_games_Wrong_answer,
  activity_games_So_Close_sorry: GamesView.activity_games_So_Close_sorry,
  activity_games_Awesome: GamesView.activity_games_quiz_Awesome,
  activity_games_quiz_correctly_and_earn: GamesView.activity_games_quiz_correctly,
  free_kick: RewardView.reward_points_freeKick_games_activity,
  gameSpinTheWheel: GamesView.activities_games_spin_the_wheel,
  activity_games_playTomorrow: GamesView.activity_games_playTomorrow,
  activity_games_playingQuotaOver: GamesView.activity_games_playingQuotaOver,
  Header_Title: GamesView.header_title,
  Remaining_Rights: GamesView.remaining_rights,
  Try_Tomorrow: GamesView.activity_games_tryTomorrow,
  activities_games_playNow: GamesView.activity_games_playNow,
};

/**
 * The texts for a failed request come from the sign-in keys: the "sorry" label is the one for a
 * failed reward redemption, and the two "try again" texts are those of registration. New wording
 * for them reaches those places too.
 */
export const VideoViewTranslation = {
  Header_Title: VideosView.header_title,
  Points_Tag: VideosView.points_tag,
  Videos_Header: VideosView.videos_header,
  FullScreen_Button_Title: VideosView.fullscreen_button_title,
  Video_Watched_Success_Header: VideosView.video_watched_success_header,
  Video_Watched_Success_Earned_Point_Message: VideosView.video_watched_earned_point_message,
  Video_Watched_Success_Total_Points_Message: VideosView.video_watched_total_points_message,
  Video_Watched_Success_Ok_Button_Title: VideosView.video_watched_success_ok_button_title,
  Skip_Video_Warning_Title: VideosView.skip_video_warning_title,
  Skip_Video_Warning_Description: VideosView.skip_video_warning_description,
  Skip_Video_Warning_Submit_Button_Title: VideosView.skip_video_warning_submit_button_title,
  Video_Watch_Limit_Completed_Tag: VideosView.video_watch_limit_completed_tag,
  Helpline_number: Helpline.number,
  Authentication_Sorry_we_could_not_complete_your_request_label: Authentication.reward_redemption_failure_label,
  Authentication_registration_try_again: Authentication.registration_try_again,
  Authentication_registration_try_again_label: Authentication.registration_try_again_label,
  Helpline_call_help_center: Helpline.call_help_center,
};

/**
 * `Points_Tag` and `HomeView_points` are one key here, and the useTranslation test pins the tag to
 * "home.points"; in `VideoViewTranslation` the tag has a key of its own. The failure texts are the
 * same keys as for videos, under shorter names such as `Try_again_header`.
 */
export const SurveyViewTranslation = {
  survey_header: activityTab.survey,
  HomeView_points_msg: HomeView.points_msg,
  HomeView_points: HomeView.points,
  HomeView_tradePointsText: HomeView.tradePointsText,
  Header_Title: SurveysView.header_title,
  Points_Tag: HomeView.points,
  Give_Feedback_Button_Title: SurveysView.give_feedback_button_title,
  Completed_Button_Title: SurveysView.completed_button_title,
  Surveys_success_header: SurveysView.surveys_success_header,
  Surveys_earned_point_message: SurveysView.surveys_earned_point_message,
  Surveys_total_points_message: SurveysView.surveys_total_points_message,
  Surveys_Success_Ok_Button_Title: SurveysView.surveys_success_ok_button_title,
  Surveys_completed_tag: SurveysView.surveys_completed_tag,
  Survey_completed_subtitle: SurveysView.survey_completed_subtitle,
  Helpline_number: Helpline.number,
  Sorry_we_could_not_complete_your_request_label: Authentication.reward_redemption_failure_label,
  Try_again_header: Authentication.registration_try_again,
  Try_again_content: Authentication.registration_try_again_label,
  Helpline_call_help_center: Helpline.call_help_center,
};

/**
 * The same two keys as in `activitiesTexts` under other names, so both records show the same
 * wording.
 */
export const SurveyPromptTranslation = {
  submit_text: SurveyPrompt.submit_text,
  close_text: SurveyPrompt.close_text,
};
