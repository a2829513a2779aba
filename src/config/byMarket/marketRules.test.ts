/*
 * Checks each market rule from the outside, by listing the markets for which it holds. Rules that
 * return a number or a record are first turned into yes or no, so one table covers them all.
 * Separate tests pin the sign of discounts, the payment codes and the app names.
 */
import { CountrySiteId, type Market, markets, type SiteId } from '@/config/markets';

import {
  cashOrderNamesBeneficiary,
  excludeVAT,
  getApplicationName,
  getCharacterLengthForOrderNote,
  getContractualDiscount,
  hasDeliveryDateRequired,
  IncludeFreeProductsContractDiscount,
  omitsContractualPercentage,
  roundTax,
  showContractualDiscount,
  showNegativeContractualDiscount,
  showPricesWithOutTax,
  showPricesWithOutTaxDetails,
  showsNetPriceOnceDispatched,
} from './marketRules';
import { getPaymentType } from './payments';

// A market that gains or loses a rule has to be added to or taken from its row here, since the
// lists are compared whole.
test.each<[string, (siteId: SiteId) => boolean, Market[]]>([
  ['prices without tax', showPricesWithOutTax, ['Spain', 'Turkey', 'Portugal', 'Poland', 'MexicoWholesaler']],
  ['details without tax', showPricesWithOutTaxDetails, ['Brazil']],
  ['amounts without VAT', excludeVAT, ['Spain', 'Turkey', 'Portugal', 'Poland']],
  ['rounded taxes', roundTax, ['Brazil']],
  ['contractual discount in the subtotal', showContractualDiscount, ['NewZealand', 'Brazil', 'MexicoWholesaler']],
  ['contractual discount of free goods', IncludeFreeProductsContractDiscount, ['NewZealand']],
  ['percentages without the contractual discount', omitsContractualPercentage, ['Colombia']],
  ['net prices once dispatched', showsNetPriceOnceDispatched, ['Colombia']],
  ['cash orders headed by the beneficiary', cashOrderNamesBeneficiary, ['Colombia']],
  ['no delivery date', siteId => !hasDeliveryDateRequired(siteId), ['NewZealand']],
  ['long order notes', siteId => getCharacterLengthForOrderNote(siteId) === 500, ['Poland']],
  ['negative discounts', siteId => showNegativeContractualDiscount(siteId, 5) === -5, ['Mexico', 'Chile', 'Poland']],
  [
    'no contractual discount',
    siteId => getContractualDiscount(siteId, { value: 4, percent: 2 }).value === 0,
    ['NewZealand', 'Brazil'],
  ],
])('%s', (_, rule, expected) => {
  // Both sides are sorted because the rows do not follow the order of markets; the spread keeps
  // the sort from changing the table.
  expect(markets.filter(market => rule(CountrySiteId[market])).sort()).toEqual([...expected].sort());
  // A site id given as text must lead to the same market as the number.
  expect(markets.filter(market => rule(String(CountrySiteId[market]))).sort()).toEqual([...expected].sort());
  // An unknown site follows no rule: its note limit is 150, its discount of 5 stays positive and
  // its contractual discount stays 4.
  expect(rule(99)).toBe(false);
});

test('a discount of 0 has no sign', () => {
  // toBe tells 0 from -0, so a plain negation of the amount would fail here.
  expect(showNegativeContractualDiscount(CountrySiteId.Chile, 0)).toBe(0);
  // The sign of the input is dropped first, so -5 comes out as 5 where discounts are not shown as
  // negative.
  expect(showNegativeContractualDiscount(CountrySiteId.Spain, -5)).toBe(5);
});

// Site 25 swaps the payment type for a code and leaves it blank for anything but cash; site 11
// passes the type through.
test.each([
  ['Cash', 25, 'NT00'],
  ['Boleto', '25', ''],
  ['Cash', 11, 'Cash'],
])('an order paid by %s at site %p carries %p', (paymentType, siteId, expected) => {
  expect(getPaymentType(paymentType, siteId)).toBe(expected);
});

// Site 7 is a known market without a name and gives undefined, whereas the unknown 99 gives an
// empty text.
test.each([
  [25, 'Tarnix'],
  [7, undefined],
  [99, ''],
])('the name of the app at site %p is %p', (siteId, name) => {
  expect(getApplicationName(siteId)).toBe(name);
});
