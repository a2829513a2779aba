import { LOGOUT_USER_SUCCESS, RESET_DATA } from '@/state/sharedActionTypes';

import { CLEAR_STORES } from './actionTypes';
import { storeReducer, userReducer } from './reducer';

const start = { type: RESET_DATA };

test('a sign-out leaves nothing of the user', () => {
  const signedOut = userReducer(undefined, start);
  const signedIn = {
    ...signedOut,
    loginstatus: true,
    userDetail: { customers: { id: '7', contact: [{ storeId: '100' }] } },
    welcomePointsEarned: 50,
    migrationStatus: { status: 'READY' },
  };
  expect(userReducer(signedIn, start)).toBe(signedIn);
  expect(userReducer(signedIn, { type: LOGOUT_USER_SUCCESS })).toStrictEqual(signedOut);
});

test('clearing the stores keeps only the id of the last one', () => {
  const store = { storeId: '100', permissions: 'DO' };
  const picked = {
    allStores: [store],
    stores: [store],
    currentStore: store,
    currentStoreId: store.storeId,
    storeType: 'DO',
  };
  expect(storeReducer(picked, { type: CLEAR_STORES })).toEqual({
    allStores: [],
    stores: [],
    currentStore: {},
    currentStoreId: '100',
    storeType: 'CEDO',
  });
});
