/*
 * Draws a burst of 200 small rectangles that fly out from the upper left corner, turn and fade.
 * Each gets its own random path when the component mounts, and the animation then runs from
 * keyframes without further state.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { color } from '@/theme';

const colors = [color._FFE14A, color._7CFFAE, color._CB8AFF, color._00ADEF, color._EF877F, color._WHITE];

/**
 * Math.random stays below 1, so low can come up but high cannot.
 */
const between = (low: number, high: number) => low + Math.random() * (high - low);

/** One way through the air: up to its farthest point, then down while it fades. */
function makePiece(width: number, height: number, index: number) {
  // The piece covers 90% of x in the first quarter of its time and drifts the rest while it falls
  // by half the height. With x = 200 and turns = 2 it is at 180 and 360deg at 25%, and at 200 and
  // 720deg at the end.
  const x = between(0, width);
  const y = between(0, height * 0.6);
  const turns = between(-3, 3);
  return {
    backgroundColor: colors[index % colors.length],
    animationDuration: between(2500, 4500),
    animationTimingFunction: 'ease-out',
    animationName: {
      '0%': { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }, { rotate: '0deg' }] },
      '25%': { opacity: 1, transform: [{ translateX: x * 0.9 }, { translateY: y }, { rotate: `${turns * 180}deg` }] },
      '100%': {
        opacity: 0,
        transform: [{ translateX: x }, { translateY: y + height * 0.5 }, { rotate: `${turns * 360}deg` }],
      },
    },
  };
}

/** One burst of confetti from the upper left corner. */
export function Confetti() {
  const { width, height } = useWindowDimensions();
  // The initializer runs once per mount, so a new render or a rotated screen neither rolls new
  // paths nor changes the running animations.
  const [pieces] = useState(() => Array.from({ length: 200 }, (_, index) => makePiece(width, height, index)));

  return (
    <View testID="confetti" style={styles.area}>
      {pieces.map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces never change.
        <Animated.View key={index} style={[styles.piece, piece]} />
      ))}
    </View>
  );
}

/**
 * A piece has opacity 0 outside its keyframes, so it stays hidden once its animation is over. With
 * pointerEvents 'none' the layer lets touches through to the buttons beneath it.
 */
const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: {
    position: 'absolute',
    width: 8,
    height: 12,
    opacity: 0,
  },
});
