/*
 * Shows one of two steps, the phone number or the mail address, inside the frame that the recovery
 * screens share. The hook holds all state and decides on the step; this view only passes on its
 * props and texts. The help sheet and the failure popup are handed to the frame apart from the
 * step, so both steps have them.
 */
import { EmailVerify } from '@/features/codes/components/EmailVerify';
import { MobileVerify } from '@/features/codes/components/MobileVerify';
import { RecoveryFailure } from '@/features/passwords/components/RecoveryFailure';
import { RecoveryScreen } from '@/features/passwords/components/RecoveryScreen';
import { useForgotPassword } from '@/features/passwords/hooks/useForgotPassword';
import { HelpBottomSheet } from '@/features/support/components/HelpBottomSheet';

/** Where who forgot the password proves who they are. */
export function ForgotPasswordView() {
  // `dialog` holds what both steps share. The props of a step are spread after it and win where
  // both set the same one, and the texts written out for the phone step win over either.
  const { texts, isMailStep, dialog, phoneStep, mailStep, ...recovery } = useForgotPassword();

  return (
    <RecoveryScreen
      onBackClick={recovery.goBack}
      popups={
        <>
          {recovery.hasHelpSheet && <HelpBottomSheet />}
          <RecoveryFailure
            show={recovery.hasFailed}
            title={texts.Authentication_registration_check_verification_label}
            onClose={recovery.closeFailure}
          />
        </>
      }
      testID="vw_forgot_password"
      headerTestID="vw_header_Container"
    >
      {isMailStep ? (
        <EmailVerify {...dialog} {...mailStep} testID="vw_code_verification" />
      ) : (
        <MobileVerify
          {...dialog}
          {...phoneStep}
          title={texts.MobileVerify_header}
          subTitle={texts.Authentication_enter_mobile_number_info}
          inputTitle={texts.Authentication_mobile_label}
          buttonTitle={texts.Authentication_send_sms_code_button_label}
          isApplyNumberStartWith9AndLength10Validation
          testID="sb_mobile_verify"
        />
      )}
    </RecoveryScreen>
  );
}
