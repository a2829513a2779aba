/*
 * Picks products out of the catalogue by favourite, key, category type, route type and
 * sub-category. The small filters build on each other: the combined one narrows by route type
 * first, then by sub-category, and last by category type. None of them changes its input, but
 * where nothing is to be filtered they can return the very array they were given, so callers must
 * not alter the result in place.
 */
import type { Id, ProductFacts } from '@/pricing/products/types';

import { isSameCategoryType } from './categoryTypes';

/** The favourites that the catalogue holds, each once and in their own order. */
export function filterFavorite<Product extends ProductFacts>(
  catalogue: readonly Product[] | null | undefined,
  favourites: readonly { id: Id }[],
  routeTypeId: Id | null = null,
): Product[] {
  // A missing catalogue gives an empty map. If two products share an id, the later one is found.
  const byId = new Map(catalogue?.map(product => [product.id, product]));
  const products = [...new Set(favourites.map(({ id }) => id))].flatMap(id => byId.get(id) ?? []);
  return routeTypeId ? filterProductsByRouteTypeId(products, routeTypeId) : products;
}

/** The records whose value is one of the values; 7 finds "7". */
export function filterProductsByKey<Entry>(
  entries: readonly Entry[],
  key: keyof Entry,
  values: readonly Id[],
): Entry[] {
  const texts = new Set(values.filter(value => typeof value === 'string'));
  const numbers = new Set(values.filter(value => typeof value === 'number'));
  // Two texts are equal only letter by letter; once either side is a number, both are compared as
  // numbers. So "09" is found by 9, but not by "9".
  const allAsNumbers = new Set(values.map(Number));
  return entries.filter(entry => {
    const value: unknown = entry[key];
    if (typeof value === 'number') return allAsNumbers.has(value);
    return typeof value === 'string' && (texts.has(value) || numbers.has(Number(value)));
  });
}

export const filterProductsByCategoryType = <Product extends ProductFacts>(
  products: Product[],
  categoryType: string | null | undefined,
) => (categoryType ? products.filter(product => isSameCategoryType(product.categoryType, categoryType)) : products);

export const filterProductsByRouteTypeId = <Product extends ProductFacts>(
  products: readonly Product[],
  routeTypeId: Id | null | undefined,
) => products.filter(product => product.routeTypeId === routeTypeId);

/** Real sub-categories have texts as ids; these numbers stand for all products. */
export const shouldIncludeAllSubCategories = (id: Id) => id === 0 || id === 1 || id === 2;

/** The sub-categories that list the product. */
export const subCategoriesOf = ({ subCategoryId, alternateSubCategories }: ProductFacts) => [
  subCategoryId,
  ...(alternateSubCategories ?? []).map(alternate => alternate.subCategoryId),
];

export function getProductsBySubCategoryId<Product extends ProductFacts>(
  products: Product[],
  subCategoryId: Id,
  categoryType?: string | null,
): Product[] {
  const listed = shouldIncludeAllSubCategories(subCategoryId)
    ? products
    : products.filter(product => subCategoriesOf(product).includes(subCategoryId));
  return filterProductsByCategoryType(listed, categoryType);
}

/** The route type 0 stands for all. */
export function getProductsByRouteTypeIdAndSubCategoryId<Product extends ProductFacts>(
  products: Product[],
  routeTypeId: Id | null | undefined,
  subCategoryId: Id,
  categoryType?: string | null,
): Product[] {
  // Only the number 0 lifts this filter. Null or undefined is compared like any other value,
  // whereas filterFavorite takes them to mean all route types.
  const onRoute = routeTypeId === 0 ? products : filterProductsByRouteTypeId(products, routeTypeId);
  return getProductsBySubCategoryId(onRoute, subCategoryId, categoryType);
}
