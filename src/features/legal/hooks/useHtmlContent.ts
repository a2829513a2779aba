/*
 * Gathers what the page of a single legal document needs: its text, header, download and, for the
 * GDPR document, a box with a way to continue. The route parameters give the tag, and the tag
 * decides the document, the names and the options. The tick stays in local state until the user
 * continues, and is then handed to whoever opened the page.
 */
import { useState } from 'react';

import { ContentTag } from '@/config/content/contentTags';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { documentFileName, documentHeader, hasLegalPolicyFlow } from '@/content/documentNames';
import { useCreatePDF } from '@/content/useCreatePDF';
import { useLegalDocument } from '@/content/useLegalDocument';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';

const { TERMS_AND_CONDITION, SALES_AGREEMENT, GDPR, LEGAL_POLICY, LEGAL_POLICY_ID } = ContentTag;

type Parameters = NonNullable<RouteParameters['HtmlContent']>;

/** Whether the header offers to save the document. */
function useDownloadIcon(tag: string, isReady: boolean, opened: Parameters): boolean {
  const { isDisableDownloadIcon: hasNoSavedTerms } = useLocalFeatureFlag();
  // In this flow the two redirect parameters bring the icon even before the document is ready.
  // Otherwise it takes a loaded LEGAL_POLICY.
  if (!hasLegalPolicyFlow()) {
    const isForSaving = opened.redirectedFromPrivacyFooter || opened.redirectedFromRegistrationFirstStep;
    return isForSaving || (isReady && tag === LEGAL_POLICY);
  }
  // Has to come before the list below, which contains the terms and would let them through.
  if (tag === TERMS_AND_CONDITION && hasNoSavedTerms) return false;
  return isReady && [TERMS_AND_CONDITION, SALES_AGREEMENT, GDPR, LEGAL_POLICY_ID].some(saved => saved === tag);
}

export function useHtmlContent(opened: Parameters) {
  const { showPrivacyPolicyTerm } = useLocalFeatureFlag();
  // The default covers a page opened without a tag, as the fixed legal menu does.
  const { contentTag: tag = showPrivacyPolicyTerm ? LEGAL_POLICY_ID : LEGAL_POLICY, onReturn } = opened;
  const { Translate } = useTranslate();
  const { GoBack } = useNavigate();
  const { isLoading, loadState, document } = useLegalDocument(tag);
  const { downloadCreatePDF, isDownloadLoading } = useCreatePDF();
  const [isAccepted, setIsAccepted] = useState(opened.checkBoxValue ?? false);

  const isReady = document !== undefined && !isLoading;
  const html = showPrivacyPolicyTerm && tag === LEGAL_POLICY_ID ? document?.markup : document?.html;

  return {
    isLoading,
    loadState,
    document,
    html,
    headerText: documentHeader(tag, Translate, {
      gdpr: opened.redirectedFromPrivacyFooter
        ? 'AccountView_privacy_policy'
        : 'registrationView_registration_store_gdpr_label',
      gdprAdditional: 'registrationView_registration_store_gdpr_additional_label',
    }),
    hasDownload: useDownloadIcon(tag, isReady, opened),
    isDownloadLoading,
    createPDF: () => downloadCreatePDF(documentFileName(tag, Translate), html),
    hasConsent: isReady && tag === GDPR && opened.isCheckBoxVisible === true,
    consent: {
      value: isAccepted,
      onChange: setIsAccepted,
      // Reports the tick before leaving. Without an `onReturn` it just goes back.
      onContinue: () => {
        onReturn?.({ GDPRPermissionValue: isAccepted });
        GoBack();
      },
    },
  };
}
