import { act, renderHook, waitFor } from '@testing-library/react-native';

import { catalogueOf, priced, run, shop } from '@/features/basket/testShop';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useReturnProductCatalogue } from './useReturnProductCatalogue';

const mockNavigation = { dispatch: jest.fn() };
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

test('lists what may be returned, and gives way to the basket with another store', async () => {
  setMarket('Spain');
  const calls = answerCalls({ 'returnable/products': [200, { products: ['x-cola'] }] });
  const productCart = run(shop, catalogueOf(priced.map(product => ({ ...product, returnProduct: product }))));
  const store = createTestStore({ productCart, store: { currentStore: { storeId: '100' }, currentStoreId: '100' } });
  const { result } = renderHook(useReturnProductCatalogue, { wrapper: appProviders(store) });
  await waitFor(() => expect(result.current.products.map(({ id }) => id)).toEqual(['cola']));
  expect(mockNavigation.dispatch).not.toHaveBeenCalled();

  act(() => {
    store.replaceReducer(() =>
      createTestStore({ store: { currentStore: { storeId: '200' }, currentStoreId: '200' } }).getState(),
    );
  });
  expect(result.current.products).toEqual([]);
  expect(mockNavigation.dispatch.mock.calls).toMatchObject([[{ type: 'POP_TO', payload: { name: 'Basket' } }]]);
  expect(calls).toHaveBeenCalledTimes(1);
});
