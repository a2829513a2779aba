/*
 * Draws the Mexican login as one screen with three faces: the choice of a method, the credentials
 * form and the creation of a password. The state lives in the object that useMexicoLogin returns;
 * the view calls that hook once and hands the result down, so that its parts read and change the
 * same form. The flow's step decides first, and isAtStart then parts the choice from the
 * credentials.
 */
import { View } from 'react-native';

import { H6 } from '@/components/atoms';
import { HelpBottomSheet } from '@/components/molecules';
import { LoginType } from '@/config/codes/loginVocabulary';
import { SocialSignInButtonIconType } from '@/config/constants/account';
import { FormStep } from '@/features/codes/components/FormStep';
import { EmailInputField } from '@/features/login/components/EmailInputField';
import { LoginPopups } from '@/features/login/components/LoginPopups';
import { LoginScreen } from '@/features/login/components/LoginScreen';
import { NewPasswordStep } from '@/features/login/components/NewPasswordStep';
import { PasswordEntry } from '@/features/login/components/PasswordEntry';
import { PhoneEntry } from '@/features/login/components/PhoneEntry';
import { PhoneNumberUpdate } from '@/features/login/components/PhoneNumberUpdate';
import { SocialSignInButton } from '@/features/login/components/SocialSignInButton';
import { MexicoLoginStep, useMexicoLogin } from '@/features/login/hooks/useMexicoLogin';
import { useFeatureFlagHook, useTranslate } from '@/hooks';

import { styles } from './styles';

export function MexicoLoginView() {
  const login = useMexicoLogin();
  const { flow, isAtStart, name } = login;
  const { Translate: texts } = useTranslate();
  // While this holds, the form step and its submit button give way to the password step, and the
  // help sheet is not mounted. isAtStart has no say in the body then.
  const hasToChoosePassword = flow.loginStep === MexicoLoginStep.CreatePasswordStep;

  // Makes the same two tests as the body, isAtStart and then the field's name, so that the text
  // fits the inputs below it. Any name but 'email' gets the phone text.
  const subTitle = () => {
    if (isAtStart) return texts.MexicoLoginView_login_using_one_of_the_options_below_text;
    return name === 'email'
      ? texts.MexicoLoginView_login_using_email_and_password_text
      : texts.MexicoLoginView_login_using_phone_number_and_password_text;
  };

  // LoginPopups and PhoneNumberUpdate are rendered whichever body is shown. Closing a failure goes
  // straight to the flow, while closing the locked popup goes through the hook's leaveLocked.
  return (
    <LoginScreen
      onBackClick={login.goBack}
      popups={
        <>
          {!hasToChoosePassword && <HelpBottomSheet testID="help_bottom_sheet" />}
          <LoginPopups
            flow={flow}
            onCloseFailure={flow.closePopup}
            onCloseLocked={login.leaveLocked}
            isHelplineInLocked
          />
          <PhoneNumberUpdate flow={flow} />
        </>
      }
    >
      {hasToChoosePassword ? (
        <View testID="create-password-step">
          <H6 testID="title-text" style={styles.title}>
            {texts.MexicoLoginView_login_please_login_text}
          </H6>
          <NewPasswordStep flow={flow} />
        </View>
      ) : (
        <FormStep
          title={texts.MexicoLoginView_login_please_login_text}
          titleTestID="title-text"
          subTitle={subTitle()}
          subTitleTestID="subtitle-text"
          hasBorder={!isAtStart}
          buttonTitle={texts.MexicoLoginView_login}
          buttonTestID="next-step-button"
          canSubmit={login.canSubmit}
          onSubmit={login.submit}
        >
          {isAtStart ? <Methods login={login} /> : <Credentials login={login} />}
        </FormStep>
      )}
    </LoginScreen>
  );
}

/**
 * Derived from the hook, so that a change in what it returns is checked against the components
 * below at compile time.
 */
type Login = ReturnType<typeof useMexicoLogin>;

/**
 * Offers the ways to sign in. A press hands its type to choose, and the mark on a button comes
 * back through method, so the buttons keep no selection of their own. Google appears only while
 * its feature flag is on.
 */
function Methods({ login: { method, choose } }: { login: Login }) {
  const { Registration_EnableGoogleSignIn: hasGoogle } = useFeatureFlagHook();
  const { Translate: texts } = useTranslate();
  return (
    <>
      <SocialSignInButton
        iconType={SocialSignInButtonIconType.PHONE}
        text={texts.MexicoLoginView_login_with_phone_number_button}
        isSelected={method === LoginType.Phone}
        onPress={() => choose(LoginType.Phone)}
        testID="phone-sign-button"
      />
      <SocialSignInButton
        iconType={SocialSignInButtonIconType.EMAIL}
        text={texts.MexicoLoginView_login_with_email_address_button}
        isSelected={method === LoginType.Email}
        onPress={() => choose(LoginType.Email)}
        testID="email-sign-button"
      />
      {hasGoogle && (
        <SocialSignInButton
          iconType={SocialSignInButtonIconType.GOOGLE}
          text={texts.MexicoLoginView_login_with_google_button}
          isSelected={method === LoginType.Google}
          onPress={() => choose(LoginType.Google)}
          testID="google-sign-button"
        />
      )}
    </>
  );
}

/**
 * Asks for the email or the phone number, by the field name the hook gives, and for the password
 * below it. The error icon's reset must use the same name as the email input, or it would miss
 * that field. Typing in the email or the password calls clearMarks.
 */
function Credentials({ login }: { login: Login }) {
  const { form, name, checks, clearMarks } = login;
  const { Translate: texts } = useTranslate();
  return (
    <>
      {name === 'email' ? (
        <EmailInputField
          control={form.control}
          name="email"
          rules={{ validate: checks.email }}
          title={texts.MexicoLoginView_email_label}
          placeholder={texts.MexicoLoginView_enter_email_placeholder}
          length={254}
          onChangeText={clearMarks}
          onErrorIconClick={() => form.resetField('email')}
          testID="txt_input_field_email"
        />
      ) : (
        <PhoneEntry login={login} placeholder={texts.MexicoLoginView_enter_phone_number_placeholder} />
      )}
      <PasswordEntry login={login} onChangeText={clearMarks} />
    </>
  );
}
