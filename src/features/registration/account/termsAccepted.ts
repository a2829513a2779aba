import { ContentTag } from '@/config/content/contentTags';
import { makeConsentRecords } from '@/features/session/account/consentRecords';
import type { TermsAcceptedEntry } from '@/features/session/types';
import type { ContentItem } from '@/state/global/types';

/** What a market has its new users accept beside the terms and the privacy policy. */
interface FurtherConsents {
  gdpr: boolean;
  gdprAdditional: boolean;
  policyAndNotice: boolean;
  privacyNotice: boolean;
  storeOwner: boolean;
}

const documentIds = [
  ['gdpr', ContentTag.GDPR_ID],
  ['gdprAdditional', ContentTag.GDPR_ADDITIONAL_ID],
  ['policyAndNotice', ContentTag.PRIVACY_POLICY_NOTE],
  ['privacyNotice', ContentTag.PRIVACY_NOTICE],
] as const;

/** Their records. A document that the content lacks has none. */
export function furtherConsentRecords(
  asked: FurtherConsents,
  content: readonly ContentItem[],
  device: Pick<TermsAcceptedEntry, 'deviceSerial' | 'ipAddress'>,
  now = new Date(),
): TermsAcceptedEntry[] {
  const entry = (id: string) => content.find(candidate => candidate.id === id);
  const documents = documentIds.filter(([name]) => asked[name]).map(([, id]) => entry(id));
  const ownership = asked.storeOwner && entry(ContentTag.OWNER_OUTLET_CONFIRMATION);
  return [...makeConsentRecords(documents, device, now), ...(ownership ? [{ contentId: ownership.id }] : [])];
}
