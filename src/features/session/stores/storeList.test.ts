/*
 * Checks the search through an account's stores and the text for a transfer of points. The two
 * sample stores have different fields, so the searches also run over missing ones.
 */
import { fetchSearchedStores, GetStorePointsTransferMessage } from './storeList';

const stores = [
  { storeId: '1001', name: 'Corner', postalCode: '28004', addresses: { city: 'Málaga', addressLine1: 'Calle Mayor' } },
  { storeId: '2002', storeName: 'Kiosk', addresses: { addressLine2: 'Left door' } },
];

test.each([
  ['malaga', ['1001']],
  ['MÁLAGA', ['1001']],
  ['280', ['1001']],
  ['kios', ['2002']],
  ['door', ['2002']],
  ['00', ['1001', '2002']],
  ['nowhere', []],
])('searching for "%s" finds %j', (searchPhrase, found) => {
  expect(fetchSearchedStores({ searchPhrase, storesList: stores }).map(store => store.storeId)).toEqual(found);
});

// Points are cut, not rounded: 1250.9 shows as 1.250. A balance of 0 still gives a text, but an
// empty store name gives none.
test('a transfer names the store and its whole points', () => {
  const template = '{POINTS} points go to {STORE}';
  expect(GetStorePointsTransferMessage('Corner', 1250.9, template, 'tr-TR')).toBe('1.250 points go to Corner');
  expect(GetStorePointsTransferMessage('Corner', 0, template, 'tr-TR')).toBe('0 points go to Corner');
  expect(GetStorePointsTransferMessage('', 5, template, 'tr-TR')).toBe('');
});
