import { dividedBy } from '@/pricing/amounts';
import type { Id } from '@/pricing/products/types';
import type { Amount } from '@/utils/decimals';
import { onceForEach } from '@/utils/onceForEach';

import { placeOf } from './readings';
import type { LayeredField, PromotionAction, PromotionCondition, PromotionField, PromotionRule } from './types';
import { PromoConditionType } from './vocabulary';

type Action = PromotionAction | null | undefined;

/** A value of a promotion that is not layered: it stands at a fixed place of a list, which differs by type. */
export function promotionField<Name extends keyof PromotionField>(action: Action, name: Name): PromotionField[Name] {
  const place = placeOf(action?.type, name);
  return place === undefined ? undefined : action?.fields?.[place]?.[name];
}

/** A value of a layered promotion: the first field that sets it counts, wherever it stands. */
export function layeredField(action: Action, name: keyof LayeredField): Amount {
  return action?.fields?.find(field => field?.[name] && Number(field[name]) !== 0)?.[name];
}

export const actionOf = (rule: PromotionRule): PromotionAction | undefined => rule.actions?.[0];

export const isOfType = (type: string) => (rule: PromotionRule) => actionOf(rule)?.type === type;

const knownTypes = onceForEach((_rules: readonly PromotionRule[]) => new Map<string, readonly PromotionRule[]>());

/** Sorted out once for a store's rules: every change of its basket asks again. */
export function rulesOfType(
  rules: readonly PromotionRule[] | null | undefined,
  type: string,
): readonly PromotionRule[] {
  if (!rules) return [];
  const known = knownTypes(rules);
  const found = known.get(type) ?? rules.filter(isOfType(type));
  known.set(type, found);
  return found;
}

export const conditionsOf = (rule: PromotionRule, type: string) =>
  (rule.conditions ?? []).filter(condition => condition.type === type);

export const isProductList = ({ type }: PromotionCondition) => type === PromoConditionType.Product;

/** A condition on a brand, a category or the like, whose products are counted together. */
export const isShared = ({ type }: PromotionCondition) =>
  type !== PromoConditionType.Product && type !== PromoConditionType.DateRange;

/** The ids of a promotion's first list of products. */
export const listedProducts = (rule: PromotionRule): readonly Id[] =>
  rule.conditions?.find(condition => isProductList(condition) && condition.products?.length)?.products ?? [];

/** How often a promotion is earned: once for each full threshold, never without one. */
export function timesReached(measure: Amount, threshold: Amount): number {
  const needed = Number(threshold ?? 0);
  const reached = Number(measure);
  if (!(needed > 0 && reached >= needed)) return 0;
  // Whole numbers need no decimal division, which is slow.
  const areWhole = Number.isSafeInteger(reached) && Number.isSafeInteger(needed);
  return Math.floor(areWhole ? reached / needed : dividedBy(measure, needed));
}
