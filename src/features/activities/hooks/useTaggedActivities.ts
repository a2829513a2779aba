import { useMemo } from 'react';

import type { ContentTag } from '@/config/contentTags';
import { sortVideos } from '@/config/videoOrder';
import { useAppSelector } from '@/state/hooks';

import { useLastPresent } from './useLastPresent';

/** The store's videos or surveys, those still to do first. They stay while the store has no content at all. */
export function useTaggedActivities(tag: (typeof ContentTag)['VIDEO' | 'SURVEY']) {
  const latest = useAppSelector(state => state.global.contentDataWithToken);
  const content = useLastPresent(latest.length > 0 ? latest : undefined);
  return useMemo(() => sortVideos(content?.filter(({ tags }) => tags?.includes(tag)) ?? []), [content, tag]);
}
