/*
 * Builds the handlers that lead to the pages about points. Three go through the main tabs to a
 * nested page, two straight to a view. The memo keeps them the same while RedirectToView is.
 */
import { useMemo } from 'react';

import type { Nested } from '@/config/routes/routeParameters';
import { inTab } from '@/config/routes/tabPath';
import { stackViews, views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';

/** The ways to earn and spend points. They name the whole path: the tabs may never have been shown. */
export function usePointsLinks() {
  const { RedirectToView } = useNavigate();
  return useMemo(() => {
    // The returned handler takes no arguments, so a press event passed to it does not reach
    // RedirectToView.
    const toPage =
      ({ params }: { params: Nested<'bottomTab'> }) =>
      () =>
        RedirectToView(views.MainTab, params);
    return {
      RedirectToTargetView: toPage(inTab(stackViews.rewardsTab, views.rewards, views.target)),
      RedirectToRewardCatalogueView: toPage(inTab(stackViews.rewardsTab, views.rewards, views.rewardsCatalogue)),
      redirectToSellMore: toPage(inTab(stackViews.activityTab, views.activity, views.sellMore)),
      RedirectToAboutLumora: () => RedirectToView(views.aboutLumora),
      RedirectToPointsBreakdown: () => RedirectToView(views.pointsBreakdown),
    };
  }, [RedirectToView]);
}
