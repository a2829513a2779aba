/*
 * Draws the pause button and, beside it, a strip with the slider, the time, the sound, an optional
 * further control and the full screen. It keeps no state: the caller passes in what is paused,
 * muted or full screen and hears of each press through a callback. Dragging is dealt with inside
 * SeekSlider, which reports through the slider props.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { SeekSlider, type SeekSliderProps } from './SeekSlider';
import { styles } from './styles';

interface PlayerBarProps {
  /**
   * The icon shows what a press will do: 'play' while paused.
   */
  paused: boolean;
  /**
   * Unlike the pause icon, this one shows the present state: 'volume-off' while muted.
   */
  muted: boolean;
  fullscreen: boolean;
  /**
   * Shown as it comes, so the caller formats it. An empty text draws nothing.
   */
  time: string;
  /**
   * Passed on whole, with a testID of its own. Its color also fills the pause button, so the
   * button matches the played part of the track.
   */
  slider: SeekSliderProps;
  onPause: () => void;
  onMute: () => void;
  onFullScreen: () => void;
  stripStyle?: StyleProp<ViewStyle>;
  /** A further control, before that for the full screen. */
  children?: ReactNode;
  /** The end of every id inside. */
  testID?: string;
}

/** The row of controls that both video players lay over their picture. */
export function PlayerBar({ paused, muted, fullscreen, time, slider, testID = '', ...others }: PlayerBarProps) {
  return (
    <View style={styles.bar}>
      <Pressable
        {...identified(`video_control_pause_icon_container_${testID}`)}
        style={[styles.pause, { backgroundColor: slider.color }]}
        hitSlop={8}
        onPress={others.onPause}
      >
        <Icon
          type={Icon.Types.Ionicons}
          name={paused ? 'play' : 'pause'}
          style={styles.pauseIcon}
          testID={`video_control_pause_icon_${testID}`}
        />
      </Pressable>
      <View testID={`video_control_slider_container_${testID}`} style={[styles.strip, others.stripStyle]}>
        <SeekSlider {...slider} />
        {!!time && (
          <Text testID={`video_control_display_time_title_${testID}`} style={styles.time}>
            {time}
          </Text>
        )}
        <Icon
          type={Icon.Types.MaterialCommunityIcons}
          name={muted ? 'volume-off' : 'volume-high'}
          style={styles.icon}
          onPress={others.onMute}
          testID={`video_control_volume_icon_${testID}`}
        />
        {others.children}
        <Icon
          type={Icon.Types.MaterialCommunityIcons}
          name={fullscreen ? 'fullscreen-exit' : 'fullscreen'}
          style={styles.icon}
          onPress={others.onFullScreen}
          testID={`video_control_fullscreen_icon_${testID}`}
        />
      </View>
    </View>
  );
}

// Lets a caller give the control it passes as children the same padding, size and colour as the
// icons beside it.
PlayerBar.iconStyle = styles.icon;
