import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import { visibilityTime } from '@/hooks/toasts/toasts';

import { styles } from './styles';

interface ProgressBarProps {
  isRunning: boolean;
  showing: unknown;
  color: string | undefined;
  trackColor: string | undefined;
}

/** Fills in the time that a toast has. */
export function ProgressBar({ isRunning, showing, color, trackColor }: ProgressBarProps) {
  const [progress] = useState(() => new Animated.Value(0));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a toast that takes the place of another starts anew.
  useEffect(() => {
    if (!isRunning) return;
    progress.setValue(0);
    // A width can't be animated natively.
    const run = Animated.timing(progress, { toValue: 100, duration: visibilityTime, useNativeDriver: false });
    run.start();
  }, [progress, isRunning, showing]);

  const width = progress.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <View style={[styles.track, { backgroundColor: trackColor }]}>
      <Animated.View style={[styles.fill, { backgroundColor: color, width }]} />
    </View>
  );
}
