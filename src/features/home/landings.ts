/*
 * Turns the page name that a banner carries into a route with its parameters. Small builders, one
 * for each tab, produce the nested parameters, and a map built once when the module loads ties
 * each known name to its landing. `landingOf` handles the one exception by store type, then looks
 * in the map and falls back to Home. Two of the builders also serve the landings of promotions.
 */
import { permissions } from '@/config/constants/stores';
import type { PageOf } from '@/config/routes/routeParameters';
import { stackViews, views } from '@/config/routes/views';

import { Banner_LANDING_PAGE } from './landingPages';

/**
 * The tab and its screen are fixed first and the page comes later, typed by that screen.
 * `inOrder(views.browseBrands)` gives route 'OrderTab' with params { screen: 'Order', params: {
 * screen: 'BrowseBrands' } }.
 */
const onPage =
  <Tab extends string, Screen extends 'Order' | 'Activity' | 'Rewards'>(route: Tab, screen: Screen) =>
  (page: PageOf<Screen>) => ({ route, params: { screen, params: { screen: page } } });

export const inOrder = onPage(stackViews.orderTab, views.order);
export const inActivity = onPage(stackViews.activityTab, views.activity);
const inRewards = onPage(stackViews.rewardsTab, views.rewards);

const home = { route: views.home, params: undefined };

type Landing =
  | ReturnType<typeof inOrder | typeof inActivity | typeof inRewards>
  | { route: 'Home' | 'OrderHistory' | 'PointsBreakdown' | 'YourRewardsView'; params: undefined };

/**
 * The keys are plain strings because the name comes from content and may be one that isn't listed.
 */
const landings = new Map<string, Landing>([
  [Banner_LANDING_PAGE.OrderAllProductsPage, inOrder(views.browseBrands)],
  [Banner_LANDING_PAGE.OrderPromotionsForYouPage, inOrder(views.promotionCatalogue)],
  [Banner_LANDING_PAGE.OrderYourFavouritePage, inOrder(views.yourFavourites)],
  [Banner_LANDING_PAGE.OrderPreviousOrderPage, inOrder(views.easyOrderSOContainer)],
  [Banner_LANDING_PAGE.ActivitySellMorepage, inActivity(views.sellMore)],
  [Banner_LANDING_PAGE.ActivityGamespage, inActivity(views.games)],
  [Banner_LANDING_PAGE.ActivityVideospage, inActivity(views.videos)],
  [Banner_LANDING_PAGE.ActivitySurveyspage, inActivity(views.surveys)],
  [Banner_LANDING_PAGE.BasketRewardSectionPage, inRewards(views.rewardsCatalogue)],
  [Banner_LANDING_PAGE.BasketTargetPage, inRewards(views.target)],
  [Banner_LANDING_PAGE.BasketRewardCataloguePage, inRewards(views.rewardsCatalogue)],
  [Banner_LANDING_PAGE.AccountYourOrderPage, { route: views.orderHistory, params: undefined }],
  [Banner_LANDING_PAGE.AccountPointsBreakdownPage, { route: views.pointsBreakdown, params: undefined }],
  [Banner_LANDING_PAGE.AccountsYourRewardsPage, { route: views.yourRewardsView, params: undefined }],
]);

/** Where a banner leads a store of this type. */
export function landingOf(page: string, storeType: string | undefined): Landing {
  // Stores that can't order here see the products without the brands.
  if (page === Banner_LANDING_PAGE.OrderAllProductsPage && storeType === permissions.CE) {
    // This has to come before the lookup, since the map holds the brands page under the same name.
    return inOrder(views.productCatalogue);
  }
  return landings.get(page) ?? home;
}
