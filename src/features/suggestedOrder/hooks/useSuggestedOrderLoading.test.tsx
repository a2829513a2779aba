/*
 * Follows a load of suggestions through a first failure, a failed repeat and a success. Calls are
 * answered by the test and time is moved by hand, so each load settles before the next step. The
 * overlay in the store shows whether the user was told of an error.
 */
import { act, renderHook } from '@testing-library/react-native';

import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useSuggestedOrderLoading } from './useSuggestedOrderLoading';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

test('a suggested order that could not be loaded is asked for again, and told of once', async () => {
  jest.useFakeTimers();
  setMarket('Poland');
  const flags = { 'Config.KVD_URL': 'so/', 'Config.HasSOFromCDN': 'true' };
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: { storeId: '100' }, currentStoreId: '100' },
    global: { featureFlags: Object.entries(flags).map(([name, enable]) => ({ uid: `FF.Poland.${name}`, enable })) },
  });
  const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));
  const isErrorShown = () => store.getState().overlay.showOverlay;
  // No call has an answer here, so the first load fails.
  answerCalls({});
  const { result } = renderHook(useSuggestedOrderLoading, { wrapper: appProviders(store) });
  await pass();
  expect(isErrorShown()).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(5000));

  // The repeat fails too, but silently.
  act(() => result.current.askAgain());
  await pass();
  expect(isErrorShown()).toBe(false);

  // The first `askAgain` now succeeds and clears the failure, so the second one sends nothing: one
  // call for two requests.
  const calls = answerCalls({ so: [200, { productsByQuery: { statusCode: 200, products: [] } }] });
  for (let times = 0; times < 2; times++) {
    act(() => result.current.askAgain());
    await pass();
  }
  expect(calls).toHaveBeenCalledTimes(1);
});
