import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';

import { ScrollToTop, type ScrollToTopLook } from '@/components/molecules/ScrollToTop';
import { useLastOffset } from '@/hooks/scrolling/useLastOffset';

import { Cell } from './Cell';
import { useFirstScreen } from './useFirstScreen';

interface PagingFlatListProps<Item> extends Omit<FlashListProps<Item>, 'onScroll' | 'drawDistance'> {
  /** The phrase by which a search found the rows. They change while the user types it. */
  foundBy?: string;
  scrollToTop?: { enabled?: boolean; style?: ScrollToTopLook['style'] };
}

type ListProps<Item> = PagingFlatListProps<Item> & { drawDistance: number; onMove(): void };

function List<Item>({ scrollToTop, onMove, ...others }: ListProps<Item>) {
  const listRef = useRef<FlashListRef<Item>>(null);
  const { lastOffset, onScroll } = useLastOffset();

  return (
    <>
      <FlashList
        CellRendererComponent={Cell}
        {...others}
        ref={listRef}
        onScroll={event => {
          onMove();
          onScroll(event);
        }}
      />
      {scrollToTop?.enabled && <ScrollToTop scrollRef={listRef} lastOffset={lastOffset} style={scrollToTop.style} />}
    </>
  );
}

/** A list for many rows, which reuses those that scroll out of sight. It can have a back-to-top button. */
export function PagingFlatList<Item>({ data, foundBy, ...others }: PagingFlatListProps<Item>) {
  const { key, rows, drawDistance, open } = useFirstScreen(data, foundBy);
  return <List key={key} {...others} data={rows} drawDistance={drawDistance} onMove={open} />;
}
