/*
 * Sends the typed code together with the user name and the recovery token from the store, and
 * opens the screen for the new password when the code is right. The failure flag is the only state
 * kept here: a failed check raises it, and closing the popup lowers it.
 */
import { useState } from 'react';

import { OtpTypes } from '@/config/codes/loginVocabulary';
import { views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import { validateProfileAction, verifyCodeAction } from '@/features/session/verification/recovery';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector } from '@/state/hooks';

/** Checks the code of a recovery that another screen began. */
export function useVerifyCode() {
  const { dispatchApi } = useReduxApi();
  const { RedirectToView } = useNavigate();
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const username = useAppSelector(state => state.user.forgetEmail);
  const recoveryToken = useAppSelector(state => state.user.recoveryToken);
  const [hasFailed, setFailed] = useState(false);

  return {
    texts,
    language: currentLanguageCode,
    hasFailed,
    closeFailure: () => setFailed(false),
    // Its result goes back to the caller and leaves `hasFailed` as it is.
    resend: () => dispatchApi(validateProfileAction, { userIdType: OtpTypes.PHONE, username }),
    async verify({ code }: { code: string }) {
      // Only `true` itself leads on; any other result raises the failure flag.
      const result = await dispatchApi(verifyCodeAction, { username, recoveryToken, code });
      if (result === true) RedirectToView(views.resetPassword);
      else setFailed(true);
    },
  };
}
