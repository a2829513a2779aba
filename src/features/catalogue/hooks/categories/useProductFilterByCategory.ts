/*
 * Reads the chosen route type and category type from the state and gives back one function that
 * filters by either, or returns the same array where no filter applies.
 */
import { useCallback } from 'react';

import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { filterProductsByCategoryType, filterProductsByRouteTypeId } from '@/features/catalogue/lists/selection';
import type { ProductFacts } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';

/** Narrows products to what the user browses: in Mexico a chosen route type, elsewhere the category type if asked. */
export function useProductFilterByCategory() {
  const { isMexico } = useLocalFeatureFlag();
  const routeTypeId = useAppSelector(state => state.product.selectedRouteTypeId);
  const categoryType = useAppSelector(state => state.product.selectedCategoryType);

  const filterProductByCategory = useCallback(
    <Product extends ProductFacts>(products: Product[], byCategoryType = false) => {
      // In Mexico byCategoryType has no effect. Without a chosen route type all products stay,
      // rather than none.
      if (isMexico) return routeTypeId ? filterProductsByRouteTypeId(products, routeTypeId) : products;
      return byCategoryType ? filterProductsByCategoryType(products, categoryType) : products;
    },
    [isMexico, routeTypeId, categoryType],
  );
  return { filterProductByCategory };
}
