import { useEffect, useEffectEvent, useState } from 'react';

import { RewardsType } from '@/config/codes/rewardTypes';
import { useOrder } from '@/features/orders/hooks/useOrder';
import { captureClickAction } from '@/features/rewards/lookups';
import { getLoyaltyRewardsAction } from '@/features/rewards/loyaltyOffers';
import { useSingleRequest } from '@/hooks/timing/useSingleRequest';
import { useWaiting } from '@/hooks/timing/useWaiting';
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
  const { isWaiting, waitFor } = useWaiting();
  const storeId = useAppSelector(currentStoreId);
  const loyaltyRewards = useAppSelector(state => state.reward.loyaltyRewards);
  const [isFiltered, setFiltered] = useState(false);

  function getLoyaltyRewards(code: string | null) {
    setFiltered(!!code);
    waitFor(dispatchApi(getLoyaltyRewardsAction, { rewardType: RewardsType.Loyalty, code, plainText: true }));
  }
  const filter = useOffersFilter(getLoyaltyRewards);

  const startOver = useEffectEvent(() => {
    filter.untick();
    getLoyaltyRewards(null);
  });
  useEffect(() => {
    if (storeId) startOver();
  }, [storeId]);

  return {
    loyaltyRewards,
    isLoading: isWaiting || code.isRunning,
    filter,
    /** A filter that finds nothing must be there to be taken back. */
    hasHeader: loyaltyRewards.length > 0 || isFiltered,
    handleViewCode: code.run,
    handleApplyNow(rewardId: Id, address?: string) {
      dispatchApi(captureClickAction, { rewardId });
      if (address) links.open(address);
    },
  };
}
