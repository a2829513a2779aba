/*
 * Turns the reward cart into flat lines and works out what a checkout takes from the balance and
 * what is left to pay in money. The split by line comes from `GetCheckOutTopUpAmount`; the total
 * in points is worked out here and goes with that money into one display text.
 */
import { RewardsType } from '@/config/codes/rewardTypes';
import type { RewardCartLine } from '@/features/rewards/types';
import { exactSumOf, times } from '@/pricing/amounts';

import { GetCheckOutTopUpAmount, GetPointsWithTopUpDisplay, linePoints } from './topUp';
import type { CartReward, PricedCartReward, TopUpSettings } from './types';

export { FormatPoints as PointFormatter } from '@/pricing/money';

/**
 * The cart line's quantity is spread last, so it wins over one in the item.
 */
export const GetCartRewards = (lines: readonly RewardCartLine[] = []): CartReward[] =>
  lines.map(({ id, item, quantity }) => ({ id, ...item, quantity }));

export const GetTotalRewardPoints = (rewards: readonly CartReward[]) => exactSumOf(rewards, linePoints);

export const GetCashRewardTotal = (rewards: readonly CartReward[]) =>
  exactSumOf(rewards, ({ rewardType, value, quantity }) =>
    rewardType === RewardsType.Cash ? times(value, quantity) : 0,
  );

export interface CheckoutPoints {
  /** What leaves the balance. */
  points: number;
  totalTopUpAmount: number;
  totalAmountDisplay: string;
  /** Highest tax rate first; those of one rate in the bag's order. */
  lines: PricedCartReward[];
}

export function GetCheckoutRewardPoints(
  rewards: readonly CartReward[],
  settings: TopUpSettings = {},
  balance = 0,
): CheckoutPoints {
  // An empty bag shows no text at all, not a price of zero.
  if (rewards.length === 0) return { points: 0, totalTopUpAmount: 0, totalAmountDisplay: '', lines: [] };
  const total = GetTotalRewardPoints(rewards);
  const { lines, totalTopUpAmount } = GetCheckOutTopUpAmount(rewards, balance, settings);
  // With the top-up, no more than the balance is taken: 1300 points against 1000 give 1000.
  // Without it the full total counts, whatever the balance.
  const points = settings.enabled ? Math.min(total, balance) : total;
  const totalAmountDisplay = GetPointsWithTopUpDisplay(points, totalTopUpAmount, settings);
  return { points, totalTopUpAmount, totalAmountDisplay, lines };
}
