import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { useStableHandler } from '@/hooks/useStableHandler';

import { useAskAgain } from './useAskAgain';

export interface Further {
  /** What is listed: another one begins anew. */
  list: unknown;
  /** Where the next page begins, nothing when there is none. */
  next: number | undefined;
  /** Resolves something false when the page failed. */
  load: (offset: number) => Promise<unknown>;
}

interface Shown {
  rows: number;
  /** Which entries are shown as rows, where the device chooses among those that came. */
  filter?: unknown;
}

/**
 * The further pages of a list, for a user who has come to its end. A page can bring no row, because of the filter or
 * because the list holds its entries already. An end that stands still asks for nothing, and neither does an empty list:
 * so the next page follows by itself, until a row comes or the user leaves. One that failed or was empty waits for the
 * user: for the next scroll or "try again", and where there is no row for the next return.
 */
export function useFurtherPages({ list, next, load, rows, filter }: Further & Shown) {
  const isFocused = useIsFocused();
  const [page, setPage] = useState<{ list: unknown; filter: unknown; offset: number; end?: 'came' | 'failed' }>();
  const [endSeen, setEndSeen] = useState<Shown & { list: unknown }>();

  const running = useRef<unknown>(undefined);
  const loadMore = useStableHandler(async () => {
    if (next === undefined || running.current === list) return;
    const asked = { list, filter, offset: next };
    running.current = list;
    setPage(asked);
    const hasCome = await load(next);
    if (running.current !== list) return;
    running.current = undefined;
    setPage({ ...asked, end: hasCome ? 'came' : 'failed' });
  });

  const own = page?.list === list ? page : undefined;
  const hasStalled = own?.end !== undefined && own.offset === next && own.filter === filter;
  const isEndSeen = endSeen?.rows === rows && endSeen.list === list && endSeen.filter === filter;
  const isAtEnd = rows === 0 || isEndSeen;
  const isSearching = next !== undefined && !hasStalled && isAtEnd;
  useEffect(() => {
    if (isSearching && isFocused) loadMore();
  });
  useAskAgain(
    useStableHandler(() => {
      if (rows === 0) setPage(asked => (asked?.end ? undefined : asked));
    }),
  );

  return {
    /** There may be rows to come, and nobody has to ask for them. */
    isSearching,
    isGrowing: isSearching || (own !== undefined && own.end === undefined),
    hasFailed: hasStalled && own.end === 'failed',
    loadMore,
    onEndReached: useStableHandler(() => {
      setEndSeen({ list, rows, filter });
      loadMore();
    }),
  };
}
