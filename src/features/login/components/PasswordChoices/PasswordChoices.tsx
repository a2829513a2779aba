/*
 * Puts the forgotten-password link above the remember-me box. The link navigates by itself,
 * whereas the box merely flips a value that the log-in form owns, so the choice outlives this
 * component and is there when the form is submitted.
 */
import { views } from '@/config/routes/views';
import { ForgotPasswordLink } from '@/features/login/components/ForgotPasswordLink';
import { RememberMeCheckBox } from '@/features/login/components/RememberMeCheckBox';
import type { LoginForm } from '@/features/login/hooks/useLoginForm';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';

interface PasswordChoicesProps {
  /**
   * Narrowed to the two members in use, so the different login objects of the layouts all fit.
   */
  login: Pick<LoginForm, 'rememberMe' | 'setRememberMe'>;
  /**
   * PasswordEntry leaves it out; LoginVerifyStep sets it.
   */
  linkTestID?: string;
}

/** What every layout offers below the password: to get a new one, and to be remembered. */
export function PasswordChoices({ login: { rememberMe, setRememberMe }, linkTestID }: PasswordChoicesProps) {
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();
  return (
    <>
      <ForgotPasswordLink
        title={texts.Authentication_forget_password}
        onPress={() => RedirectToView(views.forgotPassword)}
        testID="vw_forgot_password"
        linkTestID={linkTestID}
      />
      <RememberMeCheckBox
        value={rememberMe}
        onPress={() => setRememberMe(!rememberMe)}
        text={texts.Authentication_remember_me_label}
        testID="vw_remember_me_view"
      />
    </>
  );
}
