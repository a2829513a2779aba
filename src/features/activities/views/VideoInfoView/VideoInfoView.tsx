/*
 * Plays one video with its texts, a warning about skipping and a popup for the outcome. The header
 * and footer are given to the player as functions, so the player decides when to draw them. State
 * and handlers come from the hook, which is fed with the route's parameters.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { Button, Icon, SafeView, ScrollView, Text } from '@/components/atoms';
import { PrivacyPolicyFooter } from '@/components/molecules';
import { ClearAllConfirmation, Header, SuccessFailureModal, VideoPlayer } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { useVideoInfo } from '@/features/activities/hooks/videos/useVideoInfo';

import { landscapeWarning, styles, warning } from './styles';

export function VideoInfoView() {
  const { params } = useRoute<RouteProp<RouteParameters, 'VideoInfo'>>();
  const { texts, video, content, ...info } = useVideoInfo(params);

  // Drawn by the player when there is a video, and by this screen itself when there is none, so
  // the header stays in both cases.
  const header = () => <Header isLeftContainer isTextContainer headerText={info.headerLabel} />;
  // The player passes the argument, and with it decides whether the full screen button appears.
  // The content is left out when empty; the privacy footer stays.
  const footer = (mayOfferFullScreen: boolean) => (
    <ScrollView contentContainerStyle={styles.footer} bounces={false}>
      {mayOfferFullScreen && (
        <Button
          title={texts.FullScreen_Button_Title}
          onPress={info.handleFullScreen}
          style={styles.button}
          textStyle={styles.buttonText}
          testID="btn_video_fullscreen"
        />
      )}
      {!!content && (
        <Text testID="video_content" style={styles.content}>
          {content}
        </Text>
      )}
      <PrivacyPolicyFooter footerContainerStyle={styles.privacy} />
    </ScrollView>
  );

  // The player's options are spread first, so the props named after them win. Both dialogs stand
  // outside the choice between player and bare header, so they can open without a video too. The
  // warning takes its styles from the orientation.
  return (
    <SafeView style={styles.screen}>
      {video ? (
        <VideoPlayer
          {...info.playerOptions}
          source={video.video}
          poster={video.metaData?.posterImage}
          title={info.title}
          headerComponent={header}
          footerComponent={footer}
          testID={params.videoId}
        />
      ) : (
        header()
      )}
      <ClearAllConfirmation
        {...(info.isPortrait ? warning : landscapeWarning)}
        show={info.isSkipped}
        iconType={Icon.Types.AntDesign}
        iconName="warning"
        closeIconType={Icon.Types.Ionicons}
        closeIconName="close"
        title={texts.Skip_Video_Warning_Title}
        titleWithHeading
        description={texts.Skip_Video_Warning_Description}
        primaryBtnTitle={texts.Skip_Video_Warning_Submit_Button_Title}
        onClose={info.onCloseSkipModal}
        testID="_vw_on_skip_video"
      />
      <SuccessFailureModal
        {...info.popups}
        successTestID="vw_video_confirmation_modal_popup"
        failureTestID="video_watch_activity_failure"
      />
    </SafeView>
  );
}
