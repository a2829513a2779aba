import { RESET_DATA, type SharedAction } from '@/state/sharedActionTypes';

import type { RewardCartState, RewardState } from './types';

const noRewards: RewardState = {
  loading: false,
  rewards: null,
  transferPoints: null,
  wrongCode: false,
  codeSentMessage: '',
  codeVerifyMessage: '',
  showLockedErrorModal: false,
  pointsBreakdown: [],
  pointsBreakdownCount: 0,
  pointsBreakdownCountWeb: 0,
  totalPointsBreakDown: 0,
  rewardTypeCount: 0,
  pointsPerCurrencyUnit: null,
  rewardTypes: [],
  loyaltyRewards: [],
  bonusRewards: {},
};

export const rewardReducer = (state = noRewards, _action: SharedAction): RewardState => state;

const emptyBag: RewardCartState = { rewardsData: [], rewardsCount: 0, formattedRewards: [], rewardCartType: null };

export function rewardCartReducer(state = emptyBag, action: SharedAction): RewardCartState {
  return action.type === RESET_DATA ? { ...state, formattedRewards: [] } : state;
}
