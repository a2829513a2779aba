/*
 * Checks the user and store reducers, mostly by calling them directly with a state and an action.
 * Several tests compare with `toBe`, because a reducer that has nothing to change must return the
 * very same object. The last test builds a whole store, since a sign-in also has to reach the
 * orders, which these two reducers do not hold.
 */
import { LOGOUT_USER_SUCCESS, RESET_DATA } from '@/state/sharedActionTypes';
import { createTestStore } from '@/testing/createTestStore';

import { CLEAR_STORES, GET_ACCOUNT_SUCCESS, UPDATE_LAST_ORDER_PAYMENT_METHOD } from './actionTypes';
import { storeReducer, userReducer } from './reducer';
import { loginSucceeded } from './signIn/signIn';
import { updateAllStorePoints, updateRewardPointsAction } from './stores/points';
import type { Store } from './types';

/**
 * `userReducer` has no case for this type, so it yields the initial state from `undefined` and
 * leaves any other state as it is.
 */
const start = { type: RESET_DATA };

test('a sign-out leaves nothing of the user', () => {
  const signedOut = userReducer(undefined, start);
  const signedIn = {
    ...signedOut,
    loginstatus: true,
    userDetail: { customers: { id: '7', contact: [{ storeId: '100' }] } },
    welcomePointsEarned: 50,
    migrationStatus: { migrationStatus: 'READY' },
  };
  expect(userReducer(signedIn, start)).toBe(signedIn);
  // `toStrictEqual` also fails on keys that are left behind as `undefined`, which matters for
  // `migrationStatus` and `welcomePointsEarned`: the initial state does not have them. `signIn`
  // goes from 0 to 1.
  expect(userReducer(signedIn, { type: LOGOUT_USER_SUCCESS })).toStrictEqual({ ...signedOut, signIn: 1 });
});

test('clearing the stores keeps only the id of the last one', () => {
  const store = { storeId: '100', permissions: 'DO' };
  const picked = {
    allStores: [store],
    stores: [store],
    currentStore: store,
    currentStoreId: store.storeId,
    changes: 2,
    storeType: 'DO',
  };
  // `changes` stays at 2 along with the id, while the type of store returns to its initial value.
  expect(storeReducer(picked, { type: CLEAR_STORES })).toEqual({
    allStores: [],
    stores: [],
    currentStore: {},
    currentStoreId: '100',
    changes: 2,
    storeType: 'CEDO',
  });
});

// Flooring goes down and not towards zero, so -0.5 becomes -1. A missing or unreadable number
// becomes 0.
test.each([
  [1250.9, 1250],
  [-0.5, -1],
  [undefined, 0],
  [Number.NaN, 0],
])('%s points are shown as %s', (points, shown) => {
  // The default store comes second on purpose: taking the first would show 7 points.
  const contact: Store[] = [
    { storeId: '1', points: 7 },
    { storeId: '2', default: true, points, welcomePointsEarned: 20.5 },
  ];
  const account = { customers: { id: '7', contact }, metadata: { paymentType: 'Cash,Credit' } };
  const loaded = userReducer(undefined, { type: GET_ACCOUNT_SUCCESS, payload: account });
  expect(loaded).toMatchObject({
    userRewardPoints: shown,
    welcomePointsEarned: 20,
    paymentTypes: ['Cash', 'Credit'],
  });
  expect(userReducer(loaded, updateRewardPointsAction(points ?? 0)).userRewardPoints).toBe(shown);
  // Without a default store the earlier figures must go, not linger. An empty payment type has to
  // give an empty list, although splitting an empty string gives a list with one empty entry.
  const withoutStore = { customers: { id: '7' }, metadata: { paymentType: '' } };
  expect(userReducer(loaded, { type: GET_ACCOUNT_SUCCESS, payload: withoutStore })).toMatchObject({
    userRewardPoints: 0,
    welcomePointsEarned: undefined,
    paymentTypes: [],
  });
});

describe('a store', () => {
  const stores: Store[] = [{ storeId: '1', points: 1 }, { storeId: '2' }];
  // The fallback is not used, as `stores` has two elements. `first` is the same object in the list
  // and as the current store.
  const [first = { storeId: '' }, second] = stores;
  const state = { allStores: stores, stores, currentStore: first, currentStoreId: '1', changes: 0, storeType: 'CE' };

  // Zero and -5 are not above zero, and the other two values are read as 0, so none counts as a
  // report.
  test.each([0, -5, 'many', undefined])('keeps its points when %s are reported', rewardPoints => {
    expect(storeReducer(state, updateAllStorePoints({ storeId: '1', rewardPoints }))).toBe(state);
  });

  test('gets the points that are reported for it, and no other one does', () => {
    expect(storeReducer(state, updateAllStorePoints({ storeId: '1', rewardPoints: 12.7 }))).toMatchObject({
      allStores: [{ points: 12 }, second],
      currentStore: { points: 12 },
    });
    // Store 2 is not the current one, so only its record in the list changes.
    expect(storeReducer(state, updateAllStorePoints({ storeId: '2', rewardPoints: 12 }))).toMatchObject({
      allStores: [first, { points: 12 }],
      currentStore: first,
    });
  });

  test('remembers how its last order was paid', () => {
    const paid = storeReducer(state, { type: UPDATE_LAST_ORDER_PAYMENT_METHOD, payload: 'CARD' });
    const card = { ...first, lastOrderPaymentMethod: 'CARD' };
    expect(paid).toEqual({ ...state, currentStore: card, allStores: [card, second], stores: [card, second] });
    // Reporting the same method again must not produce a new state.
    expect(storeReducer(paid, { type: UPDATE_LAST_ORDER_PAYMENT_METHOD, payload: 'CARD' })).toBe(paid);
  });
});

test("a sign-in drops the last user's orders, and keeps how the market splits them", () => {
  const splitRule = { postalCode: '28004' };
  const { dispatch, getState } = createTestStore({
    order: { splitRule, orderBatchCount: 3, orderCredit: { limit: 5 } },
  });
  dispatch(loginSucceeded({ access_token: 'token' }));
  expect(getState().order).toMatchObject({ splitRule, orderBatchCount: 0, orderCredit: {} });
  expect(getState().user.loginstatus).toBe(true);
});
