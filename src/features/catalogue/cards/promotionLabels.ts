import type { ProductDiscount } from '@/pricing/products/types';
import type { ProductPromotion, ProductPromotionEntry } from '@/pricing/promotions/types';
import type { Amount } from '@/utils/decimals';
import { getMessageFromTemplate } from '@/utils/texts';

type Promotion = Partial<ProductPromotion> | undefined;

const messageOf = (entry: ProductPromotionEntry | undefined, language: string) =>
  entry?.promo?.message?.[language] || undefined;

export const hasLayeredPromotion = (discount?: ProductDiscount | null) =>
  Boolean(discount?.promotion?.layered?.promo || discount?.promotion?.layeredCombination?.promo);

export const hasOnlineFixedPromotion = (discount?: ProductDiscount | null) =>
  Boolean(discount?.promotion?.fixedDiscount?.fixedPricing?.isOnlineFixedPromo);

/** The text of the promotion tag: that of the first kind which has one in this language. */
export function getDiscountTitle(promotion: Promotion, language: string): string | undefined {
  const percent = promotion?.fixed?.percent ?? 0;
  return (
    messageOf(promotion?.buyXGetY, language) ??
    messageOf(promotion?.buyXGetYFromList, language) ??
    messageOf(promotion?.productCombGetY, language) ??
    messageOf(promotion?.productListDiscount, language) ??
    (percent > 0 ? `-${percent}%` : undefined) ??
    messageOf(promotion?.buyXAmountGetY, language) ??
    messageOf(promotion?.fixedDiscount, language) ??
    messageOf(promotion?.bXgYPoints, language)
  );
}

/** The percentage that the basket has reached, else the highest that it can reach. */
export function getLayeredTitle(promotion: Promotion, language: string, reached: Amount, template?: string) {
  const entry = messageOf(promotion?.layered, language) ? promotion?.layered : promotion?.layeredCombination;
  if (!entry?.layeredPricing) return undefined;
  if (Number(reached)) return `-${reached}%`;
  const highest = entry.layeredPricing.at(-1)?.discountPercent;
  return highest ? getMessageFromTemplate(template, { discount: highest }) : undefined;
}
