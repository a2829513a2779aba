/*
 * Builds a world for a market, opens a test store on the first user's first contact and fills it
 * with a priced catalogue by dispatching actions. For Mexico, products and promotions come out of
 * one pricing step; elsewhere products and rules go into the state first, and pricing then reads
 * that state. The returned `load` repeats the filling on the same store. Apart from this, a seeded
 * number source gives tests repeatable choices.
 */
import { pricedProductsOf } from '@sandbox/world/catalogue/pricedProducts';
import { productsOf } from '@sandbox/world/catalogue/products';
import { rulesOf } from '@sandbox/world/catalogue/promotions';
import { featureFlagList } from '@sandbox/world/flags/featureFlags';
import { createWorld } from '@sandbox/world/world';

import type { Market } from '@/config/markets';
import { productsLoaded, promotionsBound, rulesLoaded } from '@/features/catalogue/actions';
import { catalogueOf, devicePricing, pricedByService, pricingSource } from '@/features/catalogue/products/pricing';
import { updateSplitRuleAction } from '@/features/orders/splitRules';
import { generateSplitDecisionRule } from '@/pricing/basket/warehouses';
import { GetPromotionalProducts } from '@/pricing/promotions/promotionalProducts';
import type { PromotionRule } from '@/pricing/promotions/types';
import { PRODUCTS_FORMATTED_SUCCESS } from '@/state/sharedActionTypes';

import { createTestStore } from './createTestStore';
import { setMarket } from './setMarket';

interface ShopChanges {
  /**
   * Replaces the contact's own value, since the changes are spread over it.
   */
  userCategoryType?: string;
  /** Beside the market's own. */
  promotions?: readonly PromotionRule[];
}

/** For tests: a store whose catalogue is loaded and priced. */
export function openShop(market: Market, { promotions = [], ...changes }: ShopChanges = {}) {
  setMarket(market);
  const world = createWorld(market);
  const first = world.users[0]?.customer.contact[0];
  if (!first) throw new Error('There is no store.');
  const currentStore = { ...first, ...changes };
  const featureFlags = featureFlagList(market, world.featureFlags, '');
  const store = createTestStore({ store: { currentStore }, global: { featureFlags } });
  const { dispatch, getState } = store;

  function load() {
    if (market === 'Mexico') {
      // These promotions come out of the pricing itself and hide the caller's, which count only in
      // the other markets.
      const { catalogue, promotions } = pricedByService(pricedProductsOf(world, currentStore), getState(), true);
      dispatch(promotionsBound(promotions));
      dispatch({ type: PRODUCTS_FORMATTED_SUCCESS, payload: catalogue });
    } else {
      const products = productsOf(world, currentStore);
      const rules = { promotions: [...promotions, ...rulesOf(world, currentStore.storeId)] };
      dispatch(productsLoaded(products, { depositsProduct: [], isCE: false }));
      dispatch(rulesLoaded(rules));
      dispatch(updateSplitRuleAction(generateSplitDecisionRule(world.splitRules, currentStore)));
      dispatch(promotionsBound(GetPromotionalProducts(rules, products)));
      // The pricing source is taken once, from the state as the four dispatches above left it, so
      // they have to come first.
      const priced = products.map(devicePricing(pricingSource(getState())));
      dispatch({ type: PRODUCTS_FORMATTED_SUCCESS, payload: catalogueOf(priced, getState(), true) });
    }
  }
  load();

  const places = Number(world.featureFlags['Order.TotalPriceDecimalPlaces']);
  // With 2 decimal places `unit` is 0.01, with 0 places it is 1.
  return { store, load, world, currentStore, hasSplitRule: world.splitRules.length > 0, unit: 10 ** -places };
}

/** The same numbers in every run. */
export function numbersFrom(seed: number) {
  let last = seed;
  return (below: number) => {
    // From seed 1, `last` becomes 16807 and then 282475249, so a `below` of 10 gives 7, then 9.
    // Seed 0 would give nothing but 0.
    last = (last * 16_807) % 2_147_483_647;
    return last % below;
  };
}
