import { useCallback, useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** As long as a moving list lets pass between two events, and some more. */
const pause = 100;

/**
 * How far down a list came to rest; `onScroll` is for the list. Browsers raise no end of momentum, and phones none
 * after a slow drag, so the last event before a pause counts.
 */
export function useLastOffset() {
  const [lastOffset, setLastOffset] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(setLastOffset, pause, nativeEvent.contentOffset.y);
  }, []);

  return { lastOffset, onScroll };
}
