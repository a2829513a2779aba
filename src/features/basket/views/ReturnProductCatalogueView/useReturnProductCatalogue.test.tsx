/*
 * Runs the returns hook against a test store and a real navigation stack, with only the network
 * sender mocked. One test follows the screen through its life in order: ids without prices, the
 * priced list, the filter sheet, then another store. Each step builds on the state that the one
 * before has left.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { nothingLoaded } from '@/features/basket/initialState';
import { catalogueOf, priced, shop } from '@/features/basket/testShop';
import { setCurrentStore } from '@/features/session/stores/stores';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useReturnProductCatalogue } from './useReturnProductCatalogue';

// Only send is replaced; the module's other exports stay real, so the code around the call still
// runs.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const Stack = createNativeStackNavigator<{ Basket: undefined; Returns: undefined }>();

test('lists what may be returned as soon as it is priced, and gives way to the basket with another store', async () => {
  setMarket('Chile');
  const calls = answerCalls({ 'returnable/products': [200, { products: ['x-cola'] }] });
  const store = createTestStore({
    productCart: { ...shop, dataLoaded: nothingLoaded },
    store: { currentStore: { storeId: '100' }, currentStoreId: '100' },
  });
  const Providers = appProviders(store);
  const navigation = createNavigationContainerRef<{ Basket: undefined; Returns: undefined }>();
  // The stack starts at index 1, with Returns in front and Basket beneath it, so that the hook has
  // a basket to go back to. The hook's component is rendered inside the Returns screen, as
  // useNavigation needs.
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
  // Lets the mocked answer settle. The ids are then there, but no prices are, so the hook must
  // still be pending.
  await act(async () => {});
  expect(result.current).toMatchObject({ products: [], isDataLoading: true, loadState: 'pending' });

  // Each return product is marked out of stock, which must neither drop it from the list nor
  // disable its filter.
  const soldOut = priced.map(product => ({
    ...product,
    returnProduct: { ...product, brandId: 'fizz', outStock: true },
  }));
  act(() => void store.dispatch(catalogueOf(soldOut)));
  // Only cola is left, because the answer names x-cola alone.
  expect(result.current.products.map(({ id }) => id)).toEqual(['cola']);
  act(() => result.current.sheet.onFilterButtonClick());
  const offered = result.current.sheet.selectedProductFilters.flatMap(({ items }) => items);
  // One filter item is on offer, and it can be used though its product is out of stock.
  expect(offered.map(({ isInteractionEnable }) => isInteractionEnable)).toEqual([true]);
  expect(navigation.getCurrentRoute()?.name).toBe('Returns');

  await act(async () => store.dispatch(setCurrentStore({ storeId: '200' }, '100')));
  expect(navigation.getCurrentRoute()?.name).toBe('Basket');
  // Still the single call from the start: the new store's returnable products are not asked for by
  // a screen that is being left.
  expect(calls).toHaveBeenCalledTimes(1);
});
