/*
 * Holds the session's two slices of state: the user with the account, points and recovery data,
 * and the stores the user works for. Both reducers receive the same actions, so one report of
 * points updates `userRewardPoints` in the first and the store's records in the second, and the
 * two must round alike through `wholePoints`. Account answers pass through field builders that
 * extend one another, and changes to store records through `withStores`. Two counters, `signIn`
 * and `changes`, go up when the user or the store changes and are carried across a reset.
 */
import {
  CHANGE_CURRENT_STORE,
  LOGIN_USER_SUCCESS,
  LOGOUT_USER_SUCCESS,
  type SharedAction,
} from '@/state/sharedActionTypes';

import type { AccountAction } from './account/account';
import type { PictureAction } from './account/pictures';
import type { PopupAction } from './account/popups';
import {
  CLEAR_STORES,
  EMAIL_TO_CALL_CENTER_ERROR,
  EMAIL_TO_CALL_CENTER_SUCCESS,
  FETCH_STORE_ERROR,
  FETCH_STORE_SUCCESS,
  GET_ACCOUNT_ERROR,
  GET_ACCOUNT_SUCCESS,
  GET_REWARD_POINT_ERROR,
  GET_REWARD_POINT_SUCCESS,
  GET_STORE_DATA_ERROR,
  GET_STORE_DATA_SUCCESS,
  IS_LOGIN_POPUP_FLOW_EXECUTED,
  IS_STORE_CHANGED_FROM_DROPDOWN,
  IS_WELCOME_DISCOUNT_FLOW_EXECUTED,
  LOGIN_POINTS_EARNED_USER,
  LOGIN_POINTS_EARNED_USER_RESET,
  LOGIN_TYPE,
  LOGIN_USER_ERROR,
  RESEND_OTP_ERROR,
  RESET_PASSWORD_ERROR,
  RESET_PASSWORD_SUCCESS,
  SET_FORGET_EMAIL,
  STORE_IMAGEUPLOAD_ERROR,
  STORE_IMAGEUPLOAD_SUCCESS,
  UPDATE_ACCOUNT_SUCCESS,
  UPDATE_ALL_STORE_POINT,
  UPDATE_ALL_STORES_DATA,
  UPDATE_ALTERNATE_NUMBER_SUCCESS,
  UPDATE_CURRENT_STORE,
  UPDATE_LAST_ORDER_PAYMENT_METHOD,
  UPDATE_NOTIFICATION_SETTING_SUCCESS,
  UPDATE_RESEND_CODE_TIMER,
  UPDATE_REWARD_SUCCESS,
  UPDATE_TERMS_AND_CONDITION_SUCCESS,
  USER_IMAGEUPLOAD_ERROR,
  USER_IMAGEUPLOAD_SUCCESS,
  VALIDATE_MOBILE_SUCCESS,
  VALIDATE_PROFILE_ERROR,
  VALIDATE_PROFILE_SUCCESS,
  VALIDATE_USER_PROFILE_ERROR,
  VALIDATE_USER_PROFILE_SUCCESS,
  VERIFY_CODE_SUCCESS,
  VERIFY_MIGRATION_STATUS_ERROR,
  VERIFY_MIGRATION_STATUS_SUCCESS,
  VERIFY_RECOVERY_ERROR,
  VERIFY_RECOVERY_SUCCESS,
  WATCHED_SUCCESS,
} from './actionTypes';
import type { SignInAction } from './signIn/signIn';
import type { Points, PointsAction } from './stores/points';
import { GetDefaultStore } from './stores/storeList';
import type { FetchedStores } from './stores/storeRefresh';
import type { StoresAction } from './stores/stores';
import type { AccountRecord, Store, StoreChange, StoreState, UserState } from './types';
import type { RecoveryAction } from './verification/recovery';
import type { RegistrationAction } from './verification/registration';

/**
 * Both the initial state and what a sign-out returns to. Fields that are set later without being
 * listed here, such as `migrationStatus`, disappear at sign-out, because the state is replaced and
 * not merged.
 */
const signedOut: UserState = {
  loading: false,
  loginstatus: false,
  signIn: 0,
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

/** Points are floored, never rounded: a store must not see a point that it cannot spend. */
const wholePoints = (points: Points) => Math.floor(Number(points)) || 0;

/**
 * The smallest of three sets, each built on the one before. An action picks the set that matches
 * how much of the state its answer may overwrite.
 */
const accountFields = (account: AccountRecord) => ({
  userDetail: account,
  userMobile: account.customers.phone ?? '',
});

/**
 * A currency or picture that is absent from the answer is cleared, so no earlier value stays
 * behind.
 */
const settingsFields = (account: AccountRecord) => ({
  ...accountFields(account),
  currentCurrency: account.currency ?? '',
  userImageUrl: account.customers.profileImgUrl ?? null,
});

/**
 * Used for a full load only, because it also resets the points from the default store's record.
 * Without such a store the points become 0 and the welcome fields `undefined`. A payment type of
 * `Cash,Credit` becomes two entries, and an empty one an empty list.
 */
function loadedFields(account: AccountRecord) {
  const store = GetDefaultStore(account.customers.contact);
  const paymentTypes = account.metadata?.paymentType;
  return {
    ...settingsFields(account),
    userRewardPoints: wholePoints(store?.points),
    welcomePointsEarned: store?.welcomePointsEarned && Math.floor(store.welcomePointsEarned),
    newCustomerWelcomeSegmentFlag: store?.newCustomerWelcomeSegmentFlag,
    paymentTypes: paymentTypes ? paymentTypes.split(',') : [],
    accountApiDataFetchedDate: new Date().toISOString(),
  };
}

type UserAction =
  | SignInAction
  | AccountAction
  | PictureAction
  | PointsAction
  | PopupAction
  | RecoveryAction
  | RegistrationAction
  | SharedAction;

/**
 * Each case copies the state and replaces only its own fields; an action without a case gets the
 * same object back, so nothing that depends on it has to update.
 */
export function userReducer(state = signedOut, action: UserAction): UserState {
  switch (action.type) {
    // `signIn` tells one sign-in from the next. A renewal only replaces the user data, so 1 stays
    // 1, while a new sign-in makes it 2.
    case LOGIN_USER_SUCCESS:
      return {
        ...state,
        loginstatus: true,
        signIn: action.isRenewal ? state.signIn : state.signIn + 1,
        userData: action.payload,
        message: null,
      };
    // Counts only when it ends a session that was open. A failed attempt by someone who is signed
    // out leaves the number alone.
    case LOGIN_USER_ERROR:
      return {
        ...state,
        loginstatus: false,
        signIn: state.loginstatus ? state.signIn + 1 : state.signIn,
        message: action.payload,
        userData: null,
        userDetail: null,
        userMobile: '',
      };
    // The counter has to survive the reset: starting at 0 again would give the next sign-in a
    // number that an earlier one already had. From 1, a sign-out gives 2 and the next sign-in 3.
    case LOGOUT_USER_SUCCESS:
      return { ...signedOut, signIn: state.signIn + 1 };
    case LOGIN_TYPE:
      return { ...state, loginType: action.payload.loginType ?? null };

    case GET_ACCOUNT_SUCCESS:
      return { ...state, ...loadedFields(action.payload) };
    // The loaded account stays, but without a fetch date, and the points fall to 0.
    case GET_ACCOUNT_ERROR:
      return { ...state, userRewardPoints: 0, accountApiDataFetchedDate: null };
    case UPDATE_ACCOUNT_SUCCESS:
      return { ...state, ...accountFields(action.payload) };
    // These answers carry the whole account, yet the points and payment types are left as they
    // are.
    case UPDATE_ALTERNATE_NUMBER_SUCCESS:
    case UPDATE_NOTIFICATION_SETTING_SUCCESS:
    case UPDATE_TERMS_AND_CONDITION_SUCCESS:
      return { ...state, ...settingsFields(action.payload) };
    case USER_IMAGEUPLOAD_SUCCESS:
      return { ...state, userImageUrl: action.payload.imageURL };
    case USER_IMAGEUPLOAD_ERROR:
      return { ...state, userImageUrl: null };
    case STORE_IMAGEUPLOAD_SUCCESS:
      return { ...state, storeImageUrl: action.payload.imageURL };
    case STORE_IMAGEUPLOAD_ERROR:
      return { ...state, storeImageUrl: null };

    case GET_REWARD_POINT_SUCCESS:
      return { ...state, userRewardPoints: wholePoints(action.payload.points), userRewardPointsCalled: true };
    // The number itself stays in place; only the flag tells that it has not been loaded for the
    // present store.
    case GET_REWARD_POINT_ERROR:
    case CHANGE_CURRENT_STORE:
      return { ...state, userRewardPointsCalled: false };
    case UPDATE_REWARD_SUCCESS:
      return { ...state, userRewardPoints: wholePoints(action.payload) };
    case WATCHED_SUCCESS:
      return { ...state, userRewardPoints: wholePoints(action.payload.point) };
    case LOGIN_POINTS_EARNED_USER:
      return {
        ...state,
        loginPointsEarned: action.payload.loginPointsEarned ?? 0,
        loginPointsEarnedFlag: action.payload.loginPointsEarnedFlag ?? false,
        // A refusal names no balance.
        userRewardPoints:
          action.payload.rewardPoints == null ? state.userRewardPoints : wholePoints(action.payload.rewardPoints),
      };

    case LOGIN_POINTS_EARNED_USER_RESET:
      return { ...state, loginPointsEarned: 0, loginPointsEarnedFlag: false };
    case IS_WELCOME_DISCOUNT_FLOW_EXECUTED:
      return { ...state, isWelcomeDiscountFlowExecuted: action.payload };
    case IS_LOGIN_POPUP_FLOW_EXECUTED:
      return { ...state, isLoginPopUpExecuted: action.payload };
    case IS_STORE_CHANGED_FROM_DROPDOWN:
      return { ...state, storeChangeFromDropdown: true };

    // The recovery hands over from one token to the next: this step stores `recoveryToken`, the
    // check of the code stores `stateToken`, and a successful reset clears the latter. A failed
    // reset keeps `stateToken` and only records the message.
    case VALIDATE_PROFILE_SUCCESS:
      return { ...state, recoveryToken: action.payload.recoveryToken ?? null };
    case VALIDATE_PROFILE_ERROR:
      return { ...state, recoveryToken: null };
    case VERIFY_RECOVERY_SUCCESS:
      return { ...state, stateToken: action.payload.stateToken ?? null, errorMessageKey: null };
    case VERIFY_RECOVERY_ERROR:
      return { ...state, stateToken: null };
    case RESET_PASSWORD_SUCCESS:
      return { ...state, stateToken: null, errorMessageKey: null };
    case RESET_PASSWORD_ERROR:
      return { ...state, errorMessageKey: action.payload.errorMessageKey };
    case SET_FORGET_EMAIL:
      return { ...state, forgetEmail: action.payload };
    case UPDATE_RESEND_CODE_TIMER:
      return { ...state, resendCodeTime: action.payload };
    case RESEND_OTP_ERROR:
      return { ...state, codeSentMessage: action.payload };
    // Success and failure are both stored as they come, so a reader has to look at the content to
    // tell them apart.
    case VERIFY_MIGRATION_STATUS_SUCCESS:
    case VERIFY_MIGRATION_STATUS_ERROR:
      return { ...state, migrationStatus: action.payload };

    case VALIDATE_USER_PROFILE_SUCCESS:
      return { ...state, userRegistrationData: action.payload };
    case VALIDATE_USER_PROFILE_ERROR:
      return { ...state, userRegistrationData: null };
    // Adds to what the registration has gathered so far, and the newer value wins when a key is in
    // both. Nothing gathered yet is fine, since spreading null adds no keys.
    case VALIDATE_MOBILE_SUCCESS:
      return {
        ...state,
        mobileNumber: action.payload.mobileNumber ?? null,
        userRegistrationData: { ...state.userRegistrationData, ...action.payload },
      };
    case VERIFY_CODE_SUCCESS:
      return { ...state, userRegistrationData: { ...state.userRegistrationData, ...action.payload } };
    case GET_STORE_DATA_SUCCESS:
      return { ...state, storeDetail: action.payload };
    case GET_STORE_DATA_ERROR:
      return { ...state, storeDetail: null };
    case EMAIL_TO_CALL_CENTER_SUCCESS:
    case EMAIL_TO_CALL_CENTER_ERROR:
      return { ...state, emailToCallCenter: action.payload };
    default:
      return state;
  }
}

/**
 * The current store is an empty object and not null, so its fields can be read without a check. A
 * missing `storeId` means that no store is chosen.
 */
const noStores: StoreState = {
  allStores: [],
  stores: [],
  currentStore: {},
  currentStoreId: null,
  changes: 0,
  storeType: 'CEDO',
};

type StoreAction =
  StoresAction | PointsAction | { type: typeof UPDATE_LAST_ORDER_PAYMENT_METHOD; payload: string } | SharedAction;

function withFetchedStores(state: StoreState, { stores, defaultStore, updateCurrentStore }: FetchedStores): StoreState {
  // The current store is replaced only on an explicit `true`. When that is asked for and there is
  // no default store, it becomes empty.
  const currentStore = updateCurrentStore === true ? (defaultStore ?? {}) : state.currentStore;
  // True when the user has a store other than the default one. With store 1 current and store 2 as
  // default, the type stays that of store 1; with no current store it comes from the default.
  const worksForAnother = defaultStore && currentStore.storeId && currentStore.storeId !== defaultStore.storeId;
  return {
    ...state,
    allStores: stores,
    stores,
    currentStore,
    // Among several stores the user chooses.
    currentStoreId: stores.length > 1 ? state.currentStoreId : (defaultStore?.storeId ?? null),
    storeType: worksForAnother ? state.storeType : defaultStore?.permissions,
  };
}

/** The slice holds a store in several copies. This alone changes a record, in all of them. */
function withStores(state: StoreState, changes: readonly StoreChange[]): StoreState {
  // Lays the change over the record with the same id, so fields that the change does not name
  // survive. A record without a change is returned as the same object.
  const changed = <Copy extends Partial<Store>>(store: Copy): Copy => {
    const change = changes.find(({ storeId }) => storeId === store.storeId);
    return change ? { ...store, ...change } : store;
  };
  // `stores` gets the very array made from `allStores`, so the two lists are equal after a change.
  const stores = state.allStores.map(changed);
  return { ...state, allStores: stores, stores, currentStore: changed(state.currentStore) };
}

/** The current store's balance, in its record too. */
function withBalance(state: StoreState, balance: Points): StoreState {
  // The reports that come here name no store, so they count for the current one. Without a current
  // store they are dropped.
  const { storeId } = state.currentStore;
  const points = wholePoints(balance);
  // Compares with the floored number: a report of 12.7 is no news to a record that has 12. One
  // outdated copy, in the list or as the current store, is enough to rewrite them all; if there is
  // none, the same state is returned.
  const isStale = (store: Partial<Store>) => store.storeId === storeId && store.points !== points;
  return storeId && [state.currentStore, ...state.allStores].some(isStale)
    ? withStores(state, [{ storeId, points }])
    : state;
}

/**
 * Several cases hand back the state untouched when a report brings nothing new, and callers may
 * rely on that identity.
 */
export function storeReducer(state = noStores, action: StoreAction): StoreState {
  switch (action.type) {
    case FETCH_STORE_SUCCESS:
      return withFetchedStores(state, action.payload);
    // `currentStoreId` is kept, so a failed load does not lose which store was chosen.
    case FETCH_STORE_ERROR:
      return { ...state, allStores: [], currentStore: {} };
    // `changes` counts real switches: choosing the current store again leaves 2 at 2, another
    // store makes it 3. The record is replaced either way, as it may be newer.
    case CHANGE_CURRENT_STORE: {
      const { payload: store } = action;
      const changes = state.changes + (store.storeId === state.currentStore.storeId ? 0 : 1);
      return { ...state, currentStore: store, currentStoreId: store.storeId, storeType: store.permissions, changes };
    }
    case UPDATE_CURRENT_STORE:
      return { ...state, allStores: [], currentStore: action.payload };
    case UPDATE_ALL_STORES_DATA:
      return withStores(state, action.payload);
    case GET_REWARD_POINT_SUCCESS:
      return withBalance(state, action.payload.points);
    case UPDATE_REWARD_SUCCESS:
      return withBalance(state, action.payload);
    case WATCHED_SUCCESS:
      return withBalance(state, action.payload.point);
    // Checked here because `wholePoints` would turn a missing balance into 0 and wipe the points
    // of the store.
    case LOGIN_POINTS_EARNED_USER:
      return action.payload.rewardPoints == null ? state : withBalance(state, action.payload.rewardPoints);
    // Names its store, which need not be the current one. Only a positive whole number is
    // accepted: 12.7 is stored as 12, while 0.9 is floored to 0 and ignored like a missing or
    // unreadable value.
    case UPDATE_ALL_STORE_POINT: {
      const { storeId, rewardPoints } = action.payload;
      const points = wholePoints(rewardPoints);
      return points > 0 ? withStores(state, [{ storeId, points }]) : state;
    }
    case UPDATE_LAST_ORDER_PAYMENT_METHOD: {
      const { payload: lastOrderPaymentMethod } = action;
      const { storeId, lastOrderPaymentMethod: last } = state.currentStore;
      // Nothing to record without a current store or a method, and nothing new if the last order
      // was paid the same way.
      if (!storeId || !lastOrderPaymentMethod || lastOrderPaymentMethod === last) return state;
      return withStores(state, [{ storeId, lastOrderPaymentMethod }]);
    }
    // `changes` is carried over as well, so the count does not return to a number it has already
    // had.
    case CLEAR_STORES:
      // The id outlives the sign-out: the basket is kept when the next user signs in for the same store.
      return { ...noStores, currentStoreId: state.currentStoreId, changes: state.changes };
    default:
      return state;
  }
}
