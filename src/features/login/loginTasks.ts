/*
 * Carries out the tasks that the login flow hands over, by calling the provider, the session and
 * the navigation, and resolves the event that goes back to the flow, or undefined where there is
 * nothing to tell. perform reads the state and the request config once, before the work begins,
 * and passes that config down to the requests. Signing in by password and by browser differ in how
 * they get their tokens, then meet in loadAccount, which finds out whether the account opens,
 * waits for the terms or is missing.
 */
import { StackActions } from '@react-navigation/native';

import type { RequestConfig } from '@/api/types';
import { baseMessages } from '@/config/codes/errorMessages';
import { OtpTypes } from '@/config/codes/loginVocabulary';
import { responseStatus } from '@/config/codes/responseStatus';
import { views } from '@/config/routes/views';
import { sendPhoneCode } from '@/features/codes/phoneCodes';
import { openStoreChoice, redirectToHome } from '@/features/session/signIn/arrival';
import { logIn, logOut } from '@/features/session/signIn/browserSession';
import {
  askProvider,
  beginSession,
  openAccount,
  signingInByHand,
  type TypedCredentials,
} from '@/features/session/signIn/passwordSignIn';
import { googleProvider, handleOktaConfiguration, userIdOf, userIdOfName } from '@/features/session/signIn/provider';
import { rememberMeRequest } from '@/features/session/signIn/rememberMe';
import { openGate } from '@/features/session/signIn/screens';
import { loginRefused, verifyMigrationStatus, verifyUserProfileId } from '@/features/session/signIn/signIn';
import { handleLogOut } from '@/features/session/signIn/signOut';
import { whileLoading } from '@/features/session/whileLoading';
import { navigateToScreen, navigationRef } from '@/hooks/navigation/navigationRef';
import { oidc } from '@/platform/oidc';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { requestConfig } from '@/state/calls/requestConfig';
import { LOGIN_USER_SUCCESS } from '@/state/sharedActionTypes';
import type { AppThunk, RootState } from '@/state/types';

import type { LoginEvent, LoginTask } from './loginFlow';
import { reportOutcome, reportStore, reportUser } from './loginReports';
import type { NextScreen } from './nextScreen';
import { mailUpdateCode, sendUpdateCode } from './updateCodes';

interface TypedSignIn {
  credentials: TypedCredentials;
  remember: boolean;
}

const loadAccount = whileLoading(() => async (dispatch, getState): Promise<LoginEvent | undefined> => {
  // Taken before the await: read afterwards, it would already describe whoever signed in
  // meanwhile, and the comparison below would tell nothing.
  const begun = requestConfig(getState());
  const opening = await dispatch(openAccount());
  if (opening === 'opened') return { type: 'signedIn' };
  if (opening === 'termsFirst') return { type: 'storesKnown', next: { kind: 'terms' } };
  // A missing account ends the session, which must not be that of whoever has signed in since.
  const isOvertaken = getState().user.loginstatus && !isStillWanted(begun, getState(), 'signIn');
  // With undefined the flow hears nothing and the newer session stays. While nobody is signed in,
  // loginstatus is falsy and accountMissing goes out without a further check.
  return isOvertaken ? undefined : { type: 'accountMissing' };
});

const signIn = whileLoading(
  ({ credentials, remember }: TypedSignIn, config) =>
    async (dispatch): Promise<LoginEvent | undefined> => {
      // Splits the password off, so that neither the report nor the refused event carries it.
      const { password: _, ...name } = credentials;
      reportUser(name);
      const answer = await dispatch(askProvider(credentials));
      if (!answer.ok) {
        // Comes before the check for an unreachable provider, so that outcome is reported too, as
        // 'Unknown Error' if the answer has no summary.
        reportOutcome('login', answer.errorSummary ?? 'Unknown Error');
        // Has to precede the refusal: otherwise a lost connection would reach the user as wrong
        // credentials.
        if (answer.isUnreachable) return { type: 'unanswered' };
        return { type: 'refused', name, isLocked: answer.status === responseStatus.OKTA_CUSTOMER_LOCKED };
      }
      await dispatch(beginSession(credentials, remember, answer.tokens));
      // Stands for the provider's yes alone: loadAccount can still end with accountMissing after
      // this has been reported.
      reportOutcome('login', LOGIN_USER_SUCCESS);
      return dispatch(loadAccount(undefined, config));
    },
);

/**
 * Not wrapped in whileLoading as signIn is; that begins with loadAccount, once the browser window
 * has given its answer.
 */
const signInByBrowser =
  (config: RequestConfig): AppThunk<Promise<LoginEvent | undefined>> =>
  async (dispatch, getState) => {
    await dispatch(handleOktaConfiguration());
    const answer = await oidc.signInWithBrowser({ idp: googleProvider(getState()) });
    if (!answer.ok) return { type: 'refusedInBrowser', isCancelled: answer.cancelled };
    await dispatch(logIn(answer.username, answer.tokens.access_token));
    return dispatch(loadAccount(undefined, config));
  };

const verifyUser = whileLoading(verifyUserProfileId);
const verifyMigration = whileLoading(verifyMigrationStatus);

/**
 * Awaits the arrivals that are asynchronous, so perform resolves after them. The kind 'unverified'
 * has no case and opens no screen.
 */
async function open(next: NextScreen, state: RootState) {
  switch (next.kind) {
    case 'onBoarding':
      if (next.hasSeveralStores) await openStoreChoice({ redirectedFrom: views.registration });
      else navigateToScreen(views.OnBoarding, { isDisableBackButton: true });
      break;
    case 'terms':
      openGate(views.loginTermsAndCondition);
      break;
    case 'storeChoice':
      await openStoreChoice();
      break;
    case 'home':
      // Reports from the state that perform read when the task began. The store choice reports
      // nothing here, since the store is still to be picked.
      reportStore(state);
      await redirectToHome();
  }
}

/** What becomes of the user after a refusal. A session over which the log-in was opened goes on as it is. */
const afterRefusal = new Set<LoginTask['do']>(['noteRefusal', 'forgetCredentials', 'endTry']);

/** Does what the flow asks for, and resolves the event that tells how it ended, if one waits for that. */
export const perform =
  (task: LoginTask): AppThunk<Promise<LoginEvent | undefined>> =>
  async (dispatch, getState) => {
    const state = getState();
    const config = requestConfig(state);
    // Both 'endTry' and 'endSession' lead to logOut, but with someone signed in 'endTry' stops
    // here while 'endSession' goes through.
    if (state.user.loginstatus && afterRefusal.has(task.do)) return undefined;
    switch (task.do) {
      case 'signIn':
        // The dispatch is wrapped in a function, so that it starts inside signingInByHand and not
        // before it.
        return signingInByHand(() => dispatch(signIn(task, config)));
      case 'signInByBrowser':
        return signingInByHand(() => dispatch(signInByBrowser(config)));
      case 'lookUpUser': {
        const { name } = task;
        const user = await dispatch(verifyUser({ userId: userIdOfName(state, name) }, config));
        // The name goes back with the answer, so the flow need not remember whom it asked about.
        return { type: 'userLookedUp', name, user };
      }
      case 'checkNumber':
        return { type: 'numberChecked', result: await dispatch(sendUpdateCode(task, config)) };
      case 'checkMigration': {
        const { phone } = task;
        reportUser({ mobile: phone });
        const request = { userIdType: OtpTypes.PHONE, userId: userIdOf(state, phone) };
        return { type: 'migrationChecked', phone, answer: await dispatch(verifyMigration(request, config)) };
      }
      case 'sendMailCode':
        return { type: 'mailCodeSent', result: await dispatch(mailUpdateCode(task, config)) };
      case 'sendPhoneCode':
        // A code that went out needs no event; a falsy result becomes phoneCodeLost.
        return (await dispatch(sendPhoneCode({ mobile: task.phone }, config))) ? undefined : { type: 'phoneCodeLost' };

      case 'forgetCredentials':
        // An empty name together with false clears what was remembered at an earlier sign-in.
        await rememberMeRequest({}, false);
        break;
      case 'noteRefusal':
        dispatch(loginRefused(baseMessages.credentialsNotFound));
        break;
      case 'endSession':
      case 'endTry':
        await dispatch(logOut());
        break;
      case 'signOut':
        await dispatch(handleLogOut());
        break;
      case 'open':
        await open(task.next, state);
        break;
      case 'leave':
        // In place of the log-in, where no landing page lies below: what was typed is not for the next one.
        navigationRef.dispatch(StackActions.popTo(views.welcome));
        break;
      case 'report':
        reportOutcome(task.about, task.text);
    }
    return undefined;
  };
