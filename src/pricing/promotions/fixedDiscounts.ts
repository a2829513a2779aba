import type { CartItem, CartProduct } from '@/pricing/basket/types';
import type { Id } from '@/pricing/products/types';
import type { Amount } from '@/utils/decimals';

import { BasketLines, decidingCondition, linesOf, quantityOf } from './basketLines';
import { CalculateLayeredProductsQty } from './layeredDiscounts';
import { isOfType, promotionField } from './promotionFields';
import type { LayeredPriceData, ProductPromotionEntry, PromotionRule } from './types';
import { PromoConditionType, PromotionType } from './vocabulary';

type Lines = readonly CartItem[] | BasketLines;

/** Whether the basket holds enough for a product's fixed percentage. Goods that the store gives back earn none. */
export function checkIfFixedDiscountEligible(
  productId: Id | undefined,
  lines: Lines,
  promotion: ProductPromotionEntry | undefined,
  isReturn = false,
): boolean {
  if (isReturn || !promotion?.fixedPricing) return false;
  const needed = Number(promotionField(promotion.promo, 'buy_qty') ?? 0);
  return needed > 0 && countFor(productId, promotion, BasketLines.of(lines)) >= needed;
}

/** A promotion on products counts each product's own line; one on a brand or a category counts all lines of it. */
function countFor(productId: Id | undefined, promotion: ProductPromotionEntry, basket: BasketLines): number {
  const condition = decidingCondition(promotion);
  if (!condition) return 0;
  if (condition.type === PromoConditionType.Product) return basket.withId(productId)?.quantity ?? 0;
  return basket.onceFor(promotion, () => quantityOf(linesOf(condition, basket)));
}

/** A product's price under its fixed percentage, once the basket has reached it. */
export function GetFixedDiscountPercentage(
  productId: Id,
  lines: Lines,
  promotion: ProductPromotionEntry | undefined,
): Partial<LayeredPriceData> | null {
  return checkIfFixedDiscountEligible(productId, lines, promotion) ? (promotion?.fixedPricing ?? null) : null;
}

/** The percentage of the first fixed promotion in the basket, once it is reached. */
export function checkIfFixedPromoIsApplied(
  lines: readonly CartItem[],
  rules: readonly PromotionRule[] | null | undefined,
): Amount {
  if (!rules?.some(isOfType(PromotionType.FixedPercentDiscount))) return undefined;
  const promotionOf = ({ item }: CartItem) => item?.discount?.promotion?.fixedDiscount;
  const discounted = lines.filter(line => promotionOf(line)?.promo?.type === PromotionType.FixedPercentDiscount);
  const promotion = discounted[0] && promotionOf(discounted[0]);
  if (!promotion) return undefined;
  const needed = Number(promotionField(promotion.promo, 'buy_qty') ?? 0);
  const count = CalculateLayeredProductsQty(promotion, discounted) ?? 0;
  return needed > 0 && count >= needed ? promotion.fixedPricing?.discountPercent : undefined;
}

/** The fixed discounts of a priced basket. */
export interface FixedPercentDiscountSummary {
  fixedPercentDiscount: number;
  /** Despite its name, for the ordinary percentage. */
  isFixedOnlineDiscountApplied: boolean;
  fixedDiscountInPercent: number;
  onlineDiscount: number;
  isOnlineDiscountApplied: boolean;
  onlineDiscountInPercent: number;
}

/** With several percentages, that of the last line is shown. */
export function getFixedPercentDiscount(lines: readonly CartProduct[] | null | undefined): FixedPercentDiscountSummary {
  const summary: FixedPercentDiscountSummary = {
    fixedPercentDiscount: 0,
    isFixedOnlineDiscountApplied: false,
    fixedDiscountInPercent: 0,
    onlineDiscount: 0,
    isOnlineDiscountApplied: false,
    onlineDiscountInPercent: 0,
  };
  for (const { derivedPromoDiscount } of lines ?? []) {
    summary.fixedPercentDiscount += derivedPromoDiscount.fixedDiscount;
    summary.onlineDiscount += derivedPromoDiscount.onlineFixedDiscount;
    if (derivedPromoDiscount.fixedPercentDiscount > 0) {
      summary.isFixedOnlineDiscountApplied = true;
      summary.fixedDiscountInPercent = derivedPromoDiscount.fixedPercentDiscount;
    }
    if (derivedPromoDiscount.onlineFixedPercentDiscount > 0) {
      summary.isOnlineDiscountApplied = true;
      summary.onlineDiscountInPercent = derivedPromoDiscount.onlineFixedPercentDiscount;
    }
  }
  return summary;
}
