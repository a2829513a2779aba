import type { SiteId } from '@/config/markets';

type Setter = (value: boolean) => void;

export interface HtmlContentPopupProps {
  visible?: boolean;
  onCloseModal?: () => void;
  /** The document's tag; the terms unless given. */
  contentType?: string;
  /** Its market decides whether the data-protection policy is accepted here. */
  siteId?: SiteId;
  isShowDownloadIcon?: boolean;
  /** Names the data-protection policy "Privacy policy". */
  isLegalPolicyFlowAvailableWithGDPR?: boolean;

  /** Asks for the acceptance of the document. */
  isSingleHyperLinkCheckBox?: boolean;
  warningMessageTitle?: string;
  /** The document whose acceptance is asked: the terms have flags of their own, all others share the next four. */
  selected?: string;
  privacyNoticePermission?: boolean;
  setPrivacyNoticePermission?: Setter;
  privacyNoticeError?: boolean;
  setPrivacyNoticeError?: Setter;
  termsConditionPermission?: boolean;
  setTermsConditionPermission?: Setter;
  isShowTermErrorView?: boolean;
  setIsShowTermErrorView?: Setter;

  dataProtectionPermission?: boolean;
  setDataProtectionPermission?: Setter;
  setGDPRPermissionError?: Setter;
}
