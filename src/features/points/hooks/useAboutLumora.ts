/*
 * Gathers what the club's about page shows: two pictures, a sub-heading in the current language
 * and two lists, read from one content entry into a single state value. Links and texts are added
 * fresh on each render.
 */
import { useState } from 'react';

import { contentID } from '@/config/content/contentTags';
import { useLanguage } from '@/content/useLanguage';
import { useClubContent } from '@/features/points/hooks/useClubContent';
import { usePointsLinks } from '@/features/points/hooks/usePointsLinks';
import { useTranslate } from '@/hooks/formats/useTranslate';

export function useAboutLumora() {
  const { currentLanguageCode } = useLanguage();
  const { entry, pictureOf } = useClubContent();
  const listOf = (id: string) => entry?.lists.find(list => list.id === id) ?? null;
  const read = () => ({
    isThere: !!entry,
    aboutLumoraHeadingImage: pictureOf(contentID.LOYALTY_CLUB_LOGO),
    anouncementClub: pictureOf(contentID.LOYALTY_CLUB_CUSTOM_BANNER),
    subHeading: entry?.content?.[currentLanguageCode] ?? '',
    aboutLumoraPointForTarget: listOf(contentID.LOYALTY_CLUB_TARGET),
    aboutLumoraPointSaleMore: listOf(contentID.LOYALTY_CLUB_SELL_MORE),
  });
  // Once it is there, the page does not change under the reader.
  const [content, setContent] = useState(read);
  // Setting state while rendering makes React render again at once, before children see the empty
  // content. isThere is then true, which ends the repetition.
  if (entry && !content.isThere) setContent(read());
  return { ...content, ...usePointsLinks(), Translate: useTranslate().Translate, currentLanguageCode };
}
