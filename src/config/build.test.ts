/*
 * Pins the country, language, push region and translation key that a site id yields, then checks
 * that useEnv derives its record from the current market's settings.
 */
import { setMarket } from '@/testing/setMarket';

import { useEnv } from './build';
import {
  getAirshipSiteID,
  getCountryIdentifier,
  getDefaultLanguageCode,
  getTranslationKey,
  type SiteId,
} from './markets';

// Ids come as numbers or texts, and an unknown 99 or a missing id gets the same answers as site 7.
test.each<[SiteId, string, string | undefined, string | undefined, string]>([
  ['21', 'Mexico', 'es_MX', 'us', 'MX.key'],
  [26, 'Mexico', undefined, undefined, 'key'],
  [7, 'Columbia', 'es', 'us', 'key'],
  [13, 'Spain', 'es', 'eu', 'key'],
  [28, 'Argentina', 'es_AR', undefined, 'AR.key'],
  [99, 'Columbia', 'es', 'us', 'key'],
  ['', 'Columbia', 'es', 'us', 'key'],
  [undefined, 'Columbia', 'es', 'us', 'key'],
])('site %p', (siteId, identifier, language, pushRegion, key) => {
  expect(getCountryIdentifier(siteId)).toBe(identifier);
  expect(getDefaultLanguageCode(siteId)).toBe(language);
  expect(getAirshipSiteID(siteId)).toBe(pushRegion);
  expect(getTranslationKey(siteId, 'key')).toBe(key);
});

test('the settings follow the build, and the wholesaler starts in Mexican Spanish', () => {
  setMarket('Poland');
  // toBe compares identity, so an equal copy made by the second call would fail.
  expect(useEnv()).toBe(useEnv());
  expect(useEnv()).toMatchObject({ API_DEFAULT_LANGUAGE_CODE: 'pl_PL', COUNTRY_IDENTIFIER: 'Poland' });
  setMarket('MexicoWholesaler');
  // The record kept for Poland must give way once the settings change.
  expect(useEnv()).toMatchObject({ API_DEFAULT_LANGUAGE_CODE: 'es_MX', COUNTRY_IDENTIFIER: 'Mexico' });
});
