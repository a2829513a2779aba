import { ContentTag } from '@/config/content/contentTags';
import { useContent } from '@/content/useContent';

/** What the current store is told about the club. */
export function useClubContent() {
  const entry = useContent().handleContentData(ContentTag.LOYALTY_CLUB)?.[0];
  return { entry, pictureOf: (id: string) => entry?.images.find(image => image.id === id)?.image ?? '' };
}
