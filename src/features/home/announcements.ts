import { permissions } from '@/config/constants/stores';
import { ContentTag } from '@/config/content/contentTags';
import type { ContentItem } from '@/state/global/types';

interface Reader {
  /** What the store may do. */
  storeType: string | undefined;
  /** The store's interactive video. */
  videoBannerURL: string | undefined;
  /** Undefined while the next delivery is not known. */
  isDeliveryNear: boolean | undefined;
}

const isTagged = ({ tags }: ContentItem, tag: string) => tags.includes(tag);

const placeOf = ({ displayOrder }: ContentItem) => displayOrder ?? Number.MAX_VALUE;

/** The announcements that concern a store. */
export function announcementsFor(announcements: readonly ContentItem[], reader: Reader): ContentItem[] {
  const { storeType, videoBannerURL, isDeliveryNear } = reader;
  const ofStore = announcements.filter(
    entry =>
      (videoBannerURL || !isTagged(entry, ContentTag.InteractiveVideo)) &&
      (storeType !== permissions.DO || !isTagged(entry, ContentTag.LOYALTY_CLUB)),
  );
  if (isDeliveryNear === undefined) return ofStore;
  return ofStore
    .filter(entry => isDeliveryNear || !isTagged(entry, ContentTag.DELIVERY_BANNER))
    .sort((one, other) => placeOf(one) - placeOf(other));
}

/** Banners name the types of store that they are for. */
export const bannersFor = (banners: readonly ContentItem[], storeType = ''): ContentItem[] =>
  banners.filter(banner => isTagged(banner, storeType));
