/*
 * Checks on both sides of midnight that the basket and the chosen category type lapse with the
 * calendar day, and that the toast comes only when the basket has lapsed.
 */
import { renderHook } from '@testing-library/react-native';

import { toasts } from '@/hooks/toasts/toasts';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useExpiration } from './useExpiration';

// The fake clock would otherwise stay on for the tests that follow.
afterEach(() => jest.useRealTimers());

// At nine in the morning the two times are 8 hours 59 minutes and 9 hours 1 minute old. Only the
// midnight between them makes the difference, so a limit counted in hours would fail here.
test.each([
  ['this morning', new Date(2030, 4, 10, 0, 1), false],
  ['last night', new Date(2030, 4, 9, 23, 59), true],
])('a basket and a category type of %s have lapsed: %s', (_when, changed, hasLapsed) => {
  setMarket('Turkey');
  jest.useFakeTimers({ now: new Date(2030, 4, 10, 9) });
  const raise = jest
    .spyOn(toasts, 'raise')
    .mockReset()
    .mockImplementation(() => {});
  const store = createTestStore({
    store: { currentStore: { storeId: '1', userCategoryType: 'SNACK,BEVERAGE' } },
    product: { selectedCategoryType: 'SNACK', categoryTypeExpirationDate: changed.toISOString() },
    productCart: { productsData: [{ id: 'A', item: {}, quantity: 1 }], expirationDate: changed.toISOString() },
  });
  renderHook(useExpiration, { wrapper: appProviders(store) });

  const { product, productCart } = store.getState();
  expect([productCart.productsData.length, product.selectedCategoryType]).toEqual(hasLapsed ? [0, ''] : [1, 'SNACK']);
  expect(raise.mock.calls.map(([{ type }]) => type)).toEqual(hasLapsed ? ['basketExpireToastBanner'] : []);
});
