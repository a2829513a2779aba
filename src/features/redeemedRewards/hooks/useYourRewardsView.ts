import { useEffect, useMemo, useState } from 'react';

import { filterRewardHistory } from '@/features/redeemedRewards/filters';
import { useRewardKindFilter } from '@/features/rewards/hooks/useRewardKindFilter';
import type { FilterGroup } from '@/filters/filterTypes';
import { useAppSelector } from '@/state/hooks';

import { useRewardHistoryPages } from './useRewardHistoryPages';
import { useYourRewardItem } from './useYourRewardItem';

/** The redeemed rewards that the filter lets through. It works on the loaded pages. */
export function useYourRewardsView() {
  const { isLoading, loadState, isGrowing, loadMore, canSearchOn, resume } = useRewardHistoryPages();
  const { updateRewardsHistory } = useYourRewardItem();
  const items = useAppSelector(state => state.order.rewardsHistory);
  const kinds = useAppSelector(state => state.order.rewardTypes);
  const [groups, setGroups] = useState<FilterGroup[]>([]);

  // Until the first page is there, the slice may hold what an earlier visit left.
  const filter = useRewardKindFilter(isLoading ? [] : kinds, {
    listBy(chosen) {
      setGroups(chosen);
      resume();
    },
  });
  const allListData = useMemo(
    () => (isLoading ? [] : updateRewardsHistory(items)),
    [isLoading, items, updateRewardsHistory],
  );
  const rewardsHistory = useMemo(() => filterRewardHistory(allListData, groups), [allListData, groups]);

  // A list without rows has no end to scroll to, though the next page may hold some.
  const isSearching = rewardsHistory.length === 0 && canSearchOn;
  useEffect(() => {
    if (isSearching) loadMore();
  });

  return {
    rewardsHistory,
    hasRewards: allListData.length > 0,
    isLoading: isLoading || isSearching,
    loadState: isSearching ? 'pending' : loadState,
    loadMoreLoading: isGrowing && !isSearching,
    loadMoreRewardsHistory: rewardsHistory.length > 0 ? loadMore : undefined,
    isPreOrderVoucherPresent: rewardsHistory.some(row => row.isPreOrderVoucher),
    isBonusProductAvailable: rewardsHistory.some(row => row.isBonusProduct),
    badgeCount: filter.badgeCount,
    onShowFilterModal: filter.onShowFilterModal,
    sheet: { ...filter.sheet, onClearAll: () => setGroups(filter.onClearAll()) },
  };
}
