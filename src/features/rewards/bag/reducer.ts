/*
 * Holds the reward bag and works out its next state, leaving the work on the lines to the helpers
 * in lines.ts. A change by the user raises the counter of changes, while a refresh from the
 * catalogue may drop lines and leaves the counter alone.
 */
import { REWARDS_ERROR } from '@/features/rewards/actionTypes';
import type { RewardCatalogueAction } from '@/features/rewards/catalogue';
import type { RewardCartState } from '@/features/rewards/types';
import { isBonusReward } from '@/pricing/loyalty/formattedReward';
import { RESET_DATA, type SharedAction } from '@/state/sharedActionTypes';

import type { RewardCartAction } from './actions';
import { EMPTY_CART, REWARDS_FORMATTED_SUCCESS, UPDATE_CART_SUCCESS } from './actionTypes';
import { handleCart, handleInStockRewards, isHeldAlready } from './lines';

const emptyBag: RewardCartState = {
  rewardsData: [],
  rewardsCount: 0,
  formattedRewards: [],
  rewardCartType: null,
  changes: 0,
};

/** The bag outlives a sign-out and a change of store. */
export function rewardCartReducer(
  state = emptyBag,
  action: RewardCartAction | RewardCatalogueAction | SharedAction,
): RewardCartState {
  switch (action.type) {
    case UPDATE_CART_SUCCESS: {
      // Returning the same object keeps the counter still when a quantity is set to what it was.
      if (isHeldAlready(state.rewardsData, action.payload)) return state;
      const bag = handleCart(state.rewardsData, action.payload);
      const last = bag.rewardsData.at(-1)?.item;
      // A bonus reward on the last line tells nothing of the kind, so the earlier one stays: cash
      // and then a bonus reward is still "cash".
      const rewardCartType = isBonusReward(last) ? state.rewardCartType : last?.rewardType;
      return { ...state, ...bag, rewardCartType, changes: state.changes + 1 };
    }
    case EMPTY_CART:
      // The counter goes on from its old value, so a bag that was emptied and filled again can't
      // pass for the old one.
      return { ...emptyBag, formattedRewards: state.formattedRewards, changes: state.changes + 1 };
    case REWARDS_FORMATTED_SUCCESS: {
      const { formattedRewards, isBonusUnknown } = action.payload;
      const bag = handleInStockRewards(state.rewardsData, formattedRewards, isBonusUnknown);
      return { ...state, ...bag, formattedRewards };
    }
    case RESET_DATA:
    case REWARDS_ERROR:
      return { ...state, formattedRewards: [] };
    default:
      return state;
  }
}
