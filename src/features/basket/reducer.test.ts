import { LOGOUT_USER_SUCCESS, RESET_DATA } from '@/state/sharedActionTypes';

import { productCartReducer } from './reducer';

test('the start of the app forgets the catalogue that the basket was priced with, and keeps the basket', () => {
  const empty = productCartReducer(undefined, { type: LOGOUT_USER_SUCCESS });
  const filled = {
    ...empty,
    productsData: [{ id: 'P1', item: null, quantity: 3 }],
    productsCount: 3,
    orderNote: 'At the back door',
  };
  const priced = {
    ...filled,
    extraData: { ...empty.extraData, siteId: 13, products: [{ id: 'P1' }], isProductBff: true },
    dataLoaded: { ...empty.dataLoaded, formattedProductsLoaded: true },
  };
  expect(productCartReducer(priced, { type: LOGOUT_USER_SUCCESS })).toBe(priced);
  expect(productCartReducer(priced, { type: RESET_DATA })).toEqual({
    ...filled,
    extraData: { ...empty.extraData, isProductBff: true },
  });
});
