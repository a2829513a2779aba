/*
 * Connects the code dialog for the phone to the log-in flow. The flow opens it by naming the phone
 * as the code's destination, and the dialog answers with events for an accepted code, a wish for
 * mail instead, a close or a lock that is over. MailStep reads the same destination, so one flow
 * never opens both code entries at once.
 */
import { migrationStatus, OTPFlowType } from '@/config/constants/account';
import { OTPVerifyModal } from '@/features/codes/components/OTPVerifyModal';
import { maskedPhone, sentTo } from '@/features/codes/sentTo';
import type { LoginFlow } from '@/features/login/hooks/useLoginAuth';
import { checkUpdateCode, sendUpdateCode } from '@/features/login/updateCodes';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useReduxApi } from '@/hooks/useReduxApi';

/** The code by which someone who can't sign in yet proves the phone number. The flow had it sent before. */
export function PhoneNumberUpdate({ flow }: { flow: LoginFlow }) {
  const { phoneNumber: phone, send } = flow;
  const { dispatchApi } = useReduxApi();
  // The flag decides whether the dialog offers mail as another way.
  const { Registration_EmailVerificationStep: isEmailFlowVisible } = useFeatureFlagHook();
  const { Translate: texts } = useTranslate();

  // Both calls use the flow's number, so a code is checked against the number it was sent to. They
  // are withheld from the dialog while the user's migration status is Ready.
  const updateActions = {
    send: () => dispatchApi(sendUpdateCode, { phone }),
    verify: (code: string) => dispatchApi(checkUpdateCode, { phone, code }),
  };
  return (
    <OTPVerifyModal
      startVerificationFlow={flow.codeSentTo === 'phone'}
      isFirstCodeLost={flow.isPhoneCodeLost}
      headerLabel={texts.Authentication_Verify_phone_number_heading}
      description={sentTo(texts.Authentication_default_number_confirmation_code_info, maskedPhone(phone))}
      submitBtnTitle={texts.Authentication_verify_button_label}
      phoneNumber={phone}
      OTPFlowType={OTPFlowType.PasswordReset}
      actions={flow.userMigrationStatus === migrationStatus.Ready ? undefined : updateActions}
      showLockedErrorModalView={flow.isCodeLocked}
      isEmailFlowVisible={isEmailFlowVisible}
      onPressEmailVerify={() => send({ type: 'mailPreferred' })}
      onVerified={() => send({ type: 'phoneCodeAccepted' })}
      onCloseModal={() => send({ type: 'codeDialogClosed' })}
      setRedirectedScreen={() => send({ type: 'codeLockOver' })}
    />
  );
}
