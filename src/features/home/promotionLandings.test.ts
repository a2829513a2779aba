/*
 * Checks which banners go through the choice of a category and which go straight to their page.
 * The second row also shows that case doesn't matter and that anything after a second "_" is
 * ignored; without a name the basket is the tab.
 */
import { promotionLandingOf } from './promotionLandings';

test.each([
  ['Order-section_Promotions-for-you', 'PromotionCatalogue'],
  ['other_ALL-products_more', 'ProductCatalogue'],
  [undefined, 'Basket'],
])('%s leads through the choice of a category to %s', (page, tab) => {
  expect(promotionLandingOf(page)).toMatchObject({ isInOrderTab: true, tab });
});

test.each([
  ['Activities-section_Sell-More', 'ActivityTab', { screen: 'Activity', params: { screen: 'SellMore' } }],
  ['Basket-section_Targets', 'BasketTab', { screen: 'Basket' }],
  ['Account-page_Your-Rewards', 'YourRewardsView', undefined],
])('%s leads straight to %s', (page, route, params) => {
  expect(promotionLandingOf(page)).toMatchObject({ isInOrderTab: false, landing: { route, params } });
});
