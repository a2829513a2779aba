import { act, render } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { shopAnswers } from '@/features/basket/testShop';
import { ordersUnderWay } from '@/features/checkout/ordersUnderWay';
import { toasts } from '@/hooks/toasts/toasts';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { CatalogueLoading } from './CatalogueLoading';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 4, 9, 23, 50) }));
afterEach(() => {
  ordersUnderWay.clear();
  jest.useRealTimers();
});

test.each([
  ['the same day', 5, false, false],
  ['the next day', 20, false, true],
  ['the next day, while an order is on its way', 20, true, false],
])('who comes back on %s: yesterday’s basket, choice and prices go is %s', async (_, minutes, isOrdering, isNew) => {
  setMarket('Turkey');
  const raise = jest.spyOn(toasts, 'raise').mockReset();
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  const becomes = (state: AppStateStatus) =>
    act(async () => {
      for (const listener of listeners) listener(state);
    });
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

  const changed = new Date().toISOString();
  const answers = Object.fromEntries(
    Object.entries(shopAnswers).map(([address, body]) => [address, [200, body]] as const),
  );
  answerCalls(answers);
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: { storeId: '100', userCategoryType: 'SNACK,BEVERAGE' }, currentStoreId: '100' },
    product: { selectedCategoryType: 'SNACK', categoryTypeExpirationDate: changed },
    productCart: { productsData: [{ id: 'crisps', item: {}, quantity: 1 }], expirationDate: changed },
  });
  render(<CatalogueLoading />, { wrapper: appProviders(store) });
  await pass(1000);

  const backEnd = answerCalls(answers);
  await becomes('background');
  await pass(minutes * 60_000);
  if (isOrdering) ordersUnderWay.add(Symbol('checkout'));
  await becomes('active');
  // Each step of the loading follows from what the last one has drawn.
  for (let step = 0; step < 5; step++) await pass(200);
  const { product, productCart } = store.getState();
  expect([productCart.productsData.length, product.selectedCategoryType]).toEqual(isNew ? [0, ''] : [1, 'SNACK']);
  expect(raise.mock.calls.map(([{ type }]) => type)).toEqual(isNew ? ['basketExpireToastBanner'] : []);
  expect(backEnd.mock.calls.filter(([{ url }]) => url.startsWith('product')).length).toBe(isNew ? 1 : 0);
  expect(productCart.dataLoaded.formattedProductsLoaded).toBe(true);
});
