import { useEnv } from '@/config/build';
import { ContentTag } from '@/config/content/contentTags';
import { type FeatureFlags, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { featureFlagViews, readFlag } from '@/config/flags/remoteFlags';
import { findContent } from '@/state/global/findContent';
import type { ContentItem } from '@/state/global/types';
import type { RootState } from '@/state/types';

interface Market {
  flags: FeatureFlags;
  /** A switch of the remote configuration; off unless it says otherwise. */
  isOn: (remoteKey: string) => boolean;
}

interface LegalDocument {
  name: string;
  /** Of the document's entry in the content, and of the record that it was accepted. */
  id: string;
  /** Finds its text. */
  tag: string;
  /** Whether the market asks its users for it again. */
  isAskedIn: (market: Market) => boolean;
  /** While the user is asked for something, also for this one if it was accepted in a later version or never. */
  asksUnlessSame?: true;
  /** A newer version alone is noticed after a log-in by hand, not when the app starts. */
  isSkippedAtStart?: true;
}

/** What users may have to accept again, in the order in which it is recorded. */
export const legalDocuments = [
  {
    name: 'terms',
    id: ContentTag.TERMS_AND_CONDITION_ID,
    tag: ContentTag.TERMS_AND_CONDITION,
    isAskedIn: () => true,
  },
  {
    name: 'gdpr',
    id: ContentTag.GDPR_ID,
    tag: ContentTag.GDPR,
    isAskedIn: ({ flags }) => flags.gdprPolicyVersionCheck,
    asksUnlessSame: true,
  },
  {
    name: 'gdprAdditional',
    id: ContentTag.GDPR_ADDITIONAL_ID,
    tag: ContentTag.GDPR_ADDITIONAL,
    isAskedIn: ({ isOn }) => isOn(featureFlagViews.Registration_UserDetail_GDPRAdditional),
    asksUnlessSame: true,
  },
  {
    name: 'privacyPolicy',
    id: ContentTag.LEGAL_POLICY_ID,
    tag: ContentTag.LEGAL_POLICY_ID,
    isAskedIn: ({ flags }) => flags.privacyPolicyVersionCheck,
    asksUnlessSame: true,
  },
  {
    name: 'policyAndNotices',
    id: ContentTag.PRIVACY_POLICY_NOTE,
    tag: ContentTag.PRIVACY_POLICY_NOTE,
    isAskedIn: ({ isOn }) => isOn(featureFlagViews.Registration_UserDetail_PrivacyPolicyAndPrivacyNotice),
    asksUnlessSame: true,
    isSkippedAtStart: true,
  },
  {
    name: 'privacyNotice',
    id: ContentTag.PRIVACY_NOTICE,
    tag: ContentTag.PRIVACY_NOTICE,
    isAskedIn: ({ flags }) => flags.legalDocumentUpdate,
  },
] as const satisfies readonly LegalDocument[];

export type LegalDocumentName = (typeof legalDocuments)[number]['name'];

type State = Pick<RootState, 'global' | 'user'>;

/** The documents that this market asks for, with their versions as numbers: not a number where there is none. */
function versionsOf({ global, user }: State, list?: readonly ContentItem[]) {
  const { COUNTRY_IDENTIFIER } = useEnv();
  const flags = useLocalFeatureFlag();
  const isOn = (key: string) => Boolean(readFlag(global.featureFlags, COUNTRY_IDENTIFIER, key, false));
  const accepted = new Map(user.userDetail?.customers.termsAccepted?.map(record => [record.contentId, record]));

  return legalDocuments
    .filter(document => document.isAskedIn({ flags, isOn }))
    .map((document: LegalDocument & { name: LegalDocumentName }) => {
      const { privacyPolicyShowHtml } = flags;
      const entry = findContent(global, document.id, { list, privacyPolicyShowHtml })?.[0];
      return {
        document,
        entry,
        current: Number(entry?.version_number),
        accepted: Number(accepted.get(document.id)?.version_number),
      };
    });
}

/**
 * Whether a document has become newer than the user accepted it, so that the terms screen comes before anything else.
 * `list` is the public content where the caller has it fresher than the state.
 */
export const hasNewTerms = (state: State, after: 'start' | 'login', list?: readonly ContentItem[]): boolean =>
  versionsOf(state, list).some(
    ({ document, current, accepted }) => current > accepted && !(document.isSkippedAtStart && after === 'start'),
  );

/**
 * What the terms screen asks for: whatever `hasNewTerms` finds is among it. While an account stays closed until its
 * user has accepted new terms, nobody can tell which, so that all are asked for.
 */
export function documentsToAccept(state: State) {
  const isAccountClosed = !state.user.userDetail;
  return versionsOf(state)
    .filter(({ document, current, accepted }) =>
      document.asksUnlessSame || isAccountClosed ? current > 0 && current !== accepted : current > accepted,
    )
    .map(({ document: { name, id }, entry }) => ({ name, id, version_number: entry?.version_number }));
}
