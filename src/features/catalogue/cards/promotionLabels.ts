/*
 * Works out the promotion texts and flags of a product card. Titles come either from the first
 * promotion kind that has a text or, for layered promotions, from the percentage reached or
 * reachable.
 */
import type { ProductDiscount } from '@/pricing/products/types';
import { labelledKinds } from '@/pricing/promotions/readings';
import type { ProductPromotion, ProductPromotionEntry } from '@/pricing/promotions/types';
import type { Amount } from '@/utils/decimals';
import { getMessageFromTemplate } from '@/utils/texts';

type Promotion = Partial<ProductPromotion> | undefined;

/**
 * An empty message becomes undefined and so counts as no text.
 */
const messageOf = (entry: ProductPromotionEntry | undefined, language: string) =>
  entry?.promo?.message?.[language] || undefined;

export const hasLayeredPromotion = (discount?: ProductDiscount | null) =>
  Boolean(discount?.promotion?.layered?.promo || discount?.promotion?.layeredCombination?.promo);

export const hasOnlineFixedPromotion = (discount?: ProductDiscount | null) =>
  Boolean(discount?.promotion?.fixedDiscount?.fixedPricing?.isOnlineFixedPromo);

/** The text of the promotion tag: that of the first kind which has one in this language. */
export function getDiscountTitle(promotion: Promotion, language: string): string | undefined {
  // The order of labelledKinds decides which promotion wins when several have a text.
  for (const kind of labelledKinds) {
    const title = kind === 'fixed' ? percentageOff(promotion) : messageOf(promotion?.[kind], language);
    if (title) return title;
  }
  return undefined;
}

/**
 * A percent of 15 gives -15%; 0 or none gives undefined, so the search goes on to the next kind.
 */
function percentageOff(promotion: Promotion): string | undefined {
  const percent = promotion?.fixed?.percent ?? 0;
  return percent > 0 ? `-${percent}%` : undefined;
}

/** The percentage that the basket has reached, else the highest that it can reach. */
export function getLayeredTitle(promotion: Promotion, language: string, reached: Amount, template?: string) {
  // The layered entry counts only with a message in this language; otherwise the combination is
  // used.
  const entry = messageOf(promotion?.layered, language) ? promotion?.layered : promotion?.layeredCombination;
  if (!entry?.layeredPricing) return undefined;
  if (Number(reached)) return `-${reached}%`;
  // Takes the last tier as the highest, so tiers must be in ascending order: 5, 10, 15 gives 15.
  const highest = entry.layeredPricing.at(-1)?.discountPercent;
  return highest ? getMessageFromTemplate(template, { discount: highest }) : undefined;
}
