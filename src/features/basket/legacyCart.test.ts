/*
 * Runs the legacy cart's reducer on plain actions, without a store, and hands its loader to the
 * shared table of loader checks. Both reducer tests start from the same filled state, which stays
 * as built because the reducer returns new objects.
 */
import { STORE_REPLACED } from '@/state/sharedActionTypes';
import { testLoaders } from '@/testing/loaderTables';

import { CHECKOUT_SUCCESS } from './actionTypes';
import { cartReducer } from './legacyCart';
import { getCartAction, setOrderNote, updateCartAction } from './legacyCartActions';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const cartItems = [{ id: 'P1', item: null, quantity: 2 }];
const filled = cartReducer(
  cartReducer(undefined, setOrderNote('First')),
  updateCartAction({ cartItems, count: 2, orderNote: 'Second', cartType: 'SNACK' }),
);

test('an update keeps the note that is held, and one without lines drops it', () => {
  expect(filled).toMatchObject({ productsData: cartItems, productsCount: 2, orderNote: 'First', cartType: 'SNACK' });
  // The payload still says SNACK, yet the type ends as null because withoutLines is spread after
  // the details.
  const emptied = cartReducer(filled, updateCartAction({ cartItems: [], count: 0, cartType: 'SNACK' }));
  expect(emptied).toMatchObject({ productsData: [], orderNote: null, cartType: null });
});

test('another store keeps only the answer to the last order', () => {
  // Checkout leaves the lines where they are, so it is the change of store that empties them.
  const ordered = cartReducer(filled, { type: CHECKOUT_SUCCESS, payload: { Internal: ['1'] } });
  expect(cartReducer(ordered, { type: STORE_REPLACED })).toMatchObject({
    productsData: [],
    orderNote: null,
    orderData: { Internal: ['1'] },
  });
});

testLoaders([
  {
    name: 'the cart of the back end',
    load: api => api(getCartAction, { orderType: 'ZOR' }),
    address: 'cart',
    answer: { items: [{ id: 'P1', count: 2 }] },
  },
]);
