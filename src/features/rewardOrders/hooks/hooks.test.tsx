/*
 * Runs the reward order hooks over a test store, with answerCalls standing in for the back end.
 * Each test calls open, which signs a user in with 60 points and puts one kettle of 100 points in
 * the bag; what show renders afterwards shares that store. Answers have to be set before the calls
 * that need them go out. Timers are fake, so longer waits pass when a test advances the clock.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { updateCartAction } from '@/features/rewards/bag/actions';
import { useRewardCheckout } from '@/features/rewards/hooks/useRewardCheckout';
import { useTopUpPaymentConfig } from '@/features/rewards/hooks/useTopUpPaymentConfig';
import { UPDATE_ACCOUNT_SUCCESS } from '@/features/session/actionTypes';
import { rewardPointsLoaded } from '@/features/session/stores/points';
import { StorageService } from '@/state/storage/StorageService';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useAddress } from './address/useAddress';
import { useAlternatePhoneNumber } from './cash/useAlternatePhoneNumber';
import { useRewardOrderSummary } from './cash/useRewardOrderSummary';
import { useRewardOrder } from './order/useRewardOrder';

// The send function is a mock, while the other exports of the module stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/features/rewards/hooks/useTopUpPaymentConfig');

const shop = { storeId: '100', default: true, addresses: { city: 'Ankara' } };
/**
 * A function, so that each call gives a new object with equal content, which the test of an
 * account reload relies on.
 */
const account = () => ({
  customers: {
    id: '1',
    userId: '501',
    alternateNumber: '502',
    contact: [shop],
    customAddresses: [{ city: 'İzmir', position: 0 }],
  },
});
const kettle = { id: 1, points: 100, taxRate: 0, pointsDisplay: '', topUpPoints: 0, topUpAmountDisplay: '' };

/**
 * The balance of 60 is short of the kettle's 100 points, so money is due unless a test raises it.
 * The market is set before the store and the providers are built.
 */
function open<Result>(hook: () => Result) {
  setMarket('Turkey');
  jest
    .mocked(useTopUpPaymentConfig)
    .mockReturnValue({ enabled: true, URL: 'https://pay.example', pointsPerCurrencyUnit: 2 });
  const store = createTestStore({
    user: { loginstatus: true, userDetail: account(), userRewardPoints: 60 },
    store: { currentStore: shop, currentStoreId: '100', allStores: [shop] },
    reward: { isCatalogueLoaded: true },
    rewardCart: { rewardsData: [{ id: 1, item: kettle, quantity: 1 }], rewardCartType: 'physical' },
  });
  // The vendor flag is on before anything renders, because the summary hook reads it once on
  // mount.
  const Providers = appProviders(store, [growthBookFeatureFlags.Vendor_API_Required]);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Providers>
      <NavigationContainer>{children}</NavigationContainer>
    </Providers>
  );
  // The comma after Shown keeps a .tsx parser from taking the generic for a JSX tag. Hooks shown
  // this way meet whatever an earlier hook left in the store.
  const show = <Shown,>(another: () => Shown) => renderHook(another, { wrapper });
  return { store, show, ...show(hook) };
}

beforeEach(async () => {
  // What got no answer in one test would be looked for in the next.
  await StorageService.clearLocalStorage();
  // Comes after the storage has been cleared, so that the clearing still runs on real timers.
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('after a lost answer the next try opens with the choices of the last one, until the bag changes', async () => {
  // POST order has no answer here and the orders read back are empty, so nothing shows that the
  // order was made and the try ends as a failure.
  answerCalls({ 'GET order': [200, { orders: [] }], vendorList: [200, [{ vendorId: 'Kiosk' }, { vendorId: 'Bank' }]] });
  const { store, show, result } = open(() => useRewardOrder({ vendorId: 'Bank', userSelectedPhoneNumber: '502' }));
  // No money is due, so the terms show.
  act(() => void store.dispatch(rewardPointsLoaded({ points: 200 })));
  // The first entry is DefaultAddress, which is not the one chosen at the start, so finding it
  // chosen later proves that the choice was kept.
  const [own] = result.current.delivery.addresses;
  await act(async () => {
    if (own) result.current.delivery.onPressAddressRadioCard(own);
    result.current.terms?.updateTermsCondition(1);
  });
  await act(() => result.current.placeOrder());
  await waitFor(() => expect(result.current.failure.show).toBe(true));

  // Mounts both hooks anew over the same store, as a second visit would. The vendors must have
  // arrived before the payer is read, since the last vendorId is looked up in their list.
  async function nextTry() {
    const next = show(() => ({ cash: useRewardOrderSummary(undefined), order: useRewardOrder() }));
    await waitFor(() => expect(next.result.current.cash.arrVendorOptions).toHaveLength(2));
    const { cash, order } = next.result.current;
    return {
      payer: cash.vendor?.vendorId,
      isForOther: cash.isOtherChosen,
      address: order.delivery.addresses.find(({ isSelected }) => isSelected)?.id,
      ticks: order.terms?.termsCondition.map(({ isSelected }) => isSelected),
    };
  }
  // The lost order went to 502, the account's alternate number, hence isForOther. Tick 1 was set
  // and tick 0 was not, hence false before true.
  expect(await nextTry()).toEqual({
    payer: 'Bank',
    isForOther: true,
    address: 'DefaultAddress',
    ticks: [false, true],
  });
  // A quantity of 2 makes it a different bag, so the kept choices lapse and the defaults return:
  // no vendor, the user's own number, the preferred address and no ticks.
  act(() => void store.dispatch(updateCartAction({ id: 1, quantity: 2 })));
  expect(await nextTry()).toEqual({
    payer: undefined,
    isForOther: false,
    address: 'PreferredAddress',
    ticks: [false, false],
  });
});

test('whoever has only signed in with a number reads that the code for a second one goes there', () => {
  // The account holds 501 as its userId and has no separate mobile field, yet the form must still
  // show that number.
  expect(open(useAlternatePhoneNumber).result.current.form.userPhone).toBe('501');
});

test('a reload of the account leaves the chosen address chosen', async () => {
  const { store, result } = open(useRewardOrder);
  const selected = () => result.current.delivery.addresses.map(({ isSelected }) => isSelected);
  // DefaultAddress comes first and the preferred address second. The account has a custom address,
  // so the second is chosen at the start.
  expect(selected()).toEqual([false, true]);
  const [own] = result.current.delivery.addresses;
  await act(async () => own && result.current.delivery.onPressAddressRadioCard(own));
  // The account arrives as a new object with the same content. The choice hangs on the last
  // address save, which a reload does not touch.
  act(() => void store.dispatch({ type: UPDATE_ACCOUNT_SUCCESS, payload: account() }));
  expect(selected()).toEqual([true, false]);
});

test('the totals outlive balance and bag, the loader ends by itself, and a paid order that stays open is told', async () => {
  // The 100 in the points call is the storeId. Nothing answers order/update, which matters once
  // the payment has succeeded.
  answerCalls({
    'POST order': [200, { Internal: [{ orderId: 7, orderNumber: 7 }] }],
    'GET order': [200, { orders: [{ orderNumber: 7 }] }],
    'points/100': [200, { points: 0 }],
    rewards: [200, { items: [] }],
  });
  const { store, result } = open(useRewardOrder);
  await act(() => result.current.placeOrder());
  await waitFor(() => expect(result.current.paymentGateway).toBeDefined());
  // The balance in the store is already 0 while the payment page counts as loading, so the loader
  // is still up.
  expect([store.getState().user.userRewardPoints, result.current.placingOrder]).toEqual([0, true]);
  // Matches longestPageWait in useOrderFlow. No page reports itself as loaded here, so the timer
  // is what ends the loader.
  act(() => jest.advanceTimersByTime(20_000));
  expect(result.current.placingOrder).toBe(false);

  await act(async () =>
    result.current.paymentGateway?.onCompleteCheckout({ success: true, data: { status: 'success' } }),
  );
  // The update of the paid order gets no answer, and useOrderFlow shows the overlay for a paid
  // order whose update did not get through.
  await waitFor(() => expect(store.getState().overlay.showOverlay).toBe(true));
  expect(store.getState().rewardCart.rewardsData).toEqual([]);
  // The store now has 0 points and an empty bag, but the hook still shows the 60 points and the
  // kettle that the order was made with.
  expect(result.current).toMatchObject({ hasSucceeded: true, points: 60, moneyDue: 80, lines: [{ id: 1 }] });
});

// A lost page does not tell whether the payment went through, so the order is read back and its
// status decides: Delivered counts as paid, Cancelled as failed, and Pending opens a payment page
// again.
test.each([
  { orderStatus: 'Delivered', isPaid: true, isAskedAgain: false },
  { orderStatus: 'Cancelled', isPaid: false, isAskedAgain: false },
  { orderStatus: 'Pending', isPaid: false, isAskedAgain: true },
])(
  'an order that is $orderStatus when its payment page is lost: paid $isPaid, a page again $isAskedAgain',
  async row => {
    const answers = (orderStatus: string): Parameters<typeof answerCalls>[0] => ({
      'POST order': [200, { Internal: [{ orderId: 7, orderNumber: 7 }] }],
      'GET order': [200, { orders: [{ orderNumber: 7, orderStatus }] }],
      rewards: [200, { items: [] }],
    });
    answerCalls(answers('Pending'));
    const { result } = open(useRewardOrder);
    await act(() => result.current.placeOrder());
    await waitFor(() => expect(result.current.paymentGateway).toBeDefined());
    // Swapped before the page is lost, so that the read back meets the row's status and not the
    // Pending that the order was placed with.
    answerCalls(answers(row.orderStatus));
    act(() => void result.current.paymentGateway?.onPageLost());
    // The page goes at once and the loader returns, before the order has been read.
    expect([result.current.paymentGateway, result.current.placingOrder]).toEqual([undefined, true]);
    await act(() => jest.advanceTimersByTimeAsync(1000));
    const { hasSucceeded, failure, paymentGateway } = result.current;
    // Failure is expected in the Cancelled row alone, being neither paid nor asked again.
    expect([hasSucceeded, failure.show, !!paymentGateway]).toEqual([
      row.isPaid,
      !row.isPaid && !row.isAskedAgain,
      row.isAskedAgain,
    ]);
  },
);

test('after a payment that was given up, the next checkout waits for its points, and stops without them', async () => {
  const answers: Parameters<typeof answerCalls>[0] = {
    'POST order': [200, { Internal: [{ orderId: 7, orderNumber: 7 }] }],
    'GET order': [200, { orders: [{ orderNumber: 7 }] }],
    'order/update': [200],
    'points/100': [200, { points: 0 }],
    rewards: [200, { items: [{ id: 1, points: 100, inStock: true }] }],
  };
  answerCalls(answers);
  const { store, result } = open(() => ({ order: useRewardOrder(), bag: useRewardCheckout() }));
  await act(() => result.current.order.placeOrder());
  await waitFor(() => expect(result.current.order.paymentGateway).toBeDefined());
  // From here the points call fails, so the balance after the payment was given up cannot be
  // learnt.
  const backEnd = answerCalls({ ...answers, 'points/100': [500] });
  const answer = backEnd.getMockImplementation();
  // Holds back order/update for 5 seconds and passes the other calls straight to the answers
  // above. The delay runs on the fake clock, so it ends when the test advances that far.
  backEnd.mockImplementation(async call => {
    if (call.url === 'order/update') await new Promise(resolve => setTimeout(resolve, 5000));
    if (!answer) throw new Error('Nobody answers.');
    return answer(call);
  });
  await act(async () => void result.current.order.onBack?.());

  const isAskedForCode = () => result.current.bag.codeModal.startVerificationFlow;
  // Not awaited, because the checkout is expected to hang on the held update until the clock
  // moves.
  act(() => void result.current.bag.handleCheckout());
  // At 4900 ms the update is still 100 ms away, so the checkout waits under the global loader. The
  // next 700 ms bring it to 5600: the update is through, the points call has failed, and the
  // overlay appears in place of the code.
  await act(() => jest.advanceTimersByTimeAsync(4900));
  expect([isAskedForCode(), store.getState().global.loading]).toEqual([false, true]);
  await act(() => jest.advanceTimersByTimeAsync(700));
  expect([isAskedForCode(), store.getState().overlay.showOverlay]).toEqual([false, true]);

  // With the points call answered again, the same press loads the 60 points and goes on to the
  // code.
  answerCalls({ ...answers, 'points/100': [200, { points: 60 }] });
  act(() => void result.current.bag.handleCheckout());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect([isAskedForCode(), store.getState().user.userRewardPoints]).toEqual([true, 60]);
});

test('an edited address finds its places by their ids, and a city without an answer offers no provinces', async () => {
  const place = (id: number) => ({ id, label: `Place ${id}`, value: id });
  answerCalls({ locations: [200, { city: [place(1), place(2)], province: [place(10)], district: [place(100)] }] });
  // The ids are strings here and numbers in the answer, and 1 and 10 must still match. District
  // 101 is not in the list, which has just 100, so it becomes null.
  const address = { city: '1', province: '10', district: '101' };
  const { result } = open(() => useAddress({ address }));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  const { form } = result.current;
  expect(form.getValues(['city', 'province', 'district'])).toEqual([place(1), place(10), null]);

  // Nothing answers any more, so the new city gets no provinces. The province of the old city must
  // go too, or the form would pair it with the wrong city.
  answerCalls({});
  act(() => form.setValue('city', place(2)));
  await act(() => result.current.handlePlaceChange('city'));
  expect([form.getValues('province'), result.current.lists.province]).toEqual([null, []]);
});
