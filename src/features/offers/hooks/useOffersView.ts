import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { RewardsType } from '@/config/codes/rewardTypes';
import { useOrder } from '@/features/orders/hooks/useOrder';
import { captureClickAction } from '@/features/rewards/lookups';
import { getLoyaltyRewardsAction } from '@/features/rewards/loyaltyOffers';
import { useLoad } from '@/hooks/loading/useLoad';
import { useSingleRequest } from '@/hooks/timing/useSingleRequest';
import { useReduxApi } from '@/hooks/useReduxApi';
import { links } from '@/platform/links';
import type { Id } from '@/pricing/products/types';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

import { useOffersFilter } from './useOffersFilter';

/** The store's offers, their filter and what their buttons do. */
export function useOffersView() {
  const { dispatchApi } = useReduxApi();
  const code = useSingleRequest(useOrder().createLoyaltyOfferOrder);
  const storeId = useAppSelector(currentStoreId);
  const storeChanges = useAppSelector(state => state.store.changes);
  const loyaltyRewards = useAppSelector(state => state.reward.loyaltyRewards);
  // A new record for each time: the filter loads also when it asks for the same offers.
  const [filtered, setFiltered] = useState<{ storeChanges: number; code: string }>();
  const applied = filtered?.storeChanges === storeChanges ? filtered : undefined;
  const filter = useOffersFilter(chosen => setFiltered({ storeChanges, code: chosen }));

  const load = useCallback(() => {
    const request = { rewardType: RewardsType.Loyalty, code: applied?.code ?? null, plainText: true };
    return dispatchApi(getLoyaltyRewardsAction, request);
  }, [dispatchApi, applied]);
  const { isLoading, loadState } = useLoad(storeId ? load : undefined);

  const untick = useEffectEvent(filter.untick);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another store starts without a filter.
  useEffect(() => untick(), [storeChanges]);

  return {
    loyaltyRewards,
    isLoading: isLoading || code.isRunning,
    loadState,
    filter,
    /** A filter that finds nothing must be there to be taken back. */
    hasHeader: loyaltyRewards.length > 0 || !!applied?.code,
    handleViewCode: code.run,
    handleApplyNow(rewardId: Id, address?: string) {
      dispatchApi(captureClickAction, { rewardId });
      if (address) links.open(address);
    },
  };
}
