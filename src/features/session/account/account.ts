import { soon } from '@/api/clients/endpoints';
import { outcome } from '@/api/outcome';
import { AccountAPI } from '@/api/services/AccountAPI';
import type { RequestConfig } from '@/api/types';
import { InstrumentationKeys } from '@/config/codes/instrumentationKeys';
import { responseStatus } from '@/config/codes/responseStatus';
import { permissions } from '@/config/constants/stores';
import { AppLaunchAPITimeoutTime } from '@/config/environment';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import {
  GET_ACCOUNT_ERROR,
  GET_ACCOUNT_SUCCESS,
  UPDATE_ACCOUNT_SUCCESS,
  UPDATE_ALTERNATE_NUMBER_SUCCESS,
  UPDATE_NOTIFICATION_SETTING_SUCCESS,
  UPDATE_TERMS_AND_CONDITION_SUCCESS,
} from '@/features/session/actionTypes';
import { updateRewardPointsAction } from '@/features/session/stores/points';
import { GetDefaultStore } from '@/features/session/stores/storeList';
import { beginsAnew, type StoreRefreshParams } from '@/features/session/stores/storeRefresh';
import { setPermissionForAFHStore } from '@/features/session/stores/storeRights';
import { fetchStoreError, fetchStoreSuccess } from '@/features/session/stores/stores';
import {
  type AccountRecord,
  accountShape,
  type CustomAddress,
  type Customer,
  type NotificationConsent,
  type Store,
  type TermsAcceptedEntry,
} from '@/features/session/types';
import { whileLoading } from '@/features/session/whileLoading';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { requestConfig } from '@/state/calls/requestConfig';
import { currentStoreId } from '@/state/currentStoreId';
import { setUserData, setUserVarsFS } from '@/state/instrumentation';
import type { AppThunk } from '@/state/types';

import { keepOwnBeneficiary } from './beneficiary';
import { getJiraStatusAction, updateJiraStatusAction } from './enrolment';

export const accountLoaded = (account: AccountRecord) => ({ type: GET_ACCOUNT_SUCCESS, payload: account });
const accountMissing = () => ({ type: GET_ACCOUNT_ERROR });

type UpdateType =
  | typeof UPDATE_ACCOUNT_SUCCESS
  | typeof UPDATE_ALTERNATE_NUMBER_SUCCESS
  | typeof UPDATE_NOTIFICATION_SETTING_SUCCESS
  | typeof UPDATE_TERMS_AND_CONDITION_SUCCESS;

export type AccountAction =
  ReturnType<typeof accountLoaded | typeof accountMissing> | { type: UpdateType; payload: AccountRecord };

const knownPermissions = new Set<string | undefined>(Object.values(permissions));

const forgetStores = (): AppThunk => dispatch => {
  dispatch(accountMissing());
  dispatch(fetchStoreError());
};

function reportEnrolment(stores: readonly Store[]): void {
  const statuses = JSON.stringify(Object.fromEntries(stores.map(store => [store.storeId, store.enrolledJiraStatus])));
  setUserData(InstrumentationKeys.EnrolledJiraStatus, statuses);
  setUserVarsFS({ enrolledJiraStatus: statuses });
}

type AccountLoad =
  boolean | typeof responseStatus.STORE_PERMISSION_UPDATED | typeof responseStatus.TERM_AND_CONDITIONS_UPDATE_133;

/**
 * Loads the account with its stores. True: the user can go on. A text: first the account has to be told that the app
 * knows what the stores may do now, or that the user accepts the new terms.
 */
export const getAccountAction =
  (params: StoreRefreshParams, config: RequestConfig): AppThunk<Promise<AccountLoad>> =>
  async (dispatch, getState) => {
    const { skipCache = false } = params.options ?? {};
    // Who signs in waits behind a spinner, which must end.
    const timeout = config.timeout ?? (beginsAnew(params) ? AppLaunchAPITimeoutTime : undefined);
    // The service sends the call elsewhere by changing its configuration; what follows goes the usual way.
    const answer = await outcome(
      AccountAPI.getAccount<AccountRecord>({ skipCache }, { ...config, timeout }),
      accountShape,
    );
    if (!isStillWanted(config, getState(), 'signIn')) return false;
    if (!answer.ok) {
      if (beginsAnew(params)) dispatch(forgetStores());
      if (answer.code === responseStatus.CUSTOMER_STORE_UPDATE_ERROR_117)
        return responseStatus.STORE_PERMISSION_UPDATED;
      return answer.code === responseStatus.TERM_AND_CONDITIONS_UPDATE_133 && answer.code;
    }

    const stores = answer.data.customers.contact ?? [];
    keepOwnBeneficiary(answer.data);
    dispatch(accountLoaded(answer.data));
    if (!dispatch(fetchStoreSuccess(stores, params, config))) {
      dispatch(forgetStores());
      return false;
    }

    // The account brings the points of the default store, and the user may work for another one.
    const current = getState().store.allStores.find(store => store.storeId === currentStoreId(getState()));
    if (current) dispatch(updateRewardPointsAction(current.points ?? 0));

    const { isJiraStatusAPICall, updateDOPermissionAFH } = useFeatureFlags(config.API_SITE_ID);
    const rights = setPermissionForAFHStore(GetDefaultStore(stores), updateDOPermissionAFH);
    if (!knownPermissions.has(rights.permissions)) return false;
    if (isJiraStatusAPICall) {
      const request = { ...params, storeData: stores };
      const next = { ...requestConfig(getState()), timeout };
      reportEnrolment(await dispatch(getJiraStatusAction(request, next)));
    }
    return isStillWanted(config, getState(), 'signIn');
  };

interface CustomerAddress extends CustomAddress {
  isdefault: boolean;
  type: string;
  taxAreaCode?: string | null;
}

/** What is to change. All of it is sent, also what steers the app's own side of the update. */
export interface UpdateAccountRequest {
  firstName?: string;
  lastName?: string;
  secondLastName?: string;
  email?: string;
  /** Null removes it. The back end takes either name. */
  alternateMobile?: string | null;
  alternateNumber?: string | null;
  /** Lists of message kinds; an empty one switches its channel off. */
  notificationSettings?: Partial<Record<'SMS' | 'Email' | 'PushNotification', readonly string[]>>;
  consent?: Partial<NotificationConsent>;
  termsAccepted?: readonly TermsAcceptedEntry[];
  showOnBoardingScreen?: boolean;
  /** False once the app knows what the stores may do now. */
  IsStorePermissionUpdated?: boolean;
  customAddress?: CustomerAddress;
  currentStoreId?: string;
  /** The default store becomes the current one. */
  updateCurrentStore?: boolean;
  /** Where only the account changes: without the app's loader. */
  hideLoading?: boolean;
}

/** Resolves the account as it is now, nothing when it did not change. */
const putAccount =
  (request: object, config: RequestConfig): AppThunk<Promise<AccountRecord | undefined>> =>
  async (_dispatch, getState) => {
    const answer = await outcome(AccountAPI.updateAccount<AccountRecord>(request, { ...config }), accountShape);
    if (!answer.ok || !isStillWanted(config, getState(), 'signIn')) return undefined;
    // An account that opens only after an update gets here first.
    keepOwnBeneficiary(answer.data);
    return answer.data;
  };

/** Changes the account and refreshes its stores. */
export const updateAccountAction = whileLoading(
  (request: UpdateAccountRequest, config) =>
    async (dispatch, getState): Promise<boolean> => {
      const { isJiraStatusAPICall, updateDOPermissionAFH } = useFeatureFlags(config.API_SITE_ID);
      const account = await dispatch(putAccount({ ...request, updateDOPermissionAFH }, config));
      if (!account) return false;
      dispatch({ type: UPDATE_ACCOUNT_SUCCESS, payload: account });
      const storeData = account.customers.contact ?? [];
      if (!dispatch(fetchStoreSuccess(storeData, { options: request }, config))) return false;
      if (isJiraStatusAPICall) {
        const { currentStoreId: id } = getState().store;
        await dispatch(updateJiraStatusAction({ storeData, currentStoreId: id, options: request }, config));
      }
      return true;
    },
);

/** For changes that do not concern the stores. */
const updateOnly =
  (type: UpdateType) =>
  (request: UpdateAccountRequest, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const account = await dispatch(putAccount(request, config));
    if (account) dispatch({ type, payload: account });
    return account !== undefined;
  };

export const UpdateAlternateNumberAction = whileLoading(updateOnly(UPDATE_ALTERNATE_NUMBER_SUCCESS));
export const updateNotificationSettingAction = whileLoading(updateOnly(UPDATE_NOTIFICATION_SETTING_SUCCESS));
export const updateTermsConditionAction = whileLoading(updateOnly(UPDATE_TERMS_AND_CONDITION_SUCCESS));

const updateSilently = updateOnly(UPDATE_ACCOUNT_SUCCESS);
const updateWhileLoading = whileLoading(updateSilently);
export const updateOnlyAccountAction: typeof updateSilently = (request, config) =>
  request.hideLoading ? updateSilently(request, config) : updateWhileLoading(request, config);

interface KnownCustomer {
  /** What this device has loaded, and the user has seen. */
  loaded: Customer | undefined;
  /** As the back end holds it just now, or what was loaded when that can't be had. */
  newest: Customer | undefined;
}

/**
 * For a change that also sends what the user has left alone: others may have changed that since it was loaded. So the
 * account is read just before, and nothing on the screen follows that answer.
 */
export const changeFromNewest = <Choice>(
  update: typeof updateAccountAction,
  requestOf: (choice: Choice, customer: KnownCustomer) => UpdateAccountRequest,
) =>
  whileLoading((choice: Choice, config) => async (dispatch, getState): Promise<boolean> => {
    const loaded = getState().user.userDetail?.customers;
    const call = AccountAPI.getAccount<AccountRecord>({ skipCache: true }, soon(config));
    const answer = await outcome(call, accountShape);
    if (!isStillWanted(config, getState(), 'signIn')) return false;
    const request = requestOf(choice, { loaded, newest: answer.ok ? answer.data.customers : loaded });
    return dispatch(update(request, requestConfig(getState())));
  });
