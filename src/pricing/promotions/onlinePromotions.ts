import type { Id } from '@/pricing/products/types';

import type { PromotionRules } from './types';

/** The store's content about a promotion. */
interface PromotionContent {
  promotionID?: Id | null;
  /** The promotion is an online discount. */
  hideBanner?: boolean | null;
}

interface Markable {
  id: Id;
  isOnlineFixedPromo?: boolean;
}

type Contents = readonly PromotionContent[] | null | undefined;

function onlineRules(contents: Contents, promotionRules: PromotionRules | null | undefined) {
  const online = new Set((contents ?? []).filter(({ hideBanner }) => hideBanner).map(({ promotionID }) => promotionID));
  return (promotionRules?.promotions ?? []).filter(({ id }) => online.has(id));
}

/** Whether the contents make a rule an online discount that is not marked yet. */
export const marksFurtherRule = (contents: Contents, promotionRules: PromotionRules) =>
  onlineRules(contents, promotionRules).some(({ isOnlineFixedPromo }) => !isOnlineFixedPromo);

/** Marks the rules themselves, because every holder of them reads the mark. A mark is never taken away. */
export function setOnlineFixedDiscountConfig<Rules extends PromotionRules | null | undefined>(
  contents: Contents,
  promotionRules: Rules,
): Rules {
  for (const rule of onlineRules(contents, promotionRules)) rule.isOnlineFixedPromo = true;
  return promotionRules;
}

/**
 * The same for promotions that come with their products; it gives a new list of the same records. Of several contents
 * for one promotion the last counts.
 */
export function applyOnlineFixedDiscountOnPromotion<Promotion extends Markable>(
  contents: Contents,
  promotions: readonly Promotion[],
): readonly Promotion[];
export function applyOnlineFixedDiscountOnPromotion<Promotion extends Markable>(
  contents: Contents,
  promotions: readonly Promotion[] | null | undefined,
): readonly Promotion[] | null | undefined;
export function applyOnlineFixedDiscountOnPromotion(
  contents: Contents,
  promotions: readonly Markable[] | null | undefined,
) {
  if (!contents?.length || !promotions?.length) return promotions;
  const isOnline = new Map(contents.map(({ promotionID, hideBanner }) => [promotionID, hideBanner]));
  for (const promotion of promotions) {
    if (isOnline.get(promotion.id)) promotion.isOnlineFixedPromo = true;
  }
  return [...promotions];
}
