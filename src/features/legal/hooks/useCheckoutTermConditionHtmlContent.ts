/*
 * Loads the terms for an order of products and offers them as a PDF. The market's table entry
 * picks one of two content tags, and the document found under that tag supplies both the page and
 * the file.
 */
import { useEnv } from '@/config/build';
import { ContentTag } from '@/config/content/contentTags';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { useCreatePDF } from '@/content/useCreatePDF';
import { useLegalDocument } from '@/content/useLegalDocument';

export function useCheckoutTermConditionHtmlContent() {
  const { API_SITE_ID } = useEnv();
  const hasOwnEntry = addFeatureForCountry(keysForFeatureAddition.useNewCheckoutTermsContentTag, API_SITE_ID);
  const { document, loadState } = useLegalDocument(
    hasOwnEntry ? ContentTag.CHECKOUT_TERMS_AND_CONDITIONS_ID : ContentTag.CHECKOUT_TERM_AND_CONDITIONS,
  );
  const { downloadCreatePDF, isDownloadLoading } = useCreatePDF();

  return {
    document,
    loadState,
    isDownloadLoading,
    // Until the document is there, the markup passed on is undefined.
    createPDF: () => downloadCreatePDF('Terms and condition', document?.markup),
  };
}
