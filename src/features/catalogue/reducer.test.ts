/*
 * Checks that signing out changes a single field of the promotions state.
 */
import { LOGOUT_USER_SUCCESS, RESET_DATA } from '@/state/sharedActionTypes';

import { promotionReducer } from './reducer';

test('a sign-out takes the welcome discount and leaves the promotions', () => {
  // The reducer has no case for `RESET_DATA`, so this yields its initial state.
  const loaded = {
    ...promotionReducer(undefined, { type: RESET_DATA }),
    promotionRules: { promotions: [{ id: 'P1' }] },
    welcomeDiscount: { percent: 10, promoId: 'P1' },
  };
  expect(promotionReducer(loaded, { type: LOGOUT_USER_SUCCESS })).toEqual({ ...loaded, welcomeDiscount: null });
});
