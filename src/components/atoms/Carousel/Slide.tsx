import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { distanceOf, placeOf, type Row } from './places';

interface SlideProps {
  card: number;
  front: SharedValue<number>;
  row: Row;
  /** The size while another card is in front. */
  inactiveScale: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One card in its place. The cards stand side by side, so the highest gives all of them its height. */
export function Slide({ card, front, row, inactiveScale, style, children }: SlideProps) {
  const placed = useAnimatedStyle(() => {
    const distance = Math.min(Math.abs(distanceOf(card, front.value, row)), 1);
    return {
      transform: [
        { translateX: placeOf(card, front.value, row) - card * row.itemWidth },
        { scale: 1 - (1 - inactiveScale) * distance },
      ],
    };
  });
  return <Animated.View style={[{ width: row.itemWidth }, style, placed]}>{children}</Animated.View>;
}
