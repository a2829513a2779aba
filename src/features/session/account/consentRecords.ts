import type { TermsAcceptedEntry } from '@/features/session/types';
import { GetDate, GetTime } from '@/utils/dates';
import { DateFormat } from '@/utils/dateTime';

interface LegalDocument {
  id: string;
  version_number?: string | number;
}

type DeviceIdentity = Pick<TermsAcceptedEntry, 'deviceSerial' | 'ipAddress'>;

/** What is sent when the user accepts documents. Those that the market does not have are left out. */
export const makeConsentRecords = (
  documents: readonly (LegalDocument | undefined)[],
  device: DeviceIdentity,
  now = new Date(),
): TermsAcceptedEntry[] =>
  documents
    .filter(document => document !== undefined)
    .map(({ id, version_number }) => ({
      contentId: id,
      version_number,
      ...device,
      date: GetDate(now, DateFormat.GGGG_MM_DD),
      time: GetTime(now),
    }));
