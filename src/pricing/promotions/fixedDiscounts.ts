import { roundTax } from '@/config/byMarket/marketRules';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import { times } from '@/pricing/amounts';
import type { BasketProduct, CartItem, CartProduct } from '@/pricing/basket/types';
import type { Id } from '@/pricing/products/types';
import { type Amount, convertToFixed } from '@/utils/decimals';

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

interface LinePricing {
  siteId: SiteId;
  totalPriceDecimalPlaces?: Amount;
  isReturn?: boolean;
}

/** A line's price, taxes and fixed discounts, for its whole quantity. */
export interface DerivedFixedPriceData {
  tax: number;
  iepsTax: number;
  discount: number;
  price: number;
  onlineFixedDiscount: number;
  percentDiscount: number;
  isOnlineFixedPromo: boolean;
  onlineFixedPercentDiscount: number;
}

export function getDerivedFixedPriceData(
  lines: Lines,
  product: BasketProduct,
  quantity: number,
  pricing: LinePricing,
): DerivedFixedPriceData {
  const { fixedDiscount: ordinary, onlineFixedDiscount: online } = product.discount?.promotion ?? {};
  const basket = BasketLines.of(lines);
  const hasOrdinary = checkIfFixedDiscountEligible(product.id, basket, ordinary, pricing.isReturn);
  const hasOnline = checkIfFixedDiscountEligible(product.id, basket, online, pricing.isReturn);
  // With both, the ordinary price counts: it was worked out after the online discount.
  const unit = hasOrdinary ? ordinary?.fixedPricing : online?.fixedPricing;

  return {
    ...(hasOrdinary || hasOnline
      ? { tax: times(unit?.tax, quantity), price: times(unit?.price, quantity) }
      : undiscounted(product, quantity, pricing)),
    iepsTax: times((hasOrdinary || hasOnline ? unit?.iepsTax : undefined) ?? product.derivedIEPSTax, quantity),
    discount: hasOrdinary ? times(ordinary?.fixedPricing?.discount, quantity) : 0,
    onlineFixedDiscount: hasOnline ? times(online?.fixedPricing?.discount, quantity) : 0,
    percentDiscount: hasOrdinary ? Number(ordinary?.fixedPercentDiscount ?? 0) : 0,
    isOnlineFixedPromo: hasOrdinary ? (ordinary?.fixedPricing?.isOnlineFixedPromo ?? false) : hasOnline,
    onlineFixedPercentDiscount: hasOnline ? Number(online?.fixedPercentDiscount ?? 0) : 0,
  };
}

function undiscounted(product: BasketProduct, quantity: number, { siteId, totalPriceDecimalPlaces }: LinePricing) {
  const exactTax = times(product.derivedTax ?? 0, quantity);
  const tax = useFeatureFlags(siteId).roundOffTwoDecimals ? convertToFixed(exactTax, 2) : exactTax;
  const price = times(product.netPriceValue, quantity);
  if (!roundTax(siteId)) return { tax, price };

  const places = totalPriceDecimalPlaces || 0;
  return { tax: convertToFixed(tax, places), price: convertToFixed(price, places) };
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
