/*
 * Turns a target model into the texts and product lists that campaign cards need. The functions
 * keep no state: the texts, language and formatters for money and points arrive in a Wording, so
 * the caller settles language and currency once. Tier sums and prerequisite defaults come from
 * shared helpers, and this code chooses between them and fills the templates.
 */
import { pointDisplayTypes } from '@/config/codes/targetTypes';
import type { Id, OrderProduct } from '@/pricing/products/types';
import { getLockMessageTemplate } from '@/pricing/targets/messages';
import { getTargetAndPoints, getTotalPoints } from '@/pricing/targets/tiers';
import type { TargetLevel, TargetModel } from '@/pricing/targets/types';
import { getMessageFromTemplate, textIn } from '@/utils/texts';

import { getPrerequisiteTargets } from './progress';
import { declined, type Wording } from './wording';

/**
 * Prerequisite products count only while the target is flagged as a prerequisite one. They follow
 * the target's own products, and an id in both lists appears twice.
 */
export const productIdsOf = ({ products, isPrerequisiteTarget, prerequisiteTargets }: TargetModel): Id[] => [
  ...(products ?? []),
  ...((isPrerequisiteTarget && prerequisiteTargets?.product) || []),
];

/** In the catalogue's order. */
export function getProductByIds(catalogue: readonly OrderProduct[], ids?: readonly Id[]): OrderProduct[] {
  // With no ids the set is empty and so is the result. Unknown ids drop out, and repeated ids
  // still give a product once.
  const wanted = new Set(ids);
  return catalogue.filter(({ id }) => wanted.has(id));
}

export function campaignSentence(target: TargetModel, { texts, language, money, points }: Wording): string {
  // Missing prerequisite amounts read as 0 and a missing category as no texts, so the template
  // gets a value for each field.
  const prerequisite = getPrerequisiteTargets(target.prerequisiteTargets);
  return target.isPrerequisiteTarget
    ? getMessageFromTemplate(texts.Prerequisite_Product_Target_Subtitle, {
        category: textIn(prerequisite.category, language),
        amount1: money(target.dollarTarget),
        amount2: money(prerequisite.dollarTarget),
      })
    : getMessageFromTemplate(texts.Product_Target_Subtitle, {
        category: textIn(target.category, language),
        points: points(target.pointsToAward),
        dollarTarget: money(target.dollarTarget),
      });
}

/**
 * The number goes in twice: formatted inside the text, and raw so that Polish can choose the word
 * form.
 */
export function campaignTag({ pointsToAward }: TargetModel, wording: Wording): string {
  const word = wording.texts.JoinCampaign_single_category_campaign_points_earned;
  return declined(`${wording.points(pointsToAward)} ${word}`, pointsToAward, wording);
}

export function layeredTag({ tierTable, pointDisplay }: TargetModel, { texts, points }: Wording): string {
  const best = getTargetAndPoints(tierTable);
  // With no tier to offer the helper gives 0 instead of a tier, which has to be ruled out before
  // its points are read.
  const bestPoints = best === 0 ? 0 : best.pointsToAward;
  // Individual points add up over the tiers, otherwise the best tier counts alone: tiers of 10 and
  // 20 points give 30 or 20.
  const most = pointDisplay === pointDisplayTypes.individual ? getTotalPoints(tierTable) : bestPoints;
  return `${points(most)} ${texts.JoinCampaign_points}`;
}

export function layeredSubtitle(levelCount: number, { texts }: Wording): string {
  // The frame leaves out an empty subtitle, so a campaign without levels gets no blank row.
  if (levelCount === 0) return '';
  return levelCount === 1
    ? texts.Layered_Product_Target_Subtitle
    : getMessageFromTemplate(texts.Layered_Product_Target_Multiple_Level_Subtitle, { levelCount });
}

export const lockMessage = (level: TargetLevel | undefined, { texts, money, points }: Wording) =>
  level
    ? getLockMessageTemplate(
        texts.JoinCampaign_lock_message_template,
        level.level,
        points(level.totalPointCanBeEarned),
        money(level.maxDollarTarget),
      )
    : '';
