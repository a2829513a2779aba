/*
 * Builds the actions that change one line of the reward bag, empty it, or store formatted rewards.
 * RewardCartAction is derived from the creators' return types, so a changed payload reaches the
 * union by itself.
 */
import type { FormattedReward } from '@/features/rewards/types';

import { EMPTY_CART, REWARDS_FORMATTED_SUCCESS, UPDATE_CART_SUCCESS } from './actionTypes';
import type { LineChange } from './lines';

export const updateCartAction = (payload: LineChange) => ({ type: UPDATE_CART_SUCCESS, payload });

export const emptyCartAction = () => ({ type: EMPTY_CART });

export const updateFormattedRewardsAction = (payload: {
  formattedRewards: FormattedReward[];
  isBonusUnknown?: boolean;
}) => ({ type: REWARDS_FORMATTED_SUCCESS, payload });

export type RewardCartAction = ReturnType<
  typeof updateCartAction | typeof emptyCartAction | typeof updateFormattedRewardsAction
>;
