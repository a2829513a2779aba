import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import type { AddedProduct, ProductCartState } from '@/features/basket/types';
import { isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import type { BasketProduct, CartItem } from '@/pricing/basket/types';
import { checkWareHouseCondition, isBeverage } from '@/pricing/basket/warehouses';
import type { Id } from '@/pricing/products/types';

// What a basket is follows from its lines, however they came into it.

type Lines = readonly Pick<CartItem, 'item'>[];

/** Redeemed rewards go along with an order, whatever it is. */
const productsOf = (lines: Lines): BasketProduct[] =>
  lines.flatMap(({ item }) => (item && !item.isRewardProduct ? [item] : []));

/** Snacks as soon as there are any, so that no order of the lines and no quantity changes it. */
export function categoryTypeOf(lines: Lines): string | undefined {
  const types = productsOf(lines).flatMap(({ categoryType }) => categoryType ?? []);
  return types.find(type => !isBeverage(type)) ?? types[0];
}

export const holdsType = (lines: Lines, type: string): boolean =>
  productsOf(lines).some(({ categoryType }) => isSameCategoryType(categoryType, type));

/** One route delivers the whole basket. */
export const routeTypeOf = (lines: Lines): Id | null => productsOf(lines)[0]?.routeTypeId ?? null;

/** Turkey's external warehouse delivers a basket of beverages, with its own prices, dates and minimum. */
export const isBeverageOrder = ({ productsData }: Pick<ProductCartState, 'productsData'>, siteId: SiteId): boolean =>
  checkWareHouseCondition(categoryTypeOf(productsData), siteId);

/** What the user has to give the basket up for. */
export type Conflict = 'category' | 'routeType';

export type Fit<Product extends AddedProduct> =
  { kind: 'fits'; products: readonly Product[] } | { kind: 'asks'; about: Conflict };

/**
 * Which of the products can be ordered together with the basket; the first of them decides for an empty one. When none
 * can, the user has to choose between the two. What is returned decides nothing.
 */
export function fitInto<Product extends AddedProduct>(
  { productsData }: Pick<ProductCartState, 'productsData'>,
  products: readonly Product[],
  siteId: SiteId,
): Fit<Product> {
  const first = products.slice(0, 1).map(({ product }) => ({ item: product }));
  const begun = productsOf(productsData).length > 0 ? productsData : first;
  const type = useFeatureFlags(siteId).alreadyInCartEnable ? categoryTypeOf(begun) : undefined;
  const route = routeTypeOf(begun);
  const held = new Set(productsData.map(({ id }) => id));

  const ofType = products.filter(
    ({ id, product }) => !type || held.has(id) || isSameCategoryType(product?.categoryType, type),
  );
  const fitting = ofType.filter(({ id, product }) => held.has(id) || (product?.routeTypeId ?? null) === route);
  if (fitting.length > 0 || products.length === 0) return { kind: 'fits', products: fitting };
  return { kind: 'asks', about: ofType.length > 0 ? 'routeType' : 'category' };
}
