import { stackViews, views } from '@/config/routes/views';

import { inActivity, inOrder } from './landings';

// In Mexico a promotion's banner names where it leads: a page and a tab, joined by "_".

const outsideTabs = <Name extends string>(route: Name) => ({ route, params: undefined });

const basket = { route: stackViews.basketTab, params: { screen: views.basket } };

const onPages = <Page extends string, Landing>(tab: NoInfer<Page>, landing: (page: Page) => Landing) => ({
  tab,
  landing: landing(tab),
});

const tabs = new Map(
  Object.entries({
    'all-products': onPages(views.productCatalogue, inOrder),
    'promotions-for-you': onPages(views.promotionCatalogue, inOrder),
    'previous-order': onPages(views.easyOrderSOContainer, inOrder),
    'your-favourite': onPages(views.yourFavourites, inOrder),
    'sell-more': onPages(views.sellMore, inActivity),
    games: onPages(views.games, inActivity),
    videos: onPages(views.videos, inActivity),
    surveys: onPages(views.surveys, inActivity),
    'your-orders': { tab: views.orderHistory, landing: outsideTabs(views.orderHistory) },
    'your-points-breakdown': { tab: views.pointsBreakdown, landing: outsideTabs(views.pointsBreakdown) },
    'your-rewards': { tab: views.yourRewardsView, landing: outsideTabs(views.yourRewardsView) },
  }),
);

const otherPages = ['basket-section', 'activities-section', 'account-page'];

/** The tab's route with the whole way to it, and whether the way leads through the choice of a category instead. */
export function promotionLandingOf(landingPage: string | null | undefined) {
  const [page = '', tab = ''] = (landingPage ?? '').toLowerCase().split('_');
  return { ...(tabs.get(tab) ?? { tab: views.basket, landing: basket }), isInOrderTab: !otherPages.includes(page) };
}
