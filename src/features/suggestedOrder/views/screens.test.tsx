/*
 * Runs the suggested order and past order screens against a real store and navigator, with the
 * network call replaced. Each test first sets the answers of the back end, then opens a screen in
 * a market, and from there presses buttons or dispatches actions. Results are read from the basket
 * in the state, the current route and what is on the screen. The answers must be set before
 * opening, because loading starts when a screen mounts. The last group counts pricing and drawing
 * instead of checking results.
 */
import { entriesIn } from '@/state/global/contentEntries';
import 'react-native-gesture-handler/jestSetup';

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, Profiler } from 'react';
import { DeviceEventEmitter } from 'react-native';

import { MultiFilterBottomSheet } from '@/components/organisms';
import { CountrySiteId, type Market } from '@/config/markets';
import { stackViews } from '@/config/routes/views';
import { updateCartAction, updateSuggestedOrderCartAction } from '@/features/basket/actions';
import { BasketLineFrame } from '@/features/basket/components/lines/BasketLineFrame';
import * as pricing from '@/features/basket/lines/recompute';
import { catalogueOf, item, shop } from '@/features/basket/testShop';
import { suggestedOrderFailed, suggestedOrderLoaded, updateCategoryTypeAction } from '@/features/catalogue/actions';
import { ListLoader } from '@/features/catalogue/components/lists/ListLoader';
import * as amounts from '@/features/catalogue/lists/finalAmount';
import type { CategoryChoice } from '@/features/catalogue/types';
import { EasyOrderDetail } from '@/features/easyOrders/views/EasyOrderDetail';
import { EasyOrders } from '@/features/easyOrders/views/EasyOrders';
import { loginWithoutApiAction } from '@/features/session/signIn/signIn';
import { setCurrentStore } from '@/features/session/stores/stores';
import { SuggestedOrderBannerItem } from '@/features/suggestedOrder/components/SuggestedOrderBannerItem';
import { useSuggestedOrderLoading } from '@/features/suggestedOrder/hooks/useSuggestedOrderLoading';
import { navigationRef } from '@/hooks/navigation/navigationRef';
import { storeContentLoaded } from '@/state/global/actions';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';
import { tap } from '@/testing/tap';

import { EasyOrderSOContainer } from './EasyOrderSOContainer';

// Replaces send alone; the rest of the module stays real, so code that imports its other exports
// still works.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/components/organisms/PagingFlatList', () => ({
  PagingFlatList(props: object) {
    // Jest lifts this mock above the imports, so the factory has to require FlatList itself
    // instead of using an imported one.
    const { FlatList } = require('react-native');
    // Comes after the spread so that it overrides whatever the caller passed.
    return <FlatList {...props} maintainVisibleContentPosition={undefined} />;
  },
}));

const Stack = createNativeStackNavigator();
const storeOf = (storeId: string) => ({ storeId, permissions: 'DO', userCategoryType: 'SNACK,BEVERAGE' });
/**
 * The position in the arguments becomes the rank: recommended('crisps', 'nuts') gives x-crisps
 * rank 0 and x-nuts rank 1. The prefixed ID is matched with a product's externalId, not with the
 * ID that the basket uses.
 */
const recommended = (...ids: string[]) =>
  ids.map((id, displayRank) => ({ batchId: '1', productId: `x-${id}`, suggestedUnits: '1', displayRank }));
const content = entriesIn([
  { id: 'so', tags: ['Suggested Order'], images: [{ id: 'so', image: 'https://pictures/so.png' }] },
]);

/**
 * Opens a screen as the first route of a fresh store and returns helpers bound to that store. The
 * chosen category and route stay undefined unless a test passes them, which stands for a user who
 * has not chosen yet.
 */
async function open(
  Screen: ComponentType,
  market: Market,
  flagsOn: string[] = [],
  chosen: Partial<CategoryChoice> = {},
) {
  setMarket(market);
  // Flag values are strings, so a flag that is switched on holds 'true'. For Poland,
  // Config.KVD_URL becomes the entry FF.Poland.Config.KVD_URL, and its value so/ begins the path
  // that suggest answers.
  const flags = [['Config.KVD_URL', 'so/'], ['Config.CurrencyType', 'pl-PL'], ...flagsOn.map(name => [name, 'true'])];
  const featureFlags = flags.map(([name, enable]) => ({ uid: `FF.${market}.${name}`, enable }));
  // Mexico and Chile start with one route type category, the other markets with none. The products
  // count as loaded already, so a test need not wait for a catalogue.
  const store = createTestStore({
    product: {
      categoriesLoadedFromAPI: market === 'Mexico' || market === 'Chile' ? [{ routeTypeId: 'van' }] : [],
      selectedCategoryType: chosen.categoryType,
      selectedRouteTypeId: chosen.routeTypeId,
    },
    user: { loginstatus: true },
    store: { currentStore: storeOf('100') },
    global: { contentDataWithToken: content, featureFlags },
    productCart: {
      ...shop,
      extraData: { ...shop.extraData, siteId: CountrySiteId[market] },
      dataLoaded: { ...shop.dataLoaded, allPromotionalProductsLoaded: true },
    },
  });
  const Providers = appProviders(store);
  // The basket and order tabs are empty screens: they exist so that navigation to them succeeds
  // and can be read from navigationRef.
  render(
    <InSafeArea>
      <Providers>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Order" component={Screen} />
            <Stack.Screen name="EasyOrderDetail" component={EasyOrderDetail} />
            <Stack.Screen name={stackViews.basketTab}>{() => null}</Stack.Screen>
            <Stack.Screen name={stackViews.orderTab}>{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Providers>
    </InSafeArea>,
  );
  // Lets the promises that were started on mounting settle, so that a test begins with the loaded
  // screen.
  await act(async () => {});
  return {
    getState: store.getState,
    // Dispatches the actions in the order given, within one act, so effects and answers settle
    // after the last of them and not in between.
    send: (...actions: Parameters<typeof store.dispatch>[0][]) => act(async () => actions.forEach(store.dispatch)),
    changeStore: () => act(async () => void store.dispatch(setCurrentStore(storeOf('200'), '100'))),
    // Reads the state anew at each call and writes a line as quantity and ID, such as '6 nuts', so
    // one comparison covers both.
    basket: () => store.getState().productCart.productsData.map(({ id, quantity }) => `${quantity} ${id}`),
  };
}

/**
 * The loading hook runs beside the banner here, so that mounting this one component both requests
 * the order and shows it.
 */
function Home() {
  useSuggestedOrderLoading();
  return <SuggestedOrderBannerItem />;
}

/**
 * Shared by the tests of this file and called on mounting too, so it has to be cleared just before
 * the stretch that is measured.
 */
const drawn = jest.fn();
const WatchedHome = () => (
  <Profiler id="home" onRender={drawn}>
    <Home />
  </Profiler>
);

/**
 * getByTestId throws when nothing or more than one element matches, so a press also proves that
 * its button is there.
 */
const press = (testID: string) => act(async () => tap(screen.getByTestId(testID)));
const addAll = () => press('vw_add_all_to_basket_button');
/**
 * The status stands twice, once for the response and once inside its body. A later call sets the
 * answer for the loads that follow, which is how a second store gets another order.
 */
const suggest = (...ids: string[]) =>
  answerCalls({
    'so/suggestedorder': [200, { productsByQuery: { statusCode: 200, products: recommended(...ids) } }],
  });
const addOne = (id: string) => updateCartAction({ id, item: item(id), quantity: 1 });

// Spies and fake timers would otherwise leak into the next test, where waiting for real time would
// hang.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test("after a change of store the banner adds the new store's suggested order", async () => {
  suggest('crisps');
  const { changeStore, send, basket } = await open(Home, 'Poland');
  await press('add-basket-button');
  expect(basket()).toEqual(['1 crisps']);
  await press('btn_overlay_modal_close');

  suggest('nuts');
  await changeStore();
  // Its picture is in the store's content.
  await send(storeContentLoaded(content, {}));
  await press('add-basket-button');
  // Nothing of the first store's crisps is left, and the nuts go in as 6 although 1 unit was
  // suggested.
  expect(basket()).toEqual(['6 nuts']);
});

// Cola is a beverage, and a press without isBeverage looks for snacks. There are ranked lines, but
// none of the type, so the popup appears instead of an addition.
test('where the Turkish banner finds no snacks, go to basket opens it and adds no beverages', async () => {
  suggest('cola');
  const { basket } = await open(Home, 'Turkey');
  await press('add-basket-button');
  await press('go_to_basket_button');
  expect(navigationRef.getCurrentRoute()?.name).toBe(stackViews.basketTab);
  expect(basket()).toEqual([]);
});

test('where the Turkish banner finds no snacks, continue shopping only closes the popup', async () => {
  suggest('cola');
  await open(Home, 'Turkey');
  await press('add-basket-button');
  await press('btn_ContinueShoppingBtn');
  // queryByTestId gives null for a missing element, where getByTestId would throw.
  expect(screen.queryByTestId('suggested_order_popup_container')).toBeNull();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Order');
});

const byRoute = ['ProductCatalog.UseCategoriesAPI'];
/**
 * The same product on another route: a basket that holds it cannot simply take in lines of the van
 * route.
 */
const onLorry = (id: string) => ({ ...item(id), routeTypeId: 'lorry' });

// No route is passed to open, so the question has to come from the lines themselves. The first
// press leaves '1 cola' in place, and the confirmation replaces it with '1 crisps'.
test('the Chilean banner asks before a basket of another route is given up, also when no category was chosen', async () => {
  suggest('crisps');
  const { send, basket } = await open(Home, 'Chile', byRoute);
  await send(updateCartAction({ id: 'cola', item: onLorry('cola'), quantity: 1 }));
  await press('add-basket-button');
  expect(basket()).toEqual(['1 cola']);
  await press('go_to_basket_button');
  expect(basket()).toEqual(['1 crisps']);
});

test.each(['Mexico', 'Chile'] as const)(
  'in %s the page asks before it gives up a basket of another route',
  async market => {
    // The page falls back to the past orders while it has no suggested lines, so their request
    // needs an answer too.
    answerCalls({ order: [200, { orders: [] }] });
    const { send, basket } = await open(EasyOrderSOContainer, market, byRoute, { routeTypeId: 'van' });
    await send(suggestedOrderLoaded(recommended('crisps')));
    await send(updateCartAction({ id: 'cola', item: onLorry('cola'), quantity: 1 }));
    await addAll();
    // Declining must leave both the basket and the offer as they were, which the second round
    // proves by asking again.
    await press('btn_ContinueShoppingBtn');
    expect(basket()).toEqual(['1 cola']);
    await addAll();
    await press('go_to_basket_button');
    expect(basket()).toEqual(['1 crisps']);
  },
);

test('the suggested order is offered anew once it has left the basket line by line', async () => {
  suggest('crisps');
  const { send, basket } = await open(Home, 'Poland');
  const add = async () => {
    await press('add-basket-button');
    await press('btn_overlay_modal_close');
    return basket();
  };
  // The second press finds the order in the basket already and leaves 1 crisps, not 2.
  expect([await add(), await add()]).toEqual([['1 crisps'], ['1 crisps']]);
  // A quantity of 0 removes the line, after which the same press has to add it again.
  await send(updateCartAction({ id: 'crisps', quantity: 0 }));
  expect(await add()).toEqual(['1 crisps']);
});

test('the room of the banner closes when there is no order, and one that comes unexpectedly shows at once', async () => {
  jest.useFakeTimers();
  // The request brings no result of its own here, so the test can send each outcome itself and
  // look at the banner in between.
  answerCalls({ 'so/suggestedorder': 'silence' });
  const { send, changeStore } = await open(Home, 'Poland');
  const isThere = () => screen.queryByTestId('add-basket-button') !== null;
  // The placeholder is hidden from accessibility, and the default query skips hidden elements.
  // Room without a banner therefore shows as true here and false in isThere.
  const hasRoom = () => screen.queryByTestId('add-basket-button', { includeHiddenElements: true }) !== null;
  expect([hasRoom(), isThere()]).toEqual([true, false]);
  await send(suggestedOrderLoaded([]));
  expect(hasRoom()).toBe(false);

  // It is loaded anew, and nothing is expected of that.
  await send(loginWithoutApiAction());
  expect(hasRoom()).toBe(false);
  await send(suggestedOrderLoaded(recommended('crisps')));
  expect(isThere()).toBe(true);

  // An empty order closes the room first, so that the room seen after the change of store must
  // have been opened by that change. A failed load then has to close it just as an empty one does.
  await send(suggestedOrderLoaded([]));
  await changeStore();
  expect([hasRoom(), isThere()]).toEqual([true, false]);
  await send(suggestedOrderFailed());
  expect(hasRoom()).toBe(false);
});

test('there is no banner without its products', async () => {
  suggest('crisps');
  const { send } = await open(Home, 'Poland');
  expect(screen.getByTestId('add-basket-button')).toBeTruthy();
  // The recommendation for crisps is still in the state, but the new catalogue holds nuts alone,
  // so nothing recommended can be ordered.
  await send(catalogueOf([item('nuts')]));
  expect(screen.queryByTestId('add-basket-button')).toBeNull();
});

test('a store that may only look has no banner', async () => {
  suggest('crisps');
  const { send } = await open(Home, 'Poland');
  expect(screen.getByTestId('add-basket-button')).toBeTruthy();
  // The store ID stays the same, so the permissions are the one thing that changes.
  await send(setCurrentStore({ ...storeOf('100'), permissions: 'CE' }, '100'));
  expect(screen.queryByTestId('add-basket-button')).toBeNull();
});

test.each(['Mexico', 'Chile'] as const)('in %s the page totals what it lists after a restart', async market => {
  answerCalls({ order: [200, { orders: [] }] });
  const { send, getState } = await open(EasyOrderSOContainer, market, byRoute, {
    categoryType: 'Van',
    routeTypeId: 'van',
  });
  await send(catalogueOf([item('crisps'), item('nuts'), onLorry('cola')]));
  await send(suggestedOrderLoaded(recommended('crisps', 'nuts', 'cola')));
  // Of the three recommendations cola is on another route, which leaves two cards. The total is 1
  // crisps and 6 nuts, so 7; counting cola would show up in both the number and the amount.
  expect(screen.UNSAFE_getAllByType(BasketLineFrame)).toHaveLength(2);
  expect(screen.getByTestId('product_display_count_price')).toHaveTextContent('7');
  expect(getState().productCart.extraData.soFinalAmount).toBe(44);
});

test('the filter of the past orders opens with nothing to show, and loads at every Show results', async () => {
  jest.useFakeTimers();
  const backEnd = answerCalls({ order: [200, { orders: [{ id: '1' }] }] });
  await open(EasyOrders, 'Colombia');
  const sheet = () => screen.UNSAFE_getByType(MultiFilterBottomSheet).props;
  await press('show_filter_button');
  act(() => sheet().onClearAll());
  // Clearing makes the button available even though no filter was set. Closing without Show
  // results drops that, so the sheet opens with both buttons disabled again.
  expect(sheet().isSubmitDisabled).toBe(false);
  act(() => sheet().onCloseFilterModal());
  await press('show_filter_button');
  expect(sheet()).toMatchObject({ isSubmitDisabled: true, isClearDisabled: true });

  const showResults = async () => {
    act(() => sheet().onShowResult());
    // The async variant also lets promises settle between timers, which a load that starts after a
    // delay needs.
    await act(() => jest.advanceTimersByTimeAsync(500));
  };
  // Forgets the load made on opening, so the single call counted below belongs to Show results.
  backEnd.mockClear();
  await showResults();
  expect(backEnd).toHaveBeenCalledTimes(1);
  await press('show_filter_button');
  expect(sheet()).toMatchObject({ isSubmitDisabled: true, isClearDisabled: true });

  act(() => sheet().updateFilterArray({ index: 0, type: 'radio', item: { sequence: 2 } }));
  await showResults();
  await press('show_filter_button');
  // The applied filter is unchanged, so there is nothing to submit, yet it is set, so it can be
  // cleared.
  expect(sheet()).toMatchObject({ isSubmitDisabled: true, isClearDisabled: false });
});

test('a change of store closes a past order, and the list shows the orders of the new store', async () => {
  const ordered = (...ids: string[]) =>
    answerCalls({ order: [200, { orders: ids.map(id => ({ id, items: [{ id: 'crisps', quantity: 0.4 }] })) }] });
  ordered('1');
  const { changeStore, basket } = await open(EasyOrders, 'Colombia');
  await press('btn_order_products');
  await press('btn_browseProductButton');
  // A quantity of 0.4 comes to no whole unit: the result reports zeros and the basket stays empty.
  expect(screen.getByTestId('add_all_to_basket_result')).toHaveTextContent(/0\s+0/);
  expect(basket()).toEqual([]);

  ordered('2', '3');
  await changeStore();
  // The detail of order 1 was open. The change of store must leave it, as that order belongs to
  // the former store.
  expect(navigationRef.getCurrentRoute()?.name).toBe('Order');
  expect(screen.getAllByTestId('btn_order_products')).toHaveLength(2);
});

// Each row names the market, a held product that clashes with crisps, and the button that
// confirms. In Turkey the clash is beverage against snack, in Chile it is the route.
test.each([
  ['Turkey', item('cola'), 'go_to_basket_button'],
  ['Chile', onLorry('cola'), 'add_to_basket_button'],
] as const)(
  'in %s a past order asks before it takes the place of what it does not go with',
  async (market, held, yes) => {
    answerCalls({ order: [200, { orders: [{ id: '1', items: [{ id: 'crisps', quantity: 3 }] }] }] });
    const { send, basket } = await open(EasyOrders, market);
    await send(updateCartAction({ id: 'cola', item: held, quantity: 1 }));
    await press('btn_order_products');
    await press('btn_browseProductButton');
    // The old line stays until the user confirms; only then do the 3 crisps take its place.
    expect(basket()).toEqual(['1 cola']);
    await press(yes);
    expect(basket()).toEqual(['3 crisps']);
    expect(screen.getByTestId('add_all_to_basket_result')).toHaveTextContent(/3/);
  },
);

test('a double tap adds a past order, or the suggested one, once', async () => {
  answerCalls({ order: [200, { orders: [{ id: '1', items: [{ id: 'crisps', quantity: 3 }] }] }] });
  const past = await open(EasyOrders, 'Colombia');
  await press('btn_order_products');
  await press('btn_browseProductButton');
  await press('btn_browseProductButton');
  // A second addition would have made this 6.
  expect(past.basket()).toEqual(['3 crisps']);
  // The first tree has to go before another is opened, since both use the same navigationRef and
  // screen.
  screen.unmount();

  const suggested = await open(EasyOrderSOContainer, 'Turkey');
  await suggested.send(
    updateCategoryTypeAction({ categoryType: 'SNACK' }),
    suggestedOrderLoaded(recommended('crisps')),
  );
  await addAll();
  await addAll();
  expect(suggested.basket()).toEqual(['1 crisps']);
});

test('the suggested order goes in as it was typed, with no button over the field meanwhile', async () => {
  answerCalls({ order: [200, { orders: [] }] });
  const { send, basket } = await open(EasyOrderSOContainer, 'Colombia');
  await send(suggestedOrderLoaded(recommended('crisps')));
  const floating = () => screen.queryByTestId('vw_basket_product_summary_basket_CheckOutView_header');
  expect(floating()).not.toBeNull();
  // Jest has no native keyboard, so the event is emitted by hand. The floating button must go
  // while the field is in use, and the list's own button remains for adding.
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } }));
  expect(floating()).toBeNull();
  // The field is neither blurred nor submitted before the press, so the typed 24 has to reach the
  // order by itself.
  fireEvent.changeText(screen.getByTestId('vw_text_input_increment_counter_card'), '24');
  await addAll();
  expect(basket()).toEqual(['24 crisps']);
  act(() => void DeviceEventEmitter.emit('keyboardDidHide'));
  expect(floating()).not.toBeNull();
});

test('the Turkish page builds late recommendations for each category, and a new order takes the edited lines', async () => {
  answerCalls({ order: [200, { orders: [] }] });
  const { send, basket } = await open(EasyOrderSOContainer, 'Turkey');
  // The category is chosen before the recommendations arrive, so the lines must be built for
  // beverages on arrival. Of the three, cola alone is one: 1 in the basket and 1 suggested make 2.
  await send(updateCategoryTypeAction({ categoryType: 'BEVERAGE' }));
  await send(suggestedOrderLoaded(recommended('cola', 'crisps', 'nuts')));
  await send(updateCartAction({ id: 'cola', item: item('cola'), quantity: 1 }));
  await addAll();
  expect(basket()).toEqual(['2 cola']);
  await press('btn_overlay_modal_close');

  await press('category_second_your_favorites');
  // Edits the suggested lines, not the basket. Nuts at 0 must be left out, and crisps must go in
  // with 3 instead of the suggested 1.
  await send(
    updateSuggestedOrderCartAction({ item: { id: 'crisps', quantity: 3 } }),
    updateSuggestedOrderCartAction({ item: { id: 'nuts', quantity: 0 } }),
  );
  await addAll();
  // Snacks do not go with the held beverage, so the basket is unchanged until the popup is
  // confirmed.
  expect(basket()).toEqual(['2 cola']);
  await press('go_to_basket_button');
  expect(basket()).toEqual(['3 crisps']);
});

test('a past order that fails to load raises the overlay, and the list has its rows afterwards', async () => {
  jest.useFakeTimers();
  // The list loads, but the detail of order 1 answers with status 500.
  answerCalls({ salesHistory: [200, { orders: [{ id: '1' }, { id: '2' }] }], 'salesHistory/1': [500] });
  const { getState } = await open(EasyOrders, 'Poland', ['Order.EasyOrders']);
  expect(screen.getAllByTestId('btn_order_products')).toHaveLength(2);
  await act(async () => navigationRef.navigate('EasyOrderDetail', { orderId: '1' }));
  await act(async () => jest.advanceTimersByTime(500));
  expect(getState().overlay.showOverlay).toBe(true);
  expect(screen.UNSAFE_queryByType(ListLoader)).toBeNull();
  // The failed detail must not wipe the list in the state, or going back would show no rows.
  expect(getState().order.salesHistory).toHaveLength(2);

  await act(async () => navigationRef.goBack());
  expect(screen.getAllByTestId('btn_order_products')).toHaveLength(2);
});

test('a past order writes its fractions as the market does', async () => {
  const items = [{ id: 'crisps', quantity: 2.5 }];
  answerCalls({
    salesHistory: [200, { orders: [{ id: '1' }] }],
    'salesHistory/1': [200, { orders: [{ id: '1', items }] }],
  });
  await open(EasyOrders, 'Poland', ['Order.EasyOrders']);
  await act(async () => navigationRef.navigate('EasyOrderDetail', { orderId: '1' }));
  // The decimal comma comes from the market's pl-PL format; a point here would mean that the
  // number was written unformatted.
  expect(screen.getByTestId('product_display_count_price')).toHaveTextContent('2,5');
  expect(screen.getByTestId('txt_qtycrisps')).toHaveTextContent(/: 2,5$/);
});

describe('the work that is done', () => {
  test('the banner prices the basket once, however many lines it adds', async () => {
    suggest('crisps', 'cola', 'nuts');
    const { basket } = await open(Home, 'Poland');
    // The spy is set after opening, so pricing done while mounting is not counted. Three lines
    // must then cost one call, not three.
    const recompute = jest.spyOn(pricing, 'recompute');
    await press('add-basket-button');
    expect(basket()).toHaveLength(3);
    expect(recompute).toHaveBeenCalledTimes(1);
  });

  test('a plus on a suggested line draws no other card again', async () => {
    answerCalls({ order: [200, { orders: [] }] });
    const { send, getState } = await open(EasyOrderSOContainer, 'Poland');
    await send(suggestedOrderLoaded(recommended('crisps', 'cola', 'nuts')));
    const cards = () => screen.UNSAFE_getAllByType(BasketLineFrame).map(({ props }) => props);
    const before = cards();
    await send(updateSuggestedOrderCartAction({ item: { id: 'crisps', quantity: 2 } }));
    expect(getState().productCart.extraData.soTotalQuantity).toBe(9);
    // React keeps the same props object for a component it does not draw again, so identity shows
    // which cards were left alone. The first card, crisps, is cut off because it does change. The
    // total of 9 is 2 crisps, 1 cola and 6 nuts.
    expect(
      cards()
        .map((card, at) => card === before[at])
        .slice(1),
    ).toEqual([true, true]);
  });

  test.each([
    ['Poland', 'add-basket-button'],
    ['Mexico', 'express-order'],
  ] as const)('in %s a change of the basket neither prices nor draws the offer again', async (market, testID) => {
    suggest('crisps', 'nuts');
    const { send, basket } = await open(WatchedHome, market);
    expect(screen.getByTestId(testID)).toBeTruthy();
    const getFinalAmount = jest.spyOn(amounts, 'getFinalAmount');
    drawn.mockClear();
    // Cola is not part of the offer, so adding it must cause no drawing at all. Crisps is part of
    // it, so after that the test checks pricing alone.
    await send(addOne('cola'));
    expect(drawn).not.toHaveBeenCalled();
    // The express card notes that one of its lines is in the basket, and keeps its amounts.
    await send(addOne('crisps'));
    expect(basket()).toEqual(['1 cola', '1 crisps']);
    expect(getFinalAmount).not.toHaveBeenCalled();
  });
});
