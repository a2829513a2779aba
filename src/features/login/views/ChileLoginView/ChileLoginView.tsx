/*
 * Lays out the login with phone number and password on one form, and puts the choice of a new
 * password in its place when the flow reaches that step. State and handlers come from
 * useChileLogin: the fields write to it, the button submits through it, and its flow decides which
 * step and which popups show. The view itself keeps no state.
 */
import { View } from 'react-native';

import { Text } from '@/components/atoms';
import { HelpBottomSheet } from '@/components/molecules';
import { LoginSteps } from '@/config/codes/loginVocabulary';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { FormStep } from '@/features/codes/components/FormStep';
import { LoginPopups } from '@/features/login/components/LoginPopups';
import { LoginScreen } from '@/features/login/components/LoginScreen';
import { NewPasswordStep } from '@/features/login/components/NewPasswordStep';
import { PasswordEntry } from '@/features/login/components/PasswordEntry';
import { PhoneEntry } from '@/features/login/components/PhoneEntry';
import { PhoneNumberUpdate } from '@/features/login/components/PhoneNumberUpdate';
import { useChileLogin } from '@/features/login/hooks/useChileLogin';
import { useTranslate } from '@/hooks';

import { styles } from './styles';

export function ChileLoginView() {
  const login = useChileLogin();
  // Both fields get clearMarks as their focus handler, so coming back to either one clears the
  // marks of the pair.
  const { flow, clearMarks } = login;
  const { phoneNumberInstructionEnabled } = useLocalFeatureFlag();
  const { Translate: texts } = useTranslate();
  // Decides two things at once: the body of the screen, and whether the help sheet is there. The
  // sheet must go in this step, or it would lie over the new password.
  const hasToChoosePassword = flow.loginStep === LoginSteps.CreatePasswordStep;

  // The popups are handed over apart from the body, so the login and number-update popups stay in
  // place when the form gives way to the new password.
  return (
    <LoginScreen
      onBackClick={() => flow.send({ type: 'wentBack' })}
      popups={
        <>
          {!hasToChoosePassword && <HelpBottomSheet shouldShowHelpIcon testID="help_bottom_sheet" />}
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
      {hasToChoosePassword ? (
        <View testID="create-password-step">
          <NewPasswordStep flow={flow} />
        </View>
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
          <PhoneEntry
            login={login}
            placeholder={texts.ChileLoginView_enter_phone_number_placeholder}
            onFocus={clearMarks}
          />
          {phoneNumberInstructionEnabled && (
            <Text testID="LW_instructions_label_AR" style={styles.note}>
              {texts.Authentication_phone_number_instructions_title}
            </Text>
          )}
          <PasswordEntry login={login} {...login.password} onFocus={clearMarks} />
        </FormStep>
      )}
    </LoginScreen>
  );
}
