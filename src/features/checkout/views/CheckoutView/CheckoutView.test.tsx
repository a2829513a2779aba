/*
 * Runs the checkout screen with a real navigation container, a test store and a back end whose
 * answers are given by address, then checks what was sent, what is shown and what is left in the
 * basket. A test starts with open, which sets the market and the answers before it renders;
 * placeOrder presses, and pass moves the fake clock, without which no timer fires. About two
 * seconds lie between a press and its order, which is why many tests wait 2000 before they look.
 * Card payments add a form in a web page, whose messages the tests send themselves.
 */
import 'react-native-gesture-handler/jestSetup';

import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { translationsIn } from '@sandbox/world/translations/translations';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, DeviceEventEmitter } from 'react-native';

import { send } from '@/api/clients/send';
import { ToastHost } from '@/components/molecules/Toast/ToastHost';
import { CountrySiteId, getCountryIdentifier, type Market } from '@/config/markets';
import {
  type ProductCartAction,
  setOrderNote,
  updateCartAction,
  updateDepositCartAction,
} from '@/features/basket/actions';
import { catalogueOf, item, priced, run, shop } from '@/features/basket/testShop';
import type { ProductCartState } from '@/features/basket/types';
import { updateDeliverEstimate } from '@/features/orders/deliveries';
import { getOrderCreditAction } from '@/features/orders/orderCredit';
import { orderRequests } from '@/features/orders/placing/requestList';
import { loginRenewed, logoutAction } from '@/features/session/signIn/signIn';
import type { CreditData } from '@/features/session/types';
import { toasts } from '@/hooks/toasts/toasts';
import { interrupt } from '@/platform/window';
import { createReduxApi } from '@/state/calls/reduxApi';
import { ORDER_CREDIT_RESET, ORDER_CREDIT_UPDATE } from '@/state/sharedActionTypes';
import type { AppStore } from '@/state/store';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { moveApp } from '@/testing/moveApp';
import { setMarket } from '@/testing/setMarket';
import { tap } from '@/testing/tap';
import { GetCurrentDateInServerFormat } from '@/utils/dates';

import { CheckoutView } from './CheckoutView';

// Only send is replaced; the rest of the module stays real. Jest lifts this call above the
// imports, so the screen gets the mock as well.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * The name has to start with "mock", as Jest lets a lifted factory refer to no other outer
 * variables. Each drawing of a quantity frame counts once, which shows whether the product lines
 * were drawn again.
 */
const mockLineDrawn = jest.fn();
jest.mock('@/components/atoms/QuantityFrame', () => ({ QuantityFrame: () => void mockLineDrawn() }));

type Answers = Parameters<typeof answerCalls>[0];

const Stack = createNativeStackNavigator();
const Basket = () => null;
const translation = translationsIn('en');
const gateway = 'https://payments.test/payments';
const cardForm = 'https://pay.example/form';

/**
 * The keys are an address, with or without its method, and the values a status with an optional
 * body. A test's own answers are spread over these, so an equal key replaces the whole answer and
 * doesn't merge with it.
 */
const usualAnswers: Answers = {
  'order/deliveryEstimate': [200, { internal: { deliveryDate: '2030-01-02' } }],
  'order/rewardsEstimatedPoints': [200, { pointsEarned: 4 }],
  'order/credit': [200, { credit: { block: 'N' } }],
  'GET order': [200, { orders: [] }],
  'POST order': [200, { Internal: [{ orderId: '1', estimatedPoints: 12.9 }] }],
  [`${gateway}/config`]: [200, { publishableKey: 'pk', integrationType: 'STRIPE' }],
  [`${gateway}/customer`]: [200, { clientSecret: 'session' }],
  [`${gateway}/checkout`]: [200, { clientSecret: 'held', paymentId: 'pi_1', cardLast4Digits: '4242' }],
};

/**
 * Even 0 milliseconds are useful: timers that are due run and pending promises settle, inside act,
 * so that React has drawn the result.
 */
const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const has = (id: string) => screen.queryAllByTestId(id).length > 0;
const isConfirmed = () => has('confirm_order_modal_thank_you_text');
const pressBack = () => act(() => void DeviceEventEmitter.emit('hardwareBackPress'));

/**
 * Presses every order button on the screen, the one in the summary and the floating one, without a
 * pause between them. A single order in the results therefore also shows that a double press
 * counts once.
 */
async function placeOrder() {
  for (const button of screen.getAllByTestId('place_order_button')) tap(button);
  await pass();
}

/**
 * What a test may change about the start. Whatever is left out falls back on Colombia, no extra
 * features, the usual answers without delay, two crisps and a store that pays cash.
 */
interface Opening {
  market?: Market;
  features?: string[];
  answers?: Answers;
  /** How many milliseconds the answer to an address takes. */
  delays?: Record<string, number>;
  basket?: ProductCartState;
  /** The store's terms of payment: as a rule, those of one that pays cash. */
  terms?: string;
}

/**
 * The usual basket: one line with two units, so lines() gives 1 until an order has emptied it.
 */
const twoCrisps = run(shop, updateCartAction({ id: 'crisps', item: item('crisps'), quantity: 2 }));

/**
 * Prepares market, back end and store, renders the screen and waits for its first requests.
 * Returns the store and readers for the requests, the route and the number of basket lines.
 */
async function open(opening: Opening = {}) {
  const { market = 'Colombia', features = [], answers, delays = {}, basket = twoCrisps, terms = 'ZA01' } = opening;
  setMarket(market);
  const backEnd = answerCalls({ ...usualAnswers, ...answers });
  // Taken before the mock gets its new implementation, so that the wrapper below can hand a call
  // on to these answers once its delay is over.
  const answer = backEnd.getMockImplementation();
  jest.mocked(send).mockImplementation(async call => {
    // The key is the method and the address without its query, such as "POST order". The delay
    // runs on the fake clock, so an answer that takes 3000 comes only after pass has moved that
    // far.
    const delay = delays[`${call.method} ${call.url.replace(/\?.*/, '')}`];
    if (delay) await new Promise(resolve => setTimeout(resolve, delay));
    if (!answer) throw new Error('Nobody answers.');
    return answer(call);
  });
  // A signed-in user with credit and cash, in store 1. The names of the flags contain the
  // country's identifier, so they have to be built from the same market that setMarket was given.
  const store = createTestStore({
    user: { loginstatus: true, paymentTypes: ['Credit', 'Cash'] },
    store: { currentStore: { storeId: '1', permissions: 'CEDO', paymentsTermCode: terms }, currentStoreId: '1' },
    productCart: basket,
    global: {
      translation,
      currentLanguage: 'en',
      featureFlags: Object.entries({
        'Config.StripePaymentGatewayUri': cardForm,
        'Order.TotalPriceDecimalPlaces': '2',
        'Checkout.DigitalPaymentEnableForCreditCustomer': 'true',
      }).map(([name, enable]) => ({ uid: `FF.${getCountryIdentifier(CountrySiteId[market])}.${name}`, enable })),
    },
  });
  const Providers = appProviders(store, features);
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  // The history starts with Basket under Checkout, so a checkout that closes itself shows up as
  // the route Basket. HomeTab is there for the popup that leads home.
  render(
    <InSafeArea>
      <Providers>
        <NavigationContainer ref={navigation} initialState={{ routes: [{ name: 'Basket' }, { name: 'Checkout' }] }}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Basket" component={Basket} />
            <Stack.Screen name="Checkout" component={CheckoutView} />
            <Stack.Screen name="HomeTab">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
        <ToastHost />
      </Providers>
    </InSafeArea>,
  );
  // Lets the requests of the first rendering be answered, so that a test begins with its delivery
  // known unless it delays or refuses that.
  await pass();
  // Gives the bodies of the requests to an address, in the order of sending; an empty list means
  // that none went out. The method may be left out, but "order" is both read and posted, so the
  // tests name it there.
  const sent = (address: string) =>
    backEnd.mock.calls.flatMap(([{ method, url, data }]) => {
      const path = url.replace(/\?.*/, '');
      return [path, `${method} ${path}`].includes(address) ? [data] : [];
    });
  return {
    store,
    sent,
    route: () => navigation.getCurrentRoute()?.name,
    lines: () => store.getState().productCart.productsData.length,
  };
}

beforeEach(() => jest.useFakeTimers());
// The fake clock has to last until the toast is gone, so the real timers come back last.
afterEach(async () => {
  // No toast may reach the next test.
  act(() => toasts.hide());
  await pass(1000);
  jest.useRealTimers();
});

// Presses and goes back every 100 ms. The order leaves at about 2000 and its answer, 3000 later,
// empties the basket at 5000. The confirmation appears only at 10000, while the credit is still
// under way, and until then "back" leaves the route at Checkout.
test('whatever is pressed when, one order is sent, its answer empties the basket, and back waits for its confirmation', async () => {
  const { sent, route, lines, store } = await open({
    features: ['credit-management'],
    delays: { 'POST order': 3000, 'GET order/credit': 60_000 },
  });
  for (let time = 0; time < 9900; time += 100) {
    if (lines() > 0) await placeOrder();
    pressBack();
    if (time === 1900) expect(sent('POST order')).toEqual([]);
    // A message from elsewhere arrives while the order is under way; it must neither end the wait
    // nor count as the order's result.
    if (time === 3000) act(() => void store.dispatch({ type: 'OVERLAY_SHOW', payload: 'Something else failed' }));
    expect([route(), lines(), isConfirmed()]).toEqual(['Checkout', time < 5000 ? 1 : 0, false]);
    await pass(100);
  }
  await pass(100);
  // The outer list holds the requests and the inner one the orders in a request, so this stands
  // for one request with one order, despite the many presses.
  expect(sent('POST order')).toMatchObject([[{ paymentType: 'Credit', estimatedDeliveryDate: '2030-01-02' }]]);
  expect([lines(), isConfirmed()]).toEqual([0, true]);
  // The order's 12 points, and 10 of the promotion in the basket that is gone.
  expect(screen.getAllByTestId('step_description_text').at(-1)).toHaveTextContent(/22/);

  fireEvent.press(screen.getByTestId('btn_modal_close'));
  await pass();
  expect([route(), sent('promotion/rule').length]).toEqual(['Basket', 1]);
  await pass(60_000); // the credit comes at last: a press would wait for it
});

// The order leaves at about 2000, the screen goes at 2500 and the answer comes at 5000. Emptying
// the basket must therefore not depend on the screen still being mounted.
test('a success empties the basket of a screen that has gone', async () => {
  const { lines } = await open({ delays: { 'POST order': 3000 } });
  await placeOrder();
  await pass(2500);
  screen.unmount();
  await pass(2500);
  expect(lines()).toBe(0);
});

// The callback given to interrupt has to wait while an order is under way. The answer is in after
// 5000; the extra 1000 shows that an open confirmation holds the callback back too, until it is
// closed.
test('what nobody has tapped leads on when the order has been placed and its confirmation read', async () => {
  await open({ delays: { 'POST order': 3000 } });
  const openTerms = jest.fn();
  await placeOrder();
  interrupt(openTerms);
  await pass(5000);
  await pass(1000);
  expect(isConfirmed()).toBe(true);
  expect(openTerms).not.toHaveBeenCalled();
  fireEvent.press(screen.getByTestId('btn_modal_close'));
  await pass(1000);
  expect(openTerms).toHaveBeenCalledTimes(1);
});

// The two warehouses name different days, and a basket with only cola has to use the external one
// in three places: on the screen, in the request and in the confirmation.
test("Turkey's beverages are ordered and confirmed for the day that the checkout names", async () => {
  const deliveries = { internal: { deliveryDate: '2030-01-02' }, external: { deliveryDate: '2030-01-05' } };
  const { sent } = await open({
    market: 'Turkey',
    basket: run(shop, updateCartAction({ id: 'cola', item: item('cola'), quantity: 2 })),
    answers: { 'order/deliveryEstimate': [200, deliveries] },
  });
  expect(screen.getByText('05/01/2030')).toBeOnTheScreen();
  await placeOrder();
  await pass(2000);
  expect(sent('POST order')).toMatchObject([[{ estimatedDeliveryDate: '2030-01-05' }]]);
  expect(screen.getAllByTestId('step_description_text')[0]).toHaveTextContent(/05.01.2030/);
});

test('who turns the phone off after the press has ordered, though its timers stand still', async () => {
  // Cleared before the screen opens, so that the recorded listeners are those added from here on.
  const listen = jest.mocked(AppState.addEventListener).mockClear();
  const { sent } = await open();
  await placeOrder();
  expect(sent('POST order')).toEqual([]);
  // Calls the listeners directly, as if the app went to the background. The clock has not moved
  // since the press, so the order that follows can't come from the two-second timer. The 5000
  // afterwards show that the timer doesn't send a second one.
  act(() => {
    for (const [event, listener] of listen.mock.calls) if (event === 'change') listener('background');
  });
  await pass();
  expect(sent('POST order').length).toBe(1);
  await pass(5000);
  expect([sent('POST order').length, isConfirmed()]).toEqual([1, true]);
});

// The last number counts the orders sent in two presses. A refusal by the back end lets both go
// out, hence 2; a missing date or an order already placed stops the press before anything is sent,
// hence 0. In each case the basket keeps its one line.
test.each<[string, Answers, string | undefined, number]>([
  ['a refusal', { 'POST order': [500] }, undefined, 2],
  [
    'the daily limit',
    { 'POST order': [422, { errorCode: '420', internalMaximumOrderLimitPerDay: 1500 }] },
    'txt_alert_title',
    2,
  ],
  ['no delivery date', { 'order/deliveryEstimate': [200, {}] }, 'min_order_error_container', 0],
  [
    'another order for the same delivery',
    { 'order/deliveryEstimate': [200, { internal: { deliveryDate: '2030-01-02', hasOrderPlaced: true } }] },
    'txt_alert_title',
    0,
  ],
])('after %s the basket stays, and the button works again', async (_, answers, popup, posts) => {
  const { sent, lines } = await open({ answers });
  for (const _ of ['first', 'second']) {
    await placeOrder();
    await pass(2000);
  }
  expect([sent('POST order').length, lines(), isConfirmed()]).toEqual([posts, 1, false]);
  if (popup) expect(has(popup)).toBe(true);
});

// The first estimate fails during opening, so the press has to fetch it. The new answer has a
// cut-off but no date, which is enough in Spain. The exact list of addresses shows one estimate,
// then the order, and nothing else.
test('a press asks again for a delivery that could not be loaded; Spain needs no more of it than the cut-off', async () => {
  await open({ market: 'Spain', answers: { 'order/deliveryEstimate': [500] } });
  const backEnd = answerCalls({
    ...usualAnswers,
    'order/deliveryEstimate': [200, { internal: { cutoffTime: '23:59' } }],
  });
  await placeOrder();
  await pass(2100);
  expect(backEnd.mock.calls.map(([{ url }]) => url.replace(/\?.*/, ''))).toEqual(['order/deliveryEstimate', 'order']);
  expect([has('min_order_error_container'), isConfirmed()]).toEqual([false, true]);
});

/**
 * Builds the moment from local parts, as the system time of the test below is built too, so the
 * comparison comes out the same in any time zone.
 */
const closing = (time: string) => new Date(2030, 0, 1, ...time.split(':').map(Number)).toISOString();
/**
 * Wraps pairs of closing time and delivery date in the shape in which the delivery service
 * answers.
 */
const listed = (...dates: [closes: string, date: string][]) => ({
  deliveryDate: { deliveryDates: dates.map(([closes, deliveryDate]) => ({ orderCutOffTime: closes, deliveryDate })) },
});

// Each case has the answers before and after the cut-off. The case of the held dates gets no new
// answer: its second date, the 5th, must come from the list already loaded.
test.each<[string, Market, Answers, Answers]>([
  [
    'the main API',
    'Poland',
    { 'order/deliveryEstimate': [200, { internal: { deliveryDate: '2030-01-02', cutoffTime: '12:00' } }] },
    { 'order/deliveryEstimate': [200, { internal: { deliveryDate: '2030-01-05', cutoffTime: '12:00' } }] },
  ],
  [
    'the external warehouse',
    'Spain',
    {
      'order/deliveryEstimate': [200, { internal: { deliveryDate: '2030-01-02' }, external: { cutoffTime: '12:00' } }],
    },
    {
      'order/deliveryEstimate': [200, { internal: { deliveryDate: '2030-01-05' }, external: { cutoffTime: '12:00' } }],
    },
  ],
  [
    'the dates that are held',
    'Chile',
    { 'delivery-services': [200, listed([closing('12:00'), '2030-01-02'], [closing('18:00'), '2030-01-05'])] },
    {},
  ],
  [
    'the delivery service',
    'Chile',
    { 'delivery-services': [200, listed([closing('12:00'), '2030-01-02'])] },
    { 'delivery-services': [200, listed([closing('18:00'), '2030-01-05'])] },
  ],
])('after a cut-off the press orders for the next delivery of %s, and says so', async (_, market, before, after) => {
  // One minute before the cut-off at noon. The 120 seconds that pass later bring the clock to
  // 12:01, so the date on the screen is out of date when the press comes.
  jest.setSystemTime(new Date(2030, 0, 1, 11, 59));
  const features = before['delivery-services'] ? ['bff-delivery-service'] : [];
  const { sent } = await open({ market, features, answers: before });
  await pass(120_000);
  // The main estimate fails unless the case itself answers it, so the new date can't come from a
  // source other than the one being tested.
  answerCalls({ ...usualAnswers, 'order/deliveryEstimate': [500], ...after });
  await placeOrder();
  await pass(2100);
  expect(sent('POST order')).toMatchObject([[{ estimatedDeliveryDate: '2030-01-05' }]]);
  expect(isConfirmed()).toBe(true);
  expect(screen.getByText("We'll now deliver your order on 05/01/2030")).toBeOnTheScreen();
});

// The first catalogue only turns the order of the lines round, and the checkout stays. The second
// no longer has the nuts, so one line drops out and the screen returns to the basket.
test('new prices close the checkout only when they change what is ordered', async () => {
  const lines = ['nuts', 'crisps'].map(id => updateCartAction({ id, item: item(id), quantity: 6 }));
  const { store, route } = await open({ basket: run(shop, ...lines) });
  const ordered = () => store.getState().productCart.productsData.map(({ id }) => id);
  const before = ordered();
  act(() => void store.dispatch(catalogueOf(priced)));
  expect([ordered(), route()]).toEqual([before.toReversed(), 'Checkout']);
  act(() => void store.dispatch(catalogueOf([item('crisps')])));
  expect([ordered(), route()]).toEqual([['crisps'], 'Basket']);
});

// The sign-in comes at 1900, just before the order would leave. At 2400 nothing has been sent,
// although the usual two seconds are over; the order follows later with the date, the 4 points and
// cash, as the credit is now blocked.
test('after a silent sign-in the order waits for its date, and a credit block that came with it counts', async () => {
  const { sent, store } = await open({
    features: ['credit-management'],
    answers: { 'order/credit': [200, { credit: { block: 'Y' } }] },
    delays: { 'GET order/credit': 1000 },
  });
  await placeOrder();
  await pass(1900);
  act(() => void store.dispatch(loginRenewed({})));
  await pass(500);
  expect(sent('POST order')).toEqual([]);
  await pass(3000);
  expect(sent('POST order')).toMatchObject([
    [{ paymentType: 'Cash', estimatedDeliveryDate: '2030-01-02', estimatedPoints: 4 }],
  ]);
  expect(has('confirm_order_modal_credit_block_text')).toBe(true);
});

// The credit is asked for just before the press and answers after 4000, so the order leaves
// between 3900 and 4100 instead of at 2000. With 5 available the credit is too small and the order
// is paid in cash; with 1000 it stays on credit.
test.each([
  [5, 'Cash'],
  [1000, 'Credit'],
])('a press waits for a credit under way: with %d left it is %s', async (available, paymentType) => {
  const { sent, store } = await open({
    features: ['credit-management'],
    answers: { 'order/credit': [200, { credit: { limit: 1000, available } }] },
    delays: { 'GET order/credit': 4000 },
  });
  act(() => void createReduxApi(store).dispatchApi(getOrderCreditAction));
  await placeOrder();
  await pass(3900);
  expect(sent('POST order')).toEqual([]);
  await pass(200);
  expect(sent('POST order')).toMatchObject([[{ paymentType }]]);
  // Lets the remaining requests and timers run out before the test ends.
  await pass(10_000);
});

// Both orders are in the body of one request, first the one with a subtotal of 20 and then the one
// with 60, so they can't arrive apart.
test('the two orders of a split basket leave together, and their popup leads home', async () => {
  const basket = run(twoCrisps, updateCartAction({ id: 'cola', item: item('cola'), quantity: 3 }));
  const day = { deliveryDate: '2030-01-02', cutoffTime: '18:00' };
  const { sent, route } = await open({
    market: 'Spain',
    basket,
    answers: {
      'order/deliveryEstimate': [200, { internal: day, external: day }],
      'POST order': [200, { Internal: [{ orderId: '1' }, { orderId: '2' }] }],
    },
  });
  await placeOrder();
  await pass(3000);
  expect(sent('POST order')).toMatchObject([[{ subtotal: 20 }, { subtotal: 60 }]]);
  fireEvent.press(screen.getByTestId('go_to_homepage_modal'));
  await pass();
  expect(route()).toBe('HomeTab');
});

// Marking a radio button changes nothing yet: the card still says Credit until the confirming
// button is pressed, and the order then takes what the card says.
test('the type of payment is the marked one once it is confirmed', async () => {
  const { sent } = await open();
  const type = () => screen.getByTestId('txt_valuepayment_method_selector');
  fireEvent.press(screen.getByTestId('touchable_selection_card_containerpayment_method_selector'));
  fireEvent.press(screen.getByTestId('product_summary_radio_button1'));
  expect(type()).toHaveTextContent('Credit');
  fireEvent.press(screen.getByLabelText('touchable_container_vw_confirm_payment_method_btn'));
  expect(type()).toHaveTextContent('Cash');
  await placeOrder();
  await pass(2000);
  expect(sent('POST order')).toMatchObject([[{ paymentType: 'Cash' }]]);
});

const payByCash = () => {
  fireEvent.press(screen.getByTestId('touchable_selection_card_containerpayment_method_selector'));
  fireEvent.press(screen.getByTestId('product_summary_radio_button1'));
  fireEvent.press(screen.getByLabelText('touchable_container_vw_confirm_payment_method_btn'));
};

/**
 * Turns an action into a step to run later, since the store that it needs exists only after open.
 */
const change = (action: ProductCartAction | ReturnType<typeof updateDeliverEstimate>) => (store: AppStore) =>
  act(() => void store.dispatch(action));
const later = { deliveryDate: '2030-01-09', orderCutOffTime: '' };
/**
 * Gives every product the discount of the nuts, so the promotions differ from those that applied
 * when the order was sent.
 */
const withoutPoints = priced.map(each => ({ ...each, discount: item('nuts').discount }));

// Places the order normally to record its confirmation, then again with an answer of 502, which
// leaves open whether it arrived. The next press finds it in the list of orders and must show the
// recorded confirmation instead of ordering again. The flag tells whether a notice about the first
// choice belongs to it: for the payment and the note, not for the delivery or the promotions.
test.each<[string, (store: AppStore) => void, boolean]>([
  ['nothing', () => {}, false],
  ['the way to pay', payByCash, true],
  ['the note', change(setOrderNote('Ring twice')), true],
  ['the delivery', change(updateDeliverEstimate(later)), false],
  ['the promotions', change(catalogueOf(withoutPoints)), false],
])('an order that arrived without an answer is confirmed as it was sent, whatever changed: %s', async (...given) => {
  const [what, changeIt, isTold] = given;
  const steps = () => screen.getAllByTestId('step_description_text').map(({ props }) => props.children);
  await open();
  await placeOrder();
  await pass(2000);
  const confirmed = steps();
  screen.unmount();

  const { store, sent } = await open({ answers: { 'POST order': [502] } });
  await placeOrder();
  await pass(2000);
  // Worked out before the change, so the listed order has the total of the one that was sent.
  const { totalPrice } = orderRequests(store.getState(), {}, false)[0] ?? {};
  // An order that the device doesn't know yet.
  const arrived = { id: what, orderDate: GetCurrentDateInServerFormat(), totalPrice, estimatedPoints: 12.9 };
  // The record of requests starts anew here, so the empty list of orders below speaks of the
  // second press alone.
  answerCalls({ ...usualAnswers, 'GET order': [200, { orders: [arrived] }] });
  changeIt(store);
  await placeOrder();
  await pass(2000);
  expect([sent('POST order'), steps()]).toEqual([[], confirmed]);
  expect(has('confirm_order_modal_first_chosen_text')).toBe(isTold);
});

// The sign-out falls into the two seconds before the order leaves; waiting 5000 goes well past the
// moment at which it would have been sent.
test('a sign-out between the press and the order keeps that from being sent', async () => {
  // Elsewhere the missing delivery date would stop it too.
  const { store, sent } = await open({ market: 'NewZealand' });
  await placeOrder();
  act(() => store.dispatch(logoutAction()));
  await pass(5000);
  expect(sent('POST order')).toEqual([]);
});

// One unit instead of two changes what is ordered, so the checkout closes at once, without a
// press.
test('a basket that changes elsewhere has to pass its checks again', async () => {
  const { store, route } = await open();
  act(() => void store.dispatch(updateCartAction({ id: 'crisps', item: item('crisps'), quantity: 1 })));
  expect(route()).toBe('Basket');
});

// A blocked credit takes Credit off the list; the card must then name Cash by itself, or it would
// show a type that can't be ordered.
test('a payment type that leaves the list gives way on the card too', async () => {
  const { store } = await open();
  act(() => void store.dispatch({ type: ORDER_CREDIT_UPDATE, payload: { credit: { block: 'Y' } } }));
  expect(screen.getByTestId('txt_valuepayment_method_selector')).toHaveTextContent('Cash');
});

// The credit is set and then emptied, and its request fails, so it stays unknown at the press.
// With 1000 available and 5 used the payment type stays empty; with 5 available and 1000 used it
// becomes NT00, so the excess counts even after the credit itself is gone. The refused order keeps
// the basket, which allows the second round.
test.each([
  ['a silent sign-in', loginRenewed({})],
  ['a reload of the credit', { type: ORDER_CREDIT_RESET }],
])('Poland: %s that leaves the credit unknown changes no choice, and its excess does', async (_, emptied) => {
  const { sent, store } = await open({
    market: 'Poland',
    terms: 'Z030',
    features: ['credit-management'],
    answers: { 'order/credit': [500], 'POST order': [500] },
  });
  const orderWith = async (credit: CreditData) => {
    act(() => void store.dispatch({ type: ORDER_CREDIT_UPDATE, payload: { credit } }));
    act(() => void store.dispatch(emptied));
    await placeOrder();
    await pass(3000);
    return sent('POST order').at(-1);
  };
  expect(await orderWith({ available: 1000, used: 5 })).toMatchObject([{ paymentType: '' }]);
  expect(await orderWith({ available: 5, used: 1000 })).toMatchObject([{ paymentType: 'NT00' }]);
});

// The cut-off of the first date is long past, so the screen has to skip it and name the second.
// One request to the service must do, and the main estimate isn't asked at all.
test('without held dates the delivery service is asked once', async () => {
  const deliveryDates = [
    { orderCutOffTime: '2001-01-01T18:00:00Z', deliveryDate: '2001-01-02' },
    { orderCutOffTime: '2099-01-01T18:00:00Z', deliveryDate: '2099-01-02' },
  ];
  const answers: Answers = { 'delivery-services': [200, { deliveryDate: { deliveryDates } }] };
  const { sent } = await open({ features: ['bff-delivery-service'], answers });
  expect(screen.getByTestId('txt_estimated_delivery_date')).toHaveTextContent('02/01/2099');
  expect([sent('delivery-services').length, sent('order/deliveryEstimate').length]).toEqual([1, 0]);
});

test.each([
  { market: 'Poland', way: 'the arrow', go: () => tap(screen.getByTestId('btn_header_left')) },
  { market: 'Russia', way: 'the phone\'s "back"', go: pressBack },
  {
    market: 'Russia',
    way: '"Continue shopping"',
    go: () => tap(screen.getByTestId('btn_secondary_link_btn_btn_continue_shopping')),
  },
] as const)('$market: typing the note draws no line again, and $way keeps it', async ({ market, go }) => {
  const { store, route } = await open({ market });
  await pass(1000);
  // Shows first that the counter works; otherwise the check for no new drawing would also pass if
  // nothing were ever counted.
  expect(mockLineDrawn).toHaveBeenCalled();
  mockLineDrawn.mockClear();
  fireEvent.changeText(screen.getByTestId('txt_on_input_field_name'), 'Ring twice');
  expect(mockLineDrawn).not.toHaveBeenCalled();
  go();
  expect([route(), store.getState().productCart.orderNote]).toEqual(['Basket', 'Ring twice']);
});

// One of the two buttons goes while the keyboard is up and comes back after it. The press follows
// the typing at once, so the order must take the text as it stands, and the note is gone from the
// store after the success.
test('the order takes the note as it was typed, with no button over the field meanwhile, and leaves none behind', async () => {
  const { sent, store } = await open({ market: 'Russia' });
  const buttons = () => screen.getAllByTestId('place_order_button').length;
  expect(buttons()).toBe(2);
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } }));
  expect(buttons()).toBe(1);
  fireEvent.changeText(screen.getByTestId('txt_on_input_field_name'), 'Ring twice');
  act(() => void DeviceEventEmitter.emit('keyboardDidHide'));
  await placeOrder();
  await pass(2000);
  expect(sent('POST order')).toMatchObject([[{ customerRemarksText: 'Ring twice' }]]);
  expect([isConfirmed(), store.getState().productCart.orderNote]).toEqual([true, undefined]);
});

// The steps of a card payment: a press opens the form, the page reports that it is ready, the name
// is typed, a second press has the card checked, and the page then hands over a token. With that
// the gateway holds the amount, and only after the hold is the order sent.
describe('by card', () => {
  const byCard: Opening = { market: 'Poland', features: ['enable-digital-payments'] };
  const page = () => screen.getByTestId('webView_payment_gateway');
  const failure = () => screen.getByTestId('clear_all_popup_container_stripe_webview_failure');

  // Plays a message from the page, as a JSON string from the form's address, and lets its effects
  // settle.
  async function post(eventName: string, eventData: unknown) {
    fireEvent(page(), 'message', { nativeEvent: { url: cardForm, data: JSON.stringify({ eventName, eventData }) } });
    await pass();
  }

  async function openForm() {
    await placeOrder();
    fireEvent(page(), 'load');
    await pass();
  }

  // Goes as far as a checked card: the empty object reports no error. It stops before the token,
  // which a test posts itself, so that it can also leave it out or delay it.
  async function pay() {
    await post('stripe.event.ready', { scrollHeight: 300 });
    fireEvent.changeText(screen.getByTestId('nameOnCard-input-field'), 'Ana');
    await placeOrder();
    await post('stripe.validateElements', {});
  }

  test('one authorisation pays for one order, with the note that was typed', async () => {
    const { sent, store } = await open(byCard);
    fireEvent.changeText(screen.getByTestId('txt_on_input_field_name'), 'Ring twice');
    await placeOrder();
    // With no payment begun, "back" closes the form, and the note must still be in its field.
    pressBack();
    expect(screen.getByTestId('txt_on_input_field_name').props.value).toBe('Ring twice');

    await openForm();
    await pay();
    expect(page().props.scripts.at(-1)).toMatch(/getConfirmationToken.*"name":"Ana"/);
    for (const button of screen.getAllByTestId('place_order_button')) expect(button).toBeDisabled();
    // Once the payment has begun "back" must not close the form: the messages that follow still
    // need its page.
    pressBack();
    // The token comes twice and then a different one; only the first may lead to a hold, or the
    // card would be charged more than once for one order.
    for (const id of ['a', 'a', 'b']) await post('stripe.confirmationToken', { confirmationToken: { id } });
    await placeOrder();
    await pass(2000);
    expect(sent(`${gateway}/checkout`)).toMatchObject([
      { confirmationTokenId: 'a', totalAmount: 22, customerCode: '1' },
    ]);
    expect(sent('POST order')).toMatchObject([
      [{ paymentTransactionId: 'pi_1', paymentTransactionSystem: 'STRIPE', customerRemarksText: 'Ring twice' }],
    ]);
    expect([isConfirmed(), store.getState().store.currentStore.lastOrderPaymentMethod]).toEqual([true, 'CARD']);
  });

  // A return at 1.005 doesn't fit two decimals, so the total depends on where it is rounded. The
  // amount held on the card has to equal the order's totalPrice, not the final amount of the
  // summary.
  test('the card is held for the total of the order, though the summary rounds a return apart', async () => {
    const old = { ...item('crisps'), id: 'old', listPriceValue: 1.005 };
    const basket = run(twoCrisps, updateDepositCartAction({ id: 'old', item: old, quantity: 1, isReturn: true }));
    const { sent } = await open({ ...byCard, basket });
    await openForm();
    await pay();
    await post('stripe.confirmationToken', { confirmationToken: { id: 'a' } });
    await pass(2000);
    // Object turns a missing body into an empty object, so a failure shows up in the checks below
    // and not as an error while taking it apart.
    const { totalAmount } = Object(sent(`${gateway}/checkout`)[0]);
    expect(sent('POST order')).toMatchObject([[{ totalPrice: totalAmount }]]);
    // Makes sure that the two totals really differ here; if they were equal, the test would prove
    // nothing.
    expect(totalAmount).not.toBe(basket.foodSummaryDataValue.checkoutSummary.finalAmount);
  });

  // The gateway refuses one of the two calls that open the form, and "back" is pressed while the
  // renewal may still be under way. The error must appear even though the form is no longer there
  // to show it.
  test.each(['config', 'customer'])(
    'a session refused at the "%s" ends with an error, also when its renewal has closed the form',
    async call => {
      const { store } = await open({ ...byCard, answers: { [`${gateway}/${call}`]: [401] } });
      await placeOrder();
      fireEvent(page(), 'load');
      pressBack();
      await pass(600);
      expect([has('webView_payment_gateway'), store.getState().overlay.showOverlay]).toEqual([false, true]);
    },
  );

  // These terms offer both ways. The card opens the page; after going back, the offline choice
  // must order directly, with no page and just one request.
  test('a store with credit pays by card when it chooses that', async () => {
    const { sent } = await open({ ...byCard, terms: 'Z030' });
    fireEvent.press(screen.getByTestId('radioCard_payment_row_add_payment_card'));
    await placeOrder();
    expect(page()).toBeOnTheScreen();
    pressBack();
    fireEvent.press(screen.getByTestId('radioCard_payment_row_offline'));
    await placeOrder();
    await pass(2000);
    expect([has('webView_payment_gateway'), sent('POST order').length]).toEqual([false, 1]);
  });

  // Two gaps in turn: first no name, then a card that the page reports as incomplete. A token
  // arrives after each, and neither may lead to a hold or an order. Typing a name removes its
  // message at once.
  test('nothing is paid while the name or the card is incomplete', async () => {
    const { sent } = await open(byCard);
    await openForm();
    await post('stripe.event.ready', { scrollHeight: 300 });
    await placeOrder();
    await post('stripe.confirmationToken', { confirmationToken: { id: 'a' } });
    expect(screen.getByText('Please enter the name on the card')).toBeOnTheScreen();
    fireEvent.changeText(screen.getByTestId('nameOnCard-input-field'), 'Ana');
    expect(screen.queryByText('Please enter the name on the card')).toBeNull();
    await placeOrder();
    await post('stripe.validateElements', { error: { message: 'The number is incomplete' } });
    await post('stripe.confirmationToken', { confirmationToken: { id: 'b' } });
    await pass(5000);
    expect([sent(`${gateway}/checkout`), sent('POST order')]).toEqual([[], []]);
  });

  test('no card is asked for an order that has no delivery date', async () => {
    await open({ ...byCard, answers: { 'order/deliveryEstimate': [200, {}] } });
    await placeOrder();
    expect([has('webView_payment_gateway'), has('min_order_error_container')]).toEqual([false, true]);
  });

  // The clock starts at 11:55 with a cut-off at 12:00, and the 12 minutes pass either before the
  // second press or before the token. The estimate fails from then on, so the paid order has to
  // leave with the date it had, the 2nd.
  test.each([
    ['while the card is typed', 12, 0],
    ['while it is confirmed', 0, 12],
  ])('a cut-off that passes %s keeps no paid order back, though no new date can be had', async (_, before, after) => {
    jest.setSystemTime(new Date(2030, 0, 1, 11, 55));
    const estimate = { internal: { deliveryDate: '2030-01-02', cutoffTime: '12:00' } };
    const { sent } = await open({ ...byCard, answers: { 'order/deliveryEstimate': [200, estimate] } });
    await openForm();
    await post('stripe.event.ready', { scrollHeight: 300 });
    answerCalls({ ...usualAnswers, 'order/deliveryEstimate': [500] });
    await pass(before * 60_000);
    fireEvent.changeText(screen.getByTestId('nameOnCard-input-field'), 'Ana');
    await placeOrder();
    await post('stripe.validateElements', {});
    // Moves the clock without running timers, so the cut-off passes but a timeout for a silent
    // page doesn't strike as well.
    jest.setSystemTime(Date.now() + after * 60_000);
    await post('stripe.confirmationToken', { confirmationToken: { id: 'a' } });
    await pass(5000);
    expect(sent(`${gateway}/checkout`)).toHaveLength(1);
    expect(sent('POST order')).toMatchObject([[{ estimatedDeliveryDate: '2030-01-02', paymentTransactionId: 'pi_1' }]]);
  });

  // The form is already open when the sign-in is renewed and the new estimate names no date. That
  // must be noticed before the card is held, as afterwards money would be reserved for an order
  // that can't be sent.
  test('no card is held for an order that can no longer be placed', async () => {
    const { sent, store } = await open(byCard);
    await openForm();
    answerCalls({ ...usualAnswers, 'order/deliveryEstimate': [200, { moa: {} }] });
    act(() => void store.dispatch(loginRenewed({})));
    await pass();
    await pay();
    await post('stripe.confirmationToken', { confirmationToken: { id: 'a' } });
    await pass(5000);
    expect([sent(`${gateway}/checkout`), has('min_order_error_container')]).toEqual([[], true]);
  });

  // The body has a clientSecret, just as a success does, so the status and the error codes must
  // decide. The reason for the decline also has to reach the message.
  test('a decline is none the less one for having a secret', async () => {
    const declined = {
      clientSecret: 'secret',
      originalErrorCode: 'card_declined',
      originalDeclineErrorCode: 'insufficient_funds',
    };
    const { sent } = await open({
      ...byCard,
      market: 'Colombia',
      answers: { [`${gateway}/checkout`]: [402, declined] },
    });
    await openForm();
    await pay();
    await post('stripe.confirmationToken', { confirmationToken: { id: 'a' } });
    await pass(5000);
    expect(failure()).toHaveTextContent(/enough money.*Use another card/);
    expect(sent('POST order')).toEqual([]);
  });

  // The page stays silent for 30 seconds, first after it was ready, then before. In the first case
  // the form stays open for another try, so "back" is needed to close it; in the second it closes
  // by itself and the list is back.
  test('a silent page ends as a refused token once it was ready, and closes the form before', async () => {
    await open(byCard);
    await openForm();
    await pay();
    await pass(30_000);
    expect(failure()).toHaveTextContent(/couldn't confirm.*Try again/);
    fireEvent.press(screen.getByTestId('vw_close_container'));
    pressBack();

    await openForm();
    await pass(30_000);
    expect(failure()).toHaveTextContent(/isn't available/);
    fireEvent.press(screen.getByTestId('vw_close_container'));
    expect(has('checkout_list')).toBe(true);
  });

  // The page disappears before it has given a token, so nothing has been held yet and the form can
  // close without a payment left behind.
  test.each(['renderProcessGone', 'httpError'])('a page that is gone (%s) closes the form', async event => {
    moveApp('active');
    const { sent } = await open(byCard);
    await openForm();
    await pay();
    fireEvent(page(), event);
    await pass();
    expect(failure()).toHaveTextContent(/isn't available/);
    fireEvent.press(screen.getByTestId('vw_close_container'));
    expect([has('checkout_list'), sent(`${gateway}/checkout`)]).toEqual([true, []]);
  });

  // Differs from the test above in one point: the token has arrived before the page goes. From
  // then on the payment no longer needs the page, so no failure may be shown and the order still
  // leaves.
  test('a card that is being held pays without its page', async () => {
    moveApp('active');
    const { sent } = await open(byCard);
    await openForm();
    await pay();
    const data = JSON.stringify({
      eventName: 'stripe.confirmationToken',
      eventData: { confirmationToken: { id: 'a' } },
    });
    fireEvent(page(), 'message', { nativeEvent: { url: cardForm, data } });
    // Lets promises run without moving the clock, so that the page goes while the card is still
    // being held.
    await act(async () => {});
    fireEvent(page(), 'renderProcessGone');
    await pass();
    expect(has('clear_all_popup_container_stripe_webview_failure')).toBe(false);
    await pass(2000);
    expect(sent('POST order')).toHaveLength(1);
  });
});
