import { useMemo } from 'react';

import type { ContentTag } from '@/config/content/contentTags';
import { sortVideos } from '@/features/activities/videos/videoOrder';
import { useStoreContent } from '@/features/sellMore/hooks/useStoreContent';

/** The store's videos or surveys, those still to do first. */
export function useTaggedActivities(tag: (typeof ContentTag)['VIDEO' | 'SURVEY']) {
  const { entries, loadState } = useStoreContent(tag);
  return { entries: useMemo(() => sortVideos(entries), [entries]), loadState };
}
