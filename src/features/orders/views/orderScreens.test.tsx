/*
 * Tests the order list, the order detail and the invoice download through their real hooks and
 * views, while requests, file access and the permission prompt are mocked. Most list tests drive
 * useOrderHistory through openList; the one that counts drawn rows, and the detail tests, render a
 * navigator through openScreen. The invoice tests render useOrderHistoryDownload alone, under fake
 * timers, and read the busy state from the store. Many assertions count requests as well as
 * results, so a needless fetch fails a test too.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { translationsIn } from '@sandbox/world/translations/translations';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import type { ReactNode } from 'react';

import type { Market } from '@/config/markets';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { ORDER_UPDATE_SUCCESS } from '@/features/orders/actionTypes';
import { orderRow } from '@/features/orders/history/list/orderRow';
import type { OrderRecord } from '@/features/orders/types';
import { fetchFile, saveFileToDevice } from '@/platform/files';
import { RuntimePermission } from '@/platform/permissions';
import { LOGIN_USER_SUCCESS } from '@/state/sharedActionTypes';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { openShop } from '@/testing/openShop';
import { setMarket } from '@/testing/setMarket';

import { OrderContentView } from './OrderContentView';
import { OrderHistoryView } from './OrderHistoryView';
import { useOrderHistory } from './OrderHistoryView/useOrderHistory';
import { useOrderHistoryDownload } from './OrderHistoryView/useOrderHistoryDownload';

// Only send is replaced, the rest of the module stays real. Jest lifts these calls above the
// imports, so the factories load what they need with requireActual.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/platform/files', () => ({ fetchFile: jest.fn(), saveFileToDevice: jest.fn() }));
// The mock has to be a function that also carries PERMISSIONS, because the download both calls it
// and hands it the STORAGE list.
jest.mock('@/platform/permissions', () => ({
  RuntimePermission: Object.assign(jest.fn(), { PERMISSIONS: { STORAGE: ['files'] } }),
}));
// The mock still runs the real orderRow, so rows are drawn as usual while their calls can be
// counted.
jest.mock('@/features/orders/history/list/orderRow', () => {
  const actual = jest.requireActual('@/features/orders/history/list/orderRow');
  return { ...actual, orderRow: jest.fn(actual.orderRow) };
});

const Stack = createNativeStackNavigator<RouteParameters>();
const translation = translationsIn('en');

/**
 * Builds a successful answer as status and body. totalItems is the length of the whole list, not
 * of this page: page(2, { id: 1 }) says that one of two orders has come and one is still to be
 * fetched.
 */
const page = (totalItems: number, ...orders: OrderRecord[]): [number, object] => [
  200,
  { orders, metadata: { totalItems } },
];
/**
 * An empty async act lets promises that are already pending resolve, and their state updates
 * render, before the next assertion.
 */
const settle = () => act(async () => {});

/**
 * The market is set before the store is built, and orderBatchCount follows allOrders so that the
 * two agree.
 */
function storeIn(market: Market, allOrders: OrderRecord[] = [{ id: 'of another list' }]) {
  setMarket(market);
  return createTestStore({
    global: { translation, currentLanguage: 'en' },
    user: { loginstatus: true },
    store: { currentStore: { storeId: '100' }, currentStoreId: '100' },
    order: { allOrders, orderBatchCount: allOrders.length },
  });
}

/** The back end's answer can be changed, and the requests read, while the list is open. */
async function openList(market: Market, first: [number, object?]) {
  const store = storeIn(market);
  // The tests keep this object and change it: whatever answers.order holds when a request is made
  // is what that request gets.
  const answers = { order: first };
  const { calls } = answerCalls(answers).mock;
  const Providers = appProviders(store);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Providers>
      <NavigationContainer>{children}</NavigationContainer>
    </Providers>
  );
  const { result } = renderHook(() => useOrderHistory(), { wrapper });
  // The store already holds an order of another list. Expecting an empty list here proves that the
  // hook does not show it while its own first page is loading.
  expect(result.current).toMatchObject({ orders: [], isLoading: true });
  await settle();
  return {
    result,
    store,
    answers,
    // Strips the parts that are the same in these requests, so that expectations show just sort,
    // type and offset.
    asked: () => calls.map(([{ url }]) => url.replace('order?limit=20&', '').replace('&enableNetPrice=false', '')),
    ids: () => result.current.orders.map(({ id }) => id),
    // Reads the sheet afresh for each step, since a render can replace it and an older one could
    // act on outdated choices.
    inSheet: (use: (sheet: typeof result.current.sheet) => void) => act(async () => use(result.current.sheet)),
    // isRenewal is what makes this sign-in a silent one.
    signInSilently: () =>
      act(async () => void store.dispatch({ type: LOGIN_USER_SUCCESS, isRenewal: true, payload: {} })),
  };
}

/**
 * Starts on the detail when its parameters are given, else on the list. Both screens are
 * registered either way, so that a press on a row can lead to the detail.
 */
async function openScreen(store: ReturnType<typeof storeIn>, detail?: RouteParameters['OrderDetail']) {
  const Providers = appProviders(store);
  render(
    <InSafeArea>
      <Providers>
        <NavigationContainer>
          <Stack.Navigator
            initialRouteName={detail ? 'OrderDetail' : 'OrderHistory'}
            screenOptions={{ headerShown: false }}
          >
            <Stack.Screen name="OrderHistory" component={OrderHistoryView} />
            <Stack.Screen name="OrderDetail" component={OrderContentView} initialParams={detail} />
          </Stack.Navigator>
        </NavigationContainer>
      </Providers>
    </InSafeArea>,
  );
  await settle();
}

/**
 * The radio choice that turns sortBy=desc into sortBy=asc in the next request.
 */
const oldestFirst = { index: 0, type: 'radio', item: { sequence: 2 } } as const;

describe('the list', () => {
  test('asks again for a further page that failed, and for none after the last', async () => {
    const { result, answers, asked, ids } = await openList('Brazil', page(2, { id: 1 }));
    answers.order = [500];
    await act(async () => result.current.loadMore());
    await settle();
    // The failure keeps the order already shown and ends the loading state, without which the list
    // could not ask again.
    expect([ids(), result.current.dataLoading]).toEqual([[1], false]);

    answers.order = page(2, { id: 2 });
    // The first pass brings the second of two orders and completes the list, so the second pass
    // must send nothing.
    for (let ends = 0; ends < 2; ends += 1) await act(async () => result.current.loadMore());
    expect(ids()).toEqual([1, 2]);
    const further = 'sortBy=desc&orderType=ZOR&offset=1&loadMore=true';
    // Both further requests have offset=1: the failed one added no orders, so the next starts at
    // the same place.
    expect(asked()).toEqual(['sortBy=desc&orderType=ZOR', further, further]);
  });

  test("shows once what another phone's order has pushed onto the next page, and goes on behind it", async () => {
    const { result, answers, asked, ids } = await openList('Brazil', page(4, { id: 1 }, { id: 2 }));
    // A new order at the top moves everything down by one, so the second page starts with order 2
    // again and the total grows from 4 to 5.
    answers.order = page(5, { id: 2 }, { id: 3 });
    await act(async () => result.current.loadMore());
    answers.order = page(5, { id: 4 });
    for (let ends = 0; ends < 2; ends += 1) await act(async () => result.current.loadMore());
    expect(ids()).toEqual([1, 2, 3, 4]);
    // The offset counts the rows received, not the rows shown: 2 + 2 = 4, although only orders 1,
    // 2 and 3 are on screen. With offset 3 the server would send order 3 again. After the fifth
    // row the list is complete, and the last loadMore sends nothing.
    expect(asked().map(url => /offset=(\d)/.exec(url)?.[1])).toEqual([undefined, '2', '4']);
  });

  test('is empty and still after a first page that failed', async () => {
    const { result, asked } = await openList('Brazil', [500]);
    // Without a first page there is nothing to continue, so reaching the end must not repeat the
    // failed request.
    await act(async () => result.current.loadMore());
    expect(result.current).toMatchObject({ orders: [], isLoading: false, dataLoading: false });
    expect(asked()).toHaveLength(1);
  });

  test('comes back after a silent sign-in, but does not follow a server that refuses every one', async () => {
    const { result, answers, asked, ids, signInSilently } = await openList('Brazil', page(1, { id: 1 }));
    await signInSilently();
    expect(ids()).toEqual([1]);

    answers.order = [500];
    // More sign-ins than the list may follow, each met by a refusal.
    for (let signIns = 0; signIns < 6; signIns += 1) await signInSilently();
    // One request at opening, one after the successful sign-in and three for the six refused ones.
    // The limit keeps a refusal and a renewed sign-in from setting each other off without end.
    expect(asked()).toHaveLength(5);
    expect(result.current.isLoading).toBe(false);
  });

  test('follows the sheet at its results and when it is closed after clearing, and at no other time', async () => {
    const { result, asked, inSheet } = await openList('Chile', page(1, { id: 1 }));
    await inSheet(sheet => sheet.onCloseFilterModal());
    // Choosing and closing sends nothing, but the choice is kept: the later request has
    // sortBy=asc, which is set only here.
    await inSheet(sheet => sheet.updateFilterArray(oldestFirst));
    await inSheet(sheet => sheet.onCloseFilterModal());
    expect(asked()).toHaveLength(1);

    await inSheet(sheet => sheet.updateFilterArray({ index: 2, type: 'checkbox', item: { id: 2 } }));
    await inSheet(sheet => sheet.onShowResult());
    act(() => result.current.onShowFilterModal());
    // The badge shows 1 although both the sort and a filter differ from their defaults. Submitting
    // is disabled because nothing has changed since the results were shown.
    expect(result.current).toMatchObject({ badgeCount: 1, sheet: { isClearDisabled: false, isSubmitDisabled: true } });

    // Clearing alone sends nothing, so the count stays at 2. Closing the sheet afterwards brings
    // the third request, with the defaults again.
    await inSheet(sheet => sheet.onClearAll());
    expect(asked()).toHaveLength(2);
    await inSheet(sheet => sheet.onCloseFilterModal());
    expect(asked()).toEqual(['sortBy=desc&orderType=ALL', 'sortBy=asc&orderType=OFFLINE', 'sortBy=desc&orderType=ALL']);
    expect(result.current.badgeCount).toBe(0);
  });

  test("leaves Mexico's chart as it is while the oldest orders come first", async () => {
    // Dated today, so that its 70 falls into the last of the six weeks whenever the test runs.
    const recent = { id: 1, deliveryDate: dayjs().format('YYYY-MM-DD'), totalPrice: 70 };
    const { result, answers, ids, inSheet } = await openList('Mexico', page(9, recent));
    // The list now gets an old order instead. If the chart were built from the list shown, its
    // last week would drop from 70 to 0.
    answers.order = page(9, { id: 9, deliveryDate: '2020-01-01', totalPrice: 5 });
    await inSheet(sheet => sheet.updateFilterArray(oldestFirst));
    await inSheet(sheet => sheet.onShowResult());
    expect(ids()).toEqual([9]);
    expect(result.current.weeks?.sixWeekOrderHistory.map(({ value }) => value)).toEqual([0, 0, 0, 0, 0, 70]);
  });

  test('draws no row again for the sheet or for a further page', async () => {
    answerCalls({ order: page(1, { id: 1 }) });
    const store = storeIn('Russia');
    await openScreen(store);
    // Forgets the calls of the first drawing but keeps the real implementation behind the mock.
    const drawn = jest.mocked(orderRow).mockClear();
    fireEvent.press(screen.getByTestId('show_filter_button'));
    fireEvent.press(screen.getByTestId('product_summary_radio_button2'));
    // Proves that the presses reached the sheet, so the lack of redrawn rows below is not due to
    // nothing having happened.
    expect(screen.getByText('Show results')).toBeEnabled();
    act(() => void store.dispatch({ type: ORDER_UPDATE_SUCCESS, payload: { orders: [{ id: 2 }], totalItems: 2 } }));
    await settle();
    // Only the added order is drawn. A call for order 1 would mean that the sheet or the new page
    // had redrawn an unchanged row.
    expect(drawn.mock.calls.map(([order]) => order.id)).toEqual([2]);
  });
});

describe('the detail', () => {
  // A query gives null instead of throwing, so a test can also assert that there is no title.
  const title = () => screen.queryByTestId('your_order_title');

  test('of an order without lines, dates or amount is drawn from the list, like its row', async () => {
    const { calls } = answerCalls({ order: page(1, { id: 1 }) }).mock;
    await openScreen(storeIn('NewZealand'));
    fireEvent.press(screen.getByTestId('btn_order_products'));
    await settle();
    expect(title()).toHaveTextContent('Your order from');
    // The single request is the one for the list, so opening the detail fetched nothing.
    expect(calls).toHaveLength(1);
  });

  test('of an order names the case sizes of a catalogue that arrived priced', async () => {
    const { store } = openShop('Mexico');
    // Takes a product that holds more than one base unit. If the catalogue had none, crate would
    // be undefined and the text looked for below would not be found.
    const crate = store
      .getState()
      .productCart.extraData.formattedProducts.find(({ conversionMultiplierToBase }) => conversionMultiplierToBase > 1);
    const items = [{ id: crate?.id ?? '', isPromotional: false }];
    await openScreen(createTestStore({ ...store.getState(), order: { allOrders: [{ id: 1, items }] } }), {
      orderId: 1,
    });
    // With a multiplier of 24, for example, the line has to start with "24 " and have a slash
    // further on.
    expect(screen.getByText(new RegExp(`^${crate?.conversionMultiplierToBase} .*/`))).toBeOnTheScreen();
  });

  test('of an order writes fractions as the market does', async () => {
    const { store } = openShop('Spain');
    const items = [{ id: 5, quantity: 2.4 }];
    await openScreen(createTestStore({ ...store.getState(), order: { allOrders: [{ id: 1, items }] } }), {
      orderId: 1,
    });
    // The end of the text is matched, so 2.4 must appear with a decimal comma and without further
    // digits.
    expect(screen.getByTestId('txt_qty5')).toHaveTextContent(/: 2,4$/);
  });

  test('of an invoice is fetched although there are no tabs', async () => {
    const items = [
      { id: 5, name: { en: 'Crisps' } },
      { id: 6, name: { en: 'Rack' }, depositTypeAFH: true },
    ];
    answerCalls({ 'salesHistory/7': page(1, { id: 7, deliveryDate: '2024-03-03', items }) });
    await openScreen(storeIn('Russia'), { orderId: 7, selectedTab: 'delivered', user_permissions: 'CE' });
    expect(title()).toHaveTextContent('Your order from 03/03/2024');
    // getByTestId throws when several elements match, so this also proves that the rack, marked as
    // a deposit, gets no line name of its own.
    expect(screen.getByTestId(/^txt_order_line_name_/)).toHaveTextContent('Crisps');
  });

  test('that can not be fetched leaves no spinner', async () => {
    answerCalls({ 'salesHistory/7': [500] });
    await openScreen(storeIn('Russia'), { orderId: 7, selectedTab: 'delivered' });
    // Both must be gone: a title would claim an order that never came, and a spinner would turn
    // forever.
    expect([title(), screen.queryByTestId('activity_indicator_gif')]).toEqual([null, null]);
  });
});

describe('an invoice', () => {
  const link = { success: true, invoiceDownloadUrl: 'https://files.test/7' };

  // Asks for the download link with the given answer. isBusy reads the store rather than the hook,
  // so it still works after the hook is unmounted.
  async function ask(answer: [number, object?], number = '7') {
    answerCalls({ getInvoicePdfDownloadLink: answer });
    const store = storeIn('NewZealand');
    const hook = renderHook(useOrderHistoryDownload, { wrapper: appProviders(store) });
    await act(() => hook.result.current.handleGenerateInvoiceLink(number, '12/03/2024', 'RETURN'));
    return { ...hook, isBusy: () => store.getState().global.loading };
  }

  // Each test starts with every step succeeding, so that it needs to change only the step it is
  // about. The reset also drops calls and answers left by the test before.
  beforeEach(() => {
    jest.useFakeTimers();
    jest.mocked(fetchFile).mockReset().mockResolvedValue('/cache/7.pdf');
    jest.mocked(saveFileToDevice).mockReset().mockResolvedValue(true);
    jest.mocked(RuntimePermission).mockReset().mockResolvedValue({ granted: true });
  });
  afterEach(() => jest.useRealTimers());

  test.each<[number, object?]>([
    [500, {}],
    [200, { success: false }],
  ])('is not offered after %i %j', async (...answer) => {
    const { result, isBusy } = await ask(answer);
    expect([result.current.getLinkStatus, isBusy()]).toEqual([{ success: false, fail: true }, false]);
  });

  test.each([
    ['has no address', { success: true }, () => {}],
    ['does not arrive', link, () => jest.mocked(fetchFile).mockResolvedValue(undefined)],
    ['can not be saved', link, () => jest.mocked(saveFileToDevice).mockResolvedValue(false)],
  ])('that %s is a failed download', async (_, answer, arrange) => {
    // Runs after beforeEach, so its failing answer replaces the successful default.
    arrange();
    const { result, isBusy } = await ask([200, answer]);
    // The clock moves while the download is under way: with fake timers, a delay inside it would
    // not pass if it were simply awaited.
    await act(() => Promise.all([result.current.handleDownloadInvoice(), jest.advanceTimersByTimeAsync(1000)]));
    expect([result.current.downloadInvoiceFail, isBusy()]).toEqual([true, false]);
  });

  test('is fetched only if the phone lets the app save it', async () => {
    jest.mocked(RuntimePermission).mockResolvedValue({ granted: false });
    const { result, isBusy } = await ask([200, link]);
    await act(() => result.current.handleDownloadInvoice());
    // The list asked for is the STORAGE value of the mock. A refusal ends the attempt before any
    // file is fetched.
    expect(RuntimePermission).toHaveBeenCalledWith(['files'], expect.anything());
    expect(fetchFile).not.toHaveBeenCalled();
    expect([result.current.getLinkStatus.success, isBusy()]).toEqual([false, false]);
  });

  // Characters unfit for a file name become underscores: the two dots and the slash give three,
  // the space and the last dot one each. An empty number falls back to a fixed name.
  test.each([
    ['../a b.7', '___a_b_7.pdf'],
    ['', 'invoice.pdf'],
  ])('of order %j is saved as %s after its screen was left', async (number, name) => {
    const { result, unmount, isBusy } = await ask([200, link], number);
    expect(result.current.orderDetails.title).toBe('Credit note 12/03/2024');
    // setTimeout passes its third argument to resolve, so the file path arrives after one second.
    jest.mocked(fetchFile).mockReturnValue(new Promise(resolve => setTimeout(resolve, 1000, '/cache/7.pdf')));
    // Not awaited, so that the unmount below happens while the file is still on its way.
    await act(async () => void result.current.handleDownloadInvoice());
    unmount();
    expect(isBusy()).toBe(true);
    await jest.advanceTimersByTimeAsync(1000);
    expect(fetchFile).toHaveBeenCalledWith({ url: link.invoiceDownloadUrl, name, headers: { Authorization: '' } });
    // The file is saved once and the busy state ends although the hook is gone, so leaving the
    // screen can't leave the app blocked.
    expect([jest.mocked(saveFileToDevice).mock.calls.length, isBusy()]).toEqual([1, false]);
  });
});
