import { type ReactNode, useEffect, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { styles } from './styles';

const Types = { normal: 0, gradient: 1 } as const;

interface ScaleProgressBarProps {
  value?: number;
  minValue?: number;
  /** Without one, or with one that is not above `minValue`, the bar stays empty. */
  maxValue?: number;
  type?: (typeof Types)[keyof typeof Types];
  /** Called with the value that the fill stands for, on every step of its way. */
  onAnimatedValue?: (value: number) => void;
  style?: StyleProp<ViewStyle>;
  progressBarStyle?: StyleProp<ViewStyle>;
  filledProgressBarStyle?: StyleProp<ViewStyle>;
  /** Laid over the bar by the caller's styles. */
  children?: ReactNode;
}

/** How far a value is on its way to another. */
export function ScaleProgressBar({
  value,
  minValue = 0,
  maxValue = minValue,
  type = Types.normal,
  onAnimatedValue,
  style,
  progressBarStyle,
  filledProgressBarStyle,
  children,
}: ScaleProgressBarProps) {
  const [isLaidOut, setIsLaidOut] = useState(false);
  const fill = useSharedValue(0);

  useEffect(() => {
    if (isLaidOut && value !== undefined && value >= 0)
      fill.value = withTiming(Math.min(value, maxValue), { duration: 1000 });
  }, [isLaidOut, value, maxValue, fill]);

  useAnimatedReaction(
    () => fill.value,
    (current, previous) => {
      if (onAnimatedValue && previous !== null && current !== previous) scheduleOnRN(onAnimatedValue, current);
    },
  );

  const filled = useAnimatedStyle(() => {
    const part = maxValue > minValue ? (fill.value - minValue) / (maxValue - minValue) : 0;
    return { width: `${Math.min(Math.max(part, 0), 1) * 100}%` };
  });

  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.width > 0) setIsLaidOut(true);
  };

  const isGradient = type === Types.gradient;
  return (
    <View testID="sclae_progress_bar_layout_view" style={[styles.container, style]} onLayout={handleLayout}>
      <View style={[styles.track, isGradient && styles.gradientTrack, progressBarStyle]}>
        <Animated.View style={[styles.fill, isGradient && styles.gradientFill, filled, filledProgressBarStyle]} />
      </View>
      {children}
    </View>
  );
}

ScaleProgressBar.Types = Types;
