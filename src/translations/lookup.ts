import { getTranslationKey, type SiteId } from '@/config/markets';
import type { TextByLanguage, TranslationTable } from '@/state/global/types';

export const emptyTable: TranslationTable = {};

interface Lookup {
  currentLanguage?: string;
  allTransData?: TranslationTable;
  /** The remote key without the market's prefix. */
  placeHolder?: string;
  site_id?: SiteId;
  /** Looks for a more special text first: the one under the key, a full stop and this. */
  endsWith?: string;
  /** Answers with a message instead of nothing when the key has no entry. */
  isDev?: boolean;
}

/**
 * The text of a key, in the market's own wording where it has one. The first entry found decides: without a text in the
 * language it gives the empty text, and neither the general entry nor another language stands in.
 */
export function getTranslationValue({
  currentLanguage = 'en',
  allTransData = emptyTable,
  placeHolder = '',
  site_id = -1,
  endsWith = '',
  isDev = false,
}: Lookup): string {
  const marketKey = getTranslationKey(site_id, placeHolder);
  const entry = allTransData[`${marketKey}.${endsWith}`] ?? allTransData[marketKey] ?? allTransData[placeHolder];
  if (entry) return entry[currentLanguage] ?? '';
  return isDev ? `Missing translation [site_id: ${site_id}, key: ${placeHolder}]` : '';
}

/** The market's own entry with all its languages; the general one does not stand in. */
export function getTranslationObject(table: TranslationTable, key: string, siteId: SiteId): TextByLanguage | null {
  return table[getTranslationKey(siteId, key)] || null;
}
