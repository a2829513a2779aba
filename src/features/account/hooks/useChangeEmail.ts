/*
 * Runs the change of an email address: request a code for the new one, let the user enter it, then
 * store the address. `open` holds the single window on show, so the code dialog, the locked
 * notice, the failure and the success exclude each other. Submitting the form sets `sentTo` and
 * opens the dialog; from there the dialog works with `sentTo`, not with the form, until
 * `onVerified` saves it.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { OtpTypes } from '@/config/codes/loginVocabulary';
import { views } from '@/config/routes/views';
import { type CodeWindow, windowAfter, withoutCodeDialog } from '@/features/account/credentials/codeRequest';
import type { CodeDialogProps } from '@/features/codes/types';
import { sendVerificationCode } from '@/features/rewards/verificationCodes';
import { newEmailVerifyAction } from '@/features/session/account/credentials';
import { useUser } from '@/features/session/hooks/useUser';
import { verifyRegisterCodeAction } from '@/features/session/verification/registration';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useTellOfFailure } from '@/hooks/loading/useTellOfFailure';
import { navigateHome } from '@/hooks/navigation/navigationRef';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { escapeMarkup, getMessageFromTemplate } from '@/utils/texts';

export function useChangeEmail() {
  const { dispatchApi } = useReduxApi();
  const tellOfFailure = useTellOfFailure({ isNews: true });
  const { RedirectToView } = useNavigate();
  const { Translate, ChangeEmailTranslation } = useTranslate();
  const { getUserDetail, handleUpdateUserDetail } = useUser();
  // `onTouched` checks the field when it is first left and on each change after that, so no error
  // shows during the first typing.
  const form = useForm({ mode: 'onTouched', defaultValues: { email: '' } });
  const [open, setOpen] = useState<CodeWindow | 'success'>();
  // Only the address that got the code is proven by it, whatever the field holds by then.
  const [sentTo, setSentTo] = useState('');

  // The fallbacks keep this from throwing while there is no user detail.
  const { userId = '', userIdMobile = '' } = getUserDetail() ?? {};
  // Takes the address as an argument because the first request uses what was just submitted, while
  // a repeat uses `sentTo`.
  const codeRequest = (email: string) => ({ userId, userIdType: OtpTypes.EMAIL, email });
  const close = () => setOpen(undefined);

  const codeDialog: CodeDialogProps = {
    startVerificationFlow: open === 'code',
    showLockedErrorModalView: open === 'locked',
    phoneNumber: userIdMobile,
    actions: {
      // A repeated code goes to the address of the first one, even if the field has been edited
      // since.
      send: () => dispatchApi(sendVerificationCode, codeRequest(sentTo)),
      verify: code => dispatchApi(verifyRegisterCodeAction, { userId, code }),
    },
    // Passed as an updater, so it judges the window that is open at that moment. If the dialog
    // reports closing after `success` or `failure` was set, that window stays; only `code` and
    // `locked` are cleared.
    onCloseModal: () => setOpen(withoutCodeDialog),
    async onVerified() {
      // The code alone changes nothing in the profile; the address is saved here, and success
      // shows only once that has worked.
      if (await handleUpdateUserDetail({ email: sentTo })) setOpen('success');
      else tellOfFailure();
    },
  };

  return {
    Translate,
    ChangeEmailTranslation,
    form,
    canSubmit: form.formState.isValid,
    open,
    close,
    codeDialog,
    codeDescription: getMessageFromTemplate(ChangeEmailTranslation.Change_Email_Verify_Desc, {
      emailId: escapeMarkup(sentTo),
    }),
    sendEmailVerificationCode: useSubmit(form, async ({ email }) => {
      // `next` is undefined after a refused session. Then no window opens, and the general failure
      // notice speaks instead.
      const next = await windowAfter(dispatchApi(newEmailVerifyAction, codeRequest(email)));
      // Set before the window opens, so the dialog doesn't start with an earlier address. A locked
      // or failed request leaves `sentTo` as it was, since no code reached the new address.
      if (next === 'code') setSentTo(email);
      if (!next) tellOfFailure();
      setOpen(next);
    }),
    handleOnConfirm() {
      // Closed before leaving, so the success window doesn't stay over the next screen.
      close();
      RedirectToView(views.account);
    },
    handleGoToHomepage() {
      close();
      navigateHome();
    },
  };
}
