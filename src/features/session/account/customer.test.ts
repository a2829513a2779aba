/*
 * Pins how a customer's name, number and address are put together when fields are missing, empty
 * or blank.
 */
import { GetUser, getAddress } from './customer';

test.each([
  [{ firstName: 'Ana', lastName: 'Lis' }, 'Ana Lis'],
  [{ firstName: 'Ana' }, 'Ana '],
  [{ firstName: '', lastName: 'Lis' }, 'Lis'],
  [{}, null],
])('the full name of %j', (names, fullName) => {
  expect(GetUser({ id: '7', ...names }).fullName).toBe(fullName);
});

// The phone goes first, then the mobile of the default store, then the user id up to its @. In the
// third row the store is not marked as default, so '2' is passed over for '3'.
test.each([
  [{ phone: '1', userId: '3@shop.test' }, '1'],
  [{ phone: '', contact: [{ storeId: '1', default: true, mobile: '2' }], userId: '3@shop.test' }, '2'],
  [{ contact: [{ storeId: '1', mobile: '2' }], userId: '3@shop.test' }, '3'],
  [{ userId: '3' }, '3'],
  [{}, undefined],
])('the number of %j', (fields, defaultMobile) => {
  expect(GetUser({ id: '7', ...fields }).defaultMobile).toBe(defaultMobile);
});

test('an address is one text that ends with the country', () => {
  const address = { addressLine1: 'Main St', addressLine2: ' ', buildingNumber: 0, city: 'Lima' };
  // The blank second line drops out, while building number 0 counts as filled.
  expect(getAddress(address, '15001', ', ')).toBe('Main St, 0, 15001, Lima, ');
  const store = { storeId: '1', name: 'Corner', addresses: { ...address, country: 'Peru' } };
  expect(GetUser({ id: '7', contact: [store] }).contact?.[0]).toMatchObject({
    label: 'Corner',
    address: 'Main St\n0\nLima\nPeru',
  });
  expect(getAddress(undefined)).toBe('');
});
