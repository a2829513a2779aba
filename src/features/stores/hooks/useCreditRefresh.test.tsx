/*
 * Checks when useCreditRefresh loads the credit and when it leaves that alone, with fake timers
 * and a stubbed load. Time moves on inside an async act, which also lets the first load's promise
 * settle; the hook starts its timer only after that.
 */
import { act, renderHook } from '@testing-library/react-native';

import { loginRenewed } from '@/features/session/signIn/signIn';
import { setCurrentStore } from '@/features/session/stores/stores';
import { creditApiCalled } from '@/features/stores/creditApiCalled';
import { isUnasked } from '@/state/calls/unasked';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useCreditRefresh } from './useCreditRefresh';

/**
 * Resolves with whether it was called inside unasked, so a test can tell the first load from a
 * timed one.
 */
const mockLoad = jest.fn(async () => isUnasked());
jest.mock('./useStoreCredit', () => ({ useStoreCredit: () => ({ getCreditManagementData: mockLoad }) }));

const first = { storeId: '100' };
const anHourPasses = () => act(() => jest.advanceTimersByTimeAsync(3_600_000));

function start(stores = [first], features = ['bff-credit-management']) {
  const store = createTestStore({ store: { currentStore: first, stores } });
  return { store, ...renderHook(useCreditRefresh, { wrapper: appProviders(store, features) }) };
}

beforeEach(() => {
  jest.useFakeTimers();
  setMarket('Spain');
  mockLoad.mockClear();
});
afterEach(() => jest.useRealTimers());

test('loads every hour by itself, also after the store has earned points', async () => {
  const { store } = start();
  // The store object changes but its id doesn't, so the effect must not run again; a further load
  // would show up in the results below.
  await act(async () => void store.dispatch(setCurrentStore({ ...first, points: 5 }, '100')));
  await anHourPasses();
  expect(await Promise.all(mockLoad.mock.results.map(({ value }) => value))).toEqual([false, true]);
});

test('starts no timer when it ends during its first load', async () => {
  // Unmounts before the load's promise has settled, when there is no timer yet to clear.
  start().unmount();
  await anHourPasses();
  expect(mockLoad).toHaveBeenCalledTimes(1);
});

test('leaves it to the change of store until a sign-in empties the record, and loads nothing without the feature', async () => {
  start([first], []);
  const stores = [first, { storeId: '200' }];
  const store = createTestStore({ store: { currentStore: first, stores } });
  // The record is module state that is matched by order.resets, so it is set from the state of the
  // store under test.
  creditApiCalled.set(store.getState());
  const wrapper = appProviders(store, ['bff-credit-management']);
  renderHook(useCreditRefresh, { wrapper }).unmount();
  expect(mockLoad).not.toHaveBeenCalled();

  // Changes order.resets, so the recorded number no longer matches.
  store.dispatch(loginRenewed({}));
  renderHook(useCreditRefresh, { wrapper });
  expect(mockLoad).toHaveBeenCalledTimes(1);
});
