/*
 * Checks that a start of the app always comes to an end when the back end is silent, and that it
 * completes a sign-out that was cut short. Both tests put the device and the store into the state
 * that an earlier run could have left, then dispatch initializeOkta. The first runs on fake time,
 * with the identity provider mocked and the back end never answering.
 */
import { send } from '@/api/clients/send';
import type { Market } from '@/config/markets';
import { oidc } from '@/platform/oidc';
import { push } from '@/platform/push';
import { accessToken } from '@/state/storage/accessToken';
import { StorageService } from '@/state/storage/StorageService';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { initializeOkta } from './startUp';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/** Says nothing, so that a call ends with its own patience or never. */
const keepSilent = ({ timeout }: { timeout?: number }) =>
  new Promise<never>((_, reject) => {
    // A call without a timeout stays pending for ever, so a start that waited for one would never
    // resolve and the test would fail.
    if (timeout) setTimeout(reject, timeout, new Error('Timeout'));
  });

test.each<{ what: string; market: Market; isLive: boolean; hasAccount?: boolean }>([
  { what: 'an account that the last run never got', market: 'Poland', isLive: true, hasAccount: false },
  { what: 'the account, after a silent sign-in', market: 'Poland', isLive: false },
  { what: 'the enrolment of the stores', market: 'Russia', isLive: true },
])('a start does not wait for ever for $what', async ({ market, isLive, hasAccount = true }) => {
  jest.useFakeTimers();
  setMarket(market);
  jest.spyOn(oidc, 'isAuthenticated').mockResolvedValue(isLive);
  jest.spyOn(oidc, 'signIn').mockResolvedValue({ ok: true, tokens: { access_token: 'new' } });
  const backEnd = jest.mocked(send).mockImplementation(keepSilent);
  accessToken.set('old');
  StorageService.setLocalItem('rememberMe.mobile', '501234101');
  // A silent sign-in takes both parts: checkRememberMe finds nothing if either the number or the
  // password is absent.
  await StorageService.setEncryptedItem('rememberMe.password', 'Snacks2024');

  const opened = jest.fn();
  const userDetail = hasAccount ? { customers: { id: '7' } } : null;
  createTestStore({ user: { loginstatus: true, userDetail }, store: { allStores: [{ storeId: '1' }] } })
    .dispatch(initializeOkta('Splash'))
    .then(opened);
  await jest.advanceTimersByTimeAsync(19_000);
  // Shows that the start is held up by a call to the back end, and has not merely failed to get
  // that far.
  expect(backEnd).toHaveBeenCalled();
  expect(opened).not.toHaveBeenCalled();
  // Makes 20 seconds in all: the start must still be waiting at 19 and be through by 20.
  await jest.advanceTimersByTimeAsync(1000);
  expect(opened).toHaveBeenCalled();
});

test('a start finishes the sign-out, or the farewell, in which the last run ended: the phone gets no more messages', async () => {
  setMarket('Poland');
  // No token, yet a store that says signed in: handleLogOut forgets the token before it clears the
  // state, so an app that ends in between leaves this.
  await accessToken.remove();
  const setUser = jest.spyOn(push, 'setUser');
  const store = createTestStore({ user: { loginstatus: true } });
  await store.dispatch(initializeOkta('Splash'));
  expect(store.getState().user.loginstatus).toBe(false);
  expect(setUser).toHaveBeenCalledWith(null);
});
