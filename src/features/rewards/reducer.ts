/*
 * Keeps the state of the rewards area: catalogue, loyalty offers, bonus rewards, points history,
 * transfer result and code checks. The thunks beside it dispatch the actions, and each case copies
 * the state and replaces just the fields its action concerns. The whole catalogue and a filtered
 * one are held side by side, so leaving the filter needs no new load while the whole is there.
 * Mobile and web history share one list of rows but have separate counts.
 */
import { withPage } from '@/state/calls/pagedList';
import { type SharedAction, STORE_REPLACED } from '@/state/sharedActionTypes';

import {
  CODE_RESET_ERROR,
  CODE_SENT_ERROR,
  CODE_VERIFY_ERROR,
  CODE_VERIFY_LOCKED,
  CODE_VERIFY_WRONG_CODE,
  INITIAL_POINTS_BREAKDOWN_SUCCESS,
  INITIAL_POINTS_BREAKDOWN_SUCCESS_WEB,
  LOYALTY_REWARDS_ERROR,
  LOYALTY_REWARDS_SUCCESS,
  POINTS_BREAKDOWN_COUNT_RESET,
  POINTS_BREAKDOWN_ERROR,
  POINTS_BREAKDOWN_RESET,
  POINTS_BREAKDOWN_SORT,
  POINTS_BREAKDOWN_SUCCESS,
  POINTS_BREAKDOWN_SUCCESS_WEB,
  REWARDS_BONUS_DATA_RESET,
  REWARDS_BONUS_DATA_SUCCESS,
  REWARDS_ERROR,
  REWARDS_FILTER_LEFT,
  REWARDS_SUCCESS,
  TRANSFER_POINT_ERROR,
  TRANSFER_POINT_SUCCESS,
  UPDATE_LOYALTY_COUPON_SUCCESS,
} from './actionTypes';
import type { RewardCatalogueAction } from './catalogue';
import type { LoyaltyOfferAction } from './loyaltyOffers';
import type { PointsHistoryAction } from './pointsHistory';
import type { PointsTransferAction } from './pointsTransfer';
import type { PointsBreakdownEntry, RewardState } from './types';
import type { VerificationCodeAction } from './verificationCodes';

export { rewardCartReducer } from './bag/reducer';

/**
 * Besides being the start state, it serves as the empty list that a first history page is added
 * to, so its rows must stay empty and its offset 0.
 */
const noRewards: RewardState = {
  loading: false,
  rewards: null,
  isCatalogueLoaded: false,
  transferPoints: null,
  wrongCode: false,
  codeSentMessage: '',
  codeVerifyMessage: '',
  showLockedErrorModal: false,
  pointsBreakdown: [],
  pointsBreakdownOffset: 0,
  pointsBreakdownCount: 0,
  pointsBreakdownCountWeb: 0,
  totalPointsBreakDown: 0,
  rewardTypeCount: 0,
  pointsPerCurrencyUnit: null,
  rewardTypes: [],
  loyaltyRewards: [],
  bonusRewards: {},
};

/**
 * The offset grows by the rows received, not by the length of the merged list, so it follows the
 * pages as the server counts them.
 */
const withEntries = (
  { pointsBreakdown, pointsBreakdownOffset }: RewardState,
  page: readonly PointsBreakdownEntry[],
): Pick<RewardState, 'pointsBreakdown' | 'pointsBreakdownOffset'> => ({
  pointsBreakdown: withPage(pointsBreakdown, page),
  pointsBreakdownOffset: pointsBreakdownOffset + page.length,
});

type RewardAction =
  RewardCatalogueAction | LoyaltyOfferAction | PointsHistoryAction | PointsTransferAction | VerificationCodeAction;

export function rewardReducer(state = noRewards, action: RewardAction | SharedAction): RewardState {
  switch (action.type) {
    case REWARDS_SUCCESS: {
      const { rewardsData, filter, ...settings } = action.payload;
      // Whatever else the payload carries lands in the state under its own key. The flag is
      // already true in this copy, so the check for an earlier whole catalogue has to read
      // `state`.
      const answered = { ...state, ...settings, isCatalogueLoaded: true };
      if (!filter) return { ...answered, rewards: rewardsData, filtered: undefined };
      // Where the whole has failed it is asked for again once the filter is left.
      const rewards = state.isCatalogueLoaded ? state.rewards : null;
      // With 40 rewards loaded and 5 found, `rewards` keeps the 40 and `filtered` holds the 5 with
      // their request. After a store change the flag is false, so the old store's rewards are not
      // kept as the whole.
      return { ...answered, rewards, filtered: { request: filter, rewards: rewardsData } };
    }
    case REWARDS_FILTER_LEFT:
      // The same object goes back when no filter was set, so nothing that compares by reference
      // sees a change.
      return state.filtered ? { ...state, filtered: undefined } : state;
    // The empty list, unlike null, says that a load was tried. Limits and conversion value go as
    // well, so none of them outlives the catalogue it came with.
    case REWARDS_ERROR:
      return {
        ...state,
        rewards: [],
        isCatalogueLoaded: false,
        filtered: undefined,
        rewardTypeCount: 0,
        pointsPerCurrencyUnit: null,
        maxRedeemableCurrency: 0,
        maxRedeemableRewardPercent: 0,
      };
    case REWARDS_BONUS_DATA_SUCCESS:
      return { ...state, bonusRewards: action.payload.bonusRewards };
    case REWARDS_BONUS_DATA_RESET:
      return { ...state, bonusRewards: noRewards.bonusRewards };
    // A filled catalogue stays in place but no longer counts as loaded; an empty one becomes null,
    // as before the first load.
    case STORE_REPLACED:
      // That the last store had none, or could not load them, says nothing about the next.
      return {
        ...state,
        isCatalogueLoaded: false,
        rewards: state.rewards?.length ? state.rewards : null,
        filtered: undefined,
        loyaltyRewards: [],
        bonusRewards: noRewards.bonusRewards,
      };

    case LOYALTY_REWARDS_SUCCESS:
      return { ...state, loyaltyRewards: action.payload };
    case LOYALTY_REWARDS_ERROR:
      return { ...state, loyaltyRewards: [] };
    case UPDATE_LOYALTY_COUPON_SUCCESS: {
      const { loyaltyId, voucherCode } = action.payload;
      // Finds the first offer with that id, and the comparison below is by reference, so a second
      // offer with the same id stays untouched. With an unknown id no offer changes.
      const redeemed = state.loyaltyRewards.find(({ id }) => id === loyaltyId);
      const loyaltyRewards = state.loyaltyRewards.map(offer =>
        offer === redeemed ? { ...offer, loyaltyCoupon: voucherCode } : offer,
      );
      return { ...state, loyaltyRewards };
    }

    case TRANSFER_POINT_SUCCESS:
      return { ...state, transferPoints: action.payload };
    case TRANSFER_POINT_ERROR:
      return { ...state, transferPoints: null };

    case INITIAL_POINTS_BREAKDOWN_SUCCESS:
    case POINTS_BREAKDOWN_SUCCESS: {
      const { data, totalCount = 0 } = action.payload;
      // A further page is added to the rows held, a first one to none. With 20 rows and offset 20,
      // a further page of 10 gives offset 30, while a first page of 10 replaces the rows and gives
      // offset 10.
      const earlier = action.type === POINTS_BREAKDOWN_SUCCESS ? state : noRewards;
      return { ...state, ...withEntries(earlier, data), pointsBreakdownCount: totalCount };
    }
    case INITIAL_POINTS_BREAKDOWN_SUCCESS_WEB:
    case POINTS_BREAKDOWN_SUCCESS_WEB: {
      const { data, totalCount = 0, totalItems = 0 } = action.payload;
      // Rows and offset work as for mobile, but the totals go to the web fields and the mobile
      // count stays. A total missing from the answer becomes 0.
      const earlier = action.type === POINTS_BREAKDOWN_SUCCESS_WEB ? state : noRewards;
      return {
        ...state,
        ...withEntries(earlier, data),
        pointsBreakdownCountWeb: totalCount,
        totalPointsBreakDown: totalItems,
      };
    }
    // The offset and the web totals keep their values; the next first page counts the offset from
    // 0 again.
    case POINTS_BREAKDOWN_RESET:
      return { ...state, pointsBreakdown: [], pointsBreakdownCount: 0 };
    case POINTS_BREAKDOWN_COUNT_RESET:
      return { ...state, pointsBreakdownCount: 0 };
    // The payload takes the place of all rows, so it must hold the complete list in its new order.
    // Count and offset are left alone.
    case POINTS_BREAKDOWN_SORT:
      return { ...state, pointsBreakdown: action.payload };
    // Both platforms' totals go to 0, since they share the rows that are dropped here.
    case POINTS_BREAKDOWN_ERROR:
      return {
        ...state,
        pointsBreakdown: [],
        pointsBreakdownCount: 0,
        pointsBreakdownCountWeb: 0,
        totalPointsBreakDown: 0,
      };

    case CODE_SENT_ERROR:
      return { ...state, codeSentMessage: action.payload };
    case CODE_VERIFY_WRONG_CODE:
      return { ...state, wrongCode: true };
    case CODE_VERIFY_LOCKED:
      return { ...state, showLockedErrorModal: true };
    case CODE_VERIFY_ERROR:
      return { ...state, codeVerifyMessage: action.payload };
    case CODE_RESET_ERROR:
      return { ...state, wrongCode: false, showLockedErrorModal: false };
    // Actions of other reducers end here and must get the same object back.
    default:
      return state;
  }
}
