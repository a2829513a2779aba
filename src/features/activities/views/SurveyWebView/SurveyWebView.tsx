/*
 * Shows a survey as a web page between the header and the privacy footer. The hook derives from
 * the route's item the address, the header's label, the rule for navigation and the popups.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { CustomKeyboardAvoidingView, SafeView } from '@/components/atoms';
import { PrivacyPolicyFooter, WebPage } from '@/components/molecules';
import { Header, SuccessFailureModal } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { useSurveyWebView } from '@/features/activities/hooks/surveys/useSurveyWebView';
import { isIPhone } from '@/platform/isIPhone';

import { styles } from './styles';

export function SurveyWebView() {
  const { item } = useRoute<RouteProp<RouteParameters, 'surveyWebView'>>().params;
  // `popups` is spread whole into the modal, so its keys must be that modal's props.
  const { headerLabel, address, allowsNavigation, handleOnRestart, popups } = useSurveyWebView(item);

  // Making room for the keyboard is switched off on the iPhone and on elsewhere.
  return (
    <SafeView style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={headerLabel} />
      <CustomKeyboardAvoidingView enabled={!isIPhone()}>
        <WebPage
          testID="webview_activity_survey"
          source={{ uri: address }}
          allowsNavigation={allowsNavigation}
          onRestart={handleOnRestart}
        />
      </CustomKeyboardAvoidingView>
      <PrivacyPolicyFooter />
      <SuccessFailureModal {...popups} />
    </SafeView>
  );
}
