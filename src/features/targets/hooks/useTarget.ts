import { useMemo } from 'react';

import { getSalesTargets, setJoinCampaign } from '@/features/targets/actions';
import { useReduxApi } from '@/hooks/useReduxApi';
import type { Id } from '@/pricing/products/types';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

/** The target service, for the current store. Its calls change with the store and with nothing else. */
export function useTarget() {
  const { dispatchApi } = useReduxApi();
  const storeId = useAppSelector(currentStoreId);
  return useMemo(
    () => ({
      getAllTargets: () => dispatchApi(getSalesTargets, { storeId }),
      optLayeredCampaign: (targetId: Id) => dispatchApi(setJoinCampaign, { targetId, storeId }),
    }),
    [dispatchApi, storeId],
  );
}
