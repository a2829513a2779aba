/*
 * Joins what the rewards screens need into one hook: loading rewards, the points history, the
 * popup on earning points and the redemption limit. The loaders work on the store that all callers
 * share, while the popup and the overlay are local state.
 */
import { useMemo, useState } from 'react';

import { stackViews, views } from '@/config/routes/views';
import {
  getAllPointsBreakdownAction,
  getInitialPointsBreakdownAction,
  type PointsHistoryQuery,
  resetBreakdownPointsData,
} from '@/features/rewards/pointsHistory';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';

import { useBlockFactor } from './useBlockFactor';
import { useRewardLoader } from './useRewardLoader';

/** Its links name the whole path: it also opens in the Home tab, when the Rewards tab may never have been shown. */
function useEarnPointsPopup() {
  const { RedirectToView } = useNavigate();
  const { Profile_NeedHelpRequired } = useFeatureFlagHook();
  const [showEarnRewardsPopUp, setIsOpen] = useState(false);

  return {
    showEarnRewardsPopUp,
    handleShowEarnRewardsModal: () => setIsOpen(true),
    handleEarnRewardsModal: (isOpen: boolean) => setIsOpen(isOpen),
    handleRedirectToShowMore() {
      // Closed before leaving, because a tab screen stays mounted and would still show the popup
      // on return.
      setIsOpen(false);
      if (Profile_NeedHelpRequired) RedirectToView(views.faq);
      else RedirectToView(stackViews.rewardsTab, { screen: views.rewards, params: { screen: views.target } });
    },
    handleRedirectToHome() {
      setIsOpen(false);
      RedirectToView(stackViews.homeTab, { screen: views.home });
    },
  };
}

/**
 * The functions keep their identity between renders, so effects can list them as dependencies
 * without running again. Results go to the store through the dispatched actions.
 */
export function usePointsHistoryLoader() {
  const { dispatch, dispatchApi } = useReduxApi();
  return useMemo(
    () => ({
      getInitialPointsBreakdown: (storeId: string, args: PointsHistoryQuery) =>
        dispatchApi(getInitialPointsBreakdownAction, { storeId, args }),
      getAllPointsBreakdown: (storeId: string, args: PointsHistoryQuery) =>
        dispatchApi(getAllPointsBreakdownAction, { storeId, args }),
      resetBreakdownPoints() {
        dispatch(resetBreakdownPointsData());
      },
    }),
    [dispatch, dispatchApi],
  );
}

/** What the rewards screens share. Each caller has a popup and an overlay of its own. */
export function useReward() {
  // The parts are spread into one object, so their names must differ: a later part would silently
  // replace an equal name of an earlier one.
  return { ...useRewardLoader(), ...useEarnPointsPopup(), ...usePointsHistoryLoader(), ...useBlockFactor() };
}
