/*
 * Turns the state of a player into the props of a `PlayerBar`, and passes the bar's events on to
 * the caller's callbacks. It holds no state, so a press shows in the bar once the caller hands in
 * new values.
 */
import { Icon } from '@/components/atoms/Icon';
import { PlayerBar } from '@/components/molecules/PlayerBar';
import { color } from '@/theme';
import { formatTime } from '@/utils/dates';

interface VideoPlayerControlsProps {
  paused: boolean;
  muted: boolean;
  fullscreen: boolean;
  /** In seconds, as `currentTime`. */
  duration: number;
  currentTime: number;
  /**
   * Matters in full screen alone, where the icon for it is drawn: `contain` gives `arrowsalt`, the
   * other two give `shrink`.
   */
  resizeMode: 'contain' | 'cover' | 'stretch';
  updatePause: () => void;
  updateMuted: () => void;
  updateFullScreen: () => void;
  updateResizeMode: () => void;
  updateOnSeekEnd: (seconds: number) => void;
  testID?: string;
}

/** The controls of the app's own player. The time is what remains, with a minus while the video is under way. */
export function VideoPlayerControls({ duration, currentTime, testID = '', ...player }: VideoPlayerControlsProps) {
  // At 30 of 90 seconds this is 60 and the flag for the minus is true. At 0 or at 90 of 90 the
  // flag is false.
  const remaining = duration - currentTime;
  return (
    <PlayerBar
      paused={player.paused}
      muted={player.muted}
      fullscreen={player.fullscreen}
      time={formatTime(remaining, duration, currentTime > 0 && remaining > 0)}
      slider={{
        position: currentTime,
        duration,
        color: color._0073DA,
        onRelease: player.updateOnSeekEnd,
        testID: `video_control_slider_${testID}`,
      }}
      onPause={player.updatePause}
      onMute={player.updateMuted}
      onFullScreen={player.updateFullScreen}
      testID={testID}
    >
      {player.fullscreen && (
        <Icon
          type={Icon.Types.AntDesign}
          name={player.resizeMode === 'contain' ? 'arrowsalt' : 'shrink'}
          style={PlayerBar.iconStyle}
          onPress={player.updateResizeMode}
          testID={`video_control_resize_icon_${testID}`}
        />
      )}
    </PlayerBar>
  );
}
