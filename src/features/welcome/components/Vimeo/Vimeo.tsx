/*
 * Plays a video in a web page and lays native controls over it. useVimeo owns the playback state
 * and the link to the page: messages from the page arrive through player.hear, and the controls
 * and menu call back into the same player object. Vimeo stacks the layers, Controls shows the
 * position and the buttons, and Menu switches between the settings row and the list of qualities.
 */
import { useMemo, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { Loader } from '@/components/atoms/Loader';
import { Text } from '@/components/atoms/Text';
import { MediaControls } from '@/components/molecules/MediaControls';
import { qualities, useVimeo } from '@/features/welcome/hooks/useVimeo';
import { playerPage } from '@/features/welcome/video/playerPage';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { isIPhone } from '@/platform/isIPhone';
import { WebView } from '@/platform/webView';

import { styles } from './styles';

interface VimeoProps {
  videoId: string;
  videoPosterImage: string;
  /** Where it begins, in seconds. */
  videoProgress: number;
  autoPlay: boolean;
  fullScreenEnabled: boolean;
  onFullScreen: () => void;
  /** The screen is being left. */
  isBackPress: boolean;
}

type Player = ReturnType<typeof useVimeo>;

/**
 * Worked out once when the module loads, since the platform can't change while the app runs; this
 * is why it isn't among the memo's dependencies.
 */
const platform = isIPhone() ? 'ios' : 'android';
/**
 * Only 'auto' is given a capital; any other quality is shown as it is.
 */
const nameOf = (quality: string) => (quality === 'auto' ? 'Auto' : quality);

/** A video of the video host, under the app's own controls. */
export function Vimeo(props: VimeoProps) {
  const { videoId, videoPosterImage: poster, videoProgress: start, autoPlay } = props;
  const player = useVimeo(props);
  // The page is built from these four values alone. Keeping the same object between renders means
  // that a pause or an opened menu doesn't hand the web view a new source; a change to one of the
  // four, the start position included, does.
  const source = useMemo(
    () => ({ html: playerPage({ videoId, poster, start, autoPlay, platform }) }),
    [videoId, poster, start, autoPlay],
  );

  // Comes after all the hooks, as React needs them called in the same order on each render.
  if (player.isDropped) return null;
  // Later siblings lie on top: the poster covers the page, the touch area covers both, and the
  // controls come last so that their buttons get a press before the touch area does. The spinner
  // stays over the poster only until the player is ready, and the controls wait for that too.
  return (
    <View style={styles.player}>
      <WebView
        ref={player.page}
        testID="registration_video"
        source={source}
        isPlayer
        onRestart={player.begin}
        onMessage={player.hear}
      />
      {player.hasPoster && (
        <View style={StyleSheet.absoluteFill}>
          <FastImage
            imagePath={poster}
            resizeMode="stretch"
            imageWrapperStyle={styles.player}
            testID="registration_video_poster_image"
          />
          <Loader loading={!player.isReady} withModal={false} type={Loader.Types.ABSOLUTE} style={styles.spinner} />
        </View>
      )}
      <Pressable
        testID="registration_video_touch_area"
        style={StyleSheet.absoluteFill}
        onPress={player.toggleControls}
      />
      {player.hasControls && player.isReady && (
        <View style={styles.controls}>
          <Menu player={player} />
          <Controls {...props} player={player} />
        </View>
      )}
    </View>
  );
}

/**
 * Subscribes to the playhead here and not in Vimeo, so a moving position re-renders the controls
 * without redrawing the web view. The progress passed on is the time left: at 30 of 90 seconds it
 * is 60. At position 0 it is 0 before the video has finished, but the full 90 once it has.
 */
function Controls({ player, fullScreenEnabled, onFullScreen }: VimeoProps & { player: Player }) {
  const { playhead, duration = 0 } = player;
  const position = useSyncExternalStore(playhead.subscribe, playhead.get);
  return (
    <MediaControls
      pause={player.paused}
      muted={player.muted}
      duration={duration}
      sliderValue={position}
      progress={position > 0 || player.hasFinished ? duration - position : 0}
      fullScreenEnabled={fullScreenEnabled}
      onPaused={player.togglePause}
      onMuted={player.toggleMute}
      onSlide={player.seek}
      onSettingOpen={player.toggleSettings}
      onFullScreen={onFullScreen}
      testID="welcome_registration_video_controls"
    />
  );
}

const Chevron = () => <Icon type={Icon.Types.Ionicons} name="chevron-forward" style={styles.text} />;

/**
 * Pressing the settings row opens the list of qualities, and picking one there calls
 * changeQuality. With any other menu value the last expression is false and nothing is drawn. The
 * chosen style stands last in its array so that its colour wins over the white of the text style.
 */
function Menu({ player }: { player: Player }) {
  const { Translate } = useTranslate();
  if (player.menu === 'settings') {
    return (
      <Pressable
        testID="video_quality_setting"
        style={[styles.menu, styles.settings, styles.row]}
        onPress={player.openQualities}
      >
        <Text style={[styles.text, styles.label]}>{Translate.WelcomeView_video_quality_text}</Text>
        <Text style={styles.text}>{nameOf(player.quality)}</Text>
        <Chevron />
      </Pressable>
    );
  }
  return (
    player.menu === 'quality' && (
      <View style={styles.menu}>
        {qualities.map(quality => (
          <Pressable
            key={quality}
            testID={`video_quality_${quality}`}
            style={styles.row}
            onPress={() => player.changeQuality(quality)}
          >
            <Text style={[styles.text, styles.label, quality === player.quality && styles.chosen]}>
              {nameOf(quality)}
            </Text>
            <Chevron />
          </Pressable>
        ))}
      </View>
    )
  );
}
