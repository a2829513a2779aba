import type { CartItem } from '@/pricing/basket/types';
import type { GiftProduct, Id } from '@/pricing/products/types';
import type { Amount } from '@/utils/decimals';

import type { BasketLines } from './basketLines';
import { catalogueLookup } from './productLookup';
import { actionOf, conditionsOf, promotionField, timesReached } from './promotionFields';
import type { ProductPromotion, PromotionAction, PromotionGift, PromotionRule } from './types';
import { ValidatePromotion } from './validity';
import { PromoConditionType } from './vocabulary';

/** What earns free goods: the basket, the store's promotions, the catalogue with the gifts, and the time. */
export interface GiftSearch {
  basket: BasketLines;
  rules: readonly PromotionRule[];
  products: readonly GiftProduct[];
  now: number;
}

/** The kinds of promotion that give products. */
export type GiftPromotion =
  'buyXGetY' | 'buyXGetYFromList' | 'productCombGetY' | 'productListDiscount' | 'buyXAmountGetY';

export const promotionOf = ({ item }: CartItem, kind: Exclude<keyof ProductPromotion, 'fixed'>) =>
  item?.discount?.promotion?.[kind];

export function findInStock(products: readonly GiftProduct[], id: Id): GiftProduct | undefined {
  const product = catalogueLookup(products).withId(id);
  return product?.outStock === true ? undefined : product;
}

/**
 * The gift that a promotion gives for some lines. Products keep their gift with their promotion, but only the first
 * promotion of a kind: the gift of a later one comes from the catalogue, as long as it runs and has the gift in stock.
 */
export function giftFor(
  rule: PromotionRule,
  kind: GiftPromotion,
  lines: readonly CartItem[],
  { products, now }: GiftSearch,
): PromotionGift | null | undefined {
  const promotions = lines.map(line => promotionOf(line, kind));
  const own = promotions.find(promotion => promotion?.promoId === rule.id);
  const [first] = promotions;
  if (own || first?.promoId === undefined) return (own ?? first)?.freeProduct;

  // While the catalogue is loaded anew there is none.
  return products.length > 0 ? ValidatePromotion(rule, id => findInStock(products, id), now) : first.freeProduct;
}

/** The one product of a gift. */
export const singleGift = (gift: PromotionGift | null | undefined): GiftProduct | undefined =>
  gift && gift !== true && !isList(gift) ? gift : undefined;

/** The products of a gift to choose from. */
export const giftList = (gift: PromotionGift | null | undefined): readonly GiftProduct[] =>
  gift && gift !== true && isList(gift) ? gift : [];

const isList = (gift: GiftProduct | readonly GiftProduct[]): gift is readonly GiftProduct[] => Array.isArray(gift);

/** Free units for a quantity bought or an amount spent; nothing below the threshold. */
export function freeUnits(action: PromotionAction | undefined, measure: number, threshold: Amount): number | undefined {
  const steps = timesReached(measure, threshold);
  return steps > 0 ? upToLimit(action, steps * Number(promotionField(action, 'reward_qty') ?? 0)) : undefined;
}

function upToLimit(action: PromotionAction | undefined, units: number): number {
  const limit = Number(promotionField(action, 'max_allowed_items') ?? 0);
  return limit > 0 ? Math.min(units, limit) : units;
}

/** A combination is earned as often as its scarcest product allows. */
export function combinationGift(rule: PromotionRule, kind: GiftPromotion, search: GiftSearch) {
  const action = actionOf(rule);
  const parts = conditionsOf(rule, PromoConditionType.ProudctCombinationCondition)[0]?.productsCombinationData ?? [];
  const found = parts.map(({ id, quantity }) => {
    const line = search.basket.withId(id);
    return { line, steps: timesReached(line?.quantity, quantity) };
  });
  const steps = Math.min(...found.map(part => part.steps));
  if (parts.length === 0 || steps === 0) return undefined;

  const lines = found.flatMap(({ line }) => line ?? []).reverse(); // the last product's gift counts
  return {
    freeProductQty: upToLimit(action, steps * Number(promotionField(action, 'reward_qty') ?? 0)),
    gift: giftFor(rule, kind, lines, search),
  };
}
