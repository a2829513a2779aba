import { useMemo } from 'react';

import { useLastPresent } from '@/features/activities/hooks/useLastPresent';
import { useAppSelector } from '@/state/hooks';

/** The store's entries of a tag. They stay while the store has no content at all. */
export function useStoreContent(tag: string) {
  const latest = useAppSelector(state => state.global.contentDataWithToken);
  const content = useLastPresent(latest.length > 0 ? latest : undefined);
  return useMemo(() => content?.filter(({ tags }) => tags?.includes(tag)) ?? [], [content, tag]);
}
