/*
 * Puts together what the popup needs from other hooks: navigation handlers, a feature flag, texts,
 * two club pictures, the balance and its formatter. It keeps no state of its own, and a picture
 * the club's entry does not hold comes out as an empty string.
 */
import { contentID } from '@/config/content/contentTags';
import { useBalance } from '@/features/points/hooks/useBalance';
import { useClubContent } from '@/features/points/hooks/useClubContent';
import { usePointsLinks } from '@/features/points/hooks/usePointsLinks';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';

export function useFloatingEarnPointPopup() {
  const { pictureOf } = useClubContent();
  return {
    ...usePointsLinks(),
    ClubLoyalty_Program: useFeatureFlagHook().ClubLoyalty_Program,
    Translate: useTranslate().Translate,
    aboutLumoraHeadingImage: pictureOf(contentID.DRAWER_CLUB_LOYALTY_LOGO),
    pointPlusSubImage: pictureOf(contentID.POINTS_BANNER_CLUB_LOGO),
    totalRewardPoints: useBalance(),
    pointFormat: useCurrencyFormatter().pointFormat,
  };
}
