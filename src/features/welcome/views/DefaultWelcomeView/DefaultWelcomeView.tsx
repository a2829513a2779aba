import { type RouteProp, useRoute } from '@react-navigation/native';

import { Copyright, SafeView, ScrollView } from '@/components/atoms';
import { HelpBottomSheet, HelplineCard, PrivacyPolicyFooter } from '@/components/molecules';
import { BrandDiscovery, Header, RegisterNow, SystemInfoContainer, WelcomeSection } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { LanguagePicker } from '@/content/components/LanguagePicker';
import { useLanguage } from '@/content/useLanguage';
import { PushPermissionPrompt } from '@/features/welcome/components/PushPermissionPrompt';
import { useWelcome } from '@/features/welcome/hooks/useWelcome';
import { useNavigate, useTranslate } from '@/hooks';

import { styles } from './styles';

/** Tells a shopkeeper what the app is for, and leads to log-in and registration. */
export function DefaultWelcomeView() {
  const { params } = useRoute<RouteProp<RouteParameters, typeof views.welcome>>();
  // The route may be opened without params; useWelcome then takes logout as false.
  const welcome = useWelcome(params);
  const { Translate } = useTranslate();
  // Needed since the system info images bring their texts from content, keyed by language, and not
  // from Translate.
  const { currentLanguageCode } = useLanguage();
  const { RedirectToView } = useNavigate();
  // Shared by the welcome section and the register block, so both lead to the same route.
  const register = () => RedirectToView(views.registration);

  return (
    <SafeView style={styles.screen}>
      <Header />
      <PushPermissionPrompt show={welcome.showPNPermission} onAnswer={welcome.pushNotifPermission} />
      <ScrollView>
        <LanguagePicker />
        <WelcomeSection
          translate={Translate}
          API_SITE_ID={welcome.API_SITE_ID}
          welcomeImage={welcome.welcomeImage}
          videoId={welcome.registrationVideo.videoId}
          onVideoClick={() => RedirectToView(views.welcomeVideoPlayer, welcome.registrationVideo)}
          onLoginClick={() => RedirectToView(views.login)}
          onRegisterClick={register}
        />
        <SystemInfoContainer
          systemInfoDescription={welcome.systemInfoContainer?.images}
          languageCode={currentLanguageCode}
        />
        <BrandDiscovery brandImages={welcome.brandImages?.images} />
        <RegisterNow onPress={register} />
        {!welcome.isWhatsAPPEnabled && <HelplineCard />}
        <Copyright
          copyRightText={Translate.AccountView_copyright_information}
          subContainerStyle={[styles.copyright, welcome.isWhatsAPPEnabled && styles.aboveChat]}
        />
        <PrivacyPolicyFooter />
      </ScrollView>
      <HelpBottomSheet />
    </SafeView>
  );
}
