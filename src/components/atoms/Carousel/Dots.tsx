/*
 * Draws a row of dots and marks the one for the card in front. The position lives in the shared
 * value `front`; a reaction on the UI thread turns it into an index, and a changed index is passed
 * to React state, which renders the dots again. A press goes back to the caller with the dot's
 * index.
 */
import { useState } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { indexOf } from './places';
import { styles } from './styles';

export interface DotsLook {
  /**
   * Without it the dots are disabled and merely show the position.
   */
  tappableDots?: boolean;
  activeDotStyle?: StyleProp<ViewStyle>;
  inactiveDotStyle?: StyleProp<ViewStyle>;
  inactiveDotOpacity?: number;
  inactiveDotScale?: number;
  /** Round each dot. */
  dotContainerStyle?: StyleProp<ViewStyle>;
  /** Round all of them. */
  paginationStyle?: StyleProp<ViewStyle>;
}

interface DotsProps extends DotsLook {
  /**
   * Counts the data, not the slides: an endless pair has four slides but two dots.
   */
  count: number;
  front: SharedValue<number>;
  onPress: (index: number) => void;
}

/** One dot for each card. */
export function Dots({
  count,
  front,
  onPress,
  tappableDots = false,
  activeDotStyle,
  inactiveDotStyle,
  inactiveDotOpacity = 1,
  inactiveDotScale = 1,
  dotContainerStyle,
  paginationStyle,
}: DotsProps) {
  // Rounding moves the mark half way through a swipe: of 3 cards, 0.6 gives dot 1, and -1 wraps to
  // dot 2.
  const [active, setActive] = useState(() => indexOf(front.value, count));
  useAnimatedReaction(
    () => indexOf(front.value, count),
    (current, previous) => {
      // `front` changes with every step of a swipe, so without this check each step would cross to
      // the React side.
      if (current !== previous) scheduleOnRN(setActive, current);
    },
  );

  const inactive = [
    styles.inactiveDot,
    { opacity: inactiveDotOpacity, transform: [{ scale: inactiveDotScale }] },
    inactiveDotStyle,
  ];
  return (
    <View style={[styles.dots, paginationStyle]}>
      {Array.from({ length: count }, (_, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place.
          key={index}
          style={[styles.dotContainer, dotContainerStyle]}
          disabled={!tappableDots}
          onPress={() => onPress(index)}
        >
          <View style={[styles.dot, index === active ? activeDotStyle : inactive]} />
        </TouchableOpacity>
      ))}
    </View>
  );
}
