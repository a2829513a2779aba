/*
 * Shows the page for a new email address: a form with one field, and over it the popups for
 * success, code entry and a failed request. useChangeEmail owns the form, the requests and the
 * popup state, while this view adds the texts and the field's check. Success and failure both hang
 * on the one value of change.open, so they can't show together; the code dialog gets its state
 * through change.codeDialog.
 */
import { View } from 'react-native';

import { HelplineCard, PrivacyPolicyFooter } from '@/components/molecules';
import { ConfirmationModalPopup, OTPVerifyModal } from '@/components/organisms';
import { AppImagesId } from '@/config/constants/images';
import { CodeRequestFailure } from '@/features/account/components/CodeRequestFailure';
import { ProfileScreen } from '@/features/account/components/ProfileScreen';
import { useChangeEmail } from '@/features/account/hooks/useChangeEmail';
import { EntryField } from '@/features/codes/components/EntryField';
import { FormStep } from '@/features/codes/components/FormStep';
import { emailFault } from '@/features/codes/emailFault';
import { useAppImage, useValidation } from '@/hooks';

/**
 * The keyboard's submit key gets its handler only while canSubmit holds, the same value that the
 * button is given, so both ways of sending go by one condition.
 */
export function ChangeEmailView() {
  // The texts are taken out by name and the rest stays together as change, which keeps state and
  // handlers apart from wording in the markup.
  const { Translate, ChangeEmailTranslation: texts, ...change } = useChangeEmail();
  const { ValidationMessage: messages } = useValidation();
  const { getAppImagesById } = useAppImage();

  // Confirming the success popup and closing it run the same handler, so neither way skips what
  // handleOnConfirm does; only the footer link goes elsewhere. In the code dialog the spread comes
  // first, so the props written after it win over any of the same name in change.codeDialog.
  return (
    <ProfileScreen
      title={texts.Change_Email_Header}
      popups={
        <>
          <ConfirmationModalPopup
            isNews
            visible={change.open === 'success'}
            imgSourceUrl={getAppImagesById(AppImagesId.ChangePasswordImage) ?? undefined}
            headerText={texts.Change_Email_Confirmation_Header}
            messageText={texts.Change_Email_Confirmation_Desc}
            confirmationText={texts.Change_Email_Confirmation_CtaBtnText}
            buttonWithRightArrow
            onConfirm={change.handleOnConfirm}
            onCloseModal={change.handleOnConfirm}
            footerText={texts.Change_Email_Footer_Link_Text}
            onFooterLinkBtnPress={change.handleGoToHomepage}
          />
          <OTPVerifyModal
            {...change.codeDialog}
            headerLabel={Translate.Authentication_email_verify_request_label}
            description={change.codeDescription}
            subTitle={texts.Change_Email_Verify_Subtitle}
            submitBtnTitle={Translate.Authentication_verify_button_label}
          />
          <CodeRequestFailure
            show={change.open === 'failure'}
            title={Translate.Authentication_registration_check_validation_code}
            description={Translate.Authontication_please_try_again_or_contact_our_call}
            buttonTitle={Translate.Authentication_registration_try_again_label}
            onClose={change.close}
          />
        </>
      }
      testID="vw_change_password_container"
      scrollTestID="scv_change_email_container"
    >
      <FormStep
        title={texts.Change_Email_Title}
        titleTestID="vw_change_password_heading"
        buttonTitle={texts.Change_Email_CtaBtn}
        buttonTestID="vw_change_email_btn"
        canSubmit={change.canSubmit}
        onSubmit={change.sendEmailVerificationCode}
      >
        <EntryField
          form={change.form}
          name="email"
          check={email => emailFault(email, messages)}
          onSubmitEditing={change.canSubmit ? change.sendEmailVerificationCode : undefined}
          title={texts.Change_Email_Label}
          placeholder={texts.Change_Email_Placeholder}
          keyboardType="email-address"
          fsClass="fs-mask"
          testID="txt_input_field_email"
        />
      </FormStep>
      <View testID="vw_helpline">
        <HelplineCard />
      </View>
      <PrivacyPolicyFooter />
    </ProfileScreen>
  );
}
