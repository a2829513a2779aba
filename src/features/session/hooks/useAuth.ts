import { useMemo } from 'react';

import { checkRedirection, type Origin, redirectToHome } from '@/features/session/arrival';
import { expiredMark, useExpiredMark } from '@/features/session/expiredMark';
import { handleOktaSignIn } from '@/features/session/passwordSignIn';
import { handleOktaConfiguration, mobileSuffix } from '@/features/session/provider';
import { checkRememberMe } from '@/features/session/rememberMe';
import { authenticateAutoLogin, refreshToken } from '@/features/session/renewal';
import { handleLogOut, logoutUserForcefully } from '@/features/session/signOut';
import { initializeOkta } from '@/features/session/startUp';
import { useFeatureFlagHook } from '@/hooks/useFeatureFlagHook';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppDispatch } from '@/state/types';

const operationsOf = (dispatch: AppDispatch) => ({
  handleOktaConfiguration: () => dispatch(handleOktaConfiguration()),
  initializeOkta: (route: Origin) => dispatch(initializeOkta(route)),
  authenticateAutoLogin: (...options: Parameters<typeof authenticateAutoLogin>) =>
    dispatch(authenticateAutoLogin(...options)),
  handleOktaSignIn: (...credentials: Parameters<typeof handleOktaSignIn>) => dispatch(handleOktaSignIn(...credentials)),
  checkRememberMe,
  refreshToken,
  checkRedirection: (from: Origin) => dispatch(checkRedirection({ from })),
  redirectToHome,
  handleLogOut: (...target: Parameters<typeof handleLogOut>) => dispatch(handleLogOut(...target)),
  logoutUserForcefully: () => dispatch(logoutUserForcefully()),
  setShow401ErrorModal: expiredMark.set,
});

/** The session, the same one for every screen: how it begins, goes on and ends. */
export function useAuth() {
  const dispatch = useAppDispatch();
  const operations = useMemo(() => operationsOf(dispatch), [dispatch]);
  return {
    ...operations,
    show401ErrorModal: useExpiredMark(),
    MOBILE_SUFFIX: useAppSelector(mobileSuffix),
    EmailFlowVisibilityFlag: useFeatureFlagHook().Registration_EmailVerificationStep,
  };
}
