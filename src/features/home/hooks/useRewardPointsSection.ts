/*
 * Gathers what the points section needs to draw and where its presses lead. The loading state
 * comes from the shared context, so the section starts no points request of its own here. A press
 * on ordering names the whole nested way, from the order tab through its order screen to the
 * brands.
 */
import { useContext } from 'react';

import { stackViews, views } from '@/config/routes/views';
import { usePointsLinks } from '@/features/points/hooks/usePointsLinks';
import { useUser } from '@/features/session/hooks/useUser';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

import { PointsLoadContext } from './PointsLoad';

export function useRewardPointsSection() {
  const { RedirectToView } = useNavigate();
  const { RedirectToTargetView } = usePointsLinks();
  const storeType = useAppSelector(state => state.store.storeType);

  return {
    isLoading: useContext(PointsLoadContext).isLoading,
    storeType,
    userDetail: useUser().getUserDetail(),
    onOrderClick: () =>
      RedirectToView(stackViews.orderTab, { screen: views.order, params: { screen: views.browseBrands } }),
    onRewardClick: RedirectToTargetView,
  };
}
