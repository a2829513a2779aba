/*
 * Gathers what the popup shows: the document for a tag, its header, the PDF download and two
 * consents. Both consents keep the tick as a local draft and hand it to the form only in
 * onContinue, so leaving by the back button changes none of the form's flags. The form's setters
 * are optional, and a caller passes just those for the documents it asks about.
 */
import { useEffect, useState } from 'react';

import { ContentTag } from '@/config/content/contentTags';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { documentFileName, documentHeader, hasLegalPolicyFlow } from '@/content/documentNames';
import { useCreatePDF } from '@/content/useCreatePDF';
import { useLegalDocument } from '@/content/useLegalDocument';
import { useTranslate } from '@/hooks/formats/useTranslate';

import type { HtmlContentPopupProps } from './types';

const { TERMS_AND_CONDITION, LEGAL_POLICY, SALES_AGREEMENT, GDPR, PRIVACY_NOTICE } = ContentTag;

/**
 * With the legal policy flow the terms, the sales agreement and the data-protection policy can be
 * saved; without it only LEGAL_POLICY can. The terms therefore get no download icon outside that
 * flow. The flow is asked for at each call, not once at load.
 */
const canBeSaved = (tag: string) =>
  (hasLegalPolicyFlow() ? [TERMS_AND_CONDITION, SALES_AGREEMENT, GDPR] : [LEGAL_POLICY]).some(saved => saved === tag);

/** The acceptance of the document that the caller's form asks for. */
function useAcceptance(props: HtmlContentPopupProps) {
  const { selected, privacyNoticePermission = false, termsConditionPermission = false } = props;
  // The caller's permission only seeds the tick when the component mounts; later changes to it or
  // to selected do not reach this state.
  const [value, onChange] = useState(selected === PRIVACY_NOTICE ? privacyNoticePermission : termsConditionPermission);

  // Grants the permission without reading value, because DocumentConsent keeps its button disabled
  // until the box is ticked. A permission already given is not set again.
  const onContinue = () => {
    if (selected === TERMS_AND_CONDITION) {
      if (!termsConditionPermission) props.setTermsConditionPermission?.(true);
      if (props.isShowTermErrorView) props.setIsShowTermErrorView?.(false);
    } else {
      // With the permission not yet given, both setters run, whatever the error flag says. With it
      // given and an error showing, only the error is cleared; with it given and no error, neither
      // runs.
      if (!privacyNoticePermission) props.setPrivacyNoticePermission?.(true);
      if (!privacyNoticePermission || props.privacyNoticeError) props.setPrivacyNoticeError?.(false);
    }
    props.onCloseModal?.();
  };
  return { value, onChange, onContinue };
}

/** The consent to the data-protection policy. It starts anew each time the popup opens. */
function useConsent(props: HtmlContentPopupProps) {
  const { visible, dataProtectionPermission = false } = props;
  const [value, onChange] = useState(dataProtectionPermission);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the popup may stay mounted while it is closed.
  useEffect(() => onChange(dataProtectionPermission), [dataProtectionPermission, visible]);

  const onContinue = () => {
    props.setDataProtectionPermission?.(value);
    if (value) props.setGDPRPermissionError?.(false);
    props.onCloseModal?.();
  };
  return { value, onChange, onContinue };
}

export function useHtmlContentPopup(props: HtmlContentPopupProps) {
  const { contentType: tag = TERMS_AND_CONDITION, siteId, isShowDownloadIcon = true } = props;
  const { Translate } = useTranslate();
  const { isLoading, loadState, document } = useLegalDocument(tag);
  const { downloadCreatePDF, isDownloadLoading } = useCreatePDF();
  // Holds back both the download and the data-protection consent, so neither is offered for a text
  // that is still loading or was not found.
  const isReady = document !== undefined && !isLoading;

  // The second consent needs three things together: a ready document, the GDPR tag, and the
  // validation feature switched on for the given site. Any other tag leaves it out in every
  // market.
  return {
    isLoading,
    loadState,
    document,
    headerText: documentHeader(tag, Translate, {
      gdpr: props.isLegalPolicyFlowAvailableWithGDPR
        ? 'privacy_policy_header_label'
        : 'registrationView_registration_store_gdpr_label',
    }),
    hasDownload: isShowDownloadIcon && isReady && canBeSaved(tag),
    isDownloadLoading,
    createPDF: () => downloadCreatePDF(documentFileName(tag, Translate), document?.html),
    warning: props.warningMessageTitle ?? Translate.Error_data_privacy_notice_warning_message,
    acceptance: useAcceptance(props),
    hasConsent: isReady && tag === GDPR && addFeatureForCountry(keysForFeatureAddition.GDPR_validation, siteId),
    consent: useConsent(props),
  };
}
