/*
 * Joins the suggested order of each category with whether the basket holds any of it. The work is
 * in two steps: the split and its prices depend on categories, lines, rules and decimal places,
 * and the basket flags are laid over that result by position.
 */
import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';

import { type CategorySuggestedOrder, splitByRouteType } from '@/features/suggestedOrder/byRouteType';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import type { Id } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';

/** The suggested order by route-type category. A change of the basket prices none of it again. */
export function useMexicoSuggestedOrder() {
  const categories = useAppSelector(state => state.product.categoriesLoadedFromAPI);
  const lines = useAppSelector(state => state.productCart.extraData.suggestedOrder);
  const rules = useAppSelector(state => state.promotion.promotionRules);
  // A setting that is missing or not a number gives 0 decimal places.
  const places = Number(useFeatureFlagHook().Order_TotalPriceDecimalPlaces) || 0;
  const priced = useMemo(() => splitByRouteType(categories, lines, rules, places), [categories, lines, rules, places]);

  // The selector builds a new array on each run. `shallowEqual` compares the flags one by one, so
  // a basket change renders again just when a flag flips.
  const inBasket = useAppSelector(({ productCart }) => {
    if (priced.length === 0) return [];
    const held = new Set(productCart.foodsProducts.cartproducts.map(({ id }) => id));
    return priced.map(({ order }) => order.items.some(({ id }) => held.has(id)));
  }, shallowEqual);

  return useMemo(() => {
    const suggestedOrders = priced.map(
      (entry, place): CategorySuggestedOrder => ({ ...entry, isAtLeastOneInBasket: inBasket[place] ?? false }),
    );
    return {
      suggestedOrders,
      // Gives undefined for an id that none of the categories has; ids are compared strictly, so
      // '1' and 1 differ.
      getSuggestedOrderByRouteTypeId: (routeTypeId: Id) =>
        suggestedOrders.find(({ category }) => category.routeTypeId === routeTypeId),
    };
  }, [priced, inBasket]);
}
