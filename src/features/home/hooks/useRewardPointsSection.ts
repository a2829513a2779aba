import { useCallback } from 'react';

import { stackViews, views } from '@/config/routes/views';
import { usePointsLinks } from '@/features/points/hooks/usePointsLinks';
import { useUser } from '@/features/session/hooks/useUser';
import { getRewardPointsAction } from '@/features/session/stores/points';
import { useLoad } from '@/hooks/loading/useLoad';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

/** Loads the store's points, for which the rewards on Home wait. */
export function useRewardPointsSection() {
  const { dispatchApi } = useReduxApi();
  const { RedirectToView } = useNavigate();
  const { RedirectToTargetView } = usePointsLinks();
  const storeId = useAppSelector(currentStoreId);
  const storeType = useAppSelector(state => state.store.storeType);
  const load = useCallback(
    () => dispatchApi(getRewardPointsAction, { storeId: storeId ?? '' }),
    [dispatchApi, storeId],
  );
  // Until they come, the balance is what the account said.
  const { isLoading } = useLoad(storeId ? load : undefined, { isQuiet: true });

  return {
    isLoading,
    storeType,
    userDetail: useUser().getUserDetail(),
    onOrderClick: () =>
      RedirectToView(stackViews.orderTab, { screen: views.order, params: { screen: views.browseBrands } }),
    onRewardClick: RedirectToTargetView,
  };
}
