import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';

import { ScrollToTop, type ScrollToTopLook } from '@/components/molecules/ScrollToTop';
import { useLastOffset } from '@/hooks/scrolling/useLastOffset';

import { Cell } from './Cell';

interface PagingFlatListProps<Item> extends Omit<FlashListProps<Item>, 'onScroll'> {
  scrollToTop?: { enabled?: boolean; style?: ScrollToTopLook['style'] };
}

/** A list for many rows, which reuses those that scroll out of sight. It can have a back-to-top button. */
export function PagingFlatList<Item>({ scrollToTop, ...others }: PagingFlatListProps<Item>) {
  const listRef = useRef<FlashListRef<Item>>(null);
  const { lastOffset, onScroll } = useLastOffset();

  return (
    <>
      <FlashList CellRendererComponent={Cell} {...others} ref={listRef} onScroll={onScroll} />
      {scrollToTop?.enabled && <ScrollToTop scrollRef={listRef} lastOffset={lastOffset} style={scrollToTop.style} />}
    </>
  );
}
