import type { GiftProduct, Id } from '@/pricing/products/types';
import { hasDateBetween } from '@/utils/dates';

import { actionOf, promotionField } from './promotionFields';
import { readingOf } from './readings';
import type { PromotionGift, PromotionRule } from './types';

/** The gift of a promotion, or the gifts to choose from. */
export function getGiftProduct(rule: PromotionRule): Id | readonly Id[] | null | undefined {
  const action = actionOf(rule);
  const { gift } = readingOf(action?.type);
  return gift && promotionField(action, gift);
}

/**
 * What a promotion gives now: its gift, its gifts to choose from, or true where it needs none. Nothing while it does
 * not run, and nothing without a gift in stock.
 */
export function ValidatePromotion(
  rule: PromotionRule,
  findInStock: (id: Id) => GiftProduct | undefined,
  now = Date.now(),
): PromotionGift | null {
  if (!hasDateBetween(rule.startDate, rule.endDate, now)) return null;
  if (!readingOf(actionOf(rule)?.type).gift) return true;

  const gift = getGiftProduct(rule);
  if (typeof gift !== 'object') return (gift !== undefined && findInStock(gift)) || null;
  const gifts = (gift ?? []).flatMap(id => findInStock(id) ?? []);
  return gifts.length > 0 ? gifts : null;
}
