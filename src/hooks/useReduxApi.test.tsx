/*
 * Checks what a call through the hook is sent with, and when the hook gives out a new
 * `dispatchApi`. The calls send nothing: they resolve to the very configuration they were handed,
 * which the tests then inspect. Store and token are read at the time of the call, while the
 * function's identity follows the current store.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { RequestConfig } from '@/api/types';
import { CLEAR_STORES } from '@/features/session/actionTypes';
import type { CallOptions } from '@/state/calls/requestConfig';
import { apiLoadingStart } from '@/state/global/actions';
import { CHANGE_CURRENT_STORE } from '@/state/sharedActionTypes';
import { accessToken } from '@/state/storage/accessToken';
import type { AppStore } from '@/state/store';
import type { AppThunk } from '@/state/types';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useReduxApi } from './useReduxApi';

/**
 * An action that answers with its own configuration, so awaiting `dispatchApi` shows what a real
 * request would have been given.
 */
const configOf =
  (_params: CallOptions | undefined, config: RequestConfig): AppThunk<RequestConfig> =>
  () =>
    config;

/**
 * Returns the holder, not the value: `current` moves on with each render, and a copy taken from it
 * does not.
 */
const useIn = (store: AppStore) => renderHook(useReduxApi, { wrapper: appProviders(store) }).result;

const signedIn = () => createTestStore({ store: { currentStore: { storeId: '100' } } });

// Needed before each test, since one of them removes the token.
beforeEach(() => accessToken.set('token'));

// Only the members listed are compared. 'v2' changes the address while 'V2' leaves it at v1, an
// empty locale counts as none, and `skipToken` gives an empty token.
test.each<[CallOptions | undefined, Partial<RequestConfig>]>([
  [undefined, { API_URL: 'https://main.test/v1/', TOKEN: 'token', STOREID: '100', KVD_API_URL: false }],
  [
    { version: 'v2', locale: 'es' },
    { API_URL: 'https://main.test/v2/', locale: 'es' },
  ],
  [
    { version: 'V2', locale: '' },
    { API_URL: 'https://main.test/v1/', locale: undefined },
  ],
  [
    { skipToken: true, isProductBff: true },
    { TOKEN: '', isProductBff: true },
  ],
])('a call with %j', async (params, config) => {
  const { dispatchApi } = useIn(signedIn()).current;
  expect(await dispatchApi(configOf, params ?? {})).toMatchObject(config);
});

test('a call in the same turn as a change of store or token goes out with the new ones', async () => {
  const store = signedIn();
  const { current } = useIn(store);
  let call: Promise<RequestConfig> | undefined;
  // `current` was taken before the change and is called before React can draw again, so values
  // captured by the render would still be '100' and 'token'.
  await act(async () => {
    store.dispatch({ type: CLEAR_STORES });
    accessToken.remove();
    call = current.dispatchApi(configOf);
  });
  // The two absences differ: no store gives an empty id, no token gives null, and `getToken` turns
  // the latter into an empty header.
  expect(await call).toMatchObject({ STOREID: '', TOKEN: null });
  expect(await current.getToken()).toEqual({ Authorization: '' });
});

test('only a change of store gives a new dispatchApi', async () => {
  const store = signedIn();
  const result = useIn(store);
  const first = result.current.dispatchApi;
  act(() => void store.dispatch(apiLoadingStart()));
  expect(result.current.dispatchApi).toBe(first);
  act(() => {
    // Both changes fall into one `act`, so the next render can find the id at '100' as before. The
    // count in `state.store.changes` still tells that the store was changed.
    for (const storeId of ['200', '100']) store.dispatch({ type: CHANGE_CURRENT_STORE, payload: { storeId } });
  });
  const back = result.current.dispatchApi;
  expect(back).not.toBe(first);
  act(() => void store.dispatch({ type: CLEAR_STORES }));
  expect(result.current.dispatchApi).not.toBe(back);
});
