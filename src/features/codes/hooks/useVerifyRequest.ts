import { useEffect, useState } from 'react';

import { stackViews, views } from '@/config/routes/views';
import { sendPhoneCode } from '@/features/codes/phoneCodes';
import { resetVerificationCodeErrors, verifyVerificationCode } from '@/features/rewards/verificationCodes';
import { GetUser } from '@/features/session/account/customer';
import { mobileSuffix } from '@/features/session/signIn/provider';
import { navigateToScreen } from '@/hooks/navigation/navigationRef';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector } from '@/state/hooks';

/**
 * Codes by which the signed-in user proves another phone number. What was wrong with the last one stands in the state:
 * the screen and all its dialogs see the same.
 */
export function useVerifyRequest() {
  const { dispatch, dispatchApi } = useReduxApi();
  const customer = useAppSelector(state => state.user.userDetail?.customers);
  const suffix = useAppSelector(mobileSuffix);
  const wrongCode = useAppSelector(state => state.reward.wrongCode);
  const showLockedErrorModal = useAppSelector(state => state.reward.showLockedErrorModal);
  const [isCodeLost, setCodeLost] = useState(false);

  useEffect(() => {
    dispatch(resetVerificationCodeErrors());
  }, [dispatch]);
  const resetVerificationCodeError = () => {
    dispatch(resetVerificationCodeErrors());
  };

  return {
    wrongCode,
    showLockedErrorModal,
    resetVerificationCodeError,
    isCodeLost,
    /** Resolves whether a code is on its way. */
    async onSendVerification(request: { mobile: string; alternateMobile?: string }) {
      const isSent = (await dispatchApi(sendPhoneCode, request)) === true;
      setCodeLost(!isSent);
      return isSent;
    },
    /** Whatever number the code went to, it is checked for the user's own. */
    onCodeVerification({ code }: { code: string }) {
      const mobile = (customer && GetUser(customer).defaultMobile) ?? '';
      return dispatchApi(verifyVerificationCode, { userId: mobile + suffix, code });
    },
    closeLockModal() {
      resetVerificationCodeError();
      navigateToScreen(views.MainTab, { screen: stackViews.homeTab });
    },
  };
}
