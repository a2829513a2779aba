import Slider from '@react-native-community/slider';
import { useState } from 'react';

import { color as palette } from '@/theme';

import { styles } from './styles';

export interface SeekSliderProps {
  /** In seconds, as `duration`. */
  position: number;
  duration: number;
  /** Of the part that was played. */
  color: string;
  onRelease: (seconds: number) => void;
  testID: string;
}

export function SeekSlider({ position, duration, color, onRelease, testID }: SeekSliderProps) {
  /** The video plays on under the finger and must not pull the slider away. */
  const [heldAt, setHeldAt] = useState<number>();
  /** A slider keeps what it was dragged to. A new one shows the position, also after a seek that was refused. */
  const [releases, setReleases] = useState(0);

  return (
    <Slider
      key={releases}
      testID={testID}
      style={styles.slider}
      minimumValue={0}
      maximumValue={duration}
      value={heldAt ?? position}
      disabled={duration === 0}
      tapToSeek
      thumbSize={1}
      thumbTintColor={palette._transparent}
      minimumTrackTintColor={color}
      maximumTrackTintColor={palette._lable_Light_Color}
      onSlidingStart={() => setHeldAt(position)}
      onSlidingComplete={seconds => {
        setHeldAt(undefined);
        setReleases(releases + 1);
        onRelease(seconds);
      }}
    />
  );
}
