import type { RewardCartLine } from '@/features/rewards/types';
import type { CheckoutPoints } from '@/pricing/loyalty/checkout';
import { GetCartRewards, GetCheckoutRewardPoints } from '@/pricing/loyalty/checkout';
import type { PricedCartReward, TopUpSettings } from '@/pricing/loyalty/types';

export interface BagFigures {
  /** Highest tax rate first, each with its price text. */
  cartRewards: PricedCartReward[];
  totalCheckoutPoints: Omit<CheckoutPoints, 'lines'>;
  /** Negative when the bag is dearer than the balance and no money can make up for it. */
  remainingPoints: number;
  /** Some line could not take one more unit. */
  showPointsValidation: boolean;
}

/** What the bag costs and leaves. Without a balance, and where money makes up for points, the warning stays as it was. */
export function bagFigures(
  bag: readonly RewardCartLine[],
  balance: number,
  settings: TopUpSettings,
  wasWarning = false,
): BagFigures {
  const { lines, ...totalCheckoutPoints } = GetCheckoutRewardPoints(GetCartRewards(bag), settings, balance);
  const figures = (remainingPoints: number, showPointsValidation: boolean) => ({
    cartRewards: lines,
    totalCheckoutPoints,
    remainingPoints,
    showPointsValidation,
  });
  if (lines.length === 0) return figures(balance, false);
  if (balance === 0) return figures(0, wasWarning);

  const remaining = balance - totalCheckoutPoints.points;
  const isShort = lines.some(({ points = 0 }) => points > remaining);
  return figures(remaining, isShort && (!settings.enabled || wasWarning));
}
