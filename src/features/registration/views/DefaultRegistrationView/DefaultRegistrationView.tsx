/*
 * Lays out the registration screen around one flow object, which holds the current step, the popup
 * and the way to send events. The header, the step and the popups all work on that same object, so
 * the hook is called once here and its result handed down. Calling it again in a child would start
 * a second flow with a state of its own. Back is an event, because the flow decides whether it
 * means a previous step or leaving; the logo and the log-in button navigate directly.
 */
import { View } from 'react-native';

import { FormScroll, SafeView } from '@/components/atoms';
import { HelpBottomSheet, HelplineCard, PrivacyPolicyFooter } from '@/components/molecules';
import { Header } from '@/components/organisms';
import { RegistrationSteps } from '@/config/codes/loginVocabulary';
import { removeFeatureFromCountry } from '@/config/flags/featureFlags';
import { keysForFeatureRemoval } from '@/config/flags/featureTables';
import { views } from '@/config/routes/views';
import { hasNewLayout } from '@/features/registration/forms/layout';
import { useRegistration } from '@/features/registration/hooks/useRegistration';
import { useEnv, useFeatureFlagHook, useNavigate, useTranslate } from '@/hooks';

import { Popups } from './Popups';
import { Step } from './Step';
import { styles } from './styles';

export function DefaultRegistrationView() {
  const flow = useRegistration();
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();
  const { isWhatsAPPEnabled } = useFeatureFlagHook();
  // The table lists the markets that go without the button, hence the negation.
  const hasHelpButton = !removeFeatureFromCountry(keysForFeatureRemoval.HelpBottomSheet, useEnv().API_SITE_ID);
  const isNewLayout = hasNewLayout();
  // Sets the background of the details step. The new layout comes later in the list of styles and
  // so wins when both apply.
  const isAtDetails = flow.registrationStep === RegistrationSteps.UserDetailsStep;

  return (
    <SafeView
      testID="vw_registration"
      style={[styles.screen, isAtDetails && styles.details, isNewLayout && styles.newLayout]}
    >
      <Header
        isLeftContainer
        onBackClick={() => flow.send({ type: 'wentBack' })}
        isTextContainer={isNewLayout}
        onLogoClick={() => RedirectToView(views.welcome)}
        isRightContainer={isNewLayout}
        isRegisterLink={isNewLayout}
        isRegisterButtonActive
        registerButtonText={texts.RegistrationView_header_login_button}
        onRegisterButtonClick={() => RedirectToView(views.login)}
      />
      <FormScroll step={flow.registrationStep} contentContainerStyle={styles.page}>
        <Step flow={flow} />
        <View style={[styles.end, isAtDetails && !isNewLayout && styles.whiteEnd]}>
          {!isWhatsAPPEnabled && !isNewLayout && (
            <View testID="vw_helpline">
              <HelplineCard />
            </View>
          )}
          <PrivacyPolicyFooter />
        </View>
      </FormScroll>
      {hasHelpButton && <HelpBottomSheet shouldShowHelpIcon />}
      <Popups flow={flow} />
    </SafeView>
  );
}
