/*
 * Picks the content entry that holds the order terms and returns a function that opens it, by its
 * URL or in the app's own view.
 */
import { useEnv } from '@/config/build';
import { ContentTag } from '@/config/content/contentTags';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { marketOf } from '@/config/markets';
import { views } from '@/config/routes/views';
import { useContent } from '@/content/useContent';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useGlobal } from '@/hooks/useGlobal';

/** The way to the terms of an order; nothing where the market has none. */
export function useOrderTerms(): (() => void) | undefined {
  const { API_SITE_ID: siteId } = useEnv();
  const { handleContentData } = useContent();
  const { handleOpenUrl } = useGlobal();
  const { RedirectToView } = useNavigate();
  const tag = addFeatureForCountry('useNewCheckoutTermsContentTag', siteId)
    ? ContentTag.CHECKOUT_TERMS_AND_CONDITIONS_ID
    : ContentTag.CHECKOUT_TERM_AND_CONDITIONS;
  // Only the first entry counts; without one the caller gets undefined instead of a function.
  const terms = handleContentData(tag)?.[0];
  if (!terms) return undefined;
  // A New Zealand entry without a URL falls through to the app's view, like other markets.
  if (marketOf(siteId) === 'NewZealand' && terms.url) return () => handleOpenUrl(terms.url);
  return () => RedirectToView(views.checkoutTermsConditionHtmlContent);
}
