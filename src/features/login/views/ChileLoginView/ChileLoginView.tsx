import { Text } from '@/components/atoms';
import { HelpBottomSheet } from '@/components/molecules';
import { LoginSteps } from '@/config/codes/loginVocabulary';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { FormStep } from '@/features/codes/components/FormStep';
import { ForgotPasswordLink } from '@/features/login/components/ForgotPasswordLink';
import { LoginPopups } from '@/features/login/components/LoginPopups';
import { LoginScreen } from '@/features/login/components/LoginScreen';
import { NewPasswordStep } from '@/features/login/components/NewPasswordStep';
import { PasswordInputField } from '@/features/login/components/PasswordInputField';
import { PhoneNumberInputField } from '@/features/login/components/PhoneNumberInputField';
import { PhoneNumberUpdate } from '@/features/login/components/PhoneNumberUpdate';
import { RememberMeCheckBox } from '@/features/login/components/RememberMeCheckBox';
import { TroubleLogin } from '@/features/login/components/TroubleLogin';
import { useChileLogin } from '@/features/login/hooks/useChileLogin';
import { useNavigate, useTranslate } from '@/hooks';

import { styles } from './styles';

export function ChileLoginView() {
  const { flow, form, rememberMe, setRememberMe, clearMarks, ...login } = useChileLogin();
  const { phoneNumberInstructionEnabled } = useLocalFeatureFlag();
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();

  return (
    <LoginScreen
      onBackClick={() => flow.send({ type: 'wentBack' })}
      popups={
        <>
          <HelpBottomSheet shouldShowHelpIcon testID="help_bottom_sheet" />
          <LoginPopups
            flow={flow}
            onCloseFailure={login.closeFailure}
            onCloseLocked={login.leaveLocked}
            isHelplineInFailure
          />
          <PhoneNumberUpdate flow={flow} />
        </>
      }
    >
      {flow.loginStep === LoginSteps.CreatePasswordStep ? (
        <NewPasswordStep flow={flow} />
      ) : (
        <FormStep
          title={texts.ChileLoginView_login_please_login_text}
          titleTestID="title-text"
          subTitle={texts.ChileLoginView_login_using_phone_number_and_password_text}
          subTitleTestID="subtitle-text"
          buttonTitle={texts.ChileLoginView_login_button_label}
          buttonTestID="next-step-button"
          canSubmit={login.canSubmit}
          onSubmit={login.submit}
        >
          <PhoneNumberInputField
            control={form.control}
            name="mobile"
            rules={{ validate: login.checkPhone }}
            title={texts.Authentication_mobile_label}
            placeholder={texts.ChileLoginView_enter_phone_number_placeholder}
            length={login.length}
            onFocus={clearMarks}
            onChangeText={clearMarks}
            onErrorIconClick={() => form.resetField('mobile')}
            fsClass="fs-mask"
            testID="txt_input_field_phone"
          />
          {phoneNumberInstructionEnabled && (
            <Text testID="LW_instructions_label_AR" style={styles.note}>
              {texts.Authentication_phone_number_instructions_title}
            </Text>
          )}
          <PasswordInputField
            control={form.control}
            name="password"
            rules={{ validate: login.checkPassword }}
            onSubmitEditing={login.submit}
            title={texts.Authentication_password_label}
            placeholder={texts.Authentication_enter_password_label}
            {...login.password}
            onFocus={clearMarks}
            onErrorIconClick={() => form.resetField('password')}
            fsClass="fs-mask"
            testID="txt_login_field_password"
          />
          <TroubleLogin isMigrationSite={flow.isMigrationSite} />
          <ForgotPasswordLink
            title={texts.Authentication_forget_password}
            onPress={() => RedirectToView(views.forgotPassword)}
            testID="vw_forgot_password"
          />
          <RememberMeCheckBox
            value={rememberMe}
            onPress={() => setRememberMe(!rememberMe)}
            text={texts.Authentication_remember_me_label}
            testID="vw_remember_me_view"
          />
        </FormStep>
      )}
    </LoginScreen>
  );
}
