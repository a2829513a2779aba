/*
 * Shows a form with a password and its confirmation and passes valid entries to the caller.
 * useNewPassword holds the form, the checks and the refusals; this component connects them to the
 * fields. The caller's answer comes back through submit, which either shows a refusal at the
 * fields or has the register button turned off.
 */
import { InputField } from '@/components/molecules/InputField';
import { EntryField } from '@/features/codes/components/EntryField';
import { FormStep } from '@/features/codes/components/FormStep';
import { type NewPassword, useNewPassword } from '@/features/passwords/hooks/useNewPassword';
import { InlineHelp } from '@/features/support/components/InlineHelp';
import { useSubmit } from '@/hooks/forms/useSubmit';

interface CreatePasswordProps {
  /** Resolves true once the password holds, or the business code for which it was refused. */
  onCreatePassword: (values: NewPassword) => Promise<boolean | string | undefined>;
  /** The password may not hold the phone number in it. */
  userId: string;
  /**
   * Used only while the header is shown; without it a standard text appears.
   */
  createPasswordInfoText?: string;
  nextBtnText?: string;
  /**
   * False removes title, subtitle and border together.
   */
  isHeaderEnable?: boolean;
  isHelpCircleEnable?: boolean;
  /** Registrations are sent once: `setIsRegisterButtonEnable` is told to turn this off. */
  isRegisterButtonEnable?: boolean;
  setIsRegisterButtonEnable?: (isEnabled: boolean) => void;
}

/** Lets the user choose a password, with its rules ticked off while it is typed. */
export function CreatePassword({
  onCreatePassword,
  userId,
  createPasswordInfoText,
  nextBtnText,
  isHeaderEnable = true,
  isHelpCircleEnable = false,
  isRegisterButtonEnable = true,
  setIsRegisterButtonEnable,
}: CreatePasswordProps) {
  const entry = useNewPassword(userId);
  const { form, texts, password, confirmPassword } = entry;

  // The answer decides what follows: '128' is shown as a refusal and leaves the button on, while
  // true or a code that refuseFor does not take turns it off. False and undefined do neither, so
  // the user can try again.
  const submit = useSubmit(form, async values => {
    const result = await onCreatePassword(values);
    if (result && !entry.refuseFor(String(result))) setIsRegisterButtonEnable?.(false);
  });

  const canSubmit = entry.canSubmit && isRegisterButtonEnable;

  // Runs when the password field loses focus. A refusal by the back end counts as wrong too, even
  // if the password passes the local check.
  const leavePassword = () => {
    // Who has to change the password has to confirm it again too.
    const isWrong = entry.checkPassword(password) !== true || form.formState.errors.password;
    // Resetting empties the confirmation. With a good password its text stays and only its error
    // is cleared, since that may stem from an earlier password.
    if (isWrong) form.resetField('confirmPassword');
    else form.clearErrors('confirmPassword');
  };

  // Each field is given the other's value for its help. The confirmation is also marked when both
  // are filled but the password itself fails, and its keyboard key submits only while the button
  // could.
  return (
    <FormStep
      title={isHeaderEnable ? texts.Authentication_one_last_step_label : undefined}
      subTitle={isHeaderEnable ? (createPasswordInfoText ?? texts.Authentication_create_password_info) : undefined}
      hasBorder={isHeaderEnable}
      buttonTitle={nextBtnText ?? texts.Authentication_next_btn_label}
      buttonTestID="btn_create_password"
      canSubmit={canSubmit}
      onSubmit={submit}
      testID="vw_create_password"
    >
      <EntryField
        form={form}
        name="password"
        check={entry.checkPassword}
        clean={entry.withoutSpaces}
        onBlur={leavePassword}
        title={texts.Authentication_password_label}
        placeholder={texts.Authentication_enter_password_label}
        secureTextEntry
        passwordHelp={{ enable: true, username: userId, password: confirmPassword }}
        requirePasswordSpecialCharacter={entry.needsSpecialCharacter}
        fsClass="fs-mask"
        testID="txt_create_password"
      />
      <EntryField
        form={form}
        name="confirmPassword"
        check={entry.checkConfirmation}
        onSubmitEditing={canSubmit ? submit : undefined}
        isError={entry.isMismatch || (entry.hasBoth && entry.checkPassword(password) !== true)}
        errorMessage={entry.isMismatch ? '' : undefined}
        title={texts.Authentication_registration_confirm_password_label}
        placeholder={texts.Authentication_enter_confirm_password_label}
        secureTextEntry
        passwordHelp={{ enable: true, password }}
        passwordType={InputField.PasswordType.ConfirmPassword}
        fsClass="fs-mask"
        testID="txt_create_confirm_password"
      />
      {isHelpCircleEnable && <InlineHelp shouldShowHelpIcon />}
    </FormStep>
  );
}
