import { useEffect, useMemo, useState } from 'react';

import { defaultRewardsRequest } from '@/features/rewards/catalogueRequest';
import { useFormattedRewards } from '@/features/rewards/hooks/useFormattedRewards';
import { useRewardLoader } from '@/features/rewards/hooks/useRewardLoader';
import { useAppSelector } from '@/state/hooks';
import { getChunkData } from '@/utils/lists';

const rewardsOnHome = 12;

/** Loads the catalogue once the store's points are there, and pairs its first rewards. */
export function useRewardItem() {
  const { getAllRewards } = useRewardLoader();
  const hasPoints = useAppSelector(state => state.user.userRewardPointsCalled);
  const [isLoading, setLoading] = useState(false);
  const rewards = useFormattedRewards(rewardsOnHome);
  const allRewardsChunk = useMemo(() => getChunkData(rewards, rewards.length), [rewards]);

  useEffect(() => {
    if (!hasPoints) return;
    let isCurrent = true;
    setLoading(true);
    getAllRewards({ request: { ...defaultRewardsRequest, showAlert: true } }).then(
      () => isCurrent && setLoading(false),
    );
    return () => {
      isCurrent = false;
      setLoading(false);
    };
  }, [hasPoints, getAllRewards]);

  return { isLoading, allRewardsChunk };
}
