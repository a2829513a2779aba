import { useMemo } from 'react';

import type { RewardCatalogueItem } from '@/features/rewards/types';

import { useRewardLoader } from './useRewardLoader';

/** The rewards as they are shown, what is in stock first; all of them, or the first `count`. */
export function useFormattedRewards(rewards: readonly RewardCatalogueItem[] | null | undefined, count?: number) {
  const { getReward } = useRewardLoader();
  return useMemo(() => {
    const all = rewards ?? [];
    const ordered = [...all.filter(reward => reward.inStock), ...all.filter(reward => !reward.inStock)];
    return ordered.slice(0, count).map(getReward);
  }, [rewards, count, getReward]);
}
