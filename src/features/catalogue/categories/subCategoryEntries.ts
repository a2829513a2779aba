import { GetAllProducts } from '@/features/catalogue/lists/categories';
import { isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import { filterProductsByRouteTypeId } from '@/features/catalogue/lists/selection';
import type { ProductState, SubCategory } from '@/features/catalogue/types';
import { ProductsType } from '@/pricing/basket/warehouses';
import type { Id, ProductFacts } from '@/pricing/products/types';

// Real sub-categories have texts as ids.
export const ALL_PRODUCTS = 0;
export const SWAP = 3;

type Texts = Parameters<typeof GetAllProducts>[0] &
  Partial<
    Record<'OrderView_swap_to_snacks_category' | 'OrderView_swap_to_beverages_category', SubCategory['subCategoryName']>
  >;
type Lists = Parameters<typeof GetAllProducts>[1] &
  Pick<ProductState, 'snacksSubCategories' | 'beveragesSubCategories'>;

/** What a store that buys both sees of snacks or of beverages, and last the way to the other. */
export function entriesOfCategory(texts: Texts, lists: Lists, type: string | null | undefined): SubCategory[] {
  const { snacksSubCategories: snacks, beveragesSubCategories: beverages } = lists;
  if (!snacks?.length && !beverages?.length) return [];
  const isBeverage = isSameCategoryType(type, ProductsType.BEVERAGES);
  return [
    GetAllProducts(texts, lists, type),
    ...((isBeverage ? beverages : snacks) ?? []),
    {
      subCategoryId: SWAP,
      subCategoryName: isBeverage
        ? texts.OrderView_swap_to_snacks_category
        : texts.OrderView_swap_to_beverages_category,
      subCategoryImageUrl: isBeverage ? ProductsType.SNACKS : ProductsType.BEVERAGES,
    },
  ];
}

/** The sub-categories that products of the route type have as their own. The route type 0 stands for all. */
export function entriesOnRoute(entries: SubCategory[], products: readonly ProductFacts[], routeTypeId: Id) {
  if (routeTypeId === 0 || products.length === 0) return entries;
  const own = new Set(filterProductsByRouteTypeId(products, routeTypeId).map(({ subCategoryId }) => subCategoryId));
  return entries.filter(({ subCategoryId }) => subCategoryId === ALL_PRODUCTS || own.has(subCategoryId));
}
