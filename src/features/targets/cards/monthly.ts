/*
 * Works out what a monthly target promises and how far the store has come with it. One function
 * picks the amount and points to name, and the sentence is built from that pair. The icon has its
 * own rule: it measures the spend against the top tier or the plain target, and against the
 * prerequisite if there is one.
 */
import { pointDisplayTypes, type TargetTier, targetTypes } from '@/config/codes/targetTypes';
import { getTargetAndPoints, getTotalPoints, getTotalTarget } from '@/pricing/targets/tiers';
import type { TargetModel } from '@/pricing/targets/types';
import { escapeMarkup, getMessageFromTemplate, textIn } from '@/utils/texts';

import { getPrerequisiteTargets } from './progress';
import { declined, type Wording } from './wording';

export const isMonthlyLayered = (target: TargetModel) => target.targetType === targetTypes.monthlyTargetLayered;

/** The amount and the points that badge and sentence name. */
export function monthlyDeal(target: TargetModel): TargetTier {
  // A plain target carries both fields of a tier itself, so it can be returned as it is.
  if (!isMonthlyLayered(target)) return target;
  const { tierTable, pointDisplay } = target;
  // Tiers of 100 for 10 points and 200 for 20 give 300 for 30 when points are individual,
  // otherwise 200 for 20. The helper's 0 for no tiers is falsy and falls through to the target's
  // own amounts.
  return pointDisplay === pointDisplayTypes.individual
    ? { dollarTarget: getTotalTarget(tierTable), pointsToAward: getTotalPoints(tierTable) }
    : getTargetAndPoints(tierTable) || target;
}

/** As markup. */
export function getMonthlyTargetTemplate(target: TargetModel, wording: Wording): string {
  const { texts, language, money } = wording;
  const { dollarTarget, pointsToAward } = monthlyDeal(target);
  const points = wording.points(pointsToAward);
  const prerequisite = getPrerequisiteTargets(target.prerequisiteTargets);
  // The result is read as markup, so the category is escaped after it is put in lower case.
  const sentence = target.isMonthlyPrerequisiteTarget
    ? getMessageFromTemplate(texts.monthly_prerequisite_target_content, {
        amount1: money(dollarTarget),
        amount2: money(prerequisite.dollarTarget),
        category: escapeMarkup(textIn(prerequisite.category, language).toLowerCase()),
        points,
      })
    : getMessageFromTemplate(texts.monthly_target_content, { dollarTarget: money(dollarTarget), points });
  return declined(sentence, pointsToAward, wording);
}

export function stateIconOf(target: TargetModel): 'completed' | 'locked' | 'unlocked' {
  // Other targets pass null and get a prerequisite of 0 with a spend of 0, which counts as met in
  // the comparison below.
  const prerequisite = getPrerequisiteTargets(target.isMonthlyPrerequisiteTarget ? target.prerequisiteTargets : null);
  const goal = isMonthlyLayered(target) ? getTargetAndPoints(target.tierTable) : target;
  // A goal of 0 would be reached by any spend, so it must be above 0 to count.
  const isReached = goal !== 0 && goal.dollarTarget > 0 && target.dollarSpend >= goal.dollarTarget;
  if (isReached && prerequisite.dollarSpend >= prerequisite.dollarTarget) return 'completed';
  // Spend on either the target or its prerequisite is enough to unlock.
  return target.dollarSpend || prerequisite.dollarSpend ? 'unlocked' : 'locked';
}
