import { useState } from 'react';
import { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { visibilityTime } from '@/hooks/toasts/toasts';

import { styles } from './styles';

interface ProgressBarProps {
  isRunning: boolean;
  showing: unknown;
  color: string | undefined;
  trackColor: string | undefined;
}

// A growing width would be laid out in every frame, while the user goes on filling the basket.
const filling = {
  animationName: css.keyframes({ from: { transform: [{ scaleX: 0 }] }, to: { transform: [{ scaleX: 1 }] } }),
  animationDuration: visibilityTime,
  animationTimingFunction: 'ease-in-out',
} as const;

/** Fills in the time that a toast has. One that takes the place of another starts anew. */
export function ProgressBar({ isRunning, showing, color, trackColor }: ProgressBarProps) {
  const [last, setLast] = useState({ isRunning, showing, run: 0 });
  if (last.isRunning !== isRunning || last.showing !== showing) {
    setLast({ isRunning, showing, run: isRunning ? last.run + 1 : last.run });
  }

  return (
    <View style={[styles.track, { backgroundColor: trackColor }]}>
      <Animated.View key={last.run} style={[styles.fill, { backgroundColor: color }, filling]} />
    </View>
  );
}
