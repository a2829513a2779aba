import type { RewardState } from '@/features/rewards/types';
import { dividedBy } from '@/pricing/amounts';

type RedemptionLimit = Pick<
  RewardState,
  'maxRedeemableRewardPercent' | 'maxRedeemableCurrency' | 'pointsPerCurrencyUnit'
>;

interface BlockFactorCheck {
  isAllowed: boolean;
  /** How far the rewards' worth lies above the limit, with two decimals; null while nobody says what a point is worth. */
  amount: string | null;
  percent: number | string;
}

/** Holds the points of one checkout against the most that a store may redeem; null where there is no limit. */
export function checkBlockFactor(points: number, limit: RedemptionLimit): BlockFactorCheck | null {
  const { maxRedeemableRewardPercent: percent, maxRedeemableCurrency, pointsPerCurrencyUnit } = limit;
  if (!percent || !(Number(percent) > 0)) return null;
  if (!Number(pointsPerCurrencyUnit)) return { isAllowed: points <= 0, amount: null, percent };
  const excess = dividedBy(points, pointsPerCurrencyUnit) - (maxRedeemableCurrency ?? 0);
  return { isAllowed: excess <= 0, amount: excess.toFixed(2), percent };
}
