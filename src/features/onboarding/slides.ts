import { ContentTag } from '@/config/content/contentTags';
import type { ContentItem } from '@/state/global/types';

interface Audience {
  storeType?: string;
  /** The market gives welcome points to a segment of its new customers only. */
  hasSegment: boolean;
  isInSegment?: boolean;
  welcomePoints?: number;
}

const placeOf = ({ displayOrder }: ContentItem) => displayOrder ?? Number.MAX_SAFE_INTEGER;

/** The slides that concern a store, in their order. No one is promised welcome points who got none. */
export function slidesFor(slides: readonly ContentItem[], audience: Audience): ContentItem[] {
  const { storeType = '', hasSegment, isInSegment, welcomePoints } = audience;
  const hasNoPoints = typeof welcomePoints === 'number' && welcomePoints <= 0;
  const hidesPoints = hasSegment && (hasNoPoints || isInSegment === false);
  return slides
    .filter(({ tags }) => tags.includes(storeType) && !(hidesPoints && tags.includes(ContentTag.REWARDS)))
    .sort((one, other) => placeOf(one) - placeOf(other));
}
