import { type RouteProp, useRoute } from '@react-navigation/native';

import { SafeView } from '@/components/atoms';
import { PrivacyPolicyFooter } from '@/components/molecules';
import { Header, SuccessFailureModal } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { useSurveyWebView } from '@/features/activities/hooks/surveys/useSurveyWebView';
import { WebView } from '@/platform/webView';

import { styles } from './styles';

export function SurveyWebView() {
  const { item } = useRoute<RouteProp<RouteParameters, 'surveyWebView'>>().params;
  const { headerLabel, address, allowsNavigation, popups } = useSurveyWebView(item);

  return (
    <SafeView style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={headerLabel} />
      <WebView testID="webview_activity_survey" source={{ uri: address }} allowsNavigation={allowsNavigation} />
      <PrivacyPolicyFooter />
      <SuccessFailureModal {...popups} />
    </SafeView>
  );
}
