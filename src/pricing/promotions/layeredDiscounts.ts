import type { CartItem } from '@/pricing/basket/types';

import { BasketLines, decidingCondition, GetTotalLayeredProductsQty, layeredUnitsOf, linesOf } from './basketLines';
import { combinationQuantities } from './percentagePrices';
import { layeredField } from './promotionFields';
import type {
  AppliedLayeredTier,
  LayeredPriceData,
  ProductPromotion,
  ProductPromotionEntry,
  PromotionCondition,
} from './types';
import { PromoConditionType, PromotionType } from './vocabulary';

type Lines = readonly CartItem[] | BasketLines;

const NOT_REACHED = -1;

/** The tier that the basket has reached; an empty record without one. */
function tierOf(promotion: ProductPromotionEntry, index: number): AppliedLayeredTier {
  const tier = promotion.layeredPricing?.[index];
  return tier ? { ...tier, index } : {};
}

/** Units that count for a promotion; null when no condition counts any. */
export function CalculateLayeredProductsQty(promotion: ProductPromotionEntry, lines: Lines): number | null {
  const condition = decidingCondition(promotion);
  return condition ? GetTotalLayeredProductsQty(linesOf(condition, BasketLines.of(lines))) : null;
}

/** Some tiers also ask for a quantity of one certain product. */
function meetsExtraCondition(tier: LayeredPriceData, promotion: ProductPromotionEntry, basket: BasketLines): boolean {
  const needed = tier.conditionKey && layeredField(promotion.promo, tier.conditionKey);
  const product = tier.conditionProduct && layeredField(promotion.promo, tier.conditionProduct);
  if (!needed || !product) return true;
  const line = basket.entries.find(({ item }) => String(item?.externalId) === String(product));
  return line !== undefined && layeredUnitsOf(line) >= Number(needed);
}

/** The highest tier whose quantity and extra condition are met. */
function reachedTier(promotion: ProductPromotionEntry, count: number | null, basket: BasketLines): number {
  const tiers = promotion.layeredPricing ?? [];
  for (let index = tiers.length - 1; index >= 0; index--) {
    const tier = tiers[index];
    const needed = Number(tier?.qty ?? 0);
    if (tier && count !== null && needed > 0 && count >= needed && meetsExtraCondition(tier, promotion, basket)) {
      return index;
    }
  }
  return NOT_REACHED;
}

const hasTiers = (promotion: ProductPromotionEntry | undefined): promotion is ProductPromotionEntry =>
  Boolean(promotion?.layeredPricing?.length && promotion.promo?.fields?.length);

/** The percentage of a layered promotion that the basket has reached, and whether there is a higher one. */
function GetLayeredPercentage(lines: Lines, promotion?: ProductPromotionEntry): AppliedLayeredTier {
  if (!hasTiers(promotion)) return {};
  const basket = BasketLines.of(lines);
  const index = basket.onceFor(promotion, () =>
    reachedTier(promotion, CalculateLayeredProductsQty(promotion, basket), basket),
  );
  const tier = tierOf(promotion, index);
  const last = promotion.layeredPricing?.at(-1);
  return {
    ...tier,
    maxPercentage: last?.discountPercent,
    applicableQty: last?.qty,
    showBanner: !(Number(tier.discountPercent) >= Number(last?.discountPercent)),
  };
}

/** Whether each list of products of a layered combination has reached its quantity. */
function isCombinationReached(promotion: ProductPromotionEntry, basket: BasketLines): boolean {
  const quantities = combinationQuantities(layeredField(promotion.promo, 'buy_quantity'));
  return productLists(promotion).every(({ products }, index) => {
    const lines = basket.withIds(products ?? []);
    return lines.length > 0 && !(GetTotalLayeredProductsQty(lines) < Number(quantities[index]));
  });
}

const productLists = ({ promoCondition }: ProductPromotionEntry): PromotionCondition[] =>
  (promoCondition ?? []).filter(({ type }) => type === PromoConditionType.Product);

/** The percentage of a layered combination, once the basket has reached it. */
function GetLayeredCombinationPercentage(lines: Lines, promotion?: ProductPromotionEntry): AppliedLayeredTier {
  const basket = BasketLines.of(lines);
  if (!hasTiers(promotion) || basket.entries.length === 0) return {};
  const isReached = basket.onceFor(promotion, () => Number(isCombinationReached(promotion, basket)));
  return tierOf(promotion, isReached ? (promotion.layeredPricing?.length ?? 0) - 1 : NOT_REACHED);
}

/** What the basket has reached of a product's layered promotion, or else of its layered combination. */
export function GetLayeredPromotionPercentage(
  lines: Lines,
  promotion: Partial<ProductPromotion> | null | undefined,
): AppliedLayeredTier {
  return promotion?.layered?.promo
    ? GetLayeredPercentage(lines, promotion.layered)
    : GetLayeredCombinationPercentage(lines, promotion?.layeredCombination);
}

const linesWith = (lines: Lines, kind: 'layered' | 'layeredCombination', type: PromotionType) =>
  BasketLines.of(lines).entries.filter(({ item }) => item?.discount?.promotion?.[kind]?.promo?.type === type);

/** The percentage of the first layered promotion in the basket, 0 without one. */
export function checkIfLayeredPromoIsApplied(lines: Lines): number {
  const layered = linesWith(lines, 'layered', PromotionType.LayeredDiscount);
  const promotion = layered[0]?.item?.discount?.promotion?.layered;
  if (!promotion) return 0;
  // Only lines with a layered promotion count, while the extra product of a tier can be any line.
  const index = reachedTier(promotion, CalculateLayeredProductsQty(promotion, layered), BasketLines.of(lines));
  return Number(tierOf(promotion, index).discountPercent ?? 0);
}

/** The percentage of the first layered combination in the basket, 0 while it is not reached. */
export function checkIfLayeredCombPromoIsApplied(lines: Lines): number {
  const [line] = linesWith(lines, 'layeredCombination', PromotionType.LayeredAndPercentageDiscount);
  const promotion = line?.item?.discount?.promotion?.layeredCombination;
  if (!promotion || productLists(promotion).length === 0) return 0;
  if (!isCombinationReached(promotion, BasketLines.of(lines))) return 0;
  return Number(layeredField(promotion.promo, 'percentage') ?? 0);
}
