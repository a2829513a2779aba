import { useCallback, useEffect, useMemo, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { cardAfterSwipe, type Row } from './places';

interface SwipeOptions {
  row: Row;
  firstItem: number;
  /** In milliseconds; without it only the user moves the row. */
  autoplayInterval?: number;
  onRest: (card: number) => void;
}

/** Which card is in front, and what brings another there. */
export function useSwipe({ row, firstItem, autoplayInterval, onRest }: SwipeOptions) {
  const { count, isEndless, itemWidth } = row;
  const front = useSharedValue(firstItem);
  const frontAtStart = useSharedValue(0);
  const isHeld = useSharedValue(false);

  // Callers pass a new function each time they draw, which must not start the interval anew.
  const latestOnRest = useRef(onRest);
  useEffect(() => {
    latestOnRest.current = onRest;
  });
  const handleRest = useCallback((card: number) => latestOnRest.current(card), []);

  const moveTo = useCallback(
    (card: number) => {
      'worklet';
      const target = isEndless ? card : Math.max(Math.min(card, count - 1), 0);
      front.value = withTiming(target, { duration: 400 }, hasFinished => {
        if (hasFinished) scheduleOnRN(handleRest, target);
      });
    },
    [front, isEndless, count, handleRest],
  );

  useEffect(() => {
    front.value = firstItem;
  }, [front, firstItem]);

  // The list may have become shorter than where the user was.
  useEffect(() => {
    if (!isEndless && front.value > count - 1) front.value = Math.max(count - 1, 0);
  }, [front, isEndless, count]);

  useEffect(() => {
    if (!autoplayInterval) return;
    const timer = setInterval(() => {
      const next = Math.round(front.value) + 1;
      if (!isHeld.value) moveTo(isEndless || next < count ? next : 0);
    }, autoplayInterval);
    return () => clearInterval(timer);
  }, [autoplayInterval, front, isHeld, moveTo, isEndless, count]);

  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .withTestId('carousel')
        .enabled(count > 1)
        // Vertical moves are for the screen around the row.
        .activeOffsetX([-10, 10])
        .failOffsetY([-10, 10])
        .onBegin(() => {
          isHeld.value = true;
        })
        .onStart(() => {
          frontAtStart.value = front.value;
        })
        .onUpdate(({ translationX }) => {
          front.value = frontAtStart.value - translationX / itemWidth;
        })
        .onEnd(({ translationX }) => moveTo(cardAfterSwipe(front.value, translationX < 0)))
        .onFinalize(() => {
          isHeld.value = false;
        }),
    [count, itemWidth, front, frontAtStart, isHeld, moveTo],
  );

  return { front, gesture, moveTo };
}
