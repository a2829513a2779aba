/*
 * Checks the texts made from a store's name, address and id when parts of them are blank or
 * missing.
 */
import { getIdWithSeperator, getStoreAddress, getStoreCompleteAddress, getStoreName } from './storeNames';

/**
 * The blank second line must vanish together with its comma.
 */
const addresses = { addressLine1: 'Calle 1', addressLine2: ' ', city: 'Lima' };

// Site 22 shows city and postal code; 7 and 20 leave them out, whether the id is a number or a
// text. There the header drops "Piso 2" as well, which the card keeps.
test.each([
  { siteId: 22, addresses, card: 'Calle 1, Lima, 1000', header: 'Calle 1, Lima, 1000' },
  { siteId: 22, addresses: undefined, card: '1000', header: '1000' },
  { siteId: 7, addresses, card: 'Calle 1', header: 'Calle 1' },
  { siteId: '20', addresses: { ...addresses, addressLine2: 'Piso 2' }, card: 'Calle 1, Piso 2', header: 'Calle 1' },
  { siteId: 20, addresses: null, card: '', header: '' },
])('address in site $siteId: $card', ({ siteId, addresses, card, header }) => {
  expect(getStoreAddress('1000', addresses, siteId)).toBe(card);
  expect(getStoreCompleteAddress('1000', addresses, siteId)).toBe(header);
});

// A filled nickname comes back untouched, even with its leading space. A blank one gives way to
// the name, and an empty name to the first address line.
test.each([
  [{ nickName: ' Esquina', name: 'Kiosk' }, ' Esquina'],
  [{ nickName: '  ', name: 'Kiosk' }, 'Kiosk'],
  [{ name: '', addresses }, 'Calle 1'],
  [undefined, ''],
])('%j is called "%s"', (store, name) => {
  expect(getStoreName(store)).toBe(name);
});

// A blank text before the id counts as none, so the separator is left out unless it is forced.
test('an id follows a text with a separator', () => {
  expect(getIdWithSeperator('123', 'Calle 1', true)).toBe(', 123');
  expect(getIdWithSeperator('123', ' ', true)).toBe('123');
  expect(getIdWithSeperator('123', '', true, true, ' • ')).toBe(' • 123');
  expect(getIdWithSeperator('123', 'Calle 1', false)).toBe('');
});
