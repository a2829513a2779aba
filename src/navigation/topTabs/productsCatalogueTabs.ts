/*
 * Defines the tabs of the catalogue and the router that goes with them. Two navigators share both
 * and differ in the first tab, which is either the brands or the product list. The router relies
 * on that order, so the page of all products has to stay first.
 */
import { views } from '@/config/routes/views';
import { BrowseBrands } from '@/features/catalogue/views/BrowseBrands';
import { ProductCatalogueView } from '@/features/catalogue/views/ProductCatalogueView';
import { PromotionCatalogueView } from '@/features/catalogue/views/PromotionCatalogueView';
import { YourFavourites } from '@/features/catalogue/views/YourFavourites';
import { EasyOrderSOContainer } from '@/features/suggestedOrder/views/EasyOrderSOContainer';
import type { useTranslate } from '@/hooks/formats/useTranslate';

import type { TopTabRouter, TopTabScreen } from './TabNavigator';

type Texts = ReturnType<typeof useTranslate>['Translate'];

/** The catalogue, by brand or as a list, and what else a store orders from. */
export const GetProductsCatalogueTopTabsScreens = (startsWithBrands: boolean, texts: Texts): TopTabScreen[] => [
  {
    name: startsWithBrands ? views.browseBrands : views.productCatalogue,
    getComponent: () => (startsWithBrands ? BrowseBrands : ProductCatalogueView),
    tabBarLabel: texts.OrderView_tab_all_Products,
  },
  {
    name: views.promotionCatalogue,
    getComponent: () => PromotionCatalogueView,
    tabBarLabel: texts.OrderView_tab_promotions_for_you,
  },
  {
    name: views.easyOrderSOContainer,
    getComponent: () => EasyOrderSOContainer,
    tabBarLabel: texts.EasyOrders_easy_orders,
  },
  { name: views.yourFavourites, getComponent: () => YourFavourites, tabBarLabel: texts.OrderView_tab_your_favourites },
];

/**
 * A set of unknown, because the name in an action's payload has no known type when it is looked
 * up.
 */
const allProducts = new Set<unknown>([views.browseBrands, views.productCatalogue]);

/** A store has one of the two pages of all products. Links and buttons that name the other one lead to it. */
export const catalogueRouter: TopTabRouter = router => ({
  getStateForAction(state, action, options) {
    const { type, payload } = action;
    // With no tabs the name is undefined, and the action passes unchanged.
    const [name] = options.routeNames;
    const isForProducts = type === 'NAVIGATE' && payload && 'name' in payload && allProducts.has(payload.name);
    // Where the product list is first, a request for browseBrands becomes one for productCatalogue
    // with its parameters kept. The action is copied, not changed, and a request for the page that
    // is there gets the same name again.
    const found = isForProducts && name ? { ...action, payload: { ...payload, name } } : action;
    return router.getStateForAction(state, found, options);
  },
});
