import { useMemo } from 'react';

import { inTab } from '@/config/routes/tabPath';
import { stackViews, views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';

/** The ways to earn and spend points. They name the whole path: the tabs may never have been shown. */
export function usePointsLinks() {
  const { RedirectToView } = useNavigate();
  return useMemo(() => {
    const toPage = (tab: string, screen: string, page: string) => () =>
      RedirectToView(views.MainTab, inTab(tab, screen, page).params);
    return {
      RedirectToTargetView: toPage(stackViews.rewardsTab, views.rewards, views.target),
      RedirectToRewardCatalogueView: toPage(stackViews.rewardsTab, views.rewards, views.rewardsCatalogue),
      redirectToSellMore: toPage(stackViews.activityTab, views.activity, views.sellMore),
      RedirectToAboutLumora: () => RedirectToView(views.aboutLumora),
      RedirectToPointsBreakdown: () => RedirectToView(views.pointsBreakdown),
    };
  }, [RedirectToView]);
}
