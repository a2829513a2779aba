/*
 * Drives the whole basket page by taps and typed quantities, then checks the store's basket and
 * the screens that were asked to open. Each page test starts from a basket built out of actions,
 * which `open` renders over a test store with prepared network answers. Time is faked, so `press`
 * taps and then moves the clock on, and what a tap sets off has happened before the next step. The
 * navigation mock is shared by the tests and cleared before each one.
 */
import { translationsIn } from '@sandbox/world/translations/translations';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { ToastType } from '@/config/codes/toastTypes';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { updateCartAction, updateDepositCartAction } from '@/features/basket/actions';
import { useLinePrice } from '@/features/basket/hooks/useLinePrice';
import { usePromotionToasts } from '@/features/basket/hooks/usePromotionToasts';
import { item, run, shop } from '@/features/basket/testShop';
import type { ProductCartState } from '@/features/basket/types';
import { updateCategoryTypeAction } from '@/features/catalogue/actions';
import { CatalogueContext } from '@/features/catalogue/hooks/loading/CatalogueContext';
import { loginRenewed } from '@/features/session/signIn/signIn';
import { CreditReload } from '@/features/stores/components/CreditReload';
import { toasts } from '@/hooks/toasts/toasts';
import { setInternetConnectedAction } from '@/state/global/actions';
import { CHANGE_CURRENT_STORE } from '@/state/sharedActionTypes';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';
import { tap } from '@/testing/tap';

import { BasketView } from './BasketView';

/**
 * The name has to start with `mock`: Jest moves `jest.mock` calls above the imports and lets their
 * factories use outer variables only under such names. The factory below reads it inside
 * functions, thus not before it is set.
 */
const mockNavigation = { dispatch: jest.fn(), isFocused: jest.fn(() => true) };
// Only `send` is replaced; the module's other exports stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/components/organisms/Header', () => ({ Header: () => null }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The same object comes back at every render, so the `dispatch` calls of the whole test collect
  // in one place.
  useNavigation: () => mockNavigation,
  useIsFocused: () => mockNavigation.isFocused(),
}));
// Each drawing of a line asks for its price once.
jest.mock('@/features/basket/hooks/useLinePrice', () => ({
  useLinePrice: jest.fn(jest.requireActual('@/features/basket/hooks/useLinePrice').useLinePrice),
}));

/**
 * Reports the catalogue as ready at once, so that a checkout is not held up by prices here.
 */
const pricedCatalogue = {
  current: { askAgain: () => {}, lookAtDay: () => {}, isReadyForOrder: () => true, prepareForOrder: async () => true },
};
const translation = translationsIn('en');
const flagsOn = ['FF.Spain.Basket.Deposits', 'FF.Mexico.ProductCatalog.UseCategoriesAPI'];
/**
 * The quantity is the line's new total, not an amount to add: 10 and then 15 crisps make 15.
 */
const line = (id: string, quantity: number) => updateCartAction({ id, item: item(id), quantity });
/**
 * The async form lets promises settle between timers, and `act` applies the renders they cause.
 * The default of 600 ms outlasts the 400 ms that the page waits after its alert closes.
 */
const pass = (milliseconds = 600) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * The offer is rendered after the basket's lines, so its quantity field is the last one on the
 * screen.
 */
const fieldOfOffer = () => screen.getAllByTestId('vw_text_input_increment_counter_card').at(-1) ?? screen.root;
/**
 * Reduces each dispatched action to its screen and parameters. The list grows through a test, so a
 * later check also sees the earlier openings.
 */
const opened = () => mockNavigation.dispatch.mock.calls.map(([{ payload }]) => [payload.name, payload.params]);

/**
 * Presses one after the other, with the wait in between, so an id may belong to something that
 * only the press before it brings up.
 */
async function press(...ids: string[]) {
  for (const id of ids) await pressAt(0, id);
}

/** Of several with the same id, the one at this place. */
async function pressAt(place: number, id: string) {
  tap(screen.getAllByTestId(id).at(place) ?? screen.root);
  await pass();
}

/**
 * The answers are in place before the page renders, so requests made on mounting already meet
 * them, and the closing wait lets them arrive. `own` adds to the current store's fields or
 * overrides them.
 */
async function open(
  productCart: ProductCartState,
  { suggested = '', available = 1000, own = {} }: { suggested?: string; available?: number; own?: object } = {},
) {
  answerCalls({
    'suggested-sku': [200, { sku: [{ id: suggested }] }],
    'order/credit': [200, { credit: { limit: 2000, used: 1000, available } }],
  });
  const store = createTestStore({
    productCart,
    store: { currentStore: { storeId: '100', ...own } },
    global: {
      translation,
      currentLanguage: 'en',
      featureFlags: flagsOn.map(uid => ({ uid, enable: 'true' })),
    },
  });
  render(
    <InSafeArea>
      <CatalogueContext value={pricedCatalogue}>
        <BasketView />
        <CreditReload />
      </CatalogueContext>
    </InSafeArea>,
    { wrapper: appProviders(store, [growthBookFeatureFlags.CREDIT_MANAGEMENT]) },
  );
  await pass();
  // A function, so that each call reads the state of that moment and not the one after opening.
  const basket = () => store.getState().productCart;
  const gifts = () =>
    basket().cartProducts.selectedFreeProductsFromYList?.map(gift => `${gift.freeProductQty} ${gift.product.id}`);
  return { store, basket, gifts };
}

const [choose, confirm, checkOut] = [
  'freebies_choose_action_button',
  'btn_freeProducts_drawer_confirmButton',
  'checkout_button',
];

// The market is set anew each time because some tests switch to Poland or Mexico. Without the
// clearing, `opened` would report screens from the test before.
beforeEach(() => {
  setMarket('Spain');
  jest.useFakeTimers();
  mockNavigation.dispatch.mockClear();
  mockNavigation.isFocused.mockReturnValue(true);
});
afterEach(() => jest.useRealTimers());

test('gifts count once they are confirmed, and until the free quantity changes', async () => {
  const { store, gifts } = await open(run(shop, line('crisps', 10)));
  // Ten crisps earn two gifts, so a single cola is one short and cannot be confirmed yet. Closing
  // the drawer then drops that unconfirmed cola, and the count starts from 0 again.
  await press(choose, 'add_to_basket_btn_cola');
  expect(screen.queryByTestId(confirm)).toBeNull();
  await press('freebies_Product_closeIcon', choose);
  expect(screen.getByTestId('freebies_Product_quantityStatus_Text')).toHaveTextContent(/^0 /);

  await press('add_to_basket_btn_nuts', 'circle_btn_plus_freeBiesProduct_increment_counter_card_nuts', confirm);
  expect(gifts()).toEqual(['2 nuts']);
  await press('freebies_change_button');
  // The gift already chosen is listed first when the drawer opens again.
  expect(screen.getAllByTestId(/^vw_product_info_container_/).map(row => row.props.testID.split('_').at(-1))).toEqual([
    'nuts',
    'cola',
  ]);
  await press('freebies_Product_closeIcon');

  // Five more crisps change the free quantity, which clears the confirmed nuts. The checkout then
  // stops until gifts are chosen again.
  await act(async () => store.dispatch(line('crisps', 15)));
  await press(checkOut);
  expect([gifts(), opened()]).toEqual([[], []]);
  // Spying on the prototype catches the page's own list, whichever instance that is. It has to
  // happen before the press, since the scroll follows 400 ms after the alert closes.
  const scrollTo = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockReturnValue();
  await press('btn_AddProductBtn');
  await pass();
  expect(scrollTo).toHaveBeenCalledWith({ offset: 0, animated: true });
});

test('two presses at once pick no more than is free', async () => {
  const { gifts } = await open(run(shop, line('crisps', 5)));
  await press(choose);
  const buttons = screen.getAllByTestId(/^add_to_basket_btn_/);
  // The outer `act` holds back rendering until all the presses are done, so the second button
  // still acts on what was drawn before the first. Five crisps earn one gift, and the limit must
  // hold even then.
  act(() => {
    for (const button of buttons) fireEvent.press(button);
  });
  await press(confirm);
  expect(gifts()).toEqual(['1 cola']);
});

// The offer starts at 6, and a typed 13 is taken up to 18, the next multiple. With 100 of credit
// available, 6 more nuts raise no warning but 18 do, which shows that the added product is
// counted.
test.each([
  { typed: undefined, added: 6, isCreditOrderWarning: false },
  { typed: '13', added: 18, isCreditOrderWarning: true },
])(
  'the suggested product is added as shown ($added), keeps the gifts, and counts against the credit',
  async ({ typed, added, isCreditOrderWarning }) => {
    const { basket, gifts } = await open(run(shop, line('crisps', 5)), { suggested: 'nuts', available: 100 });
    await press(choose, 'add_to_basket_btn_cola', confirm);
    // The second tap of a double one meets the offer, which nobody has read yet.
    tap(screen.getByTestId(checkOut));
    await pass(100);
    tap(screen.getByTestId('btn_GoToBasket'));
    await pass();
    expect(opened()).toEqual([]);
    if (typed) fireEvent.changeText(fieldOfOffer(), typed);
    const accept = screen.getByTestId('btn_GoToBasket');
    // Accepting is tapped twice with no time in between. The quantity must still be the one shown,
    // and a single checkout must open.
    tap(accept);
    await press('btn_GoToBasket');
    expect(basket().productsData.at(-1)).toMatchObject({ id: 'nuts', quantity: added });
    expect(gifts()).toEqual(['1 cola']);
    expect(opened()).toEqual([['Checkout', { isCreditOrderWarning }]]);
  },
);

// Five crisps earn a gift that nobody has chosen, so accepting the offer must not lead to the
// checkout. The offer goes away and the alert about gifts takes its place.
test('a suggested product that earns gifts stops at their choice', async () => {
  await open(run(shop, line('nuts', 6)), { suggested: 'crisps' });
  await press(checkOut);
  await pass();
  fireEvent.changeText(fieldOfOffer(), '5');
  await press('btn_GoToBasket');
  expect(opened()).toEqual([]);
  expect(screen.queryByTestId('btn_GoToBasket')).toBeNull();
  expect(screen.getByTestId('btn_AddProductBtn')).toBeOnTheScreen();
});

// A block that is present but false must not hold the store back.
test.each([
  { blocks: { salesBlockStatus: true }, screens: [] },
  { blocks: { salesBlockStatus: false }, screens: ['Checkout'] },
])('a store with $blocks goes on to $screens', async ({ blocks, screens }) => {
  jest.spyOn(console, 'warn').mockImplementation(); // the warning's markup measures its renders, and no time passes here
  await open(run(shop, line('crisps', 1)), { own: blocks });
  await press(checkOut);
  expect(opened().map(([name]) => name)).toEqual(screens);
});

// The page opens with 1000 available, and different credit is sent after the sign-in, so the
// outcome shows which answer was used. Credit of 0 still lets the user through with a warning,
// while a block opens nothing.
test.each<[object, unknown[]]>([
  [{ available: 1000 }, [['Checkout', { isCreditOrderWarning: false }]]],
  [{ available: 0 }, [['Checkout', { isCreditOrderWarning: true }]]],
  [{ available: 1000, block: 'Y' }, []],
])('after a silent sign-in a press waits for the credit, here %j', async (credit, screens) => {
  setMarket('Poland');
  const { store } = await open(run(shop, line('crisps', 1)));
  const backEnd = answerCalls({ 'order/credit': [200, { credit: { limit: 2000, used: 1000, ...credit } }] });
  // Read before the implementation is replaced; afterwards this would return the delayed wrapper,
  // which would then call itself.
  const answer = backEnd.getMockImplementation();
  backEnd.mockImplementation(async call => {
    await new Promise(resolve => setTimeout(resolve, 2000));
    return answer ? answer(call) : Promise.reject(new Error('Nobody answers.'));
  });
  await act(async () => void store.dispatch(loginRenewed({})));
  // The press moves the clock by 600 ms, short of the 2000 ms that the credit takes. The next wait
  // goes past that, and the same press must then finish without another tap.
  await press(checkOut);
  expect(opened()).toEqual([]);
  await pass(2000);
  expect(opened()).toEqual(screens);
});

test('no checkout opens under the popup that tells of a lost connection, which could not close there', async () => {
  const { store } = await open(run(shop, line('crisps', 1)));
  store.dispatch(setInternetConnectedAction(false));
  await press(checkOut);
  expect(opened()).toEqual([]);
  store.dispatch(setInternetConnectedAction(true));
  await press(checkOut);
  // Exactly one: the press made while offline must not be carried out later as a second checkout.
  expect(opened().length).toBe(1);
});

test('the bin asks, and the last line takes the returns with it', async () => {
  const returned = updateDepositCartAction({ id: 'crisps', item: item('crisps'), quantity: 1, isReturn: true });
  const { basket } = await open(run(shop, line('crisps', 1), line('nuts', 6), returned));
  const left = () => [basket().productsData.length, basket().productReturnsCount];
  // Declining changes nothing. The first yes takes one product and leaves the return, because
  // another product still stands; the second takes the last product, and the return goes too.
  await press('pressable_bin_image_to_delete', 'vw_clear_all_no');
  expect(left()).toEqual([2, 1]);
  await press('pressable_bin_image_to_delete', 'vw_clear_all_yes');
  expect(left()).toEqual([1, 1]);
  await press('pressable_bin_image_to_delete', 'vw_clear_all_yes');
  expect(left()).toEqual([0, 0]);
  expect(screen.getByTestId('basket_view_empty_result')).toBeOnTheScreen();
});

test('racks and returns have bins of their own, and each part a button that asks before it empties that part', async () => {
  // Racks get a prefixed id, so that a rack and a return of the same product can be told apart in
  // the results.
  const handedBack = (id: string, isReturn: boolean) =>
    updateDepositCartAction({ id: isReturn ? id : `deposit_${id}`, item: item(id), quantity: 1, isReturn });
  const kept = ['crisps', 'nuts'].flatMap(id => [handedBack(id, false), handedBack(id, true)]);
  const { basket } = await open(run(shop, line('crisps', 1), line('nuts', 6), ...kept), {
    own: { returnAllowed: true },
  });
  const left = () => {
    const { productsData, depositData = [], productReturns = [] } = basket();
    return [productsData, depositData, productReturns].map(lines => lines.map(({ id }) => id).join());
  };
  const [bin, removeAll] = ['pressable_bin_image_to_delete', 'clear_basket'];
  const [yes, no] = ['vw_clear_all_yes_basket_view', 'vw_clear_all_no_basket_view'];
  expect(left()).toEqual(['crisps,nuts', 'deposit_crisps,deposit_nuts', 'crisps,nuts']);

  // The place counts the bins down the page: 0 and 1 are products, 2 and 3 racks, 4 and 5 returns.
  // Place 4 thus removes the first return. Place 2 is used twice because the second rack moves up
  // once the first is gone.
  for (const [place, rest] of [
    [4, ['crisps,nuts', 'deposit_crisps,deposit_nuts', 'nuts']],
    [2, ['crisps,nuts', 'deposit_nuts', 'nuts']],
    [2, ['crisps,nuts', '', 'nuts']],
  ] as const) {
    await pressAt(place, bin);
    await press('vw_clear_all_yes');
    expect(left()).toEqual(rest);
  }

  // With the racks gone two buttons are left, 0 for the products and 1 for the returns. Each is
  // declined first, which must leave `before` as it was, and then confirmed.
  for (const [place, before, after] of [
    [1, ['crisps,nuts', '', 'nuts'], ['crisps,nuts', '', '']],
    [0, ['crisps,nuts', '', ''], ['', '', '']],
  ] as const) {
    await pressAt(place, removeAll);
    await press(no);
    expect(left()).toEqual(before);
    await pressAt(place, removeAll);
    await press(yes);
    expect(left()).toEqual(after);
  }
});

test('in Mexico an emptied basket takes every category again', async () => {
  setMarket('Mexico');
  const { store } = await open(run(shop, line('crisps', 1)));
  // Narrows the catalogue to one category and route first, so the nulls at the end can only come
  // from emptying the basket.
  act(() => void store.dispatch(updateCategoryTypeAction({ categoryType: 'SNACK', routeTypeId: 'van' })));
  await press('clear_basket', 'vw_clear_all_yes_basket_view');
  expect(store.getState().product).toMatchObject({ selectedCategoryType: null, selectedRouteTypeId: null });
});

test('a plus among 200 lines draws no other line again', async () => {
  const lines = Array.from({ length: 200 }, (_, id) =>
    updateCartAction({ id: `p${id}`, item: { ...item('crisps'), id: `p${id}`, discount: undefined }, quantity: 1 }),
  );
  await open(run(shop, ...lines));
  const subTotal = () => screen.getByTestId('product_summary_value_0').props.children;
  const before = subTotal();
  // Shows that the mock does see the other lines being drawn. Otherwise the empty list at the end
  // would prove nothing.
  expect(useLinePrice).toHaveBeenCalledWith(expect.objectContaining({ id: 'p5' }));
  // Forgets the first drawing, so that only what the plus causes is counted.
  jest.mocked(useLinePrice).mockClear();

  await press('circle_btn_plus_increment_counter_card');
  expect(screen.getAllByTestId('vw_text_input_increment_counter_card')[0]?.props.value).toBe('2');
  // The changed subtotal proves that the new quantity reached the totals, not just the field.
  expect(subTotal()).not.toBe(before);
  // The pressed line may be drawn again; a call for any other id means that its line was redrawn
  // needlessly.
  expect(jest.mocked(useLinePrice).mock.calls.filter(([{ id }]) => id !== 'p0')).toEqual([]);
});

test('each promotion that the basket reaches raises one toast', () => {
  const raise = jest.spyOn(toasts, 'raise');
  const store = createTestStore({ productCart: shop });
  renderHook(usePromotionToasts, { wrapper: appProviders(store) });
  // Each change gets its own `act`, so the hook sees every basket in turn and not just the last.
  // Four changes give three toasts: a change alone is no reason for one.
  for (const change of [line('nuts', 12), line('cola', 2), line('cola', 4), line('cola', 2)])
    act(() => void store.dispatch(change));
  expect(raise.mock.calls.map(([{ type }]) => type)).toEqual([
    ToastType.LAYEREDPROMOTION,
    ToastType.PROMOTIONTOAST,
    ToastType.PROMOTIONTOAST,
  ]);
});

test('the welcome discount that prices the basket is still named after its store was picked again', async () => {
  const basket = run(shop, line('crisps', 2));
  const welcomeDiscount = { percent: 10, promoId: 'welcome' };
  const { store } = await open({ ...basket, extraData: { ...basket.extraData, welcomeDiscount } });
  // Store 100 is already the current one, so this picks the same store again.
  act(() => void store.dispatch({ type: CHANGE_CURRENT_STORE, payload: { storeId: '100' } }));
  await pass();
  expect(screen.queryAllByTestId(/basket_welcome_discount/)).not.toEqual([]);
});
