/*
 * Pins down which quantity a history line shows and how a target's order types are read.
 */
import { checkOrderTypes, getQuantity } from './orderKinds';

/**
 * Each quantity is different, so the number returned tells which field it came from.
 */
const line = { quantity: 9, acceptedQuantity: 8, quantityFulfilled: 7, rejectedQuantity: 6, outOfStockQuantity: 5 };

// The upper rows set several marks at once to fix their precedence: out of stock, then rejected,
// then returned. An accepted quantity of zero falls back to the ordered 9.
test.each([
  [{ isOutOfStock: true, rejected: true }, 'return', 'OFFLINE', true, 5],
  [{ rejected: true, isReturn: true }, 'delivered', 'OFFLINE', true, 6],
  [{ isReturn: true }, 'delivered', 'OFFLINE', true, 9],
  [{}, 'return', 'OFFLINE', true, 9],
  [{}, 'delivered', 'SALES REP', true, 7],
  [{}, 'delivered', 'SALES REP', false, 8],
  [{}, 'delivered', 'ZOR', true, 8],
  [{ acceptedQuantity: 0 }, 'delivered', 'ZOR', true, 9],
  [{ acceptedQuantity: undefined }, 'delivered', 'ZOR', true, 9],
])('line %j of a %s order, type %s, Mexico %p: %p', (marks, status, type, isMexico, quantity) => {
  expect(getQuantity({ ...line, ...marks }, status, type, isMexico)).toBe(quantity);
});

test.each([
  [['Online', 'OFFLINE'], null],
  [['Offline'], false],
  [['ONLINE', 'other'], true],
  [['other'], null],
  [undefined, null],
])('order types %j: %p', (types, expected) => {
  expect(checkOrderTypes(types)).toBe(expected);
});
