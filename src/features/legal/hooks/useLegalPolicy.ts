/*
 * Makes the rows of the legal menu together with what each one does. Where the flag allows it and
 * the remote content has entries, each entry becomes a row, and its id decides between the consent
 * manager, a link and a document page. Otherwise there is a fixed policy row, followed by one for
 * cookies if the market asks for it. The rows are built in the first render, so their actions keep
 * the flags and addresses of that render.
 */
import { useState } from 'react';

import { useEnv } from '@/config/build';
import { getTrustArcDomain } from '@/config/byMarket/consentManager';
import { ContentTag, contentID } from '@/config/content/contentTags';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { useContent } from '@/content/useContent';
import { useLanguage } from '@/content/useLanguage';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { consentManager } from '@/platform/consent';
import { links } from '@/platform/links';

interface MenuRow {
  id: string;
  /**
   * Empty for a remote entry that has no title in the current language; the row is still listed.
   */
  name: string;
  onPress: () => void;
}

/** What a row of the remote menu opens, by the row's id. */
const documents = new Map<string, string>([
  [contentID.MENU_PRIVACY_NOTICE, ContentTag.PRIVACY_NOTICE],
  [contentID.MENU_TERMS_AND_CONDITION, ContentTag.TERMS_AND_CONDITION],
  [contentID.MENU_TNC, ContentTag.TERMS_AND_CONDITION],
  [contentID.MENU_TERMS_OF_USE, ContentTag.TERMS_AND_CONDITION],
  [contentID.MENU_GDPR, ContentTag.GDPR],
  [contentID.MENU_COLLECTION_NOTICE, ContentTag.GDPR],
  [contentID.MENU_SALES_AGREEMENT, ContentTag.SALES_AGREEMENT],
]);

/** The market's legal documents as a menu. It stays as it was when the screen opened. */
export function useLegalPolicy(): { legalPolicyContent: MenuRow[] } {
  const { API_SITE_ID } = useEnv();
  const { isShowLegalPolicyMenu } = useLocalFeatureFlag();
  const flags = useFeatureFlagHook();
  const { Translate } = useTranslate();
  const { RedirectToView } = useNavigate();
  const { handleContentData } = useContent();
  const { currentLanguageCode } = useLanguage();

  const openConsentManager = () => {
    const domain = getTrustArcDomain(API_SITE_ID);
    // In a market without a domain, pressing the row does nothing.
    if (domain) consentManager.openCM(domain);
  };

  /** Where a document has an address in the remote configuration, that is opened instead. */
  const addresses = new Map<string, unknown>([
    [contentID.MENU_PRIVACY_POLICY, flags.Registration_Privacy_Policy],
    [contentID.MENU_SALES_AGREEMENT, flags.LegalPolicy_SalesAgreementLink],
    [contentID.MENU_PRIVACY_POLICY_NOTICE, flags.LegalPolicy_PrivacyPolicy_PrivacyNotes_Link],
  ]);

  // The first match wins: cookies, then an address, then a document. The sales agreement is in
  // both maps: with an address configured the link opens, and with an empty one the page does. An
  // id that matches nowhere has no effect.
  function open(id: string): void {
    const address = addresses.get(id);
    const contentTag = documents.get(id);
    if (id === contentID.MENU_COOKIES_PREFERENCE) openConsentManager();
    else if (typeof address === 'string' && address) links.open(address);
    else if (contentTag) RedirectToView(views.htmlContent, { contentTag });
  }

  function makeMenu(): MenuRow[] {
    // A disabled flag and a lookup without a result both end as an empty list, which leads to the
    // fixed menu.
    const entries = (isShowLegalPolicyMenu && handleContentData(ContentTag.LEGAL_POLICY_MENU)) || [];
    if (entries.length > 0) {
      return entries.map(({ id, title }) => ({
        id,
        name: title?.[currentLanguageCode] ?? '',
        onPress: () => open(id),
      }));
    }
    const policy = {
      id: 'policy',
      name: Translate.AccountView_legal_policy,
      // Without a tag, useHtmlContent chooses the policy itself.
      onPress: () => RedirectToView(views.htmlContent),
    };
    const cookies = {
      id: 'cookies',
      name: Translate.registrationView_user_cookie_preference,
      onPress: openConsentManager,
    };
    return flags.LegalPolicy_ShowCookiePreference ? [policy, cookies] : [policy];
  }

  // Passes the function, not its result, so React runs it for the first render only. Content that
  // arrives later doesn't change the rows.
  const [legalPolicyContent] = useState(makeMenu);
  return { legalPolicyContent };
}
