/*
 * Maps a video's state and callbacks onto a PlayerBar and adds a settings icon to it. It keeps no
 * state, so the owner must pass new values for the bar to move.
 */
import { Icon } from '@/components/atoms/Icon';
import { PlayerBar } from '@/components/molecules/PlayerBar';
import { color } from '@/theme';
import { formatTime } from '@/utils/dates';

interface MediaControlsProps {
  pause: boolean;
  muted: boolean;
  fullScreenEnabled: boolean;
  /** In seconds, as `sliderValue` and `progress`. */
  duration: number;
  /**
   * Positions the slider, apart from `progress`, so the two may differ, for instance while a new
   * position is being loaded.
   */
  sliderValue: number;
  /** What the time text shows. */
  progress: number;
  onPaused: () => void;
  /**
   * Handed over as the slider's `onRelease`.
   */
  onSlide: (seconds: number) => void;
  onMuted: () => void;
  onSettingOpen: () => void;
  onFullScreen: () => void;
  testID?: string;
}

const strip = { backgroundColor: color._LIGHT_COLOR5 };
/**
 * From this many seconds on, the last argument of `formatTime` turns true: 3599 gives false, 3600
 * gives true.
 */
const hour = 3600;

/** The controls of a video that plays in a web page. */
export function MediaControls({ progress, testID = '', ...player }: MediaControlsProps) {
  return (
    <PlayerBar
      paused={player.pause}
      muted={player.muted}
      fullscreen={player.fullScreenEnabled}
      time={formatTime(progress, Number.POSITIVE_INFINITY, false, progress >= hour)}
      slider={{
        position: player.sliderValue,
        duration: player.duration,
        color: color._00ADEF,
        onRelease: player.onSlide,
        testID: `video_progress_slider_${testID}`,
      }}
      onPause={player.onPaused}
      onMute={player.onMuted}
      onFullScreen={player.onFullScreen}
      stripStyle={strip}
      testID={testID}
    >
      <Icon
        type={Icon.Types.Ionicons}
        name="settings-sharp"
        style={PlayerBar.iconStyle}
        onPress={player.onSettingOpen}
        testID={`video_control_settings_icon_${testID}`}
      />
    </PlayerBar>
  );
}
