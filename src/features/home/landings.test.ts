/*
 * Checks the full way to each page a banner can name, written as route, screen and page joined by
 * slashes. The first two rows differ only in the store's type, the one case where it changes the
 * landing, and the last shows that an unknown name leads to Home.
 */
import { landingOf } from './landings';

test.each([
  ['Order-section_All-products', 'CE', 'OrderTab/Order/ProductCatalogue'],
  ['Order-section_All-products', 'CEDO', 'OrderTab/Order/BrowseBrands'],
  ['Order-section_Promotions-for-you', 'CEDO', 'OrderTab/Order/PromotionCatalogue'],
  ['Order-section_Your-favourite', 'CEDO', 'OrderTab/Order/YourFavourites'],
  ['Order-section_Previous-order', 'CEDO', 'OrderTab/Order/easyOrderSOContainer'],
  ['Activities-section_Sell-More', 'CEDO', 'ActivityTab/Activity/SellMore'],
  ['Activities-section_Games', 'CEDO', 'ActivityTab/Activity/Games'],
  ['Activities-section_Videos', 'CEDO', 'ActivityTab/Activity/Videos'],
  ['Activities-section_Surveys', 'CEDO', 'ActivityTab/Activity/Survey'],
  ['Basket-section_Basket-Rewards-section', 'CEDO', 'RewardsTab/Rewards/RewardsCatalogue'],
  ['Basket-section_Targets', 'CEDO', 'RewardsTab/Rewards/Target'],
  ['Basket-section_Reward-catalogue', 'CEDO', 'RewardsTab/Rewards/RewardsCatalogue'],
  ['Account-page_Your-orders', 'CEDO', 'OrderHistory'],
  ['Account-page_Your-points-breakdown', 'CEDO', 'PointsBreakdown'],
  ['Account-page_Your-Rewards', 'CEDO', 'YourRewardsView'],
  ['somewhere else', 'CEDO', 'Home'],
])('"%s" leads a store of type %s to %s', (page, storeType, path) => {
  const { route, params } = landingOf(page, storeType);
  // Landings outside the tabs have no params; dropping the empty parts leaves 'OrderHistory'
  // without trailing slashes.
  expect([route, params?.screen, params?.params.screen].filter(Boolean).join('/')).toBe(path);
});
