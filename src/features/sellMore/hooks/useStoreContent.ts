import { useMemo } from 'react';

import { useMissingContent } from '@/content/useMissingContent';
import { useStoreList } from '@/content/useStoreList';

/** The store's entries of a tag, loaded again if they are missing. */
export function useStoreContent(tag: string) {
  const loadState = useMissingContent();
  const content = useStoreList();
  return { entries: useMemo(() => content.filter(({ tags }) => tags.includes(tag)), [content, tag]), loadState };
}
