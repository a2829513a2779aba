import type { ContentItem } from '@/state/global/types';

export interface Announcement extends ContentItem {
  attachment?: readonly { attachmentImage?: string }[];
}

/** A card of the carousel, as its handlers get it. */
export interface AnnouncementEntry {
  item: Announcement;
  index: number;
}
