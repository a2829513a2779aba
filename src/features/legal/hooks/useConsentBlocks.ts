/*
 * Builds the blocks in which a user accepts changed documents, as props for
 * TermsAndConditionUpdate. All candidates are put together on each render from the texts, the
 * flags and the consents, and the last step keeps those that are asked for. No consent is stored
 * here: each block carries the value and the setter of a Consent that the caller owns, so a tick
 * goes up to the caller and comes back with the next render.
 */
import type { ComponentProps } from 'react';

import { ContentTag } from '@/config/content/contentTags';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import type { TermsAndConditionUpdate } from '@/content/components/TermsAndConditionUpdate';
import type { LegalDocumentName } from '@/content/legalDocuments';
import { useTranslate } from '@/hooks/formats/useTranslate';

import type { Consent } from './useConsent';
import type { useLoginTermsAndCondition } from './useLoginTermsAndCondition';

/**
 * The component's props and two fields for the list itself: `name` is matched against `asked`, and
 * `testID` goes on the view around the block.
 */
interface ConsentBlock extends ComponentProps<typeof TermsAndConditionUpdate> {
  name: LegalDocumentName;
  testID: string;
}

type Screen = Pick<ReturnType<typeof useLoginTermsAndCondition>, 'asked' | 'consents'> & {
  /** Opens a document where it lies: at its address, or in the popup. */
  openDocument: (tag: string) => void;
  /** Opens the popup too, where a document can be accepted whose box ignores taps. */
  openToAccept: (tag: string) => void;
  /** Puts the terms and the privacy policy into one block. */
  isNewLayout: boolean;
};

/**
 * Translates a Consent into the prop names of the box. Mind that `setValue` is the current boolean
 * here, and `setFunction` is what changes it.
 */
const boxOf = ({ value, accept, isMissing }: Consent) => ({ setValue: value, setFunction: accept, isError: isMissing });

/** What the screen says about each document that the user has to accept, in the words of the market. */
export function useConsentBlocks({ asked, consents, openDocument, openToAccept, isNewLayout }: Screen): ConsentBlock[] {
  const { Translate: texts } = useTranslate();
  const {
    legalDocumentUpdate: isAcceptedInPopup,
    isLegalComplianceForceUpdate,
    isPrivacyPolicyVersionCheckBoxOnUpdate,
    isGdprPolicyVersionCheckBoxOnUpdate,
    isGdprPolicyVersionOnlyLinkUpdate,
  } = useLocalFeatureFlag();
  // A plain boolean, not a hook. Both documents have to be asked for, otherwise the joint block
  // would show a box for one that the user needn't accept.
  const useTwoCheckBoxes = isNewLayout && asked.has('terms') && asked.has('privacyPolicy');

  // Shared by the terms block and the second box of the joint block, so the wording and the link
  // are the same in either place. When acceptance happens in the popup, the text before the link
  // is empty.
  const terms = {
    title: isAcceptedInPopup ? '' : texts.registrationView_registration_store_terms_checkbox_first,
    link: isAcceptedInPopup
      ? texts.registrationView_registration_store_terms_conditions
      : texts.registrationView_registration_store_terms_checkbox_second,
    open: () => openToAccept(ContentTag.TERMS_AND_CONDITION),
  };
  // Common to the privacyPolicy and gdpr blocks. They spread it first, so that fields which follow
  // replace these, as the joint layout does with the title and the description.
  const policyTexts = {
    title: texts.Authentication_Updated_data_privacy_policy_title,
    description: texts.Authentication_Updated_data_privacy_policy_message,
    checkboxTitle: texts.registrationView_registration_store_data_protection_checkbox_first,
    checkboxSubTitle: isGdprPolicyVersionOnlyLinkUpdate
      ? texts.Authentication_updated_privacy_policy_checkbox_Link_label
      : texts.registrationView_registration_store_gdpr_label,
    errorText: texts.Authentication_Data_privacy_policy_warning_message,
  };

  // The order here is the order on the screen, since filtering keeps it. policyAndNotices and gdpr
  // share one consent: where both are shown, a tick in one ticks the other.
  const blocks: ConsentBlock[] = [
    {
      name: 'terms',
      testID: 'vw_Terms_And_Condition_Update',
      title: texts.Authentication_Updated_terms_and_condition_title,
      description: texts.Authentication_Updated_terms_and_condition_message,
      isShowCheckBox: !isLegalComplianceForceUpdate,
      checkBoxDisable: isAcceptedInPopup,
      checkboxTitle: terms.title,
      checkboxSubTitle: terms.link,
      onTextPress: terms.open,
      ...boxOf(consents.terms),
      errorText: isAcceptedInPopup
        ? texts.registrationView_registration_user_detail_terms_and_conditions_warning_message
        : texts.Authentication_Terms_and_condition_warning_message,
    },
    {
      name: 'policyAndNotices',
      testID: 'vw_Data_Privacy_Policy_Update',
      title: texts.RegistrationView_PrivacyPolicyNotesUpdated,
      description: texts.RegistrationView_PrivacyPolicyNotesDescription,
      isShowCheckBox: !isLegalComplianceForceUpdate,
      checkboxTitle: '',
      checkboxSubTitle: texts.registrationView_registration_user_detail_view_privacy_policy,
      // The plain way of opening is enough, because this block doesn't set `checkBoxDisable` as
      // the terms and the privacy notice do.
      onTextPress: () => openDocument(ContentTag.PRIVACY_POLICY_NOTE),
      ...boxOf(consents.gdpr),
      errorText: texts.Authentication_Data_privacy_policy_warning_message,
    },
    {
      name: 'privacyNotice',
      testID: 'DL_Data_Privacy_Notice_Update_1',
      title: texts.RegistrationView_PrivacyNoticeUpdated,
      description: texts.RegistrationView_PrivacyNoticeDescription,
      isShowCheckBox: !isLegalComplianceForceUpdate,
      checkBoxDisable: isAcceptedInPopup,
      checkboxTitle: '',
      checkboxSubTitle: texts.registrationView_registration_user_detail_view_privacy_notice,
      onTextPress: () => openToAccept(ContentTag.PRIVACY_NOTICE),
      ...boxOf(consents.privacyNotice),
      errorText: texts.registrationView_registration_must_accept_privacy_note,
    },
    {
      ...policyTexts,
      name: 'privacyPolicy',
      testID: 'vw_Data_Privacy_Policy_Update_2',
      ...(useTwoCheckBoxes && {
        title: texts.Authentication_Updated_data_privacy_policy_TandC_title,
        description: texts.Authentication_Updated_data_privacy_policy_TandC_message,
      }),
      isShowCheckBox: isPrivacyPolicyVersionCheckBoxOnUpdate,
      // The same way of opening as for the terms, so both links of the joint block behave alike.
      onTextPress: () => openToAccept(ContentTag.LEGAL_POLICY_ID),
      ...boxOf(consents.privacyPolicy),
      useTwoCheckBoxes,
      secondCheckboxTitle: terms.title,
      secondCheckboxSubTitle: terms.link,
      onSecondTextPress: terms.open,
      setSecondValue: consents.terms.value,
      setSecondFunction: consents.terms.accept,
    },
    {
      ...policyTexts,
      name: 'gdpr',
      testID: 'vw_Data_Privacy_Policy_Update_3',
      isShowCheckBox: isGdprPolicyVersionCheckBoxOnUpdate,
      onTextPress: () => openDocument(ContentTag.GDPR),
      ...boxOf(consents.gdpr),
    },
    {
      name: 'gdprAdditional',
      testID: 'vw_Data_Privacy_Policy_Update_4',
      title: texts.Authentication_Updated_gdpr_aditional_title,
      description: texts.Authentication_Updated_gdpr_addional_message,
      isShowCheckBox: true,
      checkboxTitle: texts.registrationView_registration_store_data_protection_checkbox_first,
      checkboxSubTitle: texts.registrationView_registration_store_gdpr_label,
      onTextPress: () => openDocument(ContentTag.GDPR_ADDITIONAL),
      ...boxOf(consents.gdprAdditional),
      errorText: texts.Error_data_additional_GDPR_warning_message,
    },
  ];
  // Example: the terms, privacyPolicy and gdpr are asked for. In the new layout the terms block is
  // dropped, which leaves two blocks, the first with two boxes. In the other layout all three
  // stay. Without the second condition the new layout would show the box for the terms twice.
  return blocks.filter(({ name }) => asked.has(name) && !(name === 'terms' && useTwoCheckBoxes));
}
