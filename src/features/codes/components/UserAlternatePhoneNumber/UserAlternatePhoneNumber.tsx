import { CodeTrouble } from '@/features/codes/components/CodeTrouble';
import { VerifyRequestCode } from '@/features/codes/components/VerifyRequestCode';
import { useVerifyRequest } from '@/features/codes/hooks/useVerifyRequest';
import type { CodeRequest } from '@/features/codes/hooks/useVerifyRequestCode';
import { maskedPhone, sentTo } from '@/features/codes/sentTo';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';

import { AlternateNumberForm, type AlternateNumberFormProps } from './AlternateNumberForm';

type SendCode = CodeRequest['onResend'];

interface UserAlternatePhoneNumberProps extends AlternateNumberFormProps {
  /** What was last saved. */
  formData: { alternateNumber: string };
  /** The last code that was asked for did not go out. */
  isCodeLost: boolean;

  /** Shows the dialog for the code to the current number. */
  showNumberVerification: boolean;
  closeNumberVerificationPopup: () => void;
  /** Sends that code again. */
  handleVerificationCode: SendCode;
  onVerifyCode: () => void;

  /** Shows the dialog for the code to the new number. */
  showNextVerification: boolean;
  closeNextVerificationPopup: () => void;
  sendVerificationCodeOnAlternate: SendCode;
  onSaveAlternateNumber: () => void;
}

const withPhone = (template: string, phone: string) => sentTo(template, maskedPhone(phone));

/** Takes another phone number, which counts once a code to the current one and a code to the new one are typed in. */
export function UserAlternatePhoneNumber({
  formData: { alternateNumber },
  isCodeLost,
  showNumberVerification,
  closeNumberVerificationPopup,
  handleVerificationCode,
  onVerifyCode,
  showNextVerification,
  closeNextVerificationPopup,
  sendVerificationCodeOnAlternate,
  onSaveAlternateNumber,
  ...form
}: UserAlternatePhoneNumberProps) {
  const { Translate: texts } = useTranslate();
  const { showLockedErrorModal, resetVerificationCodeError } = useVerifyRequest();
  const language = useAppSelector(state => state.global.currentLanguage);

  return (
    <>
      {/* A change of language empties the form. */}
      <AlternateNumberForm key={language} {...form} />
      <VerifyRequestCode
        visible={showNumberVerification}
        headerLabel={texts.Authentication_verify_request_label}
        description={withPhone(texts.Authentication_new_number_confirmation_code_info, alternateNumber)}
        subTitle={withPhone(texts.Authentication_previous_number_confirmation_code_info, form.userPhone)}
        submitBtnTitle={texts.Authentication_next_btn_label}
        onCloseModal={closeNumberVerificationPopup}
        onVerified={onVerifyCode}
        onResend={handleVerificationCode}
        isLost={isCodeLost}
      />
      <VerifyRequestCode
        visible={showNextVerification}
        headerLabel={texts.Authentication_verify_new_phone_request_label}
        description={withPhone(texts.Authentication_alternate_confirmation_code_info, alternateNumber)}
        submitBtnTitle={texts.Authentication_verify_button_label}
        onCloseModal={closeNextVerificationPopup}
        onVerified={onSaveAlternateNumber}
        onResend={sendVerificationCodeOnAlternate}
        isLost={isCodeLost}
      />
      <CodeTrouble
        show={showLockedErrorModal}
        isLocked
        closeTitle={texts.AccountView_confirmation_cancel}
        onClose={resetVerificationCodeError}
        testID="cmp_reward_order_summary"
      />
    </>
  );
}
