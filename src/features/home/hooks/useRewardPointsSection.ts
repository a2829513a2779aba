import { stackViews, views } from '@/config/routes/views';
import { useBalanceLoader } from '@/features/points/hooks/useBalance';
import { usePointsLinks } from '@/features/points/hooks/usePointsLinks';
import { useUser } from '@/features/session/hooks/useUser';
import { useLoad } from '@/hooks/loading/useLoad';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

/** Loads the store's points, for which the rewards on Home wait. */
export function useRewardPointsSection() {
  const { RedirectToView } = useNavigate();
  const { RedirectToTargetView } = usePointsLinks();
  const storeId = useAppSelector(currentStoreId);
  const storeType = useAppSelector(state => state.store.storeType);
  const load = useBalanceLoader();
  // Until they come, the balance is what the account said. Points are also earned without the app's doing.
  const { isLoading, data: hasLoaded } = useLoad(storeId ? load : undefined, { isQuiet: true, atEveryVisit: true });

  return {
    isLoading: isLoading && !hasLoaded,
    storeType,
    userDetail: useUser().getUserDetail(),
    onOrderClick: () =>
      RedirectToView(stackViews.orderTab, { screen: views.order, params: { screen: views.browseBrands } }),
    onRewardClick: RedirectToTargetView,
  };
}
