import { useEffect, useState } from 'react';

import { stackViews, views } from '@/config/routes/views';
import { usePointsLinks } from '@/features/points/hooks/usePointsLinks';
import { useUser } from '@/features/session/hooks/useUser';
import { getRewardPointsAction } from '@/features/session/stores/points';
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
  const [answeredFor, setAnsweredFor] = useState<string>();

  useEffect(() => {
    if (!storeId) return;
    let isCurrent = true;
    dispatchApi(getRewardPointsAction, { storeId }).then(() => isCurrent && setAnsweredFor(storeId));
    return () => {
      isCurrent = false;
      setAnsweredFor(undefined);
    };
  }, [dispatchApi, storeId]);

  return {
    isLoading: !!storeId && answeredFor !== storeId,
    storeType,
    userDetail: useUser().getUserDetail(),
    onOrderClick: () =>
      RedirectToView(stackViews.orderTab, { screen: views.order, params: { screen: views.browseBrands } }),
    onRewardClick: RedirectToTargetView,
  };
}
