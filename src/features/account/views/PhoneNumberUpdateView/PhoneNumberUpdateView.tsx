/*
 * Leads the user through a change of phone number in three steps: the new number, the mail
 * address, then a password for the new user id. The usePhoneNumberUpdate hook owns two values that
 * steer everything: step picks the one form on the page, and open names the dialog over it, being
 * 'code', 'failure', 'success' or undefined. Each form reports back through a handler of the hook,
 * which alone moves step and open on. The helpline card stays below whichever step is shown.
 */
import { View } from 'react-native';

import { HelplineCard } from '@/components/molecules';
import { ConfirmationModalPopup, CreatePassword, EmailVerify, MobileVerify } from '@/components/organisms';
import { PhoneNumberUpdateSteps } from '@/config/codes/loginVocabulary';
import { CodeRequestFailure } from '@/features/account/components/CodeRequestFailure';
import { ProfileScreen } from '@/features/account/components/ProfileScreen';
import { usePhoneNumberUpdate } from '@/features/account/hooks/usePhoneNumberUpdate';
import { images } from '@/resources/images';

/**
 * Taken out by name so that the comparisons below use the same constants as the hook's step value.
 */
const { MobileVerifyStep, EmailVerificationStep, CreatePasswordStep } = PhoneNumberUpdateSteps;

export function PhoneNumberUpdateView() {
  // The step forms spread smsDialog or mailDialog first and name their own props afterwards, so
  // the named ones win. In the success popup successActions comes last, so there the hook's values
  // would win over the props above it.
  const { texts, step, open, ...update } = usePhoneNumberUpdate();

  // The value 'code' serves two steps: whichever form is mounted opens its own code dialog. A
  // 'failure' also depends on the step: in the first it is titled as a number that already exists
  // and marks the input as invalid, in the later ones as a code to check. A new step that can fail
  // needs a look at this title.
  return (
    <ProfileScreen
      title={texts.MyProfileView_phone_number_update_flow_header}
      popups={
        <>
          <ConfirmationModalPopup
            isNews
            visible={open === 'success'}
            source={images.accountUpdated}
            headerText={texts.MyProfileView_phone_number_update_confirmation_title}
            messageText={texts.MyProfileView_phone_number_update_successful_popup_richText}
            confirmationText={texts.Go_to_account_btn_label}
            onLeave={update.signInAgain}
            {...update.successActions}
          />
          <CodeRequestFailure
            show={open === 'failure'}
            title={
              step === MobileVerifyStep
                ? texts.MyProfileView_phone_number_update_mobile_number_already_exists_title
                : texts.Authentication_registration_check_validation_code
            }
            description={texts.MyProfileView_phone_number_update_mobile_number_already_exists_description}
            buttonTitle={texts.MyProfileView_phone_number_update_mobile_number_already_buttonText}
            onClose={update.closeCodeFailureModal}
          />
        </>
      }
    >
      {step === MobileVerifyStep && (
        <MobileVerify
          {...update.smsDialog}
          title={texts.MyProfileView_phone_number_update_mobile_number_title}
          inputTitle={texts.MyProfileView_phone_number_update_mobile_number_imput_label}
          placeholderText={texts.Authentication_mobile_placeholder}
          onMobileVerification={update.onValidateNewUserProfile}
          verifyMobileRequestCodeVisible={open === 'code'}
          invalidPhoneNumber={open === 'failure'}
        />
      )}
      {step === EmailVerificationStep && (
        <EmailVerify
          {...update.mailDialog}
          userEmail={update.userEmail}
          onEmailVerification={update.onEmailResendOTP}
          verifyRequestCodeVisible={open === 'code'}
        />
      )}
      {step === CreatePasswordStep && (
        <CreatePassword
          userId={update.newUserId}
          createPasswordInfoText={texts.MyProfileView_phone_number_update_create_password_info}
          onCreatePassword={update.handleCreatePassword}
        />
      )}
      <View testID="vw_phoneNumberUpdate_helpline">
        <HelplineCard />
      </View>
    </ProfileScreen>
  );
}
