/*
 * Checks the field rules that differ by market, and the phone number check that reports its broken
 * rules by name.
 */
import { CountrySiteId } from '@/config/markets';

import {
  getPhoneNumberPattern,
  getSapNumberLength,
  getTaxIdLength,
  isPhoneNumberStartWith9andLength10,
  multiStoreIdentification,
} from './fieldRules';

// The two rules are tested independently, so '812' gives both names joined without a separator,
// start before length. '912345678a' does begin with 9, but the first rule also wants digits up to
// the end, so it breaks both.
test.each([
  ['', undefined],
  ['9123456789', undefined],
  ['912345678', 'numberLenghtIsNot10Err'],
  ['8123456789', 'numberNotStartWith9Err'],
  ['812', 'numberNotStartWith9ErrnumberLenghtIsNot10Err'],
  ['912345678a', 'numberNotStartWith9ErrnumberLenghtIsNot10Err'],
])('phone number "%s" breaks %s', (value, error) => {
  expect(isPhoneNumberStartWith9andLength10(value)).toEqual(error ? { error } : {});
});

test.each([
  { market: 'Spain', taxId: 50, customerNumber: 50, storesBy: 'mobile' },
  { market: 'Poland', taxId: 10, customerNumber: 10, storesBy: 'mobile' },
  { market: 'DominicanRepublic', taxId: undefined, customerNumber: 10, storesBy: 'taxId' },
  { market: 'Brazil', taxId: 14, customerNumber: 50, storesBy: 'taxId' },
] as const)('rules of $market', ({ market, taxId, customerNumber, storesBy }) => {
  const siteId = CountrySiteId[market];
  expect(getTaxIdLength(siteId)).toBe(taxId);
  expect(getSapNumberLength(siteId)).toBe(customerNumber);
  expect(multiStoreIdentification(String(siteId))).toBe(storesBy);
});

test('only Argentina takes a phone number with a plus sign', () => {
  // This passes despite the space, because the pattern has no end anchor: '+5' is enough.
  expect(getPhoneNumberPattern(CountrySiteId.Argentina).test('+54 911')).toBe(true);
  expect(getPhoneNumberPattern(CountrySiteId.Chile).test('+56911')).toBe(false);
});
