/*
 * Gathers what a video screen needs: the texts, the item found in the store by its id, the popups
 * of a points report and the options for the player. The report hook supplies the popup state and
 * its messages, and the wording of this screen is laid over them. Two local flags link screen and
 * player: the player raises the skip flag when a seek is tried, and lowers the full screen flag
 * when it is inline again.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { ActivitySlugTypes, VideoType } from '@/config/constants/activities';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import type { SuccessFailureModalProps } from '@/features/activities/components/SuccessFailureModal';
import { useActivityReport } from '@/features/activities/hooks/useActivityReport';
import { useOpenActivityTab } from '@/features/activities/hooks/useOpenActivityTab';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useLastPresent } from '@/hooks/useLastPresent';
import { useAppSelector } from '@/state/hooks';
import { textIn } from '@/utils/texts';

export function useVideoInfo({ videoId, videoType }: RouteParameters['VideoInfo']) {
  const { VideoViewTranslation: texts, SellMoreViewTranslation, TabTranslation } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { width, height } = useWindowDimensions();
  const openVideos = useOpenActivityTab(views.videos);
  const result = useActivityReport(ActivitySlugTypes.VideoActivity, texts.Helpline_number, openVideos);
  const [isFullScreen, setIsFullScreen] = useState(false);
  const [isSkipped, setIsSkipped] = useState(false);

  const found = useAppSelector(state => state.global.contentDataWithToken.find(({ id }) => id === videoId));
  // The item is looked up whatever the type is, but it is passed on only for a type that is a key
  // of VideoType.
  const videoItem = useLastPresent(videoType in VideoType ? found : undefined);
  // Only this type gets onSeek and onEnd, so only here is seeking refused and the end reported. It
  // rewinds at the end only once its activity is marked completed, while the other types always
  // rewind.
  const earnsPoints = videoType === VideoType.ActivityVideo;

  // The report's popups are spread first, so that the two text blocks here win over any of the
  // same name.
  const popups: SuccessFailureModalProps = {
    ...result.popups,
    successTranslate: {
      headerText: texts.Video_Watched_Success_Header,
      messageText: result.earnedMessage(texts.Video_Watched_Success_Earned_Point_Message),
      secondryMessageText: result.balanceMessage(texts.Video_Watched_Success_Total_Points_Message),
      confirmationText: texts.Video_Watched_Success_Ok_Button_Title,
    },
    failureTranslate: {
      title: texts.Authentication_Sorry_we_could_not_complete_your_request_label,
      description: texts.Authentication_registration_try_again,
      primaryBtnTitle: texts.Authentication_registration_try_again_label,
      secondaryBtnTitle: texts.Helpline_call_help_center,
    },
  };

  return {
    texts,
    popups,
    headerLabel:
      videoType === VideoType.ActivitySellMoreKeyTipsLearnVideo
        ? SellMoreViewTranslation.HomeView_learnmore
        : TabTranslation.Activity_label,
    video: videoItem?.videos[0],
    title: textIn(videoItem?.title, currentLanguageCode),
    content: textIn(videoItem?.content, currentLanguageCode),
    playerOptions: {
      isFullScreen,
      // The flag has to go down here: the player follows changes of it, so if it stayed true, the
      // next handleFullScreen would change nothing.
      onExitFullScreen: () => setIsFullScreen(false),
      resetVideo: !earnsPoints || videoItem?.activity?.activityCompleted === true,
      ...(earnsPoints && { onSeek: () => setIsSkipped(true), onEnd: () => result.report(videoItem) }),
    },
    handleFullScreen: () => setIsFullScreen(true),
    isSkipped,
    onCloseSkipModal: () => setIsSkipped(false),
    isPortrait: width <= height,
  };
}
