import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { useStableHandler } from '@/hooks/useStableHandler';
import type { Id } from '@/pricing/products/types';
import { createTarget } from '@/pricing/targets/createTarget';
import { getMonthlyTargets, getProductTargets } from '@/pricing/targets/lists';
import type { TargetModel } from '@/pricing/targets/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

import { useTarget } from './useTarget';

const listsOf = (storeId: string | undefined, targets: readonly TargetModel[]) => ({
  storeId,
  monthlyTargets: getMonthlyTargets(targets),
  targetToShow: getProductTargets(targets),
});

/** The tab's two lists: loaded once for each store, again after a join, and at every visit until a load succeeds. */
export function useTargetView() {
  const { dispatch, getState } = useAppStore();
  const { getAllTargets, optLayeredCampaign } = useTarget();
  const storeId = useAppSelector(currentStoreId);
  const [lists, setLists] = useState(() => listsOf(undefined, []));
  const [isFirstLoad, setFirstLoad] = useState(true);
  const hasError = useAppSelector(state => state.overlay.showOverlay);
  if (hasError && isFirstLoad) setFirstLoad(false);

  // The newest load, unless it came to nothing.
  const standing = useRef<{ storeId: string }>(undefined);

  async function loadData() {
    if (!storeId) return;
    const sentFor = { storeId, signIn: getState().user.signIn };
    standing.current = sentFor;
    const targets = await getAllTargets();
    if (standing.current !== sentFor) return;

    if (!isStillWanted({ sentFor }, getState())) {
      standing.current = undefined;
      return;
    }
    if (getState().target.loadFailed) {
      standing.current = undefined;
      dispatch(showOverlayAction());
      setLists(shown => (shown.storeId === storeId ? shown : listsOf(storeId, [])));
    } else {
      setLists(listsOf(storeId, targets.map(createTarget)));
    }
    setFirstLoad(false);
  }

  const load = useStableHandler(loadData);
  useFocusEffect(
    useCallback(() => {
      if (standing.current?.storeId !== storeId) load();
    }, [storeId, load]),
  );

  const handleOptLayeredCampaign = useStableHandler(async (targetId: Id) => {
    const { salesTargetId } = await optLayeredCampaign(targetId);
    if (salesTargetId != null) load();
  });

  const { monthlyTargets, targetToShow } = lists;
  return {
    isLoading: !!storeId && isFirstLoad,
    isEmpty: !!storeId && !isFirstLoad && monthlyTargets.length + targetToShow.length === 0,
    monthlyTargets,
    targetToShow,
    handleOptLayeredCampaign,
  };
}
