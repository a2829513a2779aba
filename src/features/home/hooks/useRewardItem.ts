/*
 * Gives the rewards section of Home its items and the state of the load behind them. Until the
 * store says that the points were called, no catalogue load is handed to `useLoad` and the section
 * reports the points' load from the context; from then on it reports its own. The rewards are read
 * from the store, not from the load's result, so a catalogue that another screen put there shows
 * here as well.
 */
import { useCallback, useContext, useMemo } from 'react';

import { isCatalogueMissing } from '@/features/rewards/catalogue';
import { defaultRewardsRequest } from '@/features/rewards/catalogueRequest';
import { useFormattedRewards } from '@/features/rewards/hooks/useFormattedRewards';
import { useRewardLoader } from '@/features/rewards/hooks/useRewardLoader';
import { useAskAgain } from '@/hooks/loading/useAskAgain';
import { useLoad } from '@/hooks/loading/useLoad';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getChunkData } from '@/utils/lists';

import { PointsLoadContext } from './PointsLoad';

const rewardsOnHome = 12;

/** Loads the catalogue once the store's points are there, and pairs its first rewards. */
export function useRewardItem() {
  const { getState } = useAppStore();
  const { getAllRewards } = useRewardLoader();
  const hasPoints = useAppSelector(state => state.user.userRewardPointsCalled);
  const rewards = useFormattedRewards(
    useAppSelector(state => state.reward.rewards),
    rewardsOnHome,
  );
  const allRewardsChunk = useMemo(() => getChunkData(rewards, rewards.length), [rewards]);

  const load = useCallback(
    () => getAllRewards({ request: { ...defaultRewardsRequest, showAlert: true }, isQuiet: true }),
    [getAllRewards],
  );
  const points = useContext(PointsLoadContext);
  const catalogue = useLoad(hasPoints ? load : undefined);
  const { reload } = catalogue;
  // Other screens load the catalogue too, and a failure there takes it away here.
  useAskAgain(
    useCallback(
      occasion => {
        // The state is read when the occasion comes, not at render, so the check sees what other
        // screens have done since.
        if (hasPoints && occasion === 'visit' && isCatalogueMissing(getState())) reload();
      },
      [hasPoints, getState, reload],
    ),
  );
  // A failure of the points therefore shows in the rewards too, as they can't start without them.
  const { isLoading, loadState } = hasPoints ? catalogue : points;
  return { isLoading, loadState, allRewardsChunk };
}
