/*
 * Shows one legal document chosen by the route parameters. useHtmlContent turns these into a
 * header, the text, a download and, where needed, a consent; this component only lays them out.
 * The header stays visible while the text loads, and one loader covers both loading and saving.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { Loader, SafeView } from '@/components/atoms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import type { views } from '@/config/routes/views';
import { DocumentConsent } from '@/content/components/DocumentConsent';
import { DocumentHeader } from '@/content/components/DocumentHeader';
import { DocumentScroll } from '@/content/components/DocumentScroll';
import { DocumentText } from '@/content/components/DocumentText';
import { useHtmlContent } from '@/features/legal/hooks/useHtmlContent';
import { HtmlContentViewStyle as looks } from '@/theme';

/** A legal document on a page of its own. */
export function HtmlContentView() {
  // A route opened without parameters has params undefined; the empty default lets the hook and
  // the header read from it all the same.
  const { params = {} } = useRoute<RouteProp<RouteParameters, typeof views.htmlContent>>();
  const page = useHtmlContent(params);

  // The scroll area is mounted only once loading is over, while the consent depends on hasConsent
  // alone.
  return (
    <SafeView style={looks.container}>
      <DocumentHeader
        headerText={page.headerText}
        leftIconName={params.backButtonIconName}
        isShowDownloadIcon={page.hasDownload}
        handleDownloadClick={page.createPDF}
      />
      {!page.isLoading && (
        <DocumentScroll document={page.document} loadState={page.loadState}>
          <DocumentText html={page.html} />
        </DocumentScroll>
      )}
      {page.hasConsent && (
        <View style={looks.innerContainer}>
          <DocumentConsent {...page.consent} checkBoxTestID="html_content_vw_checkbox" />
        </View>
      )}
      <Loader loading={page.isLoading || page.isDownloadLoading} />
    </SafeView>
  );
}
