import { useCallback, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';

/** Keeps the open tab in the middle of the row, as far as the row can scroll. */
export function useScrollToTab(openTab: number) {
  const row = useRef<ScrollView>(null);
  const rowWidth = useRef(0);
  const places = useRef<LayoutRectangle[]>([]);

  const scrollTo = useCallback((tab: number) => {
    const place = places.current[tab];
    if (!place || !rowWidth.current) return; // not laid out yet
    row.current?.scrollTo({ x: Math.max(0, place.x + (place.width - rowWidth.current) / 2) });
  }, []);

  useEffect(() => scrollTo(openTab), [openTab, scrollTo]);

  return {
    row,
    scrollTo,
    onRowLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      rowWidth.current = nativeEvent.layout.width;
      scrollTo(openTab);
    },
    onTabLayout: (tab: number, place: LayoutRectangle) => {
      places.current[tab] = place;
      if (tab === openTab) scrollTo(tab);
    },
  };
}
