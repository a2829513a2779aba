/*
 * Tests the detail hook together with `useOpening`, on a test store with the network and
 * navigation replaced. `mockRedirect` gathers route names from both ways of leaving,
 * RedirectToView and a dispatched stack action, so a test can check where the user was led. Each
 * test sets its answers with `answerCalls` before it calls `open`, because `open` waits for the
 * first load to end.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { PhotoTimeoutTime } from '@/config/environment';
import { views } from '@/config/routes/views';
import type { TaskOpening } from '@/features/photoTasks/types';
import { network } from '@/platform/network';
import { LOGOUT_USER_SUCCESS } from '@/state/sharedActionTypes';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useExecutionVisualDetailView } from './useExecutionVisualDetailView';
import { useOpening } from './useOpening';

/**
 * Jest lifts `jest.mock` above the other code and lets its factories refer to outer variables only
 * if their names begin with `mock`.
 */
const mockRedirect = jest.fn();
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Stands in for focus with a plain effect, which runs on mount and again when the callback
  // changes; there is no navigator here to give focus.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  // Read when the hook is called, not when the module is mocked, by which time the constant below
  // has its value.
  useNavigation: () => mockNavigation,
}));
const mockNavigation = {
  isFocused: () => true,
  dispatch: ({ payload }: { payload: { name: string } }) => mockRedirect(payload.name),
};
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({ RedirectToView: mockRedirect }) }));

async function open(initialProps: TaskOpening) {
  setMarket('Turkey');
  // The mock is shared by the whole file, so calls from an earlier test would otherwise count in
  // this one.
  mockRedirect.mockClear();
  const store = createTestStore({ user: { loginstatus: true }, store: { currentStore: { storeId: '1' } } });
  const hook = await renderHook((params: TaskOpening) => useExecutionVisualDetailView(useOpening(params)), {
    wrapper: appProviders(store),
    initialProps,
  });
  await waitFor(() => expect(hook.result.current.isLoading).toBe(false));
  return { ...hook, store };
}

test.each<[string, TaskOpening, string]>([
  ['a push', { executionId: '7', pushNotification: true }, views.notificationList],
  ['its card', { taskData: { executionId: 7 } }, 'bottomTab'],
])('a task opened from %s keeps its record and its way back after the instructions', async (_, opening, route) => {
  answerCalls({ 'POST storeexecution/task': [200, { executionId: 7 }], 'vistrelimages/7': [200, []] });
  const { result, rerender } = await open(opening);
  // Mimics the return from the instructions, which brings the id alone. '7' and 7 are compared as
  // strings, so this is no new opening, and the push or the card still decides the way back.
  await rerender({ executionId: 7 });

  expect(result.current).toMatchObject({ task: { executionId: 7 }, isLoading: false });
  result.current.goBack();
  expect(mockRedirect.mock.calls.map(([name]) => name)).toEqual([route]);
});

test('who is signed out while the photos are submitted is not led back to the tabs', async () => {
  answerCalls({ 'vistrelimages/7': [200, []], 'POST vistrelimages/submit': [200] });
  const { result, store } = await open({ taskData: { executionId: 7 } });
  await act(async () => {
    // Not awaited yet, so that the logout falls while the submission is still under way.
    const submitted = result.current.submit();
    store.dispatch({ type: LOGOUT_USER_SUCCESS });
    await submitted;
  });
  expect(mockRedirect).not.toHaveBeenCalled();
});

test('a photo whose reload fails is told as an error, and the next return brings it; the list may take minutes', async () => {
  const photos = [{ imageId: 1, imageUrl: 'a.jpg', imageCreatedAt: '' }];
  // Keeps hold of the callbacks handed to `listen`, so that the test can report a connection
  // change itself.
  const listen = jest.spyOn(network, 'listen');
  const backEnd = answerCalls({ 'vistrelimages/7': [200, photos] });
  const { result, store } = await open({ taskData: { executionId: 7 } });
  expect(backEnd.mock.lastCall?.[0].timeout).toBe(PhotoTimeoutTime);
  // No path has an answer from here on, so the reload fails.
  answerCalls({});
  await act(async () => result.current.reloadPhotos());
  await waitFor(() => expect(store.getState().overlay.showOverlay).toBe(true));
  expect(result.current.slots.filter(Boolean)).toEqual(photos);
  // The task would go out without the new one.
  expect(result.current.canSubmit).toBe(false);

  answerCalls({ 'vistrelimages/7': [200, [...photos, { ...photos[0], imageId: 2 }]] });
  // Telling the listeners that there is a connection sets off the load that the failure left open.
  await act(async () => {
    for (const [connectionChanged] of listen.mock.calls) connectionChanged(true);
  });
  expect(result.current.slots.filter(Boolean)).toHaveLength(2);
  expect(result.current.canSubmit).toBe(true);
});

test('the verdict on a task brings the balance', async () => {
  answerCalls({ 'vistrelimages/7': [200, []], 'points/1': [200, { points: 120 }] });
  const { store } = await open({ taskData: { executionId: 7, status: 'Approved' } });
  // Waits separately, because the balance load is no part of the `isLoading` that `open` waits
  // for.
  await waitFor(() => expect(store.getState().user.userRewardPoints).toBe(120));
});
