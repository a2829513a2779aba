import { outcome } from '@/api/outcome';
import { AccountAPI } from '@/api/services/AccountAPI';
import { anyRecord } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import {
  CLEAR_STORES,
  FETCH_STORE_ERROR,
  FETCH_STORE_SUCCESS,
  UPDATE_ALL_STORES_DATA,
  UPDATE_CURRENT_STORE,
} from '@/features/session/actionTypes';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import { formatCreditData } from '@/features/session/stores/credit';
import { creditLoads } from '@/features/session/stores/creditLoads';
import { getStoreName } from '@/features/session/stores/storeNames';
import type { CreditRecord, Store, StoreChange } from '@/features/session/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import {
  CHANGE_CURRENT_STORE,
  ORDER_CREDIT_RESET,
  ORDER_CREDIT_UPDATE,
  STORE_REPLACED,
} from '@/state/sharedActionTypes';
import { StorageService } from '@/state/storage/StorageService';
import type { AppThunk } from '@/state/types';

import {
  logUserActivityAction,
  rewardPointsFailed,
  type updateAllStorePoints,
  updateRewardPointsAction,
} from './points';
import {
  beginsAnew,
  type FetchedStores,
  isSignIn,
  refreshStores,
  type StoreRefreshParams,
  withHeldBalance,
} from './storeRefresh';

const storesFetched = (payload: FetchedStores) => ({ type: FETCH_STORE_SUCCESS, payload });
export const fetchStoreError = () => ({ type: FETCH_STORE_ERROR });
export const clearStoreAction = () => ({ type: CLEAR_STORES });

/** Works for a store that is still being registered, of which only the id is known. */
export const updateCurrentStoreAction = (payload: Partial<Store>) => ({ type: UPDATE_CURRENT_STORE, payload });

/** For what the app itself learns or changes of stores: nicknames, pictures, balances. */
export const updateAllStoresData = (payload: readonly StoreChange[]) => ({ type: UPDATE_ALL_STORES_DATA, payload });

export type StoresAction = ReturnType<
  | typeof updateAllStoresData
  | typeof storesFetched
  | typeof fetchStoreError
  | typeof clearStoreAction
  | typeof updateCurrentStoreAction
  | typeof updateAllStorePoints
>;

/** The stores whose log-in this run has reported. */
const reportedStores = new Set<string>();

const reportLogin =
  ({ storeId, afhStore }: Store, config: RequestConfig): AppThunk =>
  dispatch => {
    if (reportedStores.has(storeId)) return;
    reportedStores.add(storeId);
    if (!afhStore) dispatch(logUserActivityAction({ storeId, activityType: 'login', isLogin: true }, config));
  };

/** Takes over the stores of an account. False, and nothing has changed, when none of them can be the default one. */
export const fetchStoreSuccess =
  (stores: readonly Store[], params: StoreRefreshParams, config: RequestConfig): AppThunk<boolean> =>
  (dispatch, getState) => {
    const { user, store } = getState();
    const lastStoreId = store.currentStoreId;
    const market = useFeatureFlags(config.API_SITE_ID);
    // The account can come from a cache: within a session the current store's own answer is the newer one.
    const isOwnNewer = user.userRewardPointsCalled && !isSignIn(params);
    const newest = isOwnNewer ? withHeldBalance(stores, store) : stores;
    const refreshed = refreshStores(newest, { ...params, currentStoreId: lastStoreId, market });
    if (!refreshed) return false;

    // Before the stores are kept: the app can end at any time, and the next start has to ask all the same.
    if (beginsAnew(params)) StorageService.setLocalItem('storeSelector', stores.length > 1);
    dispatch(storesFetched(refreshed));
    // Who has several stores chooses one, and setCurrentStore does the rest.
    if (stores.length === 1) {
      if (refreshed.defaultStore.storeId !== lastStoreId) dispatch({ type: STORE_REPLACED });
      if (params.options?.isLogin) dispatch(reportLogin(refreshed.defaultStore, config));
    }
    return true;
  };

interface Spending {
  storeId: string;
  points: number;
  /** What they were taken from. Any other balance has come since, most likely without them. */
  balance?: number;
}

/** Takes what a store has spent off its balance at once. The current one's is unknown until its own answer comes. */
export const spendPointsAction =
  ({ storeId, points, balance }: Spending): AppThunk =>
  (dispatch, getState) => {
    const { user, store } = getState();
    const isCurrent = storeId === store.currentStore.storeId;
    const held = isCurrent ? user.userRewardPoints : store.allStores.find(each => each.storeId === storeId)?.points;
    const isNewer = balance !== undefined && Math.floor(held ?? 0) !== balance;
    const left = Math.max(0, (held ?? 0) - (isNewer ? 0 : points));
    dispatch(isCurrent ? updateRewardPointsAction(left) : updateAllStoresData([{ storeId, points: left }]));
    if (isCurrent) dispatch(rewardPointsFailed());
  };

interface EnrolmentParams {
  currentStoreId: string | null;
  options?: { updateCurrentStore?: boolean };
}

/** Takes over stores of which only the state of their enrolment is new. */
export const updateStoreWithJiraDetails =
  (enrolled: readonly Store[], { currentStoreId: id, options }: EnrolmentParams): AppThunk =>
  (dispatch, getState) => {
    if (enrolled.length === 0) return;
    const stores = withHeldBalance(enrolled, getState().store);
    dispatch(
      storesFetched({
        stores: stores.map(store => ({ ...store, name: getStoreName(store) })),
        defaultStore: stores.find(store => store.storeId === id),
        updateCurrentStore: options?.updateCurrentStore,
      }),
    );
  };

/** Makes a store the current one. What was gathered for another one goes. */
export const setCurrentStore =
  (store: Store, lastStoreId: string | null | undefined): AppThunk =>
  dispatch => {
    dispatch({ type: CHANGE_CURRENT_STORE, payload: store });
    // What the account said of its balance, until the store's own answer comes.
    dispatch(updateRewardPointsAction(store.points ?? 0));
    if (store.storeId === lastStoreId) return;
    dispatch({ type: STORE_REPLACED });
  };

/** Loads the current store's credit, which belongs to whoever pays for the store. */
export const fetchCreditInformationData =
  (payer: { payerId: string | null }, config: RequestConfig): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    async function load() {
      dispatch({ type: ORDER_CREDIT_RESET });
      // Without the record nothing holds a blocked store back, and the next turn is an hour away.
      const send = () => AccountAPI.getCreditManagementData<CreditRecord>(payer, config);
      const answer = await outcome(dispatch(withNewToken(config, send)), anyRecord);
      if (!answer.ok || !isStillWanted(config, getState())) return;
      dispatch({ type: ORDER_CREDIT_UPDATE, payload: { credit: formatCreditData(answer.data) } });
    }
    return creditLoads.follow(load());
  };
