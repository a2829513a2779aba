/*
 * Counts the reward points of a basket, either for a line by itself or for several lines together.
 * Both ways share one calculation of threshold, points and upper limit. For promotions with
 * product lists, a flag on the action sends them to one way or the other, so the same list is not
 * counted twice. The points entry on the basket's lines also decides whether the rules are
 * searched at all.
 */
import { times } from '@/pricing/amounts';
import type { CartItem } from '@/pricing/basket/types';

import { BasketLines, quantityOf } from './basketLines';
import { promotionOf } from './gifts';
import {
  actionOf,
  isProductList,
  isShared,
  listedProducts,
  promotionField,
  rulesOfType,
  timesReached,
} from './promotionFields';
import type {
  CartPromotionPoints,
  LinePromotionPoints,
  ProductPromotion,
  PromotionAction,
  PromotionRule,
} from './types';
import { attributeOfCondition, PromotionType } from './vocabulary';

type Action = PromotionAction | undefined;

/** The promotion counts its products together, not each line by itself. */
const countsListTogether = (action: Action) => promotionField(action, 'multi_list') === true;

/** Points for a quantity, with the promotion's terms; nothing below its threshold. */
function pointsFor(action: Action, quantity: number) {
  const terms = {
    buyQty: promotionField(action, 'buy_qty'),
    rewardPoints: promotionField(action, 'point'),
    pointsMultiplier: promotionField(action, 'maxAllowPoint'),
  };
  // With 10 units needed, 5 points and a multiplier of 3, 45 units make 4 full steps and 20
  // points, which the limit of 3 x 5 cuts to 15. A missing or zero threshold gives no steps and so
  // no points.
  const steps = timesReached(quantity, terms.buyQty);
  if (steps === 0) return undefined;
  const points = steps * Number(terms.rewardPoints ?? 0);
  const most = times(Number(terms.pointsMultiplier ?? 0), Number(terms.rewardPoints ?? 0));
  // A limit of 0, from a missing multiplier for example, means that there is no limit.
  return { points: most > 0 ? Math.min(points, most) : points, terms };
}

/** Points that a line earns by itself. */
export function GetPointsByProduct(
  quantity: number,
  promotions: Partial<ProductPromotion> | null | undefined,
): LinePromotionPoints | null {
  const { promo, promoCondition, promoId } = promotions?.bXgYPoints ?? {};
  // Conditions on a brand or the like, and lists counted together, are left to the count over the
  // whole basket.
  if (!promoCondition?.some(isProductList) || countsListTogether(promo)) return null;
  const earned = pointsFor(promo, quantity);
  return earned ? { freeRewardPoints: earned.points, promoId, ...earned.terms } : null;
}

/** Points that several lines earn together. */
export function GetPointsByCart(
  lines: readonly CartItem[] | BasketLines,
  rules: readonly PromotionRule[] | null | undefined,
): CartPromotionPoints[] {
  const basket = BasketLines.of(lines);
  const withPoints = rulesOfType(rules, PromotionType.BxGyPoints);
  return [...byAttribute(basket, withPoints), ...byProductList(basket, withPoints)];
}

/**
 * Gives a list with one entry or none, so the callers can flatten the results and rules that
 * earned nothing vanish.
 */
function earned(rule: PromotionRule, lines: readonly CartItem[]): CartPromotionPoints[] {
  const result = pointsFor(actionOf(rule), quantityOf(lines));
  if (!result) return [];
  return [
    { productIds: lines.map(({ id }) => id), promoRewardPoints: result.points, promoId: rule.id, ...result.terms },
  ];
}

/** All lines of a brand, a category, a size or the like. */
function byAttribute(basket: BasketLines, rules: readonly PromotionRule[]): CartPromotionPoints[] {
  // A single line with such a promotion is enough to go through all the points rules; without one
  // the search is skipped.
  if (!basket.entries.some(line => promotionOf(line, 'bXgYPoints')?.promoCondition?.some(isShared))) return [];

  return rules.flatMap(rule =>
    (rule.conditions ?? []).flatMap(({ type, id }) => {
      // Each condition is measured by itself. With 10 units needed, 6 of a brand and 6 of a
      // category earn nothing, since the two are not added up. A condition without an attribute,
      // such as a product list, is passed over.
      const attribute = attributeOfCondition.get(type);
      return attribute ? earned(rule, basket.where(attribute, id)) : [];
    }),
  );
}

function byProductList(basket: BasketLines, rules: readonly PromotionRule[]): CartPromotionPoints[] {
  const hasSuchLine = basket.entries.some(line => {
    const promotion = promotionOf(line, 'bXgYPoints');
    return countsListTogether(promotion?.promo) && promotion?.promoCondition?.some(isProductList);
  });
  if (!hasSuchLine) return [];
  // Only the first list of a rule that has products counts. Its lines are added up: 4 of one
  // product and 6 of another meet a threshold of 10 that neither reaches alone.
  return rules
    .filter(rule => countsListTogether(actionOf(rule)))
    .flatMap(rule => earned(rule, basket.withIds(listedProducts(rule))));
}
