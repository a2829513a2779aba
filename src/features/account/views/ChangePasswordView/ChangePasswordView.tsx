/*
 * Shows the form for a new password and, once the change has gone through, a popup that leads home
 * or back to the profile. The useChangePassword hook holds the form, the checks, the messages and
 * the request, so the view keeps no state and only hands these on. Three fields write into one
 * shared form, and canSubmit decides whether the button or the keyboard can send it. Success comes
 * back as isChanged, which makes the popup visible over the form.
 */
import { View } from 'react-native';

import { HelplineCard, PrivacyPolicyFooter } from '@/components/molecules';
import { ConfirmationModalPopup } from '@/components/organisms';
import { AppImagesId } from '@/config/constants/images';
import { ProfileScreen } from '@/features/account/components/ProfileScreen';
import { useChangePassword } from '@/features/account/hooks/useChangePassword';
import { EntryField } from '@/features/codes/components/EntryField';
import { FormStep } from '@/features/codes/components/FormStep';
import { useAppImage } from '@/hooks';
import { withoutSpaces } from '@/utils/texts';

export function ChangePasswordView() {
  const { texts, form, ...change } = useChangePassword();
  const { getAppImagesById } = useAppImage();
  // Props common to the three fields. Each field spreads them first, so a prop written after the
  // spread wins over a shared one. Both typing and clearing call handleClearMessages, which makes
  // an error of the last attempt disappear with the next edit, whichever field it is made in.
  const field = {
    form,
    onChangeText: change.handleClearMessages,
    onClear: change.handleClearMessages,
    secureTextEntry: true,
    fsClass: 'fs-mask',
  } as const;

  // Only the new password passes through withoutSpaces: "Crisps 2025" is kept as "Crisps2025" and
  // so matches a confirmation typed without the space. Submitting from the keyboard in the last
  // field takes the same path as the button, but gets undefined while canSubmit is false, so an
  // incomplete form can't be sent that way.
  return (
    <ProfileScreen
      title={texts.AccountView_your_profile}
      popups={
        <ConfirmationModalPopup
          isNews
          visible={change.isChanged}
          imgSourceUrl={getAppImagesById(AppImagesId.ChangePasswordImage) ?? undefined}
          headerText={texts.Password_update_label_modal}
          confirmationText={texts.ConfirmOrderModal_go_to_homepage_text}
          onConfirm={change.goHome}
          onCloseModal={change.returnToProfile}
          testID="vw_confirmation_modal_popup"
        />
      }
      testID="vw_change_password_container"
      scrollTestID="scv_change_password_container"
    >
      <FormStep
        title={texts.Authentication_change_password}
        titleTestID="vw_change_password_heading"
        subTitle={texts.Authentication_change_new_password_text}
        subTitleTestID="vw_change_password_content"
        buttonTitle={texts.Authentication_change_password}
        buttonTestID="vw_change_password_btn"
        canSubmit={change.canSubmit}
        onSubmit={change.onChangePassword}
      >
        <EntryField
          {...field}
          name="currentPassword"
          check={change.checkCurrent}
          title={texts.Authentication_current_password_label}
          placeholder={texts.Authentication_enter_current_password_label}
          testID="txt_input_field_current_password"
        />
        <EntryField
          {...field}
          name="newPassword"
          check={change.checkNew}
          clean={withoutSpaces}
          onBlur={change.onBlurPassword}
          title={texts.Authentication_new_password_label}
          placeholder={texts.Authentication_enter_new_password}
          passwordHelp={{ enable: true, username: change.userId }}
          requirePasswordSpecialCharacter={change.needsSpecialCharacter}
          testID="txt_input_field_new_password"
        />
        <EntryField
          {...field}
          name="confirmPassword"
          check={change.checkConfirmation}
          onSubmitEditing={change.canSubmit ? change.onChangePassword : undefined}
          title={texts.Authentication_confirm_new_password}
          placeholder={texts.Authentication_confirm_new_password}
          subTitle={texts.Authentication_both_password_match_label}
          isPasswordMatch={change.isBothPasswordMatch}
          testID="txt_input_field_confirm_password"
        />
      </FormStep>
      <View testID="vw_helpline">
        <HelplineCard />
      </View>
      <PrivacyPolicyFooter />
    </ProfileScreen>
  );
}
