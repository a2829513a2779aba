import { useMemo } from 'react';

import { useAppSelector } from '@/state/hooks';

import { useRewardLoader } from './useRewardLoader';

/** The catalogue as it is shown, what is in stock first; all of it, or its first `count` rewards. */
export function useFormattedRewards(count?: number) {
  const rewards = useAppSelector(state => state.reward.rewards);
  const { getReward } = useRewardLoader();
  return useMemo(() => {
    const all = rewards ?? [];
    const ordered = [...all.filter(reward => reward.inStock), ...all.filter(reward => !reward.inStock)];
    return ordered.slice(0, count).map(getReward);
  }, [rewards, count, getReward]);
}
