import { LOGOUT_USER_SUCCESS, type SharedAction } from '@/state/sharedActionTypes';

import { CLEAR_STORES } from './actionTypes';
import type { StoreState, UserState } from './types';

const signedOut: UserState = {
  loading: false,
  loginstatus: false,
  message: null,
  userData: null,
  recoveryToken: null,
  stateToken: null,
  userDetail: null,
  userMobile: '',
  userRewardPoints: null,
  userRewardPointsCalled: false,
  currentCurrency: '',
  accountApiDataFetchedDate: null,
  newCustomerWelcomeSegmentFlag: false,
  paymentTypes: [],
  userImageUrl: null,
  storeImageUrl: null,
  loginPointsEarned: 0,
  loginPointsEarnedFlag: false,
  isWelcomeDiscountFlowExecuted: false,
  isLoginPopUpExecuted: false,
  storeChangeFromDropdown: false,
  loginType: null,
  forgetEmail: '',
  userRegistrationData: null,
  mobileNumber: null,
  storeDetail: null,
  errorMessageKey: null,
  codeSentMessage: null,
  resendCodeTime: null,
  emailToCallCenter: false,
};

export function userReducer(state = signedOut, action: SharedAction): UserState {
  return action.type === LOGOUT_USER_SUCCESS ? signedOut : state;
}

const noStores: StoreState = { allStores: [], stores: [], currentStore: {}, currentStoreId: null, storeType: 'CEDO' };

export function storeReducer(state = noStores, action: { type: typeof CLEAR_STORES }): StoreState {
  // The id outlives the sign-out: the basket is kept when the next user signs in for the same store.
  return action.type === CLEAR_STORES ? { ...noStores, currentStoreId: state.currentStoreId } : state;
}
