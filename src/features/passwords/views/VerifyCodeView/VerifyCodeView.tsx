/*
 * Puts the entry of the code into the shared recovery frame, with a popup for a failed check. The
 * hook makes the calls and moves on after success, so nothing here handles a right code.
 */
import { CodeVerification } from '@/features/codes/components/CodeVerification';
import { RecoveryFailure } from '@/features/passwords/components/RecoveryFailure';
import { RecoveryScreen } from '@/features/passwords/components/RecoveryScreen';
import { useVerifyCode } from '@/features/passwords/hooks/useVerifyCode';

/**
 * Stands outside the component, so each render passes on the same object.
 */
const testIDs = { field: 'txt_code_field', resend: 'btn_resend_code', verify: 'vw_verify_btn' };

/** Takes the code of a recovery that has begun already. */
export function VerifyCodeView() {
  // `language` serves only as the key of the form: another key makes React mount it anew.
  const { texts, language, hasFailed, closeFailure, resend, verify } = useVerifyCode();
  return (
    <RecoveryScreen
      popups={
        <RecoveryFailure
          show={hasFailed}
          title={texts.PasswordRecovery_forgot_password_check_validation_code}
          onClose={closeFailure}
        />
      }
      testID="vw_verify_container"
      headerTestID="vw_verify_header"
      scrollTestID="scv_verifyCode"
    >
      {/* A change of language empties the form. */}
      <CodeVerification key={language} onVerify={verify} onPressResendCode={resend} testIDs={testIDs} />
    </RecoveryScreen>
  );
}
