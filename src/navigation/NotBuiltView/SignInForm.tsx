/*
 * Keeps what is typed in local state, hands it to `oktaLogin` on a press and leaves the way onward
 * to `checkRedirection`. The link to the forgotten password needs neither field.
 */
import { useState } from 'react';

import { Button } from '@/components/atoms/Button';
import { SecondaryLinkButton } from '@/components/atoms/SecondaryLinkButton';
import { InputField } from '@/components/molecules/InputField';
import { RedirectFrom } from '@/config/constants/account';
import { views } from '@/config/views';
import { useAuth } from '@/features/session/hooks/useAuth';
import { useNavigate } from '@/hooks/useNavigate';

import { styles } from './styles';

/** Signs in by phone number and password, and remembers both. */
export function SignInForm() {
  const { oktaLogin, checkRedirection } = useAuth();
  const { RedirectToView } = useNavigate();
  // Both fields are controlled by this state and nothing here clears it, so after a failed attempt
  // the user can correct the entry instead of typing it again.
  const [mobile, setMobile] = useState('');
  const [password, setPassword] = useState('');

  const signIn = async () => {
    // The redirection waits for the sign-in and follows only a truthy answer; otherwise the form
    // stays open. The number goes out just as it was typed.
    if (await oktaLogin({ mobile, password }, true)) await checkRedirection(RedirectFrom.Login);
  };

  return (
    <>
      <InputField
        title="Phone number"
        value={mobile}
        onChangeText={setMobile}
        keyboardType="phone-pad"
        testID="mobile"
      />
      <InputField title="Password" value={password} onChangeText={setPassword} secureTextEntry testID="password" />
      <Button
        title="Sign in"
        onPress={signIn}
        style={styles.button}
        textStyle={styles.buttonText}
        testID="btn_sign_in"
      />
      <SecondaryLinkButton
        title="Forgot your password?"
        onPress={() => RedirectToView(views.forgotPassword)}
        testID="forgot_pwd_link"
      />
    </>
  );
}
