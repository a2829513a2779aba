/*
 * Shows a poster card until the video is to be viewed, then a box with three layers: the picture,
 * a surface for taps and the overlay. The state lives in useVideoPlayer; Surface carries it out on
 * the device's player and reports back, while Overlay displays it and calls its functions. Full
 * screen is the same box in another style, with the header, title and footer taken away around it.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { VideoCard } from '@/components/molecules/VideoCard';
import { WavyBorder } from '@/components/molecules/WavyBorder';
import { useVideoPlayer, type VideoPlayerOptions } from '@/features/activities/hooks/videos/useVideoPlayer';

import { Overlay } from './Overlay';
import { Surface } from './Surface';
import { styles } from './styles';

interface VideoPlayerProps extends VideoPlayerOptions {
  /** The addresses of the video and of its poster. */
  source?: string;
  poster?: string;
  title?: string;
  controls?: boolean;
  /**
   * Called during the render and not mounted as a component, so it must not use hooks: in full
   * screen it is not called, and their order would change.
   */
  headerComponent?: () => ReactNode;
  /**
   * Told whether the player has taken the poster's place. It is left out in full screen and while
   * the player is loading.
   */
  footerComponent?: (mayOfferFullScreen: boolean) => ReactNode;
  /** The end of every id inside. */
  testID?: string;
}

/** A page with one video: its poster first, then the video inline or over the whole screen. */
export function VideoPlayer(props: VideoPlayerProps) {
  const { source = '', poster, title, controls = true, headerComponent, footerComponent, testID = '' } = props;
  const player = useVideoPlayer(props);
  const { fullscreen, viewPlayer, showProgress } = player;

  // The hidden parts leave an empty place among the siblings, so the box keeps its own and the
  // video is not mounted anew when the screen mode changes. A new source does mount it anew,
  // through the key, which also clears the failure and the noted position of the old one.
  return (
    <>
      {!fullscreen && headerComponent?.()}
      {!fullscreen && !!title && <WavyBorder title={title} style={styles.title} />}
      {viewPlayer ? (
        <View testID={`vw_video_player_container_${testID}`} style={fullscreen ? styles.fullscreen : styles.inline}>
          <Surface key={source} source={source} poster={poster} player={player} testID={testID} />
          <Pressable
            {...identified(`vw_btn_video_player_container_${testID}`)}
            style={StyleSheet.absoluteFill}
            onPress={player.updateShowControl}
          />
          <Overlay player={player} title={title} hasControls={controls} testID={testID} />
        </View>
      ) : (
        <VideoCard imagePath={poster} onSelection={player.handleOnPlay} testID={testID} />
      )}
      {!fullscreen && !(viewPlayer && showProgress) && footerComponent?.(viewPlayer)}
    </>
  );
}
