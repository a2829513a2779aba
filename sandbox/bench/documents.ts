/*
 * Lists the legal documents a market asks for, and raises their version. The rows of
 * legalDocuments decide by the app's flags and the market's own, the Visa terms have a switch of
 * their own, and the ids found filter the market's content.
 */
import type { World } from '@sandbox/world/world';

import { ContentTag } from '@/config/content/contentTags';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { CountrySiteId } from '@/config/markets';
import { legalDocuments } from '@/content/legalDocuments';

/** What the market's users may have to accept again. */
export function documentsOf({ market, featureFlags, content }: World) {
  const settings = new Map<string, string>(Object.entries(featureFlags));
  // Only the text 'true' counts as on; a missing key reads as off.
  const isOn = (key: string) => settings.get(key) === 'true';
  const flags = useFeatureFlags(CountrySiteId[market]);
  const asked = new Set<string>(legalDocuments.filter(row => row.isAskedIn({ flags, isOn })).map(({ id }) => id));
  if (isOn('YourRewards.EnableVisaCardDigitalFlow')) asked.add(ContentTag.VISA_TERMS_AND_CONDITIONS_ID);
  return content.everyone
    .filter(({ id }) => asked.has(id))
    .map(({ id, title, version_number }) => ({ id, title: title?.en, version: version_number }));
}

/** A document in a new version, which has to be accepted again. */
export function publishAgain({ content }: World, id: string): void {
  const document = content.everyone.find(entry => entry.id === id);
  // Number comes first because + would join text: '3' becomes 4 and not '31'. An unknown id
  // changes nothing.
  if (document) document.version_number = Number(document.version_number) + 1;
}
