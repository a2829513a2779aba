/*
 * Tests the change of store from a header by way of the drawer and the question that
 * `useStorePicker` returns. `choose` builds a state with three stores, the first of them current,
 * opens the drawer and selects a store. A test then presses, moves the fake clock, and looks at
 * the state and at the calls that went out. The clock has to be moved by hand: a press only starts
 * a wait of 1500 milliseconds, and nothing changes before it ends.
 */
import { act, renderHook } from '@testing-library/react-native';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { clearStoreAction } from '@/features/session/stores/stores';
import { testStore } from '@/features/stores/testStores';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useStorePicker } from './useStorePicker';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({}) }));
// Jest lifts this above the imports, so the factory has to fetch its helper itself. `Translate` is
// made once, outside the hook, and stays the same function in every render.
jest.mock('@/hooks/formats/useTranslate', () => {
  const Translate = jest.requireActual('@/testing/namedTexts').namedTexts();
  return { useTranslate: () => ({ Translate }) };
});

/**
 * Store 3 has `afhStore` set, so `logInAt` reports no log-in for it: hence `logIns: 0` in its row
 * below.
 */
const stores = [testStore('1'), testStore('2'), testStore('3', { afhStore: true, userCategoryType: 'SNACK,BEVERAGE' })];

beforeEach(() => {
  jest.useFakeTimers();
  setMarket('Poland');
});
afterEach(() => jest.useRealTimers());

/**
 * The async form also lets promises settle between timers, so that answers to calls are taken in
 * as well.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

function choose(storeId: string, { productsCount = 0, rewardsCount = 0 } = {}) {
  const backEnd = answerCalls({ 'credit-management': [200, { creditLimit: 7 }] });
  const store = createTestStore({
    store: { allStores: stores, stores, currentStore: stores[0], currentStoreId: '1' },
    productCart: { productsCount },
    rewardCart: { rewardsCount },
    product: { selectedCategoryType: 'SNACK' },
  });
  const wrapper = appProviders(store, [growthBookFeatureFlags.BFF_CREDIT_MANAGEMENT]);
  const { result } = renderHook(useStorePicker, { wrapper });
  act(() => result.current.openDrawer());
  // Selecting has to follow the opening, which clears any selection.
  act(() => result.current.drawer.handleSelectedStore(storeId));
  return {
    store,
    // A function, so that each use reads the latest render; a kept `result.current` would hold
    // handlers with an old selection.
    picker: () => result.current,
    press: () => act(() => result.current.drawer.handleConfirmStore()),
    calls: () => backEnd.mock.calls.map(([call]) => call),
    held() {
      const { store: current, productCart, rewardCart } = store.getState();
      return [current.currentStoreId, productCart.productsCount, rewardCart.rewardsCount];
    },
  };
}

test.each([
  { market: 'Poland', to: '2', logIns: 1, browsed: 'SNACK' },
  { market: 'Turkey', to: '3', logIns: 0, browsed: '' },
] as const)(
  'repeated presses change to store $to once, and all is loaded for it',
  async ({ market, to, logIns, browsed }) => {
    setMarket(market);
    const { store, picker, press, calls, held } = choose(to);
    // Each pause is shorter than the 1500 of the delay, so each press starts the wait anew. After
    // 3099 milliseconds in all, store 1 is still current, with one millisecond to go.
    for (const pause of [400, 1200, 1499]) {
      press();
      await wait(pause);
    }
    expect([held()[0], picker().drawer.isLoading]).toEqual(['1', true]);
    await wait(5000);

    expect(held()[0]).toBe(to);
    expect(picker().drawer).toMatchObject({ showDrawer: false, isLoading: false });
    // A single log-in shows that the earlier presses left no timers behind.
    expect(calls().filter(({ url }) => url.startsWith('points/'))).toHaveLength(logIns);
    // The set folds equal ids together: one call sent for store 1 would add a second member and
    // fail the test.
    expect(new Set(calls().map(({ headers }) => headers?.storeId))).toEqual(new Set([to]));
    expect(store.getState()).toMatchObject({
      order: { orderCredit: { limit: 7 } },
      product: { selectedCategoryType: browsed },
      user: { storeChangeFromDropdown: true },
    });
  },
);

test.each([
  { productsCount: 3, rewardsCount: 0, title: 'StoreSelector_Change_Store_Product_title' },
  { productsCount: 0, rewardsCount: 2, title: 'StoreSelector_Change_Store_Reward_Title' },
  { productsCount: 3, rewardsCount: 2, title: 'StoreSelector_Change_Store_Product_Reward_Title' },
])('$productsCount products and $rewardsCount rewards go only after a yes', async ({ title, ...counts }) => {
  const { picker, press, held } = choose('2', counts);
  press();
  await wait(1500);
  expect(picker().question).toMatchObject({ show: true, title });

  act(() => picker().question.closeChangeStoreAlert());
  expect(held()).toEqual(['1', counts.productsCount, counts.rewardsCount]);
  // A "no" keeps the drawer open and the selection made, so the next press works without choosing
  // again.
  expect(picker().drawer).toMatchObject({ showDrawer: true, isLoading: false, isButtonDisabled: false });

  press();
  await wait(1500);
  await act(async () => picker().question.changeStore());
  expect(held()).toEqual(['2', 0, 0]);
  expect([picker().question.show, picker().drawer.showDrawer]).toEqual([false, false]);
});

test('closing the drawer drops a selection, but not a confirmed one', async () => {
  const { picker, press, held } = choose('2');
  act(() => picker().drawer.onStorePopupClose());
  act(() => picker().openDrawer());
  // With the selection gone, the current store counts as selected, and there is nothing to
  // confirm.
  expect(picker().drawer.isButtonDisabled).toBe(true);

  act(() => picker().drawer.handleSelectedStore('2'));
  press();
  // Closing only hides the drawer; the timer that the press started runs on.
  act(() => picker().drawer.onStorePopupClose());
  await wait(1500);
  expect(held()[0]).toBe('2');
});

test('a sign-out during the wait changes nothing', async () => {
  const { store, press, calls, held } = choose('2');
  press();
  // The timer still fires, but `setStore` no longer finds store 2 and returns before its first
  // dispatch.
  act(() => void store.dispatch(clearStoreAction()));
  await wait(1500);
  expect([held()[0], calls()]).toEqual(['1', []]);
});
