import { useMemo } from 'react';

import { useMissingContent } from '@/content/useMissingContent';
import { useLastPresent } from '@/hooks/useLastPresent';
import { useAppSelector } from '@/state/hooks';

/** The store's entries of a tag, loaded again if they are missing. They stay while the store has no content at all. */
export function useStoreContent(tag: string) {
  const loadState = useMissingContent();
  const latest = useAppSelector(state => state.global.contentDataWithToken);
  const content = useLastPresent(latest, latest.length > 0);
  return { entries: useMemo(() => content.filter(({ tags }) => tags?.includes(tag)), [content, tag]), loadState };
}
