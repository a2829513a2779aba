/*
 * Decides whether a basket is delivered as one order or two, and prices it accordingly.
 * pricedParts first finds what the whole basket earns, because free beverages count towards the
 * split, and then prices either that result or the foods and beverages separately. joinedParts
 * merges two priced orders back into one CartPricing for display. Both functions must be given the
 * same lines, as the priced ones are found again by id.
 */
import { sumOf } from '@/pricing/amounts';
import { dividedChoices, joinedGifts, joinedOffers } from '@/pricing/promotions/dividedGifts';
import { GetFreeProductsByProduct } from '@/pricing/promotions/freeGoods';
import { GetFreeProductsFromYList } from '@/pricing/promotions/giftChoices';

import { type CartPricingContext, type EarnedTogether, earnedTogether, priceBasket } from './cartPricing';
import type { CartItem, CartPricing, SplitOrderDetails } from './types';
import { isBeverage, splitOrder } from './warehouses';

/** A basket as it is ordered: each order is priced alone, since its back end knows of no other. */
interface PricedParts {
  /** Everything, unless the basket is split. */
  internal: CartPricing;
  /** The second order of a split basket. */
  external?: CartPricing;
  splitOrderDetails: SplitOrderDetails;
  /** Units that the basket would earn as one order: they count towards its split. */
  freeBeverages: number;
}

/**
 * Adds the beverages among the basket's gifts to those that lines earn alone; gifts still to be
 * chosen from a list are not counted. Two free cola and one free bag of nuts give 2.
 */
function freeBeveragesOf(lines: readonly CartItem[], { freeProducts }: EarnedTogether): number {
  const own = lines.flatMap(
    ({ item, quantity }) => GetFreeProductsByProduct(quantity, item?.discount?.promotion) ?? [],
  );
  const beverages = [...freeProducts, ...own].filter(({ product }) => isBeverage(product.categoryType));
  return sumOf(beverages, ({ freeProductQty }) => freeProductQty);
}

export function pricedParts(lines: CartItem[], context: CartPricingContext): PricedParts {
  const together = earnedTogether(lines, context);
  const freeBeverages = freeBeveragesOf(lines, together);
  const splitOrderDetails = splitOrder(lines, context.splitRule, freeBeverages);
  // Replaces any split details that came with the context by those just worked out.
  const terms = { ...context, splitOrderDetails };
  const { foods, beverages } = splitOrderDetails;
  // A basket that stays whole reuses what was earned above.
  if (!beverages) return { internal: priceBasket(together, terms), splitOrderDetails, freeBeverages };

  // Earned anew for each order, so a promotion that only the whole basket reaches is dropped here.
  const [first, second] = [earnedTogether(foods, terms), earnedTogether(beverages, terms)];
  // What an order could offer before any choice, so that the store's choice can be divided between
  // the two.
  const offersOf = ({ basket }: EarnedTogether) =>
    GetFreeProductsFromYList(basket, context.promotions, context.products);
  const choices = context.selectedFreeProducts?.length
    ? dividedChoices(context.selectedFreeProducts, offersOf(first), offersOf(second))
    : [];
  return {
    internal: priceBasket(first, { ...terms, selectedFreeProducts: choices[0] }),
    external: priceBasket(second, { ...terms, selectedFreeProducts: choices[1] }),
    splitOrderDetails,
    freeBeverages,
  };
}

/** Both orders as the one basket that the user sees, its lines in their order. */
export function joinedParts(lines: readonly CartItem[], { internal, external }: PricedParts): CartPricing {
  if (!external) return internal;
  // Ids must be unique across both orders: for a repeated id the external line would replace the
  // internal one.
  const priced = new Map([...internal.cartproducts, ...external.cartproducts].map(line => [line.id, line]));
  const offers = joinedOffers(internal.freeProductsFromYList ?? [], external.freeProductsFromYList ?? []);
  return {
    cartproducts: lines.flatMap(({ id }) => priced.get(id) ?? []),
    freeProducts: joinedGifts([...internal.freeProducts, ...external.freeProducts]),
    freeProductsFromYList: offers,
    selectedFreeProductsFromYList: offers.flatMap(({ selectedFreeProducts }) => selectedFreeProducts),
    freePromoIdsFromYList: offers.map(({ promoId }) => promoId),
    promoIds: [...new Set([...internal.promoIds, ...external.promoIds])],
    productsWithPromoPoints: [...(internal.productsWithPromoPoints ?? []), ...(external.productsWithPromoPoints ?? [])],
  };
}
