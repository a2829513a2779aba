/*
 * Works out which legal documents the details step shows in a market, and for each one the
 * control, whether it is required and where it is read. Remote flags switch documents on or turn
 * boxes into links, market features choose between browser and app screen, and published content
 * supplies the addresses. Each document has a builder inside `legalRows`, and the final list puts
 * their rows in order. An address that is missing or unusable leads back to the app's own screen.
 */
import { ContentTag } from '@/config/content/contentTags';
import { addFeatureForCountry, consentCountrySiteID, useFeatureFlags } from '@/config/flags/featureFlags';
import type { AddedFeature } from '@/config/flags/featureTables';
import type { RemoteFlags } from '@/config/flags/remoteFlagValues';
import { type SiteId, siteNumber } from '@/config/markets';
import type { ContentItem } from '@/state/global/types';
import type { Translations } from '@/translations/useTranslation';

export type Paper = 'terms' | 'policyAndNotice' | 'dataProtection' | 'gdprAdditional';

/** Where a document is read. */
export type Reading =
  | { in: 'browser'; address: string }
  /** With a box of its own to accept it, or without. */
  | { in: 'screen'; tag: string; hasBox: boolean }
  | { in: 'popup' };

/** A document of the details step. */
interface LegalRow {
  paper: Paper;
  /** A locked box is ticked by accepting the document where it is read. */
  control: 'box' | 'lockedBox' | 'link';
  /**
   * Not the same as having a box: a link can be required too, and the document is then accepted on
   * the screen where it is read.
   */
  isRequired: boolean;
  /**
   * Absent for the locked box, whose whole text is the link.
   */
  title?: string;
  link: string;
  warning: string;
  reading: Reading;
  testID: string;
}

interface Market {
  siteId: SiteId;
  /**
   * Takes just the flags that the rows depend on, by the prefix of their names, so a caller can
   * pass a small object instead of the complete set.
   */
  remote: Pick<
    RemoteFlags,
    Extract<keyof RemoteFlags, `Registration_UserDetail_${string}` | 'Registration_Privacy_Policy'>
  >;
  content: readonly ContentItem[];
}

/**
 * Gives `undefined` when no entry has the id. Of several with the same id the first one counts.
 */
export const addressOf = (content: readonly ContentItem[], id: string) => content.find(entry => entry.id === id)?.url;

/**
 * Always yields a reading, which is why it stands last in the `||` chains below.
 */
const onScreen = (tag: string, hasBox = false): Reading => ({ in: 'screen', tag, hasBox });

/** A flag that is missing reads true, which is no address. */
const outside = (address: unknown): Reading | undefined =>
  typeof address === 'string' && address ? { in: 'browser', address } : undefined;

/** What the market's users accept or are shown, from top to bottom. */
export function legalRows({ siteId, remote, content }: Market, texts: Translations['Translate']): LegalRow[] {
  const {
    isSingleHyperLinkCheckBox: isSingleLink,
    isGDPRVisible,
    isPrivacyPolicyVersionCheck,
  } = useFeatureFlags(siteId);
  const has = (feature: AddedFeature) => addFeatureForCountry(feature, siteId);
  // Gives `undefined` for a missing entry and for an empty address alike, so both fall through to
  // the screen.
  const published = (id: string) => outside(addressOf(content, id));
  // The common start of a row with a required box. `as const` keeps `control` the literal 'box'
  // instead of any string. The title is the one for data protection, and the terms replace it.
  const box = {
    control: 'box',
    isRequired: true,
    title: texts.registrationView_registration_store_data_protection_checkbox_first,
  } as const;

  function terms(): LegalRow {
    const opensOutside = has('isTeamAndConditionRedirectOnExternalLink');
    const row: LegalRow = {
      ...box,
      paper: 'terms',
      title: texts.registrationView_registration_store_terms_checkbox_first,
      link: texts.registrationView_registration_store_terms_checkbox_second,
      warning: texts.Error_terms_and_condition_warning_message,
      reading:
        (opensOutside && published(ContentTag.TERMS_AND_CONDITION_ID)) || onScreen(ContentTag.TERMS_AND_CONDITION),
      testID: 'registration_checkbox_text_terms_and_conditions',
    };
    // Tested before the single link, so a market that has both this flag off and a single link
    // gets the plain link and no locked box.
    if (!remote.Registration_UserDetail_TnCheckbox) {
      return {
        ...row,
        control: 'link',
        isRequired: false,
        testID: 'registration_without_checkbox_text_terms_and_conditions',
      };
    }
    if (!isSingleLink) return row;
    // The box can't be ticked directly: accepting happens in the popup, and the texts change to
    // match.
    return {
      ...row,
      control: 'lockedBox',
      title: undefined,
      link: texts.registrationView_registration_user_detail_terms_checkbox,
      warning: texts.registrationView_registration_user_detail_terms_and_conditions_warning_message,
      reading: { in: 'popup' },
    };
  }

  const policyAndNotice = (): LegalRow => ({
    ...box,
    paper: 'policyAndNotice',
    link: texts.registrationView_registration_user_detail_view_privacy_policy,
    warning: texts.registrationView_registration_user_detail_view_privacy_policy_warning_message,
    reading:
      (has('isPrivacyPolicyRedirectOnExternalLink') && published(ContentTag.PRIVACY_POLICY_NOTE)) ||
      onScreen(ContentTag.PRIVACY_POLICY_NOTE),
    testID: 'registration_checkbox_text_privacy_policy_notice',
  });

  function dataProtection(): LegalRow | false {
    const row: LegalRow = {
      ...box,
      paper: 'dataProtection',
      link: texts.registrationView_registration_store_data_protection_checkbox_second,
      warning: isSingleLink
        ? texts.registrationView_registration_user_detail_view_privacy_policy_warning_message
        : texts.Error_data_privacy_policy_warning_message,
      reading:
        (isSingleLink && outside(remote.Registration_Privacy_Policy)) ||
        onScreen(isPrivacyPolicyVersionCheck ? ContentTag.LEGAL_POLICY_ID : ContentTag.GDPR),
      testID: 'registration_checkbox_text_privacy_policy',
    };
    // When this flag is on, the row loses its box and becomes a link, or is dropped altogether.
    if (!remote.Registration_UserDetail_GDPRWithoutCheckbox) return row;
    // The marketing consents end with a link of their own.
    if (asksForMarketing(siteId)) return false;
    // Decides which published entry the link opens: with the feature the legal policy, as for
    // Brazil, otherwise the GDPR entry, as for Romania.
    const id = has('isPrivacyPolicyFlowEnableForUser') ? ContentTag.LEGAL_POLICY_ID : ContentTag.GDPR_ID;
    return {
      ...row,
      control: 'link',
      isRequired: isGDPRVisible,
      // Where it has to be accepted, only the screen has the box for that.
      reading: (!isGDPRVisible && published(id)) || onScreen(ContentTag.GDPR, isGDPRVisible),
      testID: 'registration_textBtn_GDPR_policy',
    };
  }

  const gdprAdditional = (): LegalRow => ({
    ...box,
    paper: 'gdprAdditional',
    link: texts.registrationView_registration_store_data_protection_additional_gdpr,
    warning: texts.Error_data_additional_GDPR_warning_message,
    reading: onScreen(ContentTag.GDPR_ADDITIONAL),
    testID: 'registration_checkbox_text_additional_gdpr',
  });

  // The order here is the order on the screen. A document whose flag is off, or data protection
  // where the marketing consents cover it, is `false` at this point and gets filtered out.
  return [
    terms(),
    remote.Registration_UserDetail_PrivacyPolicyAndPrivacyNotice && policyAndNotice(),
    dataProtection(),
    remote.Registration_UserDetail_GDPRAdditional && gdprAdditional(),
  ].filter(row => row !== false);
}

/**
 * Looks for the site number among the keys of the table, so being listed is enough, whatever value
 * is stored there.
 */
export const asksForMarketing = (siteId: SiteId) => siteNumber(siteId) in consentCountrySiteID;
