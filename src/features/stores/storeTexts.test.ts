/*
 * Checks the texts shown for a store and the rule for transferring points. The address rows
 * compare four markets, with and without an address, because separators must not be left over when
 * a part is missing.
 */
import { CountrySiteId, type Market } from '@/config/markets';

import { canTransferPoints } from './canTransferPoints';
import { cardText, getCompleteStoreAddress, initialsOf, optionText } from './storeTexts';
import { testStore } from './testStores';

/**
 * The second line is a single space, so the expected texts also prove that blank parts leave no
 * gap.
 */
const addresses = { addressLine1: 'Main Street 1', addressLine2: ' ', city: 'Springfield' };
const store = testStore('100', { taxId: 'T7', postalCode: '12345', addresses });
/**
 * Has a tax id but neither address nor postal code, which leaves just the numbers to show.
 */
const withoutAddress = testStore('100', { taxId: 'T7' });

// The markets differ in what follows the address. Poland adds the store number to the card alone,
// Russia to neither text, Colombia and Chile to both; Chile's card also ends with the tax id.
test.each<[Market, Record<'option' | 'card' | 'bareOption' | 'bareCard', string>]>([
  [
    'Poland',
    {
      option: 'Main Street 1, Springfield, 12345',
      card: 'Main Street 1, Springfield, 12345, 100',
      bareOption: '',
      bareCard: '100',
    },
  ],
  [
    'Russia',
    {
      option: 'Main Street 1, Springfield, 12345',
      card: 'Main Street 1, Springfield, 12345',
      bareOption: '',
      bareCard: '',
    },
  ],
  ['Colombia', { option: 'Main Street 1, 100', card: 'Main Street 1 • 100', bareOption: '100', bareCard: '100' }],
  [
    'Chile',
    {
      option: 'Main Street 1, Springfield, 12345, 100',
      card: 'Main Street 1, Springfield, 12345, 100 • T7',
      bareOption: '100',
      bareCard: '100 • T7',
    },
  ],
])('below the name of a store in %s', (market, expected) => {
  const site = CountrySiteId[market];
  expect({
    option: optionText(store, site),
    card: cardText(store, site),
    bareOption: optionText(withoutAddress, site),
    bareCard: cardText(withoutAddress, site),
  }).toEqual(expected);
});

// The first and last words count, so "The Corner shop" gives TS. The trailing space in "corner "
// makes an empty last word, which adds no letter, whereas "corner" alone gives its first two.
test.each([
  ['corner shop', 'CS'],
  ['The Corner shop', 'TS'],
  ['corner ', 'C'],
  ['corner', 'CO'],
  ['c', 'C'],
  [undefined, ''],
])('the initials of %p are %p', (name, initials) => {
  expect(initialsOf(name)).toBe(initials);
});

test('a whole address leaves out what is blank', () => {
  // Takes the country out, so that the same address can be tested with and without it.
  const { country, ...abroad } = { ...addresses, country: 'Poland' };
  expect(getCompleteStoreAddress({ ...abroad, country }, '12345')).toBe('Main Street 1\n12345\nSpringfield\nPoland');
  // Without a country the last separator stays at the end.
  expect(getCompleteStoreAddress(abroad, '12345', ', ')).toBe('Main Street 1, 12345, Springfield, ');
  expect(getCompleteStoreAddress(undefined, '12345')).toBe('12345\n');
});

// The tax ids always differ here, so the second row fails on account of the tax id limit alone;
// the last two fail on the permissions.
test.each([
  { current: 'CEDO', other: 'CE', isWithinTaxId: false, can: true },
  { current: 'CEDO', other: 'CE', isWithinTaxId: true, can: false },
  { current: 'CEDO', other: 'DO', isWithinTaxId: false, can: false },
  { current: 'DO', other: 'CE', isWithinTaxId: false, can: false },
])(
  'points go from $current to $other, within a tax id $isWithinTaxId: $can',
  ({ current, other, isWithinTaxId, can }) => {
    const from = testStore('1', { permissions: current, taxId: 'A' });
    const to = testStore('2', { permissions: other, taxId: 'B' });
    expect(canTransferPoints(from, [from, to], isWithinTaxId)).toBe(can);
    // The current store by itself is no target, whatever its permissions.
    expect(canTransferPoints(from, [from], isWithinTaxId)).toBe(false);
  },
);
