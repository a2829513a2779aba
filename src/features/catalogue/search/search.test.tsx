/*
 * Checks searching from the hooks down to the store and the stored recent searches. The hook tests
 * seed a test store with three formatted products, act through the hook or by dispatching, and
 * then read the state or what the hook returns. The notification and recent-search tests need no
 * rendering: they call the functions directly and compare what comes out.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useProductFilterByCategory } from '@/features/catalogue/hooks/categories/useProductFilterByCategory';
import { useRecentSearch } from '@/features/catalogue/hooks/search/useRecentSearch';
import { useSearchProduct } from '@/features/catalogue/hooks/search/useSearchProduct';
import { setCurrentStore } from '@/features/session/stores/stores';
import { GetOrderProduct } from '@/pricing/products/orderProduct';
import { StorageService } from '@/state/storage/StorageService';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';
import { setMarket } from '@/testing/setMarket';

import { fetchSearchedNotificationsAction, fetchSearchedProductsAction } from './actions';
import { addToRecentSearches } from './recentSearches';

/**
 * The id is the Spanish name, so expectations can be written as names. The index serves as route
 * type: 'Limón Chips' has '0', 'LIMONADA' has '1' and 'Cola' has '2'.
 */
const formattedProducts = ['Limón Chips', 'LIMONADA', 'Cola'].map((es, index) =>
  GetOrderProduct(
    { id: es, displayName: { es }, routeTypeId: String(index) },
    { siteId: 25, currentLanguageCode: 'es', currencyFormat: String },
  ),
);

// An unaccented lower-case phrase must find both spellings, and an empty one must find nothing
// rather than everything. Route '1' in Mexico leaves only 'LIMONADA' of the two matches; without a
// chosen route both come back.
test.each([
  ['Poland', 'limon', ['Limón Chips', 'LIMONADA'], null],
  ['Poland', 'LIMÓN ', ['Limón Chips'], null],
  ['Poland', '', [], null],
  ['Mexico', 'limon', ['LIMONADA'], '1'],
  ['Mexico', 'limon', ['Limón Chips', 'LIMONADA'], null],
] as const)(
  'in %s "%s" finds %j on route %s, until the search is cleared',
  (market, phrase, found, selectedRouteTypeId) => {
    setMarket(market);
    // A throwaway store supplies the defaults, so that replacing the products and their loaded
    // flag keeps the neighbouring fields.
    const { extraData, dataLoaded } = createTestStore().getState().productCart;
    const store = createTestStore({
      product: { selectedRouteTypeId },
      productCart: {
        extraData: { ...extraData, formattedProducts },
        dataLoaded: { ...dataLoaded, formattedProductsLoaded: true },
      },
    });
    const { result } = renderHook(useRecentSearch, { wrapper: appProviders(store) });
    // Taken before the search, as clearing has to lead back to exactly this state.
    const { search: empty } = store.getState();

    act(() => {
      result.current.getRecentSearchedText(phrase);
      result.current.getSearchedProductsList(phrase);
    });
    // The phrase is expected as typed, with the trailing space of 'LIMÓN ' intact.
    expect(store.getState().search).toMatchObject({
      searchedProductList: found.map(id => ({ id })),
      searchText: phrase,
      recentSearchText: phrase,
    });
    act(() => result.current.setClearSearchedProductList());
    expect(store.getState().search).toEqual(empty);
  },
);

test("a change of store ends the choice of one of its route types, which would hide the next store's products", () => {
  setMarket('Mexico');
  const store = createTestStore({ product: { selectedRouteTypeId: '7' } });
  const { result } = renderHook(useProductFilterByCategory, { wrapper: appProviders(store) });
  // Reads result.current at each call, so the second count uses the hook's value after the store
  // has changed.
  const listed = () => result.current.filterProductByCategory(formattedProducts).length;
  // No product has route type '7', so the old choice hides all three.
  expect(listed()).toBe(0);
  // The void drops what dispatch returns, so act never takes it for a promise to be awaited.
  act(() => void store.dispatch(setCurrentStore({ storeId: '2' }, '1')));
  expect(listed()).toBe(formattedProducts.length);
});

test('a search that is seen again shows its own findings, whatever another tab has searched for', async () => {
  setMarket('Poland');
  const { extraData, dataLoaded } = createTestStore().getState().productCart;
  const store = createTestStore({
    productCart: {
      extraData: { ...extraData, formattedProducts },
      dataLoaded: { ...dataLoaded, formattedProductsLoaded: true },
    },
  });
  const { wrapper, navigation } = inScreen(store);
  const { result } = renderHook(useSearchProduct, { wrapper });
  act(() => result.current.getSearchedProductsList('cola'));
  await act(async () => navigation.navigate('bottomTab'));
  // This replaces the shared list and text in the store while the first screen is out of sight. On
  // return the hook must still give 'Cola' and not the findings for 'x'.
  act(() => void store.dispatch(fetchSearchedProductsAction({ searchPhrase: 'x', productsList: formattedProducts })));
  await act(async () => navigation.goBack());
  expect(result.current.searchedProducts).toMatchObject([{ id: 'Cola' }]);
  expect(result.current.searchText).toBe('cola');
});

test.each([
  ['pedido', [1, 2]],
  [' pedido', []],
])('"%s" finds the notifications %j, and every day stays', (searchPhrase, found) => {
  const data = [
    { id: 1, type: '', title: 'Tu pedído' },
    { id: 2, type: '', title: 'Hola', description: 'Un PEDIDO' },
  ];
  // Nothing in the second day matches, yet it must remain as a day with an empty list.
  const notificationsList = [
    { date: 'today', data },
    { date: 'before', data: [{ id: 3, type: '', title: 'Puntos' }] },
  ];
  const { payload } = fetchSearchedNotificationsAction({ searchPhrase, notificationsList });
  expect(payload?.map(day => day.data.map(({ id }) => id))).toEqual([found, []]);
});

// The expected string is spread into single letters. Searching ' f ' is trimmed and pushes 'e' out
// past the limit of five; 'c' moves to the front without a duplicate; blank text returns before
// anything is stored, so 'x' survives.
test.each([
  [' f ', 'fabcd'],
  ['c', 'cabde'],
  ['  ', 'x'],
])('the search "%s" leaves the recent ones as %s', async (text, kept) => {
  await StorageService.setLocalItem('RecentSearch', ['x']);
  await addToRecentSearches(text, undefined, [...'abcde']);
  expect(StorageService.getLocalItem('RecentSearch')).toEqual([...kept]);
});
