/*
 * Runs the thunks of the session's stores and points against a test store in which the network
 * call is mocked, and checks the state left behind. An answer must count for the store it was
 * asked for, even when another one has become current meanwhile. A balance must also read the same
 * in the user slice, in the current store and in the list of stores. The tests of late answers
 * therefore start a request, change the state, and only then let the answer be handled.
 */
import { send } from '@/api/clients/send';
import { getAccountAction, updateAccountAction } from '@/features/session/account/account';
import { createReduxApi } from '@/state/calls/reduxApi';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { getRewardPointsAction, logUserActivityAction, rewardPointsLoaded } from './points';
import { fetchCreditInformationData, setCurrentStore, spendPointsAction } from './stores';

// Jest lifts this call above the imports, so the modules under test get the mocked `send` too,
// while the rest of the client module stays real.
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
  // Not awaited yet, because both answers must find store 2 current. Since the last store is given
  // as '1', setCurrentStore also dispatches STORE_REPLACED.
  const loading = load();
  store.dispatch(setCurrentStore({ storeId: '2' }, '1'));
  await loading;
  expect(store.getState()).toMatchObject({
    user: { userRewardPointsCalled: false },
    order: { orderCredit: {} },
    global: { loading: false },
  });
  // `toMatchObject` accepts any object where `{}` is expected, so a credit left at 500 would pass
  // above. This line proves that it is gone.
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
  // The choice puts 8 in place of 7 at once. The 15 that the report brings then belongs in the
  // entry of store 1 alone, and the flag for earned points stays off.
  store.dispatch(setCurrentStore({ storeId: '2', points: 8 }, '1'));
  await report;
  expect(store.getState()).toMatchObject({
    user: { userRewardPoints: 8, loginPointsEarnedFlag: false },
    store: { allStores: [{ storeId: '1', points: 15 }, { storeId: '2' }] },
  });
});

test('a choice of store shows its own balance at once, also when it was the current one before the log-in', () => {
  const store = createTestStore({ user: { userRewardPoints: 700 } });
  const shown = (
    [
      ['2', 80],
      ['3', undefined],
      ['1', 60],
    ] as const
  ).map(([storeId, points]) => {
    // The last store is '2' each time, so the first choice takes the early return in
    // setCurrentStore, yet only after the balance is set: 700 becomes 80. Store 3 comes without
    // points and shows 0, not the 80 before it.
    store.dispatch(setCurrentStore({ storeId, points }, '2'));
    return store.getState().user.userRewardPoints;
  });
  expect(shown).toEqual([80, 0, 60]);
});

describe('a balance', () => {
  const shops = [
    { storeId: '1', default: true, permissions: 'CEDO', points: 1250 },
    { storeId: '2', permissions: 'CEDO', points: 80 },
  ];
  const open = () => {
    const store = createTestStore({
      user: { userRewardPoints: 1250, userRewardPointsCalled: true },
      store: { currentStore: shops[0], currentStoreId: '1', allStores: shops, stores: shops },
    });
    // The order is fixed: user slice, current store, then stores 1 and 2 of the list. Store 1 is
    // current, so the first three numbers must agree.
    const balances = () => {
      const { user, store: slice } = store.getState();
      return [user.userRewardPoints, slice.currentStore.points, ...slice.allStores.map(({ points }) => points)];
    };
    return { ...createReduxApi(store), store, balances, isKnown: () => store.getState().user.userRewardPointsCalled };
  };

  // Fractions are cut, so 1100.7 counts as 1100. Spending gives 1250 - 150 = 1100, and stops at 0
  // when 2000 are taken. For store 2 it gives 80 - 30 = 50, and the current balance keeps its
  // 1250.
  test.each<[string, Parameters<ReturnType<typeof open>['store']['dispatch']>[0], number[]]>([
    ["the store's own answer", rewardPointsLoaded({ points: 1100.7 }), [1100, 1100, 1100, 80]],
    ['a spending', spendPointsAction({ storeId: '1', points: 150 }), [1100, 1100, 1100, 80]],
    ['a spending of more than is there', spendPointsAction({ storeId: '1', points: 2000 }), [0, 0, 0, 80]],
    ["another store's spending", spendPointsAction({ storeId: '2', points: 30 }), [1250, 1250, 1250, 50]],
  ])('changes wherever it shows: %s', (_, action, expected) => {
    const { store, balances } = open();
    store.dispatch(action);
    expect(balances()).toEqual(expected);
  });

  test('of before a spending does not come back with an older answer or a cached account', async () => {
    const { store, dispatchApi, balances, isKnown } = open();
    // Holds one resolver for each call of `send`, in the order of the calls, so that the test
    // decides when a request is answered.
    const answers: ((points: number) => void)[] = [];
    jest
      .mocked(send)
      .mockImplementation(
        ({ url, method }) =>
          new Promise(resolve =>
            answers.push(points => resolve({ status: 200, data: { points }, headers: {}, request: { url, method } })),
          ),
      );
    const loads = [dispatchApi(getRewardPointsAction, { storeId: '1' })];
    store.dispatch(spendPointsAction({ storeId: '1', points: 150 }));
    // Spending lowers the current balance and also marks it as unknown, until an answer requested
    // afterwards confirms it.
    expect(isKnown()).toBe(false);
    loads.push(dispatchApi(getRewardPointsAction, { storeId: '1' }));
    // The first request left before the spending, so its 1250 is out of date; the 1100 answers the
    // second. Both loads resolve true all the same.
    answers[0]?.(1250);
    answers[1]?.(1100);
    expect(await Promise.all(loads)).toEqual([true, true]);
    expect([isKnown(), ...balances()]).toEqual([true, 1100, 1100, 1100, 80]);

    // The account still gives store 1 its 1250, but the store's own answer is known again and has
    // to win.
    answerCalls({ account: [200, { customers: { id: '7', contact: shops } }] });
    await dispatchApi(getAccountAction, {});
    expect(balances()).toEqual([1100, 1100, 1100, 80]);
  });

  type Api = ReturnType<typeof open>['dispatchApi'];
  const options = { updateCurrentStore: true };

  // The survey and the sign-in differ only in `useCurrentAsDefault`. Without it the load counts as
  // a sign-in, which takes the account's 1250 as it stands; the other two keep the 1260 loaded
  // before.
  test.each<[string, (api: Api) => Promise<unknown>, number]>([
    ['the answered survey', api => api(getAccountAction, { options, useCurrentAsDefault: true }), 1260],
    ['a new name', api => api(updateAccountAction, { firstName: 'Ana' }), 1260],
    ['a sign-in', api => api(getAccountAction, { options }), 1250],
  ])('with what signing in has earned, after the cached account of %s', async (_, load, expected) => {
    setMarket('Russia');
    const { store, dispatchApi, balances } = open();
    store.dispatch(rewardPointsLoaded({ points: 1260 }));
    answerCalls({ account: [200, { customers: { id: '7', contact: shops } }], jiraEnrolledStatus: [200, {}] });
    await load(dispatchApi);
    expect(balances()).toEqual([expected, expected, expected, 80]);
  });

  // An answer without a balance must not be read as a balance of 0.
  test('stays when a refused log-in report names none', async () => {
    const { dispatchApi, balances } = open();
    answerCalls({ 'points/1': [400, { message: 'No' }] });
    await dispatchApi(logUserActivityAction, { storeId: '1', activityType: 'login' });
    expect(balances()).toEqual([1250, 1250, 1250, 80]);
  });
});
