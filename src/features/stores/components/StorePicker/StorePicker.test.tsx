/*
 * Drives the store picker as a user would, with a real Redux store, fake timers and a mocked
 * network. show() renders it and opens the drawer, choose() also selects a store, and the tests
 * then confirm, wait and read the state back. The change comes 1500 ms after the last press on
 * confirm, so most tests have to advance the clock before they look.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { clearStoreAction } from '@/features/session/stores/stores';
import { testStore } from '@/features/stores/testStores';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { StorePicker } from './StorePicker';

// Only send is replaced; the rest of the module stays real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({}) }));
jest.mock('@/hooks/formats/useTranslate', () => {
  // Built once, outside the hook, so that each render gets the same object. The texts are their
  // own names, which is why the tests look for keys such as StoreSelector_popup_confirmBtn_text.
  const Translate = jest.requireActual('@/testing/namedTexts').namedTexts();
  return { useTranslate: () => ({ Translate }) };
});
// It draws only the rows that fit a measured window, which a test has none of.
jest.mock('@/components/atoms/FlatList', () => ({ FlatList: jest.requireActual('react-native').FlatList }));

/**
 * Store 3 differs from the others in its type and its categories, which the Turkish case below
 * relies on.
 */
const stores = [testStore('1'), testStore('2'), testStore('3', { afhStore: true, userCategoryType: 'SNACK,BEVERAGE' })];

beforeEach(() => {
  jest.useFakeTimers();
  // The default market. A test that needs another one sets it before it renders.
  setMarket('Poland');
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant also lets promises settle between timers, so requests started by a timer can
 * finish within the same wait.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const confirm = () => press('btn_ConfirmStore');
/**
 * The order matters: the first id is the button that changes the store, the second the one that
 * cancels.
 */
const [yes, no] = ['vw_clear_all_yes_change_store_alert', 'vw_clear_all_no_change_store_alert'];

const isDrawerOpen = () => screen.queryByTestId('btn_ConfirmStore') !== null;
/**
 * A loading button doesn't show its title. With the drawer closed the title is missing too, so
 * this says something only while the drawer is open.
 */
const isWaiting = () => screen.queryByText('StoreSelector_popup_confirmBtn_text') === null;

function show({ productsCount = 0, rewardsCount = 0, isDisabled = false } = {}) {
  // The limit of 7 is looked for in the state later, as proof that the credit was loaded.
  const backEnd = answerCalls({ 'credit-management': [200, { creditLimit: 7 }] });
  const store = createTestStore({
    store: { allStores: stores, stores, currentStore: stores[0], currentStoreId: '1' },
    productCart: { productsCount },
    rewardCart: { rewardsCount },
    product: { selectedCategoryType: 'SNACK' },
  });
  const Providers = appProviders(store, [growthBookFeatureFlags.BFF_CREDIT_MANAGEMENT]);
  render(
    <InSafeArea>
      <Providers>
        <StorePicker isDisabled={isDisabled} />
      </Providers>
    </InSafeArea>,
  );
  // Opens the drawer, unless the picker is disabled.
  press('test-onPickerClick');
  return {
    store,
    // Read at the time of the call, so requests made after show() are included.
    calls: () => backEnd.mock.calls.map(([call]) => call),
    // The current store, the products and the rewards, in this order and from the latest state.
    held() {
      const { store: current, productCart, rewardCart } = store.getState();
      return [current.currentStoreId, productCart.productsCount, rewardCart.rewardsCount];
    },
  };
}

function choose(storeId: string, counts = {}) {
  const shown = show(counts);
  press(`store_selection_option_${storeId}`);
  return shown;
}

test('the basket and its checkout name the store, and open no choice', () => {
  show({ isDisabled: true });
  expect(screen.getByTestId('vw_current_store_name')).toHaveTextContent('Store 1');
  expect(isDrawerOpen()).toBe(false);
});

test.each([
  { market: 'Poland', to: '2', logIns: 1, browsed: 'SNACK' },
  { market: 'Turkey', to: '3', logIns: 0, browsed: '' },
] as const)(
  'repeated presses change to store $to once, and all is loaded for it',
  async ({ market, to, logIns, browsed }) => {
    setMarket(market);
    const { store, calls, held } = choose(to);
    // The presses come at 0, 400 and 1600 ms, and the check at 3099 ms. Each press starts the 1500
    // ms again: counted from the first they would end at 1500, from the second at 1900, but from
    // the third at 3100, which is 1 ms after the check.
    for (const pause of [400, 1200, 1499]) {
      confirm();
      await wait(pause);
    }
    expect([held()[0], isWaiting()]).toEqual(['1', true]);
    await wait(5000);

    expect(held()[0]).toBe(to);
    expect(isDrawerOpen()).toBe(false);
    expect(screen.getByTestId('vw_current_store_name')).toHaveTextContent(`Store ${to}`);
    // One request for points in Poland and none in Turkey. Three presses must not lead to three
    // requests.
    expect(calls().filter(({ url }) => url.startsWith('points/'))).toHaveLength(logIns);
    // Every request has to carry the new store's id, so none may leave before the change. An empty
    // list of calls would fail here as well.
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
  const { held } = choose('2', counts);
  confirm();
  await wait(1500);
  expect(screen.getByText(title)).toBeOnTheScreen();

  // A no keeps the store and both counts, and the button stops loading.
  press(no);
  await wait(1500);
  expect(held()).toEqual(['1', counts.productsCount, counts.rewardsCount]);
  expect([screen.queryByText(title), isWaiting()]).toEqual([null, false]);

  // Store 2 is still selected after the no, so it can be confirmed again without a new choice.
  confirm();
  await wait(1500);
  press(yes);
  await wait(1500);
  expect(held()).toEqual(['2', 0, 0]);
  expect([screen.queryByText(title), isDrawerOpen()]).toEqual([null, false]);
});

// Closing before the confirmation leaves nothing to confirm when the drawer opens again. Closing
// after it doesn't stop the timer, and the store still changes.
test('closing the drawer drops a selection, but not a confirmed one', async () => {
  const { held } = choose('2');
  press('btn_filter_modal_close');
  await wait(1000);
  press('test-onPickerClick');
  expect(screen.getByTestId('btn_ConfirmStore')).toBeDisabled();

  press('store_selection_option_2');
  confirm();
  press('btn_filter_modal_close');
  await wait(1500);
  expect(held()[0]).toBe('2');
});

test('a sign-out during the wait changes nothing', async () => {
  const { store, calls, held } = choose('2');
  confirm();
  // void drops what dispatch returns, so that act gets no value it might take for a promise.
  act(() => void store.dispatch(clearStoreAction()));
  await wait(1500);
  // The timer has run out by now, yet the store is the same and no request was sent.
  expect([held()[0], calls()]).toEqual(['1', []]);
});
