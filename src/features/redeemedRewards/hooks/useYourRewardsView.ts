import { useMemo, useState } from 'react';

import { filterRewardHistory } from '@/features/redeemedRewards/filters';
import { useRewardKindFilter } from '@/features/rewards/hooks/useRewardKindFilter';
import type { FilterGroup } from '@/filters/filterTypes';
import { useFurtherPages } from '@/hooks/loading/useFurtherPages';
import { useAppSelector } from '@/state/hooks';

import { useRewardHistoryPages } from './useRewardHistoryPages';
import { useYourRewardItem } from './useYourRewardItem';

/** The redeemed rewards that the filter lets through. It works on the loaded pages. */
export function useYourRewardsView() {
  const { isLoading, loadState, further } = useRewardHistoryPages();
  const { updateRewardsHistory } = useYourRewardItem();
  const items = useAppSelector(state => state.order.rewardsHistory);
  const kinds = useAppSelector(state => state.order.rewardTypes);
  const [groups, setGroups] = useState<FilterGroup[]>([]);

  // Until the first page is there, the slice may hold what an earlier visit left.
  const filter = useRewardKindFilter(isLoading ? [] : kinds, {
    listBy: setGroups,
  });
  const allListData = useMemo(
    () => (isLoading ? [] : updateRewardsHistory(items)),
    [isLoading, items, updateRewardsHistory],
  );
  const rewardsHistory = useMemo(() => filterRewardHistory(allListData, groups), [allListData, groups]);

  const pages = useFurtherPages({ ...further, rows: rewardsHistory.length, filter: groups });

  return {
    rewardsHistory,
    hasRewards: allListData.length > 0,
    isLoading,
    // After a page that failed there may be more rewards than those that came.
    loadState: pages.isSearching ? 'pending' : pages.hasFailed ? { tryAgain: pages.loadMore } : loadState,
    loadMoreLoading: pages.isGrowing,
    loadMoreRewardsHistory: rewardsHistory.length > 0 ? pages.onEndReached : undefined,
    retry: pages.hasFailed && rewardsHistory.length > 0 ? pages.loadMore : undefined,
    isPreOrderVoucherPresent: rewardsHistory.some(row => row.isPreOrderVoucher),
    isBonusProductAvailable: rewardsHistory.some(row => row.isBonusProduct),
    badgeCount: filter.badgeCount,
    onShowFilterModal: filter.onShowFilterModal,
    sheet: { ...filter.sheet, onClearAll: () => setGroups(filter.onClearAll()) },
  };
}
