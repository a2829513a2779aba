/*
 * Binds the password field to the log-in form and places the migration help and the password
 * choices below it. The form's control holds the value, and checkPassword decides whether it is
 * valid. Pressing the error icon resets the field, which drops the entered text along with the
 * error.
 */
import { PasswordChoices } from '@/features/login/components/PasswordChoices';
import { PasswordInputField } from '@/features/login/components/PasswordInputField';
import { TroubleLogin } from '@/features/login/components/TroubleLogin';
import type { LoginFlow } from '@/features/login/hooks/useLoginAuth';
import type { LoginForm } from '@/features/login/hooks/useLoginForm';
import { useTranslate } from '@/hooks/formats/useTranslate';

interface PasswordEntryProps {
  /**
   * The form's own submit is swapped for one without arguments, so callers can wrap it.
   */
  login: Omit<LoginForm, 'submit'> & { flow: LoginFlow; submit: () => void };
  onChangeText: (text: string) => void;
  onFocus?: () => void;
  /**
   * If omitted, it arrives as undefined further down, where PasswordInputField's default of true
   * applies.
   */
  isRight?: boolean;
}

/** The password of the Chilean and the Mexican layout, with all that stands below it. */
export function PasswordEntry({ login, ...field }: PasswordEntryProps) {
  const { Translate: texts } = useTranslate();
  return (
    <>
      <PasswordInputField
        {...field}
        control={login.form.control}
        name="password"
        isSealed={login.isPasswordSealed}
        rules={{ validate: login.checkPassword }}
        onSubmitEditing={login.submit}
        title={texts.Authentication_password_label}
        placeholder={texts.Authentication_enter_password_label}
        onErrorIconClick={() => login.form.resetField('password')}
        fsClass="fs-mask"
        testID="txt_login_field_password"
      />
      <TroubleLogin isMigrationSite={login.flow.isMigrationSite} />
      <PasswordChoices login={login} />
    </>
  );
}
