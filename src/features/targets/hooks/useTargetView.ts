import { useCallback, useEffect, useRef, useState } from 'react';

import { useLoad } from '@/hooks/loading/useLoad';
import { useLastPresent } from '@/hooks/useLastPresent';
import { useStableHandler } from '@/hooks/useStableHandler';
import type { Id } from '@/pricing/products/types';
import { createTarget } from '@/pricing/targets/createTarget';
import { getMonthlyTargets, getProductTargets } from '@/pricing/targets/lists';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';
import { news } from '@/state/notifications/news';

import { useTarget } from './useTarget';

/** The tab's two lists: loaded once for each store, and again after a join, an order or a message about targets. */
export function useTargetView() {
  const { getAllTargets, optLayeredCampaign } = useTarget();
  const [isFirstLoad, setFirstLoad] = useState(true);
  const hasError = useAppSelector(state => state.overlay.showOverlay);

  const load = useCallback(async () => {
    const targets = (await getAllTargets())?.map(createTarget);
    return targets && { monthlyTargets: getMonthlyTargets(targets), targetToShow: getProductTargets(targets) };
  }, [getAllTargets]);
  const { data, isLoading, loadState, reload } = useLoad(useAppSelector(currentStoreId) ? load : undefined);
  // What was ordered may have been missing. The tab is not drawn while it is hidden, so this waits for the next visit.
  const lastOrder = useAppSelector(state => state.cart.orderData);
  const seenOrder = useRef(lastOrder);
  useEffect(() => {
    if (seenOrder.current !== lastOrder) reload();
    seenOrder.current = lastOrder;
  }, [lastOrder, reload]);
  useEffect(() => news.listen('targets', reload), [reload]);
  // Those of the last store stay until the load for the next one ends.
  const lists = useLastPresent(data, !!data || !isLoading);
  if (isFirstLoad && (hasError || !isLoading)) setFirstLoad(false);

  const handleOptLayeredCampaign = useStableHandler(async (targetId: Id) => {
    const { salesTargetId } = await optLayeredCampaign(targetId);
    if (salesTargetId != null) reload();
  });

  const { monthlyTargets = [], targetToShow = [] } = lists ?? {};
  return {
    isLoading: isFirstLoad || (isLoading && !lists),
    loadState,
    monthlyTargets,
    targetToShow,
    handleOptLayeredCampaign,
  };
}
