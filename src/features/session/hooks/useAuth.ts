/*
 * Gives screens one hook for signing in, renewing and signing out. Operations that are thunks are
 * bound to the store's dispatch, and those that are not are passed through unchanged. Next to them
 * the hook returns values that it reads on each render: the mark of an expired session, the mobile
 * suffix and a feature flag.
 */
import { useMemo } from 'react';

import { expiredMark, useExpiredMark } from '@/features/session/renewal/expiredMark';
import { authenticateAutoLogin, refreshToken } from '@/features/session/renewal/renewal';
import { checkRedirection, type Origin, redirectToHome } from '@/features/session/signIn/arrival';
import { handleOktaSignIn } from '@/features/session/signIn/passwordSignIn';
import { handleOktaConfiguration, mobileSuffix } from '@/features/session/signIn/provider';
import { checkRememberMe } from '@/features/session/signIn/rememberMe';
import { handleLogOut, logoutUserForcefully } from '@/features/session/signIn/signOut';
import { initializeOkta } from '@/features/session/signIn/startUp';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppDispatch } from '@/state/types';

const operationsOf = (dispatch: AppDispatch) => ({
  handleOktaConfiguration: () => dispatch(handleOktaConfiguration()),
  initializeOkta: (route: Origin) => dispatch(initializeOkta(route)),
  // Taking the parameters from the thunk itself keeps both signatures the same when one changes.
  authenticateAutoLogin: (...options: Parameters<typeof authenticateAutoLogin>) =>
    dispatch(authenticateAutoLogin(...options)),
  handleOktaSignIn: (...credentials: Parameters<typeof handleOktaSignIn>) => dispatch(handleOktaSignIn(...credentials)),
  checkRememberMe,
  refreshToken,
  // Callers pass the bare origin, which is wrapped here into the object that the thunk takes.
  checkRedirection: (from: Origin) => dispatch(checkRedirection({ from })),
  redirectToHome,
  handleLogOut: (...target: Parameters<typeof handleLogOut>) => dispatch(handleLogOut(...target)),
  logoutUserForcefully: () => dispatch(logoutUserForcefully()),
  setShow401ErrorModal: expiredMark.set,
});

/** The session, the same one for every screen: how it begins, goes on and ends. */
export function useAuth() {
  const dispatch = useAppDispatch();
  // The operations keep their identity while dispatch stays the same, so effects can depend on a
  // single one. The object returned below is new on each render and does not suit that.
  const operations = useMemo(() => operationsOf(dispatch), [dispatch]);
  return {
    ...operations,
    show401ErrorModal: useExpiredMark(),
    MOBILE_SUFFIX: useAppSelector(mobileSuffix),
    EmailFlowVisibilityFlag: useFeatureFlagHook().Registration_EmailVerificationStep,
  };
}
