/*
 * Gives components the signed-in user's data from the store together with functions that run the
 * account actions. The selectors read the customer, the login flag and the mobile number; the
 * functions send their request through `dispatchApi`, apart from one that dispatches a plain
 * action. Answers reach the component through the store: an action changes the state, the
 * selectors pick it up, and the memo builds a new object.
 */
import { useMemo } from 'react';

import type { RequestConfig } from '@/api/types';
import {
  getAccountAction,
  UpdateAlternateNumberAction,
  updateAccountAction,
  updateNotificationSettingAction,
  updateOnlyAccountAction,
  updateTermsConditionAction,
} from '@/features/session/account/account';
import {
  changePasswordAction,
  newPhoneNumberVerifyAction,
  phoneNumberUpdateAction,
} from '@/features/session/account/credentials';
import { GetUser } from '@/features/session/account/customer';
import { getJiraStatusAction, updateJiraStatusAction } from '@/features/session/account/enrolment';
import { sendUserFeedbackAction } from '@/features/session/account/surveys';
import { updateRewardPointsAction } from '@/features/session/stores/points';
import type { AccountLoadOptions } from '@/features/session/stores/storeRefresh';
import {
  handleResendOtpAction,
  registerUserDetails,
  verifyMobileProfileAction,
} from '@/features/session/verification/registration';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector } from '@/state/hooks';
import type { AppThunk } from '@/state/types';

/**
 * The request comes first and the config second. Callers of the hook pass the request alone, as
 * `dispatchApi` sees to the config.
 */
type Call<Params, Result> = (params: Params, config: RequestConfig) => AppThunk<Promise<Result>>;

/** The signed-in user, and what can be done for the account. Each function resolves what its action does. */
export function useUser() {
  // Both functions are dependencies of the memo below, so the returned object is only as stable as
  // they are.
  const { dispatch, dispatchApi } = useReduxApi();
  const customer = useAppSelector(state => state.user.userDetail?.customers);
  const loginStatus = useAppSelector(state => state.user.loginstatus);
  const userMobile = useAppSelector(state => state.user.userMobile);

  return useMemo(() => {
    // Worked out once per run of the memo, so repeated calls of `getUserDetail` return the same
    // object. It is null until an account has been loaded.
    const user = customer ? GetUser(customer) : null;
    // Turns an action into a function of its request alone, and keeps the action's own parameter
    // and result types for the caller.
    const calling =
      <Params extends object, Result>(action: Call<Params, Result>) =>
      (request: Params) =>
        dispatchApi(action, request);
    return {
      getUserDetail: () => user,
      loginStatus,
      userMobile,
      // Not made with `calling`, because the options may be left out and the action expects them
      // inside an object.
      handleGetUserDetail: (options?: AccountLoadOptions) => dispatchApi(getAccountAction, { options }),
      handleUpdateUserDetail: calling(updateAccountAction),
      handleUpdateOnBoardingStatus: calling(updateOnlyAccountAction),
      handleGetJiraStatus: calling(getJiraStatusAction),
      handleUpdateJiraStatus: calling(updateJiraStatusAction),
      handleSetAlternateNumber: calling(UpdateAlternateNumberAction),
      // Needs no request: the new balance goes straight to the reducers.
      updateRewardPoints: (points: number) => dispatch(updateRewardPointsAction(points)),
      handleChangePassword: calling(changePasswordAction),
      updateNotificationSetting: calling(updateNotificationSettingAction),
      handleTermsAndConditionUpdate: calling(updateTermsConditionAction),
      handleValidateUserProfile: calling(verifyMobileProfileAction),
      handleResendEmailOtp: calling(handleResendOtpAction),
      handleSaveUserDetails: calling(registerUserDetails),
      handleNewPhoneNumberVerify: calling(newPhoneNumberVerifyAction),
      handlePhoneNumberUpdate: calling(phoneNumberUpdateAction),
      handleUserFeedbackUpdate: calling(sendUserFeedbackAction),
    };
  }, [dispatch, dispatchApi, customer, loginStatus, userMobile]);
}
