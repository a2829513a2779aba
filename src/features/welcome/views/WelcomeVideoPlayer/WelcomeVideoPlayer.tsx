/*
 * Plays the registration video under a header, or alone on the whole screen. The route gives the
 * video and its poster, and useWelcomeVideoPlayer holds the two states that steer the layout and
 * the player. A press of back in the header sets isBackPress, which reaches Vimeo before the
 * screen closes.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Image, StatusBar, View } from 'react-native';

import { Button, SafeView } from '@/components/atoms';
import { Header } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { Vimeo } from '@/features/welcome/components/Vimeo';
import { useWelcomeVideoPlayer } from '@/features/welcome/hooks/useWelcomeVideoPlayer';
import { useTranslate } from '@/hooks';
import { images } from '@/resources/images';

import { styles } from './styles';

export function WelcomeVideoPlayer() {
  // Both may be empty strings, which is what useWelcome passes on when the content has no video.
  const { videoId, videoPosterImage } = useRoute<RouteProp<RouteParameters, 'WelcomeVideoPlayer'>>().params;
  const { isFullScreen, toggleFullScreen, isBackPress, onBackClick } = useWelcomeVideoPlayer();
  const { Translate } = useTranslate();

  // Vimeo keeps the same place in the tree in both modes, and just the styles round it change.
  // Moving it into a branch of isFullScreen would mount it anew and lose its state.
  return (
    <View testID="welcome_registration_video_wrapper" style={styles.fill}>
      <Image source={images.blueBackground} style={styles.background} />
      {isFullScreen ? (
        <StatusBar hidden />
      ) : (
        <View testID="vw_welcome_registration_video_header_component" style={styles.header}>
          <View testID="welcome_registration_video_header_component">
            <Header
              isLeftContainer
              isTextContainer
              headerText={Translate.WelcomeView_registration_instructions}
              onBackClick={onBackClick}
            />
          </View>
        </View>
      )}
      <SafeView style={isFullScreen ? styles.fullScreen : styles.fill}>
        <View style={isFullScreen ? styles.fill : styles.video}>
          <Vimeo
            videoId={videoId}
            videoPosterImage={videoPosterImage}
            videoProgress={1}
            autoPlay
            fullScreenEnabled={isFullScreen}
            onFullScreen={toggleFullScreen}
            isBackPress={isBackPress}
          />
        </View>
        {!isFullScreen && (
          <Button
            title={Translate.WelcomeView_view_fullscreen}
            onPress={toggleFullScreen}
            style={styles.button}
            textStyle={styles.buttonText}
            testID="btn_fullscreen"
          />
        )}
      </SafeView>
    </View>
  );
}
