import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useLastOffset } from '@/hooks';
import { isIPhone } from '@/platform/isIPhone';
import { shareOfHeight } from '@/theme';

/** Of the visible length. */
const NEAR_END = 0.15;

/** Where the back-to-top button stands: higher at the end of the list, which it would cover otherwise. */
export function useBackToTop() {
  const { lastOffset, onScroll } = useLastOffset();
  const [isAtEnd, setAtEnd] = useState(false);
  const lowest = isIPhone() ? 10 : 14;
  return {
    lastOffset,
    style: { bottom: shareOfHeight(isAtEnd ? lowest + 5 : lowest) },
    onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentSize, contentOffset, layoutMeasurement: visible } = event.nativeEvent;
      setAtEnd(contentSize.height - visible.height - contentOffset.y <= visible.height * NEAR_END);
      onScroll(event);
    },
  };
}
