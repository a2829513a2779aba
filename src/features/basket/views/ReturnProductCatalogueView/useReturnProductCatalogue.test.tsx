import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { catalogueOf, priced, shop } from '@/features/basket/testShop';
import { setCurrentStore } from '@/features/session/stores/stores';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useReturnProductCatalogue } from './useReturnProductCatalogue';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const Stack = createNativeStackNavigator<{ Basket: undefined; Returns: undefined }>();

test('lists what may be returned as soon as it is priced, and gives way to the basket with another store', async () => {
  setMarket('Spain');
  const calls = answerCalls({ 'returnable/products': [200, { products: ['x-cola'] }] });
  const store = createTestStore({
    productCart: { ...shop, dataLoaded: { ...shop.dataLoaded, formattedProductsLoaded: false } },
    store: { currentStore: { storeId: '100' }, currentStoreId: '100' },
  });
  const Providers = appProviders(store);
  const navigation = createNavigationContainerRef<{ Basket: undefined; Returns: undefined }>();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Providers>
      <NavigationContainer
        ref={navigation}
        initialState={{ index: 1, routes: [{ name: 'Basket' }, { name: 'Returns' }] }}
      >
        <Stack.Navigator>
          <Stack.Screen name="Basket">{() => null}</Stack.Screen>
          <Stack.Screen name="Returns">{() => children}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Providers>
  );
  const { result } = renderHook(useReturnProductCatalogue, { wrapper });
  await act(async () => {});
  expect(result.current).toMatchObject({ products: [], isDataLoading: true, loadState: 'pending' });

  act(() => void store.dispatch(catalogueOf(priced.map(product => ({ ...product, returnProduct: product })))));
  expect(result.current.products.map(({ id }) => id)).toEqual(['cola']);
  expect(navigation.getCurrentRoute()?.name).toBe('Returns');

  await act(async () => store.dispatch(setCurrentStore({ storeId: '200' }, '100')));
  expect(navigation.getCurrentRoute()?.name).toBe('Basket');
  expect(calls).toHaveBeenCalledTimes(1);
});
