/*
 * Pins region and sector by site, with a text id and the fallback for sites without an entry.
 */
import { getAppRegion, getSector } from './appRegion';

test.each([
  ['21', 'MX', 'LATAM'],
  [26, 'MX', ''],
  [13, 'SP', 'ESSA'],
  [17, 'NZ', 'APAC'],
  [22, 'CO', ''],
  [undefined, 'CO', ''],
])('site %s: region %s, sector "%s"', (siteId, region, sector) => {
  expect([getAppRegion(siteId), getSector(siteId)]).toEqual([region, sector]);
});
