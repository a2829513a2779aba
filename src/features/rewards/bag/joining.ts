import type { FormattedReward } from '@/features/rewards/types';
import { isBonusReward } from '@/pricing/loyalty/formattedReward';

import type { BagFigures } from './figures';

interface Bag extends Omit<BagFigures, 'totalCheckoutPoints'> {
  cartType: string | null;
  balance: number;
  isTopUpEnabled: boolean;
}

interface Joining {
  /** "held": a bonus reward that the bag has already; "mixed": the bag is for another kind. */
  verdict: 'added' | 'held' | 'mixed' | 'tooDear';
  /** The ways to earn points are shown, also beside a reward that was added. */
  lacksPoints: boolean;
}

/** Whether one unit of a reward may join the bag. */
export function joinBag(reward: Pick<FormattedReward, 'id' | 'points' | 'rewardType'>, bag: Bag): Joining {
  const { points = 0 } = reward;
  const isBonus = isBonusReward(reward);
  if (isBonus && bag.cartRewards.some(({ id }) => id === reward.id)) return { verdict: 'held', lacksPoints: false };

  const lacksPoints = !bag.isTopUpEnabled && (points > bag.balance || points > bag.remainingPoints);
  if (bag.cartType && !isBonus && reward.rewardType !== bag.cartType.toLowerCase())
    return { verdict: 'mixed', lacksPoints };

  const fits =
    points <= bag.remainingPoints || bag.isTopUpEnabled || (bag.cartRewards.length > 0 && !bag.showPointsValidation);
  return { verdict: fits ? 'added' : 'tooDear', lacksPoints };
}
