/*
 * Shows the Mexican registration as a wizard with one form per step. A single wizard object
 * supplies the step, the data entered so far, the code dialog and the popup, and takes the events
 * that move it on. The code dialog and the generic failure stay mounted beside the form and are
 * switched by their properties, so a code can be asked for without leaving the step. The header
 * offers the log-in only at the start.
 */
import { View } from 'react-native';

import { FormScroll, Icon, SafeView } from '@/components/atoms';
import { HelpBottomSheet } from '@/components/molecules';
import { FailureModal, Header, OTPVerifyModal } from '@/components/organisms';
import { MexicoRegistrationStep } from '@/config/codes/loginVocabulary';
import { views } from '@/config/routes/views';
import { ChoosePasswordStep } from '@/features/registration/components/ChoosePasswordStep';
import { MexicoCustomerIdStep } from '@/features/registration/components/MexicoCustomerIdStep';
import { MexicoSignInOptionStep } from '@/features/registration/components/MexicoSignInOptionStep';
import { MexicoUserInfoStep } from '@/features/registration/components/MexicoUserInfoStep';
import { RefusalPopup } from '@/features/registration/components/RefusalPopup';
import { useMexicoRegistration, type Wizard } from '@/features/registration/hooks/useMexicoRegistration';
import { useNavigate, useTranslate } from '@/hooks';

import { styles } from './styles';

export function MexicoRegistrationView() {
  const wizard = useMexicoRegistration();
  // The popup can also hold the shop's address, which isn't drawn at this level; the customer id
  // step receives the whole wizard.
  const { currentStep, popup, send } = wizard;
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();
  // Later steps lose the log-in link, and the header then offers only the way back.
  const isAtStart = currentStep === MexicoRegistrationStep.WELCOME;
  // Shared by both failure popups, which exclude each other because the popup has one kind at a
  // time.
  const close = () => send({ type: 'popupClosed' });

  return (
    <SafeView testID="vw_registration" fsClass="fs-unmask" style={styles.screen}>
      <Header
        isLeftContainer
        onBackClick={() => send({ type: 'wentBack' })}
        isRightContainer={isAtStart}
        isRegisterLink={isAtStart}
        isRegisterButtonActive
        registerButtonText={texts.MexicoRegistrationView_header_login_button}
        onRegisterButtonClick={() => RedirectToView(views.login)}
      />
      <FormScroll step={currentStep}>
        <Step wizard={wizard} />
        <View style={styles.roomForHelpButton} />
      </FormScroll>
      {/* The password's form has its own. */}
      {currentStep !== MexicoRegistrationStep.CHOOSE_PASSWORD && <HelpBottomSheet testID="help_bottom_sheet" />}
      <OTPVerifyModal {...wizard.codeDialog} />
      {popup?.kind === 'failure' && <RefusalPopup code={popup.code} onClose={close} />}
      <FailureModal
        show={popup?.kind === 'genericFailure'}
        iconType={Icon.Types.Ionicons}
        iconName="close-circle-outline"
        title={texts.MexicoRegistrationView_generic_error_title}
        description={texts.MexicoRegistrationView_generic_error_message}
        secondaryButtonText={texts.MexicoRegistrationView_generic_error_button_label}
        secondaryButtonPress={close}
        onClose={close}
        testID="failure-modal"
      />
    </SafeView>
  );
}

/**
 * Declared outside of the view on purpose: inside, each render would create a new component type,
 * and React would remount the form and lose what was typed.
 */
function Step({ wizard }: { wizard: Wizard }) {
  const { Translate: texts } = useTranslate();
  const { registrationData, send } = wizard;
  switch (wizard.currentStep) {
    case MexicoRegistrationStep.WELCOME:
      return <MexicoSignInOptionStep onNextStep={signInOption => send({ type: 'optionChosen', signInOption })} />;
    // This step needs more than one callback, so it gets the wizard itself; the others get just
    // the data and the event they use.
    case MexicoRegistrationStep.CUSTOMER_ID:
      return <MexicoCustomerIdStep wizard={wizard} />;
    // The data entered so far goes back into the form, so it is there when the user returns to
    // this step.
    case MexicoRegistrationStep.USER_INFO:
      return (
        <MexicoUserInfoStep
          registrationData={registrationData}
          onNextStep={values => send({ type: 'userInfoEntered', values })}
        />
      );
    // Brings its own help, which is why the view leaves out the help sheet at this step.
    case MexicoRegistrationStep.CHOOSE_PASSWORD:
      return (
        <ChoosePasswordStep
          {...wizard.passwordForm}
          subTitleText={texts.MexicoRegistrationView_choose_password_header_subtitle}
          stepNum={3}
          isHelpCircleEnable
        />
      );
  }
}
