import { useEnv } from '@/config/build';
import { ContentTag } from '@/config/content/contentTags';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import type { Translations } from '@/translations/useTranslation';

type Texts = Translations['Translate'];
type TextName = { [Name in keyof Texts]: Texts[Name] extends string ? Name : never }[keyof Texts];

const headers = new Map<string, TextName>([
  [ContentTag.TERMS_AND_CONDITION, 'registrationView_registration_store_terms_checkbox_second'],
  [ContentTag.SALES_AGREEMENT, 'AccountView_sales_agreement'],
  [ContentTag.PRIVACY_NOTICE, 'registrationView_privacy_notice_label'],
]);

const fileNames = new Map<string, TextName>([
  [ContentTag.TERMS_AND_CONDITION, 'AccountView_terms_and_conditions_dalvero'],
  [ContentTag.SALES_AGREEMENT, 'AccountView_sales_agreement_dalvero'],
  [ContentTag.GDPR, 'AccountView_data_privacy_policy_dalvero'],
  [ContentTag.LEGAL_POLICY_ID, 'AccountView_data_privacy_policy_dalvero'],
]);

/** Markets with a document for each subject; the others keep most of it in their legal policy. */
export const hasLegalPolicyFlow = () =>
  addFeatureForCountry(keysForFeatureAddition.legalPolicyFlow, useEnv().API_SITE_ID);

/** What the places that show the data-protection policy call it, and its additional terms. */
interface OwnNames {
  gdpr: TextName;
  gdprAdditional?: TextName;
}

/** What the header over a document says. */
export function documentHeader(tag: string, texts: Texts, { gdpr, gdprAdditional }: OwnNames): string {
  if (tag === ContentTag.GDPR) {
    return texts[hasLegalPolicyFlow() ? 'registrationView_registration_store_data_protection_checkbox_second' : gdpr];
  }
  if (tag === ContentTag.GDPR_ADDITIONAL && gdprAdditional) return texts[gdprAdditional];
  return texts[headers.get(tag) ?? 'AccountView_legal_policy'];
}

/** Under which a document is saved. */
export function documentFileName(tag: string, texts: Texts): string {
  const name = fileNames.get(tag);
  return name ? texts[name] : 'Legal_Policy_Dalvero';
}
