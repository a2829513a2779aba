/*
 * Shows the terms of a product order below a header with a download button. The hook supplies the
 * document, the state of loading and the PDF action, and the loader covers the time in which the
 * file is being made.
 */
import { Loader, SafeView } from '@/components/atoms';
import { DocumentHeader } from '@/content/components/DocumentHeader';
import { DocumentScroll } from '@/content/components/DocumentScroll';
import { DocumentText } from '@/content/components/DocumentText';
import { useCheckoutTermConditionHtmlContent } from '@/features/legal/hooks/useCheckoutTermConditionHtmlContent';
import { useTranslate } from '@/hooks';
import { getTagsStyle, HtmlContentViewStyle as looks } from '@/theme';

/**
 * Made once for the module, so each render passes the same object.
 */
const tagsStyle = getTagsStyle();

/** The terms of an order of products. */
export function CheckoutConditionHtmlContent() {
  // DocumentScroll gets an empty object in place of the document and so learns only that there is
  // one. The markup goes to DocumentText.
  const { document, loadState, isDownloadLoading, createPDF } = useCheckoutTermConditionHtmlContent();
  const { Translate } = useTranslate();

  return (
    <SafeView style={looks.container}>
      <DocumentHeader
        headerText={Translate.registrationView_term_and_condition_title}
        isShowDownloadIcon
        handleDownloadClick={createPDF}
      />
      <DocumentScroll document={document && {}} loadState={loadState}>
        <DocumentText html={document?.markup} tagsStyle={tagsStyle} testID="html_contents_render" />
      </DocumentScroll>
      <Loader loading={isDownloadLoading} />
    </SafeView>
  );
}
