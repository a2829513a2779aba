/** @jest-environment node */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';
import { settingsFor } from '@sandbox/settings';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { send } from '@/api/clients/send';
import { setCurrentStore } from '@/features/session/stores/stores';
import { accessToken } from '@/state/storage/accessToken';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useTargetView } from './useTargetView';

// Just send is replaced and the rest of the module stays real, so the test can hold back one
// answer.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
/**
 * Kept apart from the mock, which passes its calls on to it so that they reach the sandbox.
 */
const realSend: typeof send = jest.requireActual('@/api/clients/send').send;
jest.mock('@react-navigation/native', () => ({
  // There is no navigator around the hook, so a focus effect runs as a plain effect, and again
  // when its function changes.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  useNavigation: () => mockNavigation,
}));
/**
 * Jest lifts the mocks above this line. The factory reads the constant when the hook is called, by
 * which time it is set, and the prefix "mock" is what lets a factory refer to it.
 */
const mockNavigation = { isFocused: () => true };

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  // The phone's own requests need its native side; the runtime keeps those of Node under this name.
  globalThis.fetch = Reflect.get(globalThis, 'originalfetch');
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

test("the sandbox's answer that comes after a change of store is not shown for the new store", async () => {
  const site = sandbox.siteOf('Poland');
  const owner = site.world.users[1];
  // The first two stores of this user. The expectations below need the first to have one campaign
  // to show and the second to have none.
  const [withCampaign = '', without = ''] = owner?.customer.contact.map(({ storeId }) => storeId) ?? [];
  setMarket('Poland', settingsFor('Poland', sandbox.address));
  await accessToken.set(asUser(site, sandbox.address, owner).TOKEN ?? '');
  let deliver: (() => void) | undefined;
  jest
    .mocked(send)
    .mockImplementation(realSend)
    .mockImplementationOnce(async call => {
      // The first call is answered by the sandbox at once, but the answer waits here until deliver
      // is called. Later calls go straight to the real send.
      const answer = await realSend(call);
      return new Promise(resolve => {
        deliver = () => resolve(answer);
      });
    });
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: { storeId: withCampaign }, currentStoreId: withCampaign },
  });
  const { result } = await renderHook(useTargetView, { wrapper: appProviders(store) });
  const changeTo = (storeId: string) => act(async () => void store.dispatch(setCurrentStore({ storeId }, undefined)));
  // From here on the first store's answer has arrived and is being held, so the change of store
  // surely comes before its delivery.
  await waitFor(() => expect(deliver).toBeDefined());

  await changeTo(without);
  const isEmpty = { loadState: 'loaded', targetToShow: [], monthlyTargets: [] };
  await waitFor(() => expect(result.current).toMatchObject(isEmpty));
  // The second store's empty lists are already on show when the first store's answer is let
  // through.
  await act(async () => deliver?.());
  expect(result.current).toMatchObject(isEmpty);
  // The late answer must be kept out of the Redux state too, not just out of what the hook
  // returns.
  expect(store.getState().target).toMatchObject({ targets: [], loadFailed: false });

  // Going back shows the campaign, which proves that the empty lists above were not empty for want
  // of anything to show.
  await changeTo(withCampaign);
  await waitFor(() => expect(result.current.targetToShow).toHaveLength(1));
});
