import { createReduxApi } from '@/state/calls/reduxApi';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';

import { getRewardPointsAction, logUserActivityAction } from './points';
import { fetchCreditInformationData, setCurrentStore } from './stores';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

test('points and credit that come when another store is current are dropped', async () => {
  const store = createTestStore({ store: { currentStore: { storeId: '1' }, currentStoreId: '1' } });
  const { dispatchApi } = createReduxApi(store);
  answerCalls({ 'points/1': [200, { points: 10 }], 'credit-management': [200, { creditLimit: 500, creditUsage: 20 }] });
  const load = () =>
    Promise.all([
      dispatchApi(getRewardPointsAction, { storeId: '1' }),
      dispatchApi(fetchCreditInformationData, { payerId: '9' }),
    ]);

  await load();
  expect(store.getState()).toMatchObject({
    user: { userRewardPoints: 10, userRewardPointsCalled: true },
    order: { orderCredit: { limit: 500, used: 20 } },
    global: { loading: false },
  });
  const loading = load();
  store.dispatch(setCurrentStore({ storeId: '2' }, '1'));
  await loading;
  expect(store.getState()).toMatchObject({
    user: { userRewardPointsCalled: false },
    order: { orderCredit: {} },
    global: { loading: false },
  });
  expect(store.getState().order.orderCredit).toEqual({});
});

test('what signing in earned another store does not become the balance of the current one', async () => {
  const store = createTestStore({
    user: { userRewardPoints: 7 },
    store: { currentStore: { storeId: '1' }, currentStoreId: '1', allStores: [{ storeId: '1' }, { storeId: '2' }] },
  });
  const earned = { loginPointsEarned: 5, loginPointsEarnedFlag: true, rewardPoints: 15 };
  answerCalls({ 'points/1': [200, earned] });
  const report = createReduxApi(store).dispatchApi(logUserActivityAction, { storeId: '1', activityType: 'login' });
  store.dispatch(setCurrentStore({ storeId: '2', points: 8 }, '1'));
  await report;
  expect(store.getState()).toMatchObject({
    user: { userRewardPoints: 8, loginPointsEarnedFlag: false },
    store: { allStores: [{ storeId: '1', points: 15 }, { storeId: '2' }] },
  });
});

test('a change of store shows its own balance at once, and the same store picked again keeps the newer one', () => {
  const store = createTestStore({ user: { userRewardPoints: 700 } });
  const balances = [['1'], ['2', 80], ['3']] as const;
  let last = '1';
  const shown = balances.map(([storeId, points]) => {
    store.dispatch(setCurrentStore({ storeId, points }, last));
    last = storeId;
    return store.getState().user.userRewardPoints;
  });
  expect(shown).toEqual([700, 80, 0]);
});
