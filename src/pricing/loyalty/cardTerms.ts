/*
 * Looks up a terms document by its id and compares its version with the one that the account has
 * accepted. The two resulting flags are never both true.
 */
import { ContentTag } from '@/config/content/contentTags';
import type { AccountRecord } from '@/features/session/types';

interface Document {
  id: string;
  version_number?: number | string;
}

export const getTermsContentDetail = <Entry extends Document>(
  content: readonly Entry[] | null | undefined,
  contentId: string = ContentTag.VISA_TERMS_AND_CONDITIONS_ID,
) => content?.find(({ id }) => id === contentId);

/** Whether the terms of payment cards have to be accepted: for the first time, or in a newer version. */
export function checkVisaTermsConditionFlow(
  content: readonly Document[] | null | undefined,
  user: AccountRecord | null | undefined,
  contentId: string = ContentTag.VISA_TERMS_AND_CONDITIONS_ID,
) {
  // Without a user there is no current version, so both flags stay false.
  const current = user ? getTermsContentDetail(content, contentId)?.version_number : undefined;
  const accepted = user?.customers.termsAccepted?.find(entry => entry.contentId === contentId)?.version_number;
  // Versions are compared as numbers, since as texts "10" would come before "9". Current 3 against
  // accepted 2 sets only the second flag.
  return {
    initialTermVersionFlow: Boolean(current) && accepted == null,
    termVersionUpdatedFlow: Boolean(current && accepted) && Number(current) > Number(accepted),
  };
}
