import type { RewardCartState } from '@/features/rewards/types';
import { isBonusReward } from '@/pricing/loyalty/formattedReward';
import type { RootState } from '@/state/types';

/** The kind of reward that the bag is for, in lower case. Bonus rewards go with every kind, so alone they give none. */
export function selectRewardCartType({ rewardCart }: { rewardCart: RewardCartState }): string | null {
  const hasKind = rewardCart.rewardsData.some(({ item }) => !isBonusReward(item));
  return hasKind ? (rewardCart.rewardCartType ?? null) : null;
}

/** The points that the bag can be paid with: whole ones. */
export const selectBalance = (state: RootState) => Math.floor(state.user.userRewardPoints ?? 0);
