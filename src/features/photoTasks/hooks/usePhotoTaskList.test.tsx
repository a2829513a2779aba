/*
 * Tests that the task list follows the current store, on a test store with the network, the
 * feature flag and navigation replaced. One hook stays mounted while the store changes twice,
 * first to one with tasks and then to one whose load fails.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { setCurrentStore } from '@/features/session/stores/stores';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { usePhotoTaskList } from './usePhotoTaskList';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
// Without the flag the hook passes no loader and reports `loaded`, so nothing would be tested.
jest.mock('@/hooks/flags/useFeatureFlagHook', () => ({ useFeatureFlagHook: () => ({ Targets_Vistrel: true }) }));
jest.mock('@react-navigation/native', () => ({
  // Runs the focus callback again when it changes, which is how a focused screen notices another
  // store.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  useNavigation: () => mockNavigation,
}));
const mockNavigation = { isFocused: () => true };

test("a change of store in the focused tab loads the new store's tasks, and keeps none of the old", async () => {
  setMarket('Turkey');
  // Store 3 has no answer here, so its load fails.
  answerCalls({
    'storeexecution/1': [200, { data: { tasks: [{ executionId: 10 }] } }],
    'storeexecution/2': [200, { data: { tasks: [{ executionId: 20 }] } }],
  });
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: { storeId: '1' }, currentStoreId: '1' },
  });
  const { result } = await renderHook(usePhotoTaskList, { wrapper: appProviders(store) });
  // `void` drops the dispatch result, so `act` waits only for the work that the change sets off.
  const changeTo = (storeId: string) => act(async () => void store.dispatch(setCurrentStore({ storeId }, '1')));
  const tasks = () => store.getState().vistrel.targets?.tasks;
  await waitFor(() => expect(tasks()).toEqual([{ executionId: 10 }]));

  await changeTo('2');
  expect(tasks()).toEqual([{ executionId: 20 }]);

  // This store's load finds no connection.
  await changeTo('3');
  const failure = { tryAgain: expect.any(Function) };
  // `hasPhotoTasks` is false although store 2 had a task: a failed load must not leave the
  // previous store's tasks on show.
  expect(result.current).toEqual({ hasPhotoTasks: false, isLoadingVistrelTarget: false, loadState: failure });
});
