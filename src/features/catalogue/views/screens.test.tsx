/*
 * Checks four catalogue screens by what they draw and where they navigate, with a test store, real
 * navigation and mocked sending. A test calls open, which sets the market, puts two products in
 * the store and mounts the screen; it then dispatches, presses or navigates, and reads the result
 * from the screen. Answers to calls made on mounting must be set with answerCalls before open.
 */
import 'react-native-gesture-handler/jestSetup';

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import type { Market } from '@/config/markets';
import { updateCartAction } from '@/features/basket/actions';
import { catalogueOf, item, run, shop } from '@/features/basket/testShop';
import { productsFailed, productsRequested } from '@/features/catalogue/actions';
import { setCurrentStore } from '@/features/session/stores/stores';
import { navigationRef } from '@/hooks/navigation/navigationRef';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { BrowseBrands } from './BrowseBrands';
import { MexicoCategorySelectionView } from './CategorySelectionView/MexicoCategorySelectionView';
import { ProductCatalogueView } from './ProductCatalogueView';
import { YourFavourites } from './YourFavourites';

jest.mock('@/api/clients/send');

/**
 * The name must begin with mock, or Jest refuses its use inside the factory, which it lifts above
 * the imports. It is read when a list is drawn, and is set by then.
 */
const mockListDrawn = jest.fn();
jest.mock('@/components/organisms/PagingFlatList', () => ({
  PagingFlatList(props: object) {
    mockListDrawn();
    const { FlatList } = require('react-native');
    return <FlatList {...props} maintainVisibleContentPosition={undefined} />;
  },
}));

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/**
 * Display order and id order disagree: crisps come first by displayOrder (1 before 2) but last by
 * id (20 after 10). So 20, 10 or 10, 20 tells which sort was at work.
 */
const crisps = { ...item('crisps'), id: '20', subCategoryId: '3', brandId: 'k', displayOrder: 1 };
const nuts = { ...item('nuts'), id: '10', subCategoryId: '1', brandId: 'n', displayOrder: 2 };
const subCategories = ['3', '1'].map(subCategoryId => ({ subCategoryId, subCategoryName: { en: subCategoryId } }));
const storeOf = (storeId: string) => ({ storeId, permissions: 'DO' });

interface Opened {
  market?: Market;
  params?: object;
  features?: string[];
  state?: Parameters<typeof createTestStore>[0];
}

/**
 * Mounts any screen under the route name ProductCatalogueView, with two empty routes to navigate
 * to. The given state replaces whole slices of the defaults: a test that passes product loses the
 * default categories too, and must bring what it needs. Returns the store for later dispatches.
 */
async function open(Screen: ComponentType, { market = 'Spain', params, features, state }: Opened = {}) {
  setMarket(market);
  const store = createTestStore({
    store: { currentStore: storeOf('100') },
    productCart: shop,
    product: {
      products: [{ id: '20' }],
      allSubCategories: subCategories,
      categories: [{ categoryID: 'a', subCategories }],
    },
    ...state,
  });
  // Dispatched once the store is made, so the products arrive even when a test has replaced the
  // product slice.
  store.dispatch(catalogueOf([crisps, nuts]));
  const Providers = appProviders(store, features);
  render(
    <InSafeArea>
      <Providers>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="ProductCatalogueView" component={Screen} initialParams={params} />
            <Stack.Screen name="ProductProof" component={Nothing} />
            <Stack.Screen name="OrderTab" component={Nothing} />
          </Stack.Navigator>
        </NavigationContainer>
      </Providers>
    </InSafeArea>,
  );
  // Lets the promises of calls made on mounting settle and be drawn before the test looks.
  await act(async () => {});
  return store;
}

/**
 * Moves from store 100 to 200 and leaves the catalogue loading; the test then ends the load itself
 * with catalogueOf or productsFailed.
 */
const changeStore = (store: ReturnType<typeof createTestStore>) =>
  act(async () => {
    store.dispatch(setCurrentStore(storeOf('200'), '100'));
    store.dispatch(productsRequested());
  });

const card = /^vw_product_info_container_/;
/**
 * Gives the product ids in the order drawn, by cutting the prefix off the test ID:
 * vw_product_info_container_20 becomes 20.
 */
const shown = () => screen.queryAllByTestId(card).map(({ props }) => props.testID.replace(card, ''));
const isSpinning = () => screen.queryAllByTestId(/^activity_indicator/).length > 0;
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

/**
 * Leaves brand k ticked, which only crisps have, so product 20 alone passes. The sections are
 * pressed first, since getByTestId throws if the checkbox is not drawn.
 */
function filterByFirstBrand() {
  press('show_filter_button');
  for (const section of screen.getAllByTestId('vw_accordion_container')) fireEvent.press(section);
  press('checkbox_btn_k');
  press('vw_filter_footer');
}

beforeEach(() => {
  jest.useFakeTimers();
  answerCalls({});
});
afterEach(() => jest.useRealTimers());

describe('the catalogue', () => {
  test('follows the sub-category that it is opened with; "3" is no swap, and "1" not everything', async () => {
    await open(ProductCatalogueView, { params: { subCategoryId: '1' } });
    expect(shown()).toEqual(['10']);
    // The route is already on top, so this hands new params to the mounted screen instead of
    // adding another. A screen that read its params once would go on showing 10.
    act(() => navigationRef.navigate('ProductCatalogueView', { subCategoryId: '3' }));
    expect(shown()).toEqual(['20']);
  });

  test("never shows the last store's products, and starts at all of the next one's", async () => {
    const store = await open(ProductCatalogueView, { params: { subCategoryId: '1' } });
    await changeStore(store);
    expect([shown(), isSpinning()]).toEqual([[], true]);
    // Product 10 alone would come back here if sub-category 1 had outlived its store.
    act(() => void store.dispatch(catalogueOf([crisps, nuts])));
    expect(shown()).toEqual(['20', '10']);
  });

  test('says that there is nothing when nothing came, and not when the load failed', async () => {
    const saysEmpty = () => screen.queryByTestId('vw_promotionCatalogue_noDataMessageContainer') !== null;
    const store = await open(ProductCatalogueView);
    await changeStore(store);
    act(() => void store.dispatch(catalogueOf([])));
    expect([shown(), isSpinning(), saysEmpty()]).toEqual([[], false, true]);
    act(() => void store.dispatch(productsFailed()));
    expect([shown(), isSpinning(), saysEmpty()]).toEqual([[], false, false]);
  });

  test("asks the products service for its categories, and lists the products when they can't be had", async () => {
    const backEnd = answerCalls({ 'products/categories': [500] });
    await open(ProductCatalogueView, { features: ['products-b2b-bff'] });
    expect(backEnd).toHaveBeenCalledTimes(1);
    expect([shown(), isSpinning()]).toEqual([['20', '10'], false]);
  });

  test('the filter goes, with its badge, when the user looks at a product', async () => {
    await open(ProductCatalogueView);
    filterByFirstBrand();
    expect(shown()).toEqual(['20']);
    expect(screen.getByTestId('show_filter_button')).toHaveTextContent(/1/);
    // The stack keeps the catalogue mounted beneath the product, so a filter gone on return was
    // cleared, not lost in a remount.
    act(() => navigationRef.navigate('ProductProof'));
    act(() => navigationRef.goBack());
    expect(shown()).toEqual(['20', '10']);
    expect(screen.getByTestId('show_filter_button')).not.toHaveTextContent(/1/);
  });

  test('a change of the basket draws neither the screen nor its list again', async () => {
    const store = await open(ProductCatalogueView);
    // Forgets the draws made while opening. The mocked list is not memoised, so a redraw of its
    // parent would count, while the 2 on display proves that the change did reach the card.
    mockListDrawn.mockClear();
    act(() => void store.dispatch(updateCartAction({ id: crisps.id, item: crisps, quantity: 2 })));
    expect(screen.getByDisplayValue('2')).toBeTruthy();
    expect(mockListDrawn).not.toHaveBeenCalled();
  });
});

test("the brands of the last store go while the next one's load, and only a load that succeeds finds none", async () => {
  const store = await open(BrowseBrands);
  expect(screen.getAllByTestId(/^pressable_brand_card_/)).toHaveLength(2);
  await changeStore(store);
  expect(screen.queryAllByTestId(/^pressable_brand_card_|noDataMessage$/)).toEqual([]);
  act(() => void store.dispatch(catalogueOf([])));
  expect(screen.getByTestId('txt_promotionCatalogue_noDataMessage')).toBeTruthy();
  act(() => void store.dispatch(productsFailed()));
  expect(screen.queryByTestId('txt_promotionCatalogue_noDataMessage')).toBeNull();
});

describe('favourites', () => {
  // The id "gone" matches nothing in the catalogue and must be passed over.
  const favorites: [number, object] = [200, { products: [{ id: '20' }, { id: 'gone' }, { id: '10' }] }];

  test('stand as they came until the sheet sorts them by id', async () => {
    answerCalls({ favorites });
    await open(YourFavourites);
    expect(shown()).toEqual(['20', '10']);
    filterByFirstBrand();
    // Clearing brings both products back by id, 10 before 20, where they had come as 20, 10. The
    // footer is still found afterwards, so clearing does not close the sheet.
    press('show_filter_button');
    press('btn_clear_filter');
    expect(shown()).toEqual(['10', '20']);
    expect(screen.getByTestId('vw_filter_footer')).toBeTruthy();
  });

  test('are dropped with their store; the next one that has none sees the empty state', async () => {
    answerCalls({ favorites });
    const store = await open(YourFavourites);
    // Set before the switch, which sets off the new load; this mock counts calls from here on.
    const backEnd = answerCalls({ favorites: [200, { products: [] }] });
    await changeStore(store);
    // With the products back, an empty list can only be due to the favourites, not to a catalogue
    // still loading.
    act(() => void store.dispatch(catalogueOf([crisps, nuts])));
    expect(backEnd).toHaveBeenCalledTimes(1);
    expect([shown(), isSpinning()]).toEqual([[], false]);
    expect(screen.getByTestId('btn_browseProductBtn')).toBeTruthy();
  });
});

describe('route-type categories', () => {
  const routeTypes = [{ routeTypeId: '1', nextVisitDate: '2030-01-15' }, { routeTypeId: '2' }];

  test('a failed load offers another; a category without a visit shows no date', async () => {
    const backEnd = answerCalls({ 'categories/list': [500] });
    await open(MexicoCategorySelectionView, { market: 'Mexico' });
    expect(backEnd).toHaveBeenCalledTimes(1);
    answerCalls({ 'categories/list': [200, { data: routeTypes }] });
    await act(async () => press('btn_browseProductBtn'));
    expect(screen.getByTestId('category_card_delivery_date_1')).toHaveTextContent('• 15/01/2030');
    expect(screen.getByTestId('vw_category_card_container_2')).not.toHaveTextContent(/\d/);
  });

  test("the basket's count stands on the card of its route, whatever the categories are called", async () => {
    const categoriesLoadedFromAPI = [
      { routeTypeId: 'van', title: { en: 'Sweets' } },
      { routeTypeId: 'lorry', title: { en: 'Snack' } },
    ];
    // The cards differ in title and in routeTypeId, and the count must follow the latter: a 3 on
    // van, no digit on lorry.
    await open(MexicoCategorySelectionView, {
      market: 'Mexico',
      state: {
        global: { currentLanguage: 'en' },
        product: { categoriesLoadedFromAPI },
        productCart: run(shop, updateCartAction({ id: crisps.id, item: crisps, quantity: 3 })),
      },
    });
    expect(screen.getByTestId('vw_category_card_container_van')).toHaveTextContent(/3/);
    expect(screen.getByTestId('vw_category_card_container_lorry')).not.toHaveTextContent(/\d/);
  });

  test.each([
    [{ routeTypeId: '2', routeTypeName: 'Dulces' }, 'OrderTab', '2'],
    [{}, 'ProductCatalogueView', null],
  ])("a banner's mark with %j leads to %s, and is cleared with the loader", async (arrival, route, routeTypeId) => {
    const featureFlags = [{ uid: 'FF.Mexico.ProductCatalog.UseCategoriesAPI', enable: 'true' }];
    // The arrival is bound as props, not route params. The wrapper is made once per open call, so
    // its identity holds and the screen is not remounted between draws.
    const store = await open(() => <MexicoCategorySelectionView {...arrival} />, {
      market: 'Mexico',
      state: {
        product: { needsToRedirect: true, categoriesLoadedFromAPI: routeTypes },
        global: { loading: true, featureFlags },
      },
    });
    expect(navigationRef.getCurrentRoute()?.name).toBe(route);
    expect(store.getState()).toMatchObject({
      product: { needsToRedirect: false, selectedRouteTypeId: routeTypeId },
      global: { loading: false },
    });
  });
});
