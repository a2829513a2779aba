/*
 * Carries out the tasks that the flow returns. perform picks the work by the task's name; checks,
 * the Google sign-in and the sign-up resolve to the event that goes back into react, while the
 * remaining tasks resolve to nothing. The requests are built from the registration data and the
 * current Redux state, and what only the screen can do is handed in as functions.
 */
import { LoginType, SignInOption } from '@/config/codes/loginVocabulary';
import { signUp } from '@/features/registration/account/signUp';
import {
  googleProviderForRegistration,
  handleOktaConfiguration,
  mobileSuffix,
} from '@/features/session/signIn/provider';
import { leaveSignedOut } from '@/features/session/signIn/screens';
import { setLoginType } from '@/features/session/signIn/signIn';
import { updateCurrentStoreAction } from '@/features/session/stores/stores';
import type { TermsAcceptedEntry } from '@/features/session/types';
import {
  getStoreDetailAction,
  verifyMobileProfileAction,
  verifyStoreAction,
} from '@/features/session/verification/registration';
import { whileLoading } from '@/features/session/whileLoading';
import { oidc } from '@/platform/oidc';
import { requestConfig } from '@/state/calls/requestConfig';
import type { AppThunk } from '@/state/types';

import type { RegistrationData, WizardEvent, WizardTask } from './wizardFlow';
import { profileRequest } from './wizardRequests';

const loginTypes = {
  [SignInOption.PHONE]: LoginType.Phone,
  [SignInOption.EMAIL]: LoginType.Email,
  [SignInOption.GOOGLE]: LoginType.Google,
};

const findStores = whileLoading(getStoreDetailAction);

/**
 * Serves two steps: the customer check by phone or mail, and the phone check after the Google
 * details. profileRequest shapes the request by the sign-in option.
 */
const isProfileAccepted =
  (data: RegistrationData): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const request = profileRequest(data, mobileSuffix(getState()));
    return (await dispatch(verifyMobileProfileAction(request, requestConfig(getState())))).success;
  };

const checkCustomer =
  (data: RegistrationData): AppThunk<Promise<WizardEvent>> =>
  async (dispatch, getState) => {
    // The profile goes first, and a refusal ends the check before any store is looked up.
    if (!(await dispatch(isProfileAccepted(data)))) return { type: 'customerUnknown' };
    // Only the first store counts. A lookup without a result becomes an empty list, so store is
    // undefined and the customer counts as unknown.
    const [store] = (await dispatch(findStores({ storeId: data.customerId }, requestConfig(getState())))) || [];
    return store?.storeId ? { type: 'storeFound', store } : { type: 'customerUnknown' };
  };

const askGoogle =
  (customerId: string): AppThunk<Promise<WizardEvent>> =>
  async (dispatch, getState) => {
    // The store is checked before Google is asked, so nobody signs in there for a customer id that
    // leads to no store.
    const { success, data } = await dispatch(verifyStoreAction({ storeId: customerId }, requestConfig(getState())));
    if (!success || !data?.storeId) return { type: 'customerUnknown', code: data?.code };

    // Awaited, so that the configuration is done before the browser sign-in starts.
    await dispatch(handleOktaConfiguration());
    const answer = await oidc.signInWithBrowser({ idp: googleProviderForRegistration(getState()) });
    if (!answer.ok) return { type: 'googleFailed', isCancelled: answer.cancelled };
    // The username serves as the mail address, and the family name takes the place of secondName.
    const { tokens, username: email, givenName: firstName, familyName: secondName } = answer;
    // Naming storeId again after the spread gives the type a definite id, which the check above
    // has proven; the spread alone would leave it optional.
    return {
      type: 'googleAnswered',
      customerId,
      store: { ...data, storeId: data.storeId },
      account: { token: tokens.access_token, email, firstName, secondName },
    };
  };

/** What only the screen has. */
interface Screen {
  /**
   * Called when the sign-up task runs, so the entries are made at that moment and not when the
   * screen was drawn.
   */
  makeTermsAcceptedArray: () => TermsAcceptedEntry[];
  tellOfGoogleFailure: () => void;
}

/** Does what the flow asks for, and resolves the event that tells how it ended, if one waits for that. */
export const perform =
  (task: WizardTask, screen: Screen): AppThunk<Promise<WizardEvent | undefined>> =>
  async dispatch => {
    switch (task.do) {
      case 'checkCustomer':
        return dispatch(checkCustomer(task.data));
      case 'askGoogle':
        return dispatch(askGoogle(task.customerId));
      case 'checkPhone':
        // An accepted profile has the code sent along with it, so success can be reported as
        // codeSent.
        return { type: (await dispatch(isProfileAccepted(task.data))) ? 'codeSent' : 'phoneRefused' };
      case 'signUp':
        return {
          type: 'accountAnswered',
          result: await dispatch(signUp(task.applicant, screen.makeTermsAcceptedArray())),
        };

      // The tasks from here on are not awaited and report no event.
      case 'noteOption':
        dispatch(setLoginType({ loginType: loginTypes[task.signInOption] }));
        break;
      case 'workForStore':
        dispatch(updateCurrentStoreAction({ storeId: task.storeId }));
        break;
      case 'tellOfGoogleFailure':
        screen.tellOfGoogleFailure();
        break;
      case 'leave':
        leaveSignedOut();
    }
    return undefined;
  };
