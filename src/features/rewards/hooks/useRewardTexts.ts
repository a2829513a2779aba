import { useMemo } from 'react';

import { useTranslate } from '@/hooks/formats/useTranslate';

/** The texts of the rewards screens together with the common ones, which win. */
export function useRewardTexts() {
  const { RewardsViewTranslation, Translate } = useTranslate();
  return useMemo(() => ({ ...RewardsViewTranslation, ...Translate }), [RewardsViewTranslation, Translate]);
}

export type RewardTexts = ReturnType<typeof useRewardTexts>;
