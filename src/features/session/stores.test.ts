/*
 * Checks that answers for one store are dropped once another has become current. The same two
 * loads run twice: first undisturbed, which proves that their answers do reach the state, then
 * with a change of store while they are under way.
 */
import { createReduxApi } from '@/state/reduxApi';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';

import { getRewardPointsAction } from './points';
import { fetchCreditInformationData, setCurrentStore } from './stores';

jest.mock('@/api/send', () => ({ ...jest.requireActual('@/api/send'), send: jest.fn() }));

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
  // Nothing is awaited since load(), so the store changes after both requests were made for store
  // 1 and before their answers are handled.
  store.dispatch(setCurrentStore({ storeId: '2' }, '1'));
  await loading;
  expect(store.getState()).toMatchObject({
    user: { userRewardPointsCalled: false },
    order: { orderCredit: {} },
    global: { loading: false },
  });
  // An empty object in toMatchObject also matches a filled one; only toEqual proves that no credit
  // is left.
  expect(store.getState().order.orderCredit).toEqual({});
});
