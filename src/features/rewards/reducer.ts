import { RESET_DATA, type SharedAction } from '@/state/sharedActionTypes';

import {
  CODE_RESET_ERROR,
  CODE_SENT_ERROR,
  CODE_VERIFY_ERROR,
  CODE_VERIFY_LOCKED,
  CODE_VERIFY_WRONG_CODE,
} from './actionTypes';
import type { RewardCartState, RewardState } from './types';
import type { VerificationCodeAction } from './verificationCodes';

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

export function rewardReducer(state = noRewards, action: VerificationCodeAction | SharedAction): RewardState {
  switch (action.type) {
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
    default:
      return state;
  }
}

const emptyBag: RewardCartState = { rewardsData: [], rewardsCount: 0, formattedRewards: [], rewardCartType: null };

export function rewardCartReducer(state = emptyBag, action: SharedAction): RewardCartState {
  return action.type === RESET_DATA ? { ...state, formattedRewards: [] } : state;
}
