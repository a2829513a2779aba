import { useMemo } from 'react';

import { useTranslate } from '@/hooks/formats/useTranslate';
import { joinTexts } from '@/translations/joinTexts';

/** The texts of the rewards screens together with the common ones. */
export function useRewardTexts() {
  const { RewardsViewTranslation, Translate } = useTranslate();
  return useMemo(() => joinTexts(RewardsViewTranslation, Translate), [RewardsViewTranslation, Translate]);
}
