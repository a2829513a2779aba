import { marketOf, type SiteId } from '@/config/markets';
import { ProductsType } from '@/pricing/basket/warehouses';
import type { Id } from '@/pricing/products/types';

type CategoryType = string | null | undefined;

export const isSameCategoryType = (one: CategoryType, other: CategoryType) =>
  one?.toUpperCase() === other?.toUpperCase();

/** Snacks or beverages; nothing for a mixed type and for none. */
export const singleTypeOf = (type: CategoryType) =>
  [ProductsType.SNACKS, ProductsType.BEVERAGES].find(single => isSameCategoryType(type, single));

const mixedTypes = [ProductsType.SNACKS_BEVERAGES, ProductsType.BEVERAGES_SNACKS];

const isTurkey = (siteId: SiteId) => marketOf(siteId) === 'Turkey';

/** Turkish stores that buy snacks and beverages see one of the two at a time. */
export const checkIsSnacksAndBeverages = (siteId: SiteId, storeType: CategoryType) =>
  isTurkey(siteId) && mixedTypes.some(mixed => isSameCategoryType(storeType, mixed));

/** What a Turkish store browses: its only type, or the one that it chose. */
export function GetCategoryType(siteId: SiteId, storeType: CategoryType, chosen?: CategoryType): string | null {
  if (checkIsSnacksAndBeverages(siteId, storeType)) return chosen ?? null;
  return storeType && isTurkey(siteId) && singleTypeOf(storeType) ? storeType : null;
}

interface Categorised {
  categoryType?: CategoryType;
  routeTypeId?: Id | null;
}

/** Products or suggested lines of what the user browses: a category type in Turkey, else a route type of lines. */
export function handleCategoryFilter<Item extends Categorised | { product: Categorised }>(
  siteId: SiteId,
  items: Item[],
  categoryType: CategoryType,
  areLines = false,
  { routeTypeId }: Pick<Categorised, 'routeTypeId'> = {},
): Item[] {
  type Either = Categorised & { product?: Categorised };
  if (isTurkey(siteId) && categoryType) {
    return items.filter((item: Either) =>
      isSameCategoryType((areLines ? item.product : item)?.categoryType, categoryType),
    );
  }
  return routeTypeId ? items.filter((item: Either) => item.product?.routeTypeId === routeTypeId) : items;
}
