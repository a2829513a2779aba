/*
 * Groups suggested order lines by the category whose routeTypeId they carry and totals each group.
 * The basket flag of CategorySuggestedOrder is not worked out here, so the return type omits it
 * and the caller has to add it.
 */
import type { SuggestedOrderLine } from '@/features/basket/types';
import { getFinalAmount } from '@/features/catalogue/lists/finalAmount';
import { getTotalQuantity } from '@/features/catalogue/lists/quantities';
import type { RouteTypeCategory } from '@/features/catalogue/types';
import type { PromotionRules } from '@/pricing/promotions/types';

export interface CategorySuggestedOrder {
  category: RouteTypeCategory;
  order: { items: SuggestedOrderLine[]; totalQuantity: number; finalAmount: number };
  isAtLeastOneInBasket: boolean;
}

/** The suggested order of each category that has one, in the order of the categories. */
export function splitByRouteType(
  categories: readonly RouteTypeCategory[],
  lines: readonly SuggestedOrderLine[],
  promotionRules: PromotionRules,
  totalPriceDecimalPlaces: number,
): Omit<CategorySuggestedOrder, 'isAtLeastOneInBasket'>[] {
  const extraData = { promotionRules, featureFlags: { totalPriceDecimalPlaces, excludeConversionMultiplier: false } };
  return categories.flatMap(category => {
    const items = lines.filter(({ product }) => product.routeTypeId === category.routeTypeId);
    // flatMap drops the empty array and keeps the single object, so categories with 2, 0 and 1
    // lines give two entries, still in order.
    if (items.length === 0) return [];
    const totalQuantity = getTotalQuantity({ suggestedProducts: items });
    const finalAmount = getFinalAmount({ suggestedProducts: items, extraData });
    return { category, order: { items, totalQuantity, finalAmount } };
  });
}
