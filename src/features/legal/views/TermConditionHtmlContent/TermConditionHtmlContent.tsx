/*
 * Shows a reward order's document with its download and, if the route asks for it, a button to
 * accept it. useTermConditionHtmlContent loads the document and handles both actions. The page is
 * laid out before the document is there, so title and text may still be undefined.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { Button, Loader, SafeView } from '@/components/atoms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import type { views } from '@/config/routes/views';
import { DocumentHeader } from '@/content/components/DocumentHeader';
import { DocumentScroll } from '@/content/components/DocumentScroll';
import { DocumentText } from '@/content/components/DocumentText';
import { useTermConditionHtmlContent } from '@/features/legal/hooks/useTermConditionHtmlContent';
import { useTranslate } from '@/hooks';
import { getTagsStyle, HtmlContentViewStyle as looks } from '@/theme';

import { styles } from './styles';

/**
 * Built once when the module loads, so each render passes on the same object.
 */
const tagsStyle = getTagsStyle();

/** A document of a reward order, which can be accepted here. */
export function TermConditionHtmlContent() {
  // There is no default here: enableAcceptButton is read directly, so the route has to be opened
  // with parameters.
  const { params } = useRoute<RouteProp<RouteParameters, typeof views.termsConditionHtmlContent>>();
  const page = useTermConditionHtmlContent(params);
  const { RewardsViewTranslation } = useTranslate();
  const { document } = page;

  // Without the accept button, the scroll-to-top button gets its own bottom offset from
  // lowScrollToTop.
  return (
    <SafeView style={looks.container}>
      <DocumentHeader headerText={page.headerText} isShowDownloadIcon handleDownloadClick={page.createPDF} />
      <DocumentScroll
        document={document && { title: document.excerpt }}
        loadState={page.loadState}
        titleTestID="vw_title_term_condition"
        scrollToTopButtonStyle={params.enableAcceptButton ? undefined : styles.lowScrollToTop}
      >
        <DocumentText html={document?.markup} tagsStyle={tagsStyle} testID="html_contents_render" />
      </DocumentScroll>
      {params.enableAcceptButton && (
        <Button
          title={RewardsViewTranslation.Rewards_Catalogue_Accept}
          onPress={page.handleAcceptButton}
          style={looks.buttonStyle}
          textStyle={looks.btnTextStyle}
          testID="Accept_Button"
        />
      )}
      <Loader loading={page.isDownloadLoading} />
    </SafeView>
  );
}
