import type { ContentItem } from '@/state/global/types';

/** A card of the carousel, as its handlers get it. */
export interface AnnouncementEntry {
  item: ContentItem;
  index: number;
}
