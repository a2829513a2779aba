/*
 * Checks in which markets features are on, mostly by putting the markets through `useFeatureFlags`
 * and comparing the names that remain. `toEqual` heeds order, so expected lists follow the order
 * of `CountrySiteId`. Records are kept by market and the two checkout arguments, so a test may
 * receive one that an earlier test made.
 */
import { CountrySiteId, type Market, markets, type SiteId } from '@/config/markets';
import { setMarket } from '@/testing/setMarket';

import {
  addFeatureForCountry,
  type FeatureFlags,
  removeFeatureFromCountry,
  useFeatureFlags,
  useLocalFeatureFlag,
} from './featureFlags';

test.each<[keyof FeatureFlags, Market[]]>([
  ['isColombia', ['Colombia']],
  ['isMexico', ['Mexico']],
  ['isMexicoWholesaler', ['MexicoWholesaler']],
  ['hasSplitRules', ['Spain']],
  ['enableBonusReward', ['Turkey', 'Poland']],
  ['sapNumberMinLengthOnlyValidation', ['DominicanRepublic', 'Poland']],
  ['hideOrderDeliveryDate', ['Portugal', 'Romania']],
  ['isPlaceOrderCountryFeatureInternal', []],
  ['isPlaceOrderCountryFeatureExternal', ['Chile']],
  ['isEmail', ['NewZealand']],
  ['isFooterCookieSettingsVisible', ['Thailand']],
  ['isRemovedRewardFlowStepper', ['Colombia']],
  ['pushNotifications', []],
  ['includePromotionKeysInOrderRequest', []],
])('%s is on in %j', (flag, expected) => {
  expect(markets.filter(market => useFeatureFlags(CountrySiteId[market])[flag])).toEqual(expected);
  // Ids as text must lead to the same markets: "7" becomes 7 before the lookup, so Colombia's kept
  // record comes back.
  expect(markets.filter(market => useFeatureFlags(String(CountrySiteId[market]))[flag])).toEqual(expected);
});

// Mexico (21) is the strict case: either route needs both arguments there, while Chile (22) has
// the external one even with both off.
test.each<{ siteId: SiteId; vanSales: boolean; orderBff: boolean; internal: boolean; external: boolean }>([
  { siteId: 22, vanSales: false, orderBff: false, internal: false, external: true },
  { siteId: 22, vanSales: false, orderBff: true, internal: true, external: true },
  { siteId: 25, vanSales: true, orderBff: true, internal: true, external: false },
  { siteId: '21', vanSales: false, orderBff: true, internal: false, external: false },
  { siteId: '21', vanSales: true, orderBff: false, internal: false, external: false },
  { siteId: 21, vanSales: true, orderBff: true, internal: true, external: true },
  { siteId: 13, vanSales: true, orderBff: true, internal: false, external: false },
])('orders carry their route: %j', ({ siteId, vanSales, orderBff, internal, external }) => {
  expect(useFeatureFlags(siteId, vanSales, orderBff)).toMatchObject({
    isPlaceOrderCountryFeatureInternal: internal,
    isPlaceOrderCountryFeatureExternal: external,
  });
});

// None of these ids names a market, so all four share the record kept under "undefined false
// false".
test.each([99, '', null, undefined])('site %j has no feature and lacks none', siteId => {
  expect(Object.values(useFeatureFlags(siteId))).not.toContain(true);
});

test('a feature is asked for by itself', () => {
  const informed = markets.filter(market =>
    addFeatureForCountry('showHelpLineBannerAtDeleteAccountModal', CountrySiteId[market]),
  );
  expect(markets.filter(market => !informed.includes(market))).toEqual(['MexicoWholesaler', 'Poland']);
  // The text "20" must count as 20, because the tables are searched for numbers.
  expect([7, '20', 21].map(siteId => removeFeatureFromCountry('cityPostalCode', siteId))).toEqual([true, true, false]);
});

test('no market has or lacks a feature that is in no table', () => {
  // The types rule out such a name here.
  const ask = (question: typeof addFeatureForCountry | typeof removeFeatureFromCountry) =>
    Reflect.apply(question, undefined, ['unheard of', 7]);
  // A missing row gives `undefined`, which both functions must turn into a plain `false`.
  expect([addFeatureForCountry, removeFeatureFromCountry].map(ask)).toEqual([false, false]);
});

test('the local flags are those of the build', () => {
  setMarket('Chile');
  // `toBe` holds only because equal arguments return the same kept record.
  expect(useLocalFeatureFlag(false, true)).toBe(useFeatureFlags(22, false, true));
});
