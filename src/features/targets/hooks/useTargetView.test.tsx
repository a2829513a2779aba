/*
 * Runs the hook on a real Redux store with the sending of requests replaced, and checks what stays
 * on show while targets are loaded again. The first test holds back each answer until it is told
 * to end it, so answers can come late and out of order. The second lets the first load succeed and
 * the reload fail.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { RequestFailure, send } from '@/api/clients/send';
import { targetTypes } from '@/config/codes/targetTypes';
import { CHECKOUT_SUCCESS } from '@/features/basket/actionTypes';
import { setCurrentStore } from '@/features/session/stores/stores';
import { news } from '@/state/notifications/news';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useTargetView } from './useTargetView';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  useNavigation: () => mockNavigation,
}));
const mockNavigation = { isFocused: () => false };

/**
 * The display dates run from 2000 to 2999, so the target is on show whenever the test is run.
 */
const monthly = { type: targetTypes.monthlyTarget, displayStartDate: '2000-01-01', displayEndDate: '2999-01-01' };

test("after a change of store the old targets stay until the new store's load ends, and late answers are dropped", async () => {
  // One function for each store id that ends that store's request, with an answer or with a
  // failure. Nothing is answered until the test calls it.
  const answers = new Map<string, (works: boolean) => void>();
  jest.mocked(send).mockImplementation(
    ({ url, method }) =>
      new Promise((resolve, reject) => {
        // Keeps just the digits, so an address that ends in targets/2 gives "2", provided it has
        // no other digits. The same id goes into the answer, which lets the list on show tell
        // whose answer it is.
        const id = url.replace(/\D/g, '');
        const data = { data: [{ ...monthly, salesTargetId: id }] };
        answers.set(id, works =>
          works
            ? resolve({ status: 200, data, headers: {}, request: { url, method } })
            : reject(new RequestFailure('Network Error')),
        );
      }),
  );
  setMarket('Poland');
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: { storeId: '1' }, currentStoreId: '1' },
  });
  const { result } = await renderHook(useTargetView, { wrapper: appProviders(store) });
  const changeTo = (storeId: string) => act(async () => void store.dispatch(setCurrentStore({ storeId }, '1')));
  // Does nothing if the store has sent no request. The expectation that follows has to bring that
  // to light.
  const end = (storeId: string, works = true) => act(async () => answers.get(storeId)?.(works));
  const shown = () => result.current.monthlyTargets.map(({ id }) => id);

  // Store 2 is answered before store 1, whose answer then comes too late and must not replace the
  // list of store 2.
  await changeTo('2');
  await end('2');
  await end('1');
  expect(shown()).toEqual(['2']);

  // While store 3 loads, the target of store 2 is still there. The failure ends that load, so the
  // old list goes and a way to try again takes its place.
  await changeTo('3');
  expect(shown()).toEqual(['2']);
  await end('3', false);
  expect(shown()).toEqual([]);
  expect(result.current).toMatchObject({ loadState: { tryAgain: expect.any(Function) }, isLoading: false });
});

// The two causes reach the hook by different ways: the order through the cart's state, the message
// through a listener on news.
test.each<[string, (store: ReturnType<typeof createTestStore>) => unknown]>([
  ['an order that was taken', store => store.dispatch({ type: CHECKOUT_SUCCESS, payload: { Internal: [] } })],
  ['a message about targets', () => news.tell('targets')],
])('%s loads the targets again, and a load that fails leaves them', async (_, cause) => {
  setMarket('Poland');
  const load = answerCalls({ 'targets/1': [200, { data: [{ ...monthly, salesTargetId: '1' }] }] });
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: { storeId: '1' }, currentStoreId: '1' },
  });
  const { result } = await renderHook(useTargetView, { wrapper: appProviders(store) });
  await waitFor(() => expect(result.current.monthlyTargets).toHaveLength(1));
  // Taken before the answers are replaced, to compare the reload with it.
  const address = load.mock.lastCall?.[0].url;
  // With no answers given, the reload fails.
  const reload = answerCalls({});
  await act(async () => void cause(store));
  // The cause must lead to exactly one request, for the same address. Unlike after a change of
  // store, the failure leaves the target in the list.
  expect(reload.mock.calls.map(([{ url }]) => url)).toEqual([address]);
  expect(result.current.monthlyTargets).toHaveLength(1);
});
