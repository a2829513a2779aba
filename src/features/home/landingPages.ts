/** Where banners and announcements lead, as the content names it. */
export const Banner_LANDING_PAGE = {
  OrderAllProductsPage: 'Order-section_All-products',
  OrderPromotionsForYouPage: 'Order-section_Promotions-for-you',
  OrderYourFavouritePage: 'Order-section_Your-favourite',
  OrderPreviousOrderPage: 'Order-section_Previous-order',
  ActivitySellMorepage: 'Activities-section_Sell-More',
  ActivityGamespage: 'Activities-section_Games',
  ActivityVideospage: 'Activities-section_Videos',
  ActivitySurveyspage: 'Activities-section_Surveys',
  BasketRewardSectionPage: 'Basket-section_Basket-Rewards-section',
  BasketTargetPage: 'Basket-section_Targets',
  BasketRewardCataloguePage: 'Basket-section_Reward-catalogue',
  AccountYourOrderPage: 'Account-page_Your-orders',
  AccountPointsBreakdownPage: 'Account-page_Your-points-breakdown',
  AccountsYourRewardsPage: 'Account-page_Your-Rewards',
} as const;
