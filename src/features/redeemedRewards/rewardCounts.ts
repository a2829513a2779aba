/*
 * Answers three questions about reward products from plain data, without state or hooks. Missing
 * lists count as empty, and types and statuses are compared without regard to case.
 */
import { RewardStatus } from '@/config/codes/rewardTypes';
import { REWARDS_FILTER_TYPE } from '@/config/codes/rewardVocabulary';

const sameText = (text: string | null | undefined, other: string) => text?.toLowerCase() === other.toLowerCase();

/**
 * Points may come as text. Null becomes 0 and undefined NaN, and neither passes the test for more
 * than 0.
 */
interface PricedReward {
  rewardType?: string | null;
  points?: number | string | null;
}

/** Whether the balance reaches for at least one product reward. */
export const isQelProductAvailable = (rewards: readonly PricedReward[] = [], balance = 0): boolean =>
  rewards.some(
    ({ rewardType, points }) =>
      sameText(rewardType, REWARDS_FILTER_TYPE.PRODUCT) && Number(points) > 0 && Number(points) <= balance,
  );

interface CountedReward {
  id: string | number;
  rewardStatus?: string | null;
}

/** How many rewards can still be added: neither expired nor among the lines. */
export function getRewardProductsAvailableCount(
  rewards: readonly CountedReward[] | null = [],
  lines: readonly Pick<CountedReward, 'id'>[] = [],
): number {
  // The set compares ids by type as well, so 1 and '1' are two different rewards.
  const added = new Set(lines.map(({ id }) => id));
  return (rewards ?? []).filter(
    ({ id, rewardStatus }) => !added.has(id) && !sameText(rewardStatus, RewardStatus.Expired),
  ).length;
}

interface BasketLine {
  product?: { isRewardProduct?: boolean | null } | null;
}

/**
 * With the feature off the lines are not looked at.
 */
export const isRewardsProductAdded = (featureOn = false, basketLines: readonly BasketLine[] = []): boolean =>
  featureOn && basketLines.some(({ product }) => product?.isRewardProduct === true);
