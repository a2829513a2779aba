/*
 * Lays out the two password fields, the button and the popup of success, and ties them to the hook
 * that does the work. While both texts are there and differ, both fields are marked, but only the
 * second one says why. What happens in the second field also reaches back to the first: typing the
 * same text clears its error, and emptying the second sets one again.
 */
import { EntryField } from '@/features/codes/components/EntryField';
import { FormStep } from '@/features/codes/components/FormStep';
import { PasswordUpdatedSuccess } from '@/features/passwords/components/PasswordUpdatedSuccess';
import { RecoveryScreen } from '@/features/passwords/components/RecoveryScreen';
import { useResetPassword } from '@/features/passwords/hooks/useResetPassword';
import { HelpBottomSheet } from '@/features/support/components/HelpBottomSheet';

/** The end of a recovery: a new password, and back to the log-in screen. */
export function ResetPasswordView() {
  // `form`, `texts` and `messages` are taken out by name; `entry` keeps the rest, with the checks,
  // the flags and the submit handler.
  const { form, texts, messages, ...entry } = useResetPassword();
  // Serves both the button and the closing of the popup, so either way out of a finished reset
  // leads to the log-in screen.
  const { isMismatch, redirectToLogin } = entry;

  // The keyboard of the second field submits only while `canSubmit` holds, the same condition that
  // is given to the button. Until then its handler is undefined, so Enter cannot send two texts
  // that differ.
  return (
    <RecoveryScreen
      popups={
        <>
          <HelpBottomSheet />
          <PasswordUpdatedSuccess
            visible={entry.isDone}
            title={texts.Password_update_label_modal}
            btnTitle={texts.Login_label}
            imgSourceUrl={entry.picture}
            redirectToLogin={redirectToLogin}
            onCloseModal={redirectToLogin}
          />
        </>
      }
      testID="vw_reset_password"
      headerTestID="reset_password_header"
    >
      <FormStep
        title={texts.Authentication_reset_new_password_label}
        subTitle={texts.Authentication_reset_new_password_description_text}
        buttonTitle={texts.Create_new_password_btn_label}
        buttonTestID="vw_reset_password_btn"
        canSubmit={entry.canSubmit}
        onSubmit={entry.submit}
        testID="scv_reset_password"
      >
        <EntryField
          form={form}
          name="password"
          check={entry.checkPassword}
          clean={entry.withoutSpaces}
          isError={isMismatch}
          title={texts.Authentication_new_password_label}
          placeholder={texts.Authentication_reset_enter_password}
          secureTextEntry
          passwordHelp={{ enable: true, username: entry.userId, password: entry.confirmPassword }}
          requirePasswordSpecialCharacter={entry.needsSpecialCharacter}
          fsClass="fs-mask"
          testID="reset_password_input_field"
        />
        <EntryField
          form={form}
          name="confirmPassword"
          check={entry.checkConfirmation}
          onSubmitEditing={entry.canSubmit ? entry.submit : undefined}
          onChangeText={entry.compare}
          onClear={entry.doubt}
          isError={isMismatch}
          errorMessage={isMismatch ? messages.passwordMustMatch : undefined}
          title={texts.Authentication_confirm_new_password}
          subTitle={texts.Authentication_both_password_match_label}
          placeholder={texts.Authentication_enter_confirm_password}
          secureTextEntry
          fsClass="fs-mask"
          testID="reset_confirm_password_input_field"
        />
      </FormStep>
    </RecoveryScreen>
  );
}
