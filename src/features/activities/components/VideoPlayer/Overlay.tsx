/*
 * Lays a loading sign, the toolbar of the full screen and the controls over the video, each in its
 * own Fade. The player's state decides what is shown, and presses go back to the player's own
 * functions. Since fading changes nothing but the opacity, the hidden toolbar and controls also
 * get a style that refuses touches. The position is not among the values read here but comes from
 * the playhead, so that its frequent changes render the controls anew and not the whole overlay.
 */
import { useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/atoms/Icon';
import { Loader } from '@/components/atoms/Loader';
import { Text } from '@/components/atoms/Text';
import { VideoPlayerControls } from '@/components/molecules/VideoPlayerControls';
import { Fade } from '@/features/activities/components/Fade';
import type { Player } from '@/features/activities/hooks/videos/useVideoPlayer';
import { color } from '@/theme';

import { styles } from './styles';

interface OverlayProps {
  player: Player;
  title?: string;
  /**
   * False leaves the controls out of the tree; the loading sign and the toolbar do not depend on
   * it.
   */
  hasControls: boolean;
  testID: string;
}

/**
 * In milliseconds, and the same for the three fades, so that parts which change together also move
 * together.
 */
const fading = 150;

/** What lies over the picture. A tap on anything that is faded out goes to the video. */
export function Overlay({ player, title, hasControls, testID }: OverlayProps) {
  // The toolbar begins at the very top of the screen, so it is padded by this much to keep its
  // arrow and title clear of the status bar or a notch.
  const { top } = useSafeAreaInsets();
  const { showControl, showProgress } = player;
  // Loading alone is enough for the toolbar, so that the way back stays in reach: with showControl
  // false and showProgress true the arrow can be pressed while the controls cannot.
  const hasToolbar = showControl || showProgress;

  // Later parts lie over earlier ones. The loading sign covers the whole picture, so it comes
  // first and takes no touches.
  return (
    <View testID={`vw_video_player_overlay_control_container_${testID}`} style={styles.overlay}>
      <Fade
        isShown={showProgress}
        duration={fading}
        style={styles.indicator}
        testID={`vw_video_player_activity_indicator_container_${testID}`}
      >
        <View testID={`video_player_activity_indicator_${testID}`}>
          <Loader loading={showProgress} withModal={false} type={Loader.Types.COMPACT} indicatorColor={color._WHITE} />
        </View>
      </Fade>
      {player.fullscreen && (
        <Fade
          isShown={hasToolbar}
          duration={fading}
          style={[styles.toolbar, { paddingTop: top }, !hasToolbar && styles.untouchable]}
          testID={`vw_video_player_overlay_control_fullscreen_container_${testID}`}
        >
          <Icon
            type={Icon.Types.MaterialIcons}
            name="arrow-back"
            style={styles.back}
            onPress={player.updateFullScreen}
            testID={`video_player_overlay_fullscreen_back_icon_${testID}`}
          />
          <Text
            testID={`video_player_overlay_control_fullscreen_title_${testID}`}
            style={styles.toolbarTitle}
            numberOfLines={1}
          >
            {title}
          </Text>
        </Fade>
      )}
      {hasControls && (
        <Fade isShown={showControl} duration={fading} style={[styles.controls, !showControl && styles.untouchable]}>
          <Controls player={player} testID={testID} />
        </Fade>
      )}
    </View>
  );
}

/** The only part that follows the position. */
function Controls({ player, testID }: Pick<OverlayProps, 'player' | 'testID'>) {
  // Both functions are passed without their object, so they must not rely on "this". React
  // compares what get returns and renders again when it differs.
  const currentTime = useSyncExternalStore(player.playhead.subscribe, player.playhead.get);
  // The props after the spread replace the player's own: a duration that is not known yet becomes
  // 0, and of the resize mode just its type is passed.
  return (
    <VideoPlayerControls
      {...player}
      duration={player.duration ?? 0}
      currentTime={currentTime}
      resizeMode={player.resizeMode.type}
      testID={testID}
    />
  );
}
