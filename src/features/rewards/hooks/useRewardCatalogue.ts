/*
 * Shows the catalogue in growing batches. The store supplies the filtered or whole list, and a
 * local batch number decides how much of it is given out.
 */
import { useMemo, useState } from 'react';

import { RewardsType } from '@/config/codes/rewardTypes';
import { batchSize } from '@/config/constants/app';
import { isBonusReward } from '@/pricing/loyalty/formattedReward';
import { getBatches, getNextBatch } from '@/pricing/loyalty/rewardLists';
import { useAppSelector } from '@/state/hooks';

import { useFormattedRewards } from './useFormattedRewards';

/** The catalogue, or what its filter has found, in batches. Another catalogue, balance or language starts with the first one again. */
export function useRewardCatalogue() {
  const rewards = useFormattedRewards(useAppSelector(({ reward }) => reward.filtered?.rewards ?? reward.rewards));
  const [shown, setShown] = useState({ rewards, batchNo: 1 });
  // The number counts only for the list it was stored with. After three batches a new list starts
  // at 1 in the same render, with no effect to reset it.
  const batchNo = shown.rewards === rewards ? shown.batchNo : 1;
  const rewardsList = useMemo(() => getNextBatch(rewards, batchNo * batchSize), [rewards, batchNo]);

  return {
    rewardsList,
    hasMore: getBatches(rewards, batchSize) > batchNo,
    // Stores the current list along with the number, or the next render would fall back to 1.
    loadMore: () => setShown({ rewards, batchNo: batchNo + 1 }),
    isPreOrderVoucher: rewardsList.some(({ rewardType }) => rewardType === RewardsType.PreOrderVoucher),
    isBonusProductAvailable: rewardsList.some(isBonusReward),
  };
}
