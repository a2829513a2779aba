/*
 * Runs the promotion, product and search screens against a test store and a real navigator. `open`
 * sets the market, fills the store and mounts one screen above another, and the tests then press,
 * type or dispatch and read the result through the small helpers. Heavy components are wrapped so
 * that their drawing leaves a trace in `mockDrawn`, which lets the tests check for work that
 * should not happen. Time stands still unless a test moves it.
 */
import 'react-native-gesture-handler/jestSetup';

import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { ContentAPI } from '@/api/services/content';
import type { Market } from '@/config/markets';
import { updateCartAction } from '@/features/basket/actions';
import { catalogueOf, item, priced, run, shop } from '@/features/basket/testShop';
import { productsRequested } from '@/features/catalogue/actions';
import { ProductItem } from '@/features/catalogue/components/cards/ProductItem';
import { PromotionItemWrapper } from '@/features/home/components/PromotionItemWrapper';
import { setCurrentStore } from '@/features/session/stores/stores';
import * as promotionCatalogue from '@/pricing/promotions/promotionCatalogue';
import { PromoConditionType, PromotionType } from '@/pricing/promotions/vocabulary';
import { promotion } from '@/pricing/testStore';
import { storeContentFailed, storeContentLoaded } from '@/state/global/actions';
import { StorageService } from '@/state/storage/StorageService';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { ProductProofView } from './ProductProofView';
import { PromotionCatalogueView } from './PromotionCatalogueView';
import { SearchProductView } from './SearchProductView';

/**
 * The name must begin with `mock`: Jest lifts `jest.mock` above the other code and allows its
 * factories only such outside variables. It is read when a component draws, by which time it has
 * its value.
 */
const mockDrawn = jest.fn();
// A plain `FlatList` takes the place of the paging list, with `maintainVisibleContentPosition`
// switched off. The `require` stays inside because a factory may not use the file's imports.
jest.mock('@/components/organisms/PagingFlatList', () => ({
  PagingFlatList(props: object) {
    mockDrawn('list');
    const { FlatList } = require('react-native');
    return <FlatList {...props} maintainVisibleContentPosition={undefined} />;
  },
}));
// The props are recorded too, as `slide` reads the first item from them.
jest.mock('@/components/atoms/Carousel', () => ({
  Carousel(props: object) {
    mockDrawn('carousel', props);
    const { Carousel } = jest.requireActual('@/components/atoms/Carousel');
    return <Carousel {...props} />;
  },
}));
// The real card still draws, so its test ids can be found; the wrapper just adds a record.
jest.mock('@/components/atoms/CarouselCard', () => ({
  CarouselCard(props: object) {
    mockDrawn('card');
    const { CarouselCard } = jest.requireActual('@/components/atoms/CarouselCard');
    return <CarouselCard {...props} />;
  },
}));
// The rest of the module stays real. `GetPromotionProduct` still calculates as usual, but its
// calls can be counted.
jest.mock('@/pricing/promotions/promotionCatalogue', () => {
  const actual = jest.requireActual('@/pricing/promotions/promotionCatalogue');
  return { ...actual, GetPromotionProduct: jest.fn(actual.GetPromotionProduct) };
});

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
/**
 * Serves the routes that the tests only arrive at; they look at the route's name and params, not
 * at a screen.
 */
const Nothing = () => null;
/**
 * Two parts of the home page that lead to promotions, products and the basket, without the page
 * around them.
 */
const Home = () => (
  <>
    <PromotionItemWrapper />
    <ProductItem />
  </>
);

const on = (...products: string[]) => [{ type: PromoConditionType.Product, products }];
/**
 * One promotion for each product: `hidden` for nuts, `points` for crisps, `gift` for cola. The
 * gift's quantity is the text `'2'` on purpose of the first Home test, where two presses must add
 * up to 4.
 */
const promotions = [
  promotion('hidden', PromotionType.BUYXGETY, [{ buy_qty: 1 }], on('nuts')),
  promotion('points', PromotionType.BxGyPoints, [{ buy_qty: 2 }], on('crisps')),
  promotion('gift', PromotionType.BUYXGETY, [{ buy_qty: '2' }], on('cola')),
];
// Without pictures, colours and texts.
const data = promotions.map(({ id }) => ({ id: String(id), promotionID: id, hidePromotion: id === 'hidden' }));
/**
 * `'DO'` lets a store order; the tests for a store that only browses pass `'CE'` or `'ce'`.
 */
const storeOf = (storeId: string, permissions = 'DO') => ({ storeId, permissions });
/**
 * Copies the inner flags as well, so that the shared `shop` is not changed for other tests.
 */
const loaded = { ...shop, dataLoaded: { ...shop.dataLoaded, allPromotionalProductsLoaded: true } };

interface Opened {
  market?: Market;
  params?: object;
  state?: Parameters<typeof createTestStore>[0];
}

/**
 * Mounts one screen with its store and waits until it has settled. The store comes back so that a
 * test can dispatch to it and read from it.
 */
async function open(Screen: ComponentType, { market = 'Spain', params, state }: Opened = {}) {
  setMarket(market);
  // The ids carry the market, so Spain gives `FF.Spain.Basket.ShowPromoBannerBasketBtn`. The value
  // is the text `'true'`, not a boolean.
  const featureFlags = ['Basket.ShowPromoBannerBasketBtn', 'ProductCatalog.UseCategoriesAPI'].map(key => ({
    uid: `FF.${market}.${key}`,
    enable: 'true',
  }));
  // `state` comes last and replaces whole slices. A test that passes `global` loses the promotions
  // and flags set here and has to bring those it needs.
  const store = createTestStore({
    store: { currentStore: storeOf('100') },
    productCart: loaded,
    promotion: { promotionRules: { promotions } },
    global: { promotionsContent: { data }, featureFlags },
    ...state,
  });
  const Providers = appProviders(store);
  // `Before` lies under the shown screen from the start, so a back arrow has somewhere to go.
  render(
    <InSafeArea>
      <Providers>
        <NavigationContainer
          ref={navigation}
          initialState={{ routes: [{ name: 'Before' }, { name: 'Shown', params }] }}
        >
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Shown" component={Screen} />
            {['Before', 'ProductProof', 'OrderTab'].map(name => (
              <Stack.Screen key={name} name={name} component={Nothing} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </Providers>
    </InSafeArea>,
  );
  // Lets promises started by the first draw finish inside `act`, before the test looks at the
  // screen.
  await act(async () => {});
  return store;
}

const card = /^vw_product_info_container_/;
/**
 * Gives the ids of the drawn products in their order: `vw_product_info_container_cola` becomes
 * `cola`. With no product on screen it gives an empty list.
 */
const shown = () => screen.queryAllByTestId(card).map(({ props }) => props.testID.replace(card, ''));
const isSpinning = () => screen.queryAllByTestId(/^activity_indicator/).length > 0;
const has = (testID: string | RegExp) => screen.queryAllByTestId(testID).length > 0;
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const route = () => navigation.getCurrentRoute()?.name;
/**
 * Takes the last recorded drawing of a carousel, since earlier ones may show an older position. It
 * throws if no carousel was drawn.
 */
const slide = () => mockDrawn.mock.calls.findLast(([what]) => what === 'carousel')[1].firstItem;

// The search waits a moment after a key; with fake timers a test can look before and after that
// wait.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['Home', Home, undefined],
  ['the promotions', PromotionCatalogueView, undefined],
  ['a product', ProductProofView, { productId: 'cola' }],
])('a change of the basket draws no list, carousel or frame of %s again', async (_, Screen, params) => {
  const store = await open(Screen, { params });
  // Drops the calls of the first draw but keeps the implementations, so what is counted below
  // comes from the basket change alone.
  jest.clearAllMocks();
  act(() => void store.dispatch(updateCartAction({ id: 'cola', item: item('cola'), quantity: 1 })));
  // Proves that the new quantity reached the screen. Without it, the checks below would also pass
  // if the change had no effect at all.
  expect(screen.getByDisplayValue('1')).toBeTruthy();
  expect(mockDrawn).not.toHaveBeenCalled();
  expect(promotionCatalogue.GetPromotionProduct).not.toHaveBeenCalled();
});

describe('Home', () => {
  // Each press adds the gift's quantity of 2, so two presses give 2 + 2 = 4. The route is still
  // `Shown` after them, which tells the button's press apart from the banner's.
  test("a banner's button adds at each press and opens nothing; the banner itself opens its promotion", async () => {
    const store = await open(Home);
    press('add_to_basket_btn_promo');
    press('add_to_basket_btn_promo');
    expect(store.getState().productCart.productsData).toMatchObject([{ id: 'cola', quantity: 4 }]);
    expect([route(), has('promotion_carousel_card_item_hidden')]).toEqual(['Shown', false]);
    press('promotion_carousel_card_item_gift');
    expect(navigation.getCurrentRoute()).toMatchObject({
      params: { params: { params: { activePromotionID: 'gift' } } },
    });
  });

  // The basket holds crisps, and the banner would add cola. The two markets ask with different
  // pop-ups, hence the id of the agreeing button in the table; in Chile the held product also
  // carries the route type `lorry`.
  test.each([
    ['Turkey', item('crisps'), 'go_to_basket_button'],
    ['Chile', { ...item('crisps'), routeTypeId: 'lorry' }, 'add_to_basket_button'],
  ] as const)("in %s a banner's button asks before it gives the basket up", async (market, held, yes) => {
    const store = await open(Home, { market });
    const basket = () => store.getState().productCart.productsData.map(({ id }) => id);
    act(() => void store.dispatch(updateCartAction({ id: 'crisps', item: held, quantity: 1 })));
    press('add_to_basket_btn_promo');
    // Declining comes first and must leave the basket as it was. The second round agrees: cola
    // then replaces crisps and the pop-up is gone.
    press('btn_ContinueShoppingBtn');
    expect(basket()).toEqual(['crisps']);
    press('add_to_basket_btn_promo');
    press(yes);
    expect([basket(), has(yes)]).toEqual([['cola'], false]);
  });

  // With route types on, a category has to be chosen first. The target then sits one `params`
  // level deeper, and the loading flag stays on until that choice. With them off, the banner names
  // the screen directly.
  test.each([
    ['true', { screen: 'Order', params: { params: { screen: 'YourFavourites' } } }, true],
    ['false', { screen: 'Order', params: { screen: 'YourFavourites' } }, false],
  ])('in Mexico, with route types %s, a banner leads to %j', async (enable, params, awaitsChoice) => {
    const global = {
      promotionsContent: { data: [{ id: 'gift', promotionID: 'gift', landingPage: 'Order-section_Your-favourite' }] },
      featureFlags: [{ uid: 'FF.Mexico.ProductCatalog.UseCategoriesAPI', enable }],
    };
    const store = await open(Home, { market: 'Mexico', state: { global } });
    press('promotion_carousel_card_item_gift');
    expect(navigation.getCurrentRoute()).toMatchObject({ name: 'OrderTab', params });
    expect(store.getState().global.loading).toBe(awaitsChoice);
  });

  // The press sets the category type to `'SNACK'`, and the route type `'2'` from before must
  // survive that change.
  test("a tap on a product's picture keeps the chosen route type", async () => {
    const store = await open(ProductItem, { market: 'Chile', state: { product: { selectedRouteTypeId: '2' } } });
    const [picture] = screen.getAllByTestId('img_fast_image_vw_carousel_card_image');
    if (picture) fireEvent.press(picture);
    expect(route()).toBe('ProductProof');
    expect(store.getState().product).toMatchObject({ selectedCategoryType: 'SNACK', selectedRouteTypeId: '2' });
  });

  test('a store that only browses gets no banners, no prices and no way into the basket', async () => {
    await open(Home, { state: { store: { currentStore: storeOf('100', 'CE'), storeType: 'CE' } } });
    // The filter keeps the ids that are on screen, so a failure names the very parts that should
    // not be there.
    expect([/^promotion_carousel/, 'carousel-card-price', /add_to_basket/].filter(has)).toEqual([]);
    press('view_product_btncola');
    expect(navigation.getCurrentRoute()?.params).toEqual({ productId: 'cola' });
  });

  // The language and its text have to be in the store, because the button is found by its words:
  // `All` is drawn as `ALL`. Closing the alert must leave the store on the same screen.
  test('in Brazil a store without a route type is told so in place of the order tab', async () => {
    const global = { currentLanguage: 'en', translation: { homeview_see_all_btn: { en: 'All' } } };
    await open(ProductItem, { market: 'Brazil', state: { global } });
    fireEvent.press(screen.getByText('ALL'));
    const alert = 'clear_all_popup_container_route_type_not_defined_alert_modal';
    fireEvent.press(within(screen.getByTestId(alert)).getByTestId('vw_close_container'));
    expect([route(), has(alert)]).toEqual(['Shown', false]);
  });
});

describe('the promotions tab', () => {
  // The index 2 counts the hidden promotion: hidden 0, points 1, gift 2. The carousel leaves that
  // one out, so the gift is expected at 1, and the id has to decide rather than the index.
  const params = { activePromotionID: 'gift', activeSlideIndex: 2 };

  test('waits for the prices, and then opens at the promotion that was asked for', async () => {
    // The reducer has run on the request, so the prices are still awaited when the screen opens.
    const store = await open(PromotionCatalogueView, {
      params,
      state: { productCart: run(loaded, productsRequested()) },
    });
    expect([shown(), isSpinning()]).toEqual([[], true]);
    act(() => void store.dispatch(catalogueOf(priced)));
    expect([shown(), slide()]).toEqual([['cola'], 1]);
  });

  // The asked promotion is taken out of the params once it is chosen. Coming back therefore finds
  // `{}` and keeps the crisps that were picked by hand, while a new navigation with the same id
  // counts as a new request.
  test('a return does not choose that promotion again', async () => {
    await open(PromotionCatalogueView, { params });
    press('promotion_carousel_card_item_points');
    act(() => navigation.navigate('ProductProof'));
    act(() => navigation.goBack());
    expect([shown(), navigation.getCurrentRoute()?.params]).toEqual([['crisps'], {}]);
    act(() => navigation.navigate('Shown', { ...params }));
    expect(shown()).toEqual(['cola']);
  });

  // Without a choice the products of all three promotions show, nuts among them, although the
  // banner of `hidden` does not. After that the two empty answers come one by one: an empty
  // catalogue still leaves the loader, and only the store's content without promotions brings the
  // button.
  test('another store drops the choice, and one without promotions sees the empty state', async () => {
    const store = await open(PromotionCatalogueView, { params });
    act(() => void store.dispatch(setCurrentStore(storeOf('200'), '100')));
    act(() => void store.dispatch(catalogueOf(priced)));
    expect(shown()).toEqual(['crisps', 'cola', 'nuts']);
    act(() => void store.dispatch(catalogueOf([])));
    expect([has('btn_browseProductBtn'), isSpinning()]).toEqual([false, true]);
    act(() => void store.dispatch(storeContentLoaded([], {})));
    expect([has('btn_browseProductBtn'), isSpinning()]).toEqual([true, false]);
  });

  test("says of no promotion that there is none while the store's content could not be loaded", async () => {
    const load = jest.spyOn(ContentAPI, 'getAllContentWithStorID').mockRejectedValue(undefined);
    const store = await open(PromotionCatalogueView);
    act(() => void store.dispatch(storeContentFailed()));
    act(() => void store.dispatch(catalogueOf([])));
    // Moves the fake clock on by a second and lets the rejected request settle on the way; only
    // then are the failure and the overlay expected.
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect([has('scrollView_loadFailure'), store.getState().overlay.showOverlay]).toEqual([true, true]);

    // This promise does not settle, so the new attempt stays under way and the loader can be
    // observed.
    load.mockReturnValue(new Promise(() => {}));
    press('btn_browseProductBtn');
    expect([has('scrollView_loadFailure'), isSpinning()]).toEqual([false, true]);
  });
});

// The last column names the parts expected on the page. Unknown stock gives neither of them, and
// neither does a store that only browses, whatever its stock.
test.each([
  [{ outStock: false }, 'DO', [/add_to_basket_btn7/]],
  [{ outStock: true }, 'DO', [/^vw_checkout_product_out_of_stock_/]],
  [{ outStock: true }, 'ce', []],
  [{ outStock: false }, 'ce', []],
  [{ outStock: undefined }, 'DO', []],
])('the open page of a product with %j after a change to a %s store', async (stock, permission, parts) => {
  // The route carries the text `'7'` and the catalogue below the number 7; the page must match
  // them. Before that catalogue comes there is no product, just the header with its back button.
  const store = await open(ProductProofView, { params: { productId: '7' } });
  expect([has('scv_product_proof'), has('btn_header_left')]).toEqual([false, true]);
  act(() => void store.dispatch(setCurrentStore(storeOf('200', permission), '100')));
  act(() => void store.dispatch(catalogueOf([Object.assign({ ...item('cola'), id: 7 }, stock)])));
  expect(has('scv_product_proof')).toBe(true);
  expect([/add_to_basket_btn7/, /^vw_checkout_product_out_of_stock_/].filter(has)).toEqual(parts);
});

// A stored phrase is there before the screen opens, as if from an earlier visit, and a press on it
// searches at once.
test('the search draws no rows for a key, and its back arrow records the phrase before those of the last visits', async () => {
  await StorageService.setLocalItem('RecentSearch', ['nuts']);
  await open(SearchProductView);
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('textInput_search_header'), text);
  press('recent_search_item_nuts');
  expect(shown()).toEqual(['nuts']);

  type('C');
  act(() => jest.advanceTimersByTime(100));
  expect(shown()).toEqual(['crisps', 'cola']);
  // Forgets the drawings so far, so the next check sees those of the one new key alone.
  mockDrawn.mockClear();
  // Neither case nor accent counts in the match: `C` finds crisps and cola, `Có` finds cola. Right
  // after the key nothing may be drawn; the result follows once the 100 milliseconds have passed.
  type('Có');
  expect(mockDrawn).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(100));
  expect(shown()).toEqual(['cola']);

  press('btn_search_header_back');
  // Leaving records the last phrase in front of the older one. The `C` typed on the way to it is
  // not kept.
  expect([route(), StorageService.getLocalItem('RecentSearch')]).toEqual(['Before', ['Có', 'nuts']]);
});

test("an open search never shows the last store's products, and finds those of the next", async () => {
  const store = await open(SearchProductView);
  function searchFor(text: string) {
    fireEvent.changeText(screen.getByTestId('textInput_search_header'), text);
    act(() => jest.advanceTimersByTime(100));
  }
  searchFor('cr');
  expect(shown()).toEqual(['crisps']);
  // Both actions go in one `act`, so the screen is checked in the state where the store has
  // changed and its products are still awaited.
  act(() => {
    store.dispatch(setCurrentStore(storeOf('200'), '100'));
    store.dispatch(productsRequested());
  });
  expect([shown(), isSpinning()]).toEqual([[], true]);
  searchFor('c');
  expect(shown()).toEqual([]);
  // The phrase `c` was typed while nothing had loaded. The new catalogue must answer it without
  // another key, and with cola alone, since the crisps belonged to the store before.
  act(() => void store.dispatch(catalogueOf([item('cola'), item('nuts')])));
  expect([shown(), isSpinning()]).toEqual([['cola'], false]);
});
