/*
 * Turns basket lines into a CartPricing in two steps. earnedTogether groups the lines and finds
 * the free goods and points that they earn jointly; priceBasket then adds the gifts the store can
 * choose and prices each line. While they are priced, the lines write what they earn into one
 * shared record, and the basket's promotion ids and points are read from it afterwards. Keeping
 * the steps apart lets a caller look at the free goods before it settles the terms to price with.
 */
import { showPricesWithOutTax } from '@/config/byMarket/marketRules';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { GiftProduct, Id } from '@/pricing/products/types';
import { BasketLines } from '@/pricing/promotions/basketLines';
import { GetFreeProductsByCart } from '@/pricing/promotions/freeGoods';
import { GetFreeProductsFromYList } from '@/pricing/promotions/giftChoices';
import { GetPromotionKeysForOrder } from '@/pricing/promotions/promotionKeys';
import { GetPointsByCart } from '@/pricing/promotions/promotionPoints';
import type {
  CartPromotionPoints,
  LinePromotionPoints,
  PromotionRule,
  WelcomeDiscount,
  YListFreeGoods,
} from '@/pricing/promotions/types';

import { type LineContext, priceOfLine } from './linePrice';
import type { CartItem, CartPricing, CartProduct, ProductsWithPromoPoints } from './types';

/** What a basket is priced with. */
export interface CartPricingContext extends LineContext {
  promotions?: readonly PromotionRule[] | null;
  welcomeDiscount?: WelcomeDiscount | null;
  /** The store's catalogue, which holds the gifts. */
  products?: readonly GiftProduct[] | null;
  /** Amounts to spend for a promotion include VAT. */
  IsPromotionPurchaseAmountWithVAT?: boolean | null;
  /** What the store has chosen among its free goods. */
  selectedFreeProducts?: readonly YListFreeGoods[] | null;
}

/** What the lines add to while they are priced. */
interface Earned {
  /**
   * A set, since several lines can earn the same promotion. It keeps the ids in the order in which
   * they were first added.
   */
  promoIds: Set<Id | null | undefined>;
  points: ProductsWithPromoPoints[];
}

/** The free goods and points that several lines earn together. Neither depends on the warehouse. */
export function earnedTogether(lines: readonly CartItem[] | null | undefined, context: CartPricingContext) {
  const { promotions, products, siteId, isReturn } = context;
  const basket = BasketLines.of(lines);
  // VAT counts towards an amount to spend only when both the store's setting and the rule of its
  // market hold.
  const amountWithTax = Boolean(context.IsPromotionPurchaseAmountWithVAT) && showPricesWithOutTax(siteId);
  return {
    basket,
    freeProducts: isReturn ? [] : GetFreeProductsByCart(basket, promotions, products, amountWithTax),
    points: isReturn ? [] : GetPointsByCart(basket, promotions),
  };
}

/**
 * It must be earned with the same promotions, products and return setting as the context that
 * priceBasket gets: nothing compares the two.
 */
export type EarnedTogether = ReturnType<typeof earnedTogether>;

/** Prices the lines of a basket, and finds the free goods and points that it earns. */
export const GetCartProducts = (cartItems: readonly CartItem[] | null | undefined, context: CartPricingContext) =>
  priceBasket(earnedTogether(cartItems, context), context);

/** The same for a caller that needed the free goods first. */
export function priceBasket(
  { basket, freeProducts, points }: EarnedTogether,
  context: CartPricingContext,
): CartPricing {
  const { promotions, products, isReturn } = context;
  const freeProductsFromYList = isReturn
    ? []
    : GetFreeProductsFromYList(basket, promotions, products, context.selectedFreeProducts);

  // Starts from what the basket earns as a whole. Both collections are new, so the lines can add
  // to them without changing the arguments.
  const earned: Earned = {
    promoIds: new Set([...freeProducts, ...freeProductsFromYList, ...points].map(({ promoId }) => promoId)),
    points: points.map(entry => pointsEntry(entry.productIds, entry.promoRewardPoints, entry)),
  };
  // The order of these properties matters: they are evaluated from top to bottom, and building
  // `cartproducts` is what fills `earned`. With `promoIds` above it, the spread would copy the set
  // before any line had added its ids.
  return {
    cartproducts: basket.entries.map(line => priceLine(line, basket, context, earned)),
    freeProducts,
    freeProductsFromYList,
    selectedFreeProductsFromYList: freeProductsFromYList.flatMap(({ selectedFreeProducts }) => selectedFreeProducts),
    freePromoIdsFromYList: freeProductsFromYList.map(({ promoId }) => promoId),
    promoIds: [...earned.promoIds].map(promoId => promoId ?? null),
    productsWithPromoPoints: earned.points,
  };
}

/**
 * Missing figures become 0: an entry with buyQty 2, rewardPoints 5 and no multiplier gets a
 * pointsMultiplier of 0.
 */
const pointsEntry = (
  products: Id[],
  points: number,
  { buyQty, rewardPoints, pointsMultiplier }: CartPromotionPoints | LinePromotionPoints,
): ProductsWithPromoPoints => ({
  products,
  points,
  buyQty: buyQty ?? 0,
  rewardPoints: rewardPoints ?? 0,
  pointsMultiplier: pointsMultiplier ?? 0,
});

function priceLine(line: CartItem, basket: BasketLines, context: CartPricingContext, earned: Earned): CartProduct {
  const { siteId, welcomeDiscount, promotions } = context;
  const { priced, promoIds, tierIndex } = priceOfLine(line, basket, context);
  const { freeProduct, freeReward, product } = priced;

  if (freeProduct?.promoId != null) earned.promoIds.add(freeProduct.promoId);
  if (freeReward) {
    if (freeReward.promoId != null) earned.promoIds.add(freeReward.promoId);
    earned.points.push(pointsEntry([line.id], freeReward.freeRewardPoints, freeReward));
  }
  // Runs for each line, but the set keeps the id once.
  if (welcomeDiscount && welcomeDiscount.percent > 0) earned.promoIds.add(welcomeDiscount.promoId);
  for (const promoId of promoIds) earned.promoIds.add(promoId);

  // `priced` can be the very object that priceOfLine remembers, so the keys go on a copy. They
  // depend on the ids earned so far, which is why this comes after the additions above.
  if (!useFeatureFlags(siteId).includePromotionKeysInOrderRequest) return priced;
  const promotionsKeys = GetPromotionKeysForOrder(product.discount?.promotion, earned.promoIds, promotions, tierIndex);
  return { ...priced, promotionsKeys };
}
