import { useRef, useState } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';

import { useEnv } from '@/config/build';
import { getOnEndReachedThreshold } from '@/config/byMarket/listPaging';
import { followScroll } from '@/hooks/scrolling/followScroll';
import { useLastOffset } from '@/hooks/scrolling/useLastOffset';

/** Nearer to the end than this, the list's own button is about to show. */
const LEAST_DISTANCE = 375;

/**
 * Follows the checkout's list: the floating button shows while its end is far. `place` outlives the list, which comes
 * back there after the card view.
 */
export function useFloatingButton<Line>(place: { current: number }) {
  const list = useRef<FlatList<Line>>(null);
  const measures = useRef({ content: 0, visible: 0, returnTo: place.current });
  const { lastOffset, onScroll } = useLastOffset();
  const [isFloating, setFloating] = useState(true);
  const threshold = getOnEndReachedThreshold(useEnv().API_SITE_ID);

  function measured(change: Partial<typeof measures.current>) {
    const { content, visible, returnTo } = Object.assign(measures.current, change);
    if (!content || !visible) return;
    setFloating(content - visible - place.current >= Math.max(LEAST_DISTANCE, threshold * visible));
    if (returnTo === 0) return;
    // A long list grows as it is scrolled, so this may take several turns.
    if (content - visible >= returnTo - 1) measures.current.returnTo = 0;
    list.current?.scrollToOffset({ offset: returnTo, animated: false });
  }

  return {
    list,
    isFloating,
    lastOffset,
    listeners: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => measured({ visible: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, content: number) => measured({ content }),
      ...followScroll(event => {
        const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
        // Scrolling back up is the user's doing, and ends the return.
        if (contentOffset.y < Math.min(place.current, contentSize.height - layoutMeasurement.height) - 1) {
          measures.current.returnTo = 0;
        }
        place.current = contentOffset.y;
        measured({ content: contentSize.height, visible: layoutMeasurement.height });
        onScroll(event);
      }),
    },
  };
}
