/*
 * Checks the calls for photo tasks against a mocked back end. The table runs each action through
 * the shared loader tests; the tests after it cover what is special here, namely how a write with
 * a lost answer is settled by reloading the photos, whose photos the slice takes, and what a 204
 * means. They work on a real store, so the reducer is tested along with the actions.
 */
import { createReduxApi } from '@/state/calls/reduxApi';
import { STORE_REPLACED } from '@/state/sharedActionTypes';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { testLoaders } from '@/testing/loaderTables';

import * as actions from './actions';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const task = { executionId: 7, storeId: '100' };
const photo = { imageId: 1, imageUrl: 'a.jpg', imageCreatedAt: '' };
/**
 * Shared by the writes, which look only at whether the call went through, whatever its body holds.
 */
const readsNoBody = { answer: {}, takes: ['null', '{}', '[]', 'a page'] };

testLoaders([
  {
    name: 'the photo tasks',
    load: api => api(actions.getStoreExecutionList, '100'),
    address: 'storeexecution/100',
    answer: { data: { tasks: [{ executionId: 7 }] } },
    takes: ['{}', 'data.tasks'],
  },
  {
    name: 'one task',
    load: api => api(actions.getExecutionTaskAction, task),
    address: 'POST storeexecution/task',
    answer: { executionId: 7 },
  },
  {
    name: 'its photos',
    // The slice takes photos only of the task named in `photosOf`, so the state below must name
    // it. The id is a number here and a string there.
    load: api => api(actions.getPhotosChallengeAction, 7),
    address: 'vistrelimages/7',
    answer: [photo],
    takes: ['[]'],
    state: { vistrel: { photosOf: '7' } },
  },
  {
    name: 'its start',
    load: api => api(actions.putStoreVistrelUpdateStatusOnboarding, task),
    address: 'PUT storeexecution/update',
    isSentAgain: true,
    ...readsNoBody,
  },
  {
    name: 'a new photo',
    load: api => api(actions.imageUploadAction, { ...task, image: 'AA' }),
    address: 'POST vistrelimages/upload',
    isSentAgain: true,
    ...readsNoBody,
  },
  {
    name: 'a deleted photo',
    load: api => api(actions.imageDeleteAction, { ...task, imageId: 1 }),
    address: 'POST vistrelimages/delete',
    isSentAgain: true,
    ...readsNoBody,
  },
  {
    name: 'the finished photos',
    // The submission passes `signIn` when it asks whether its result is still wanted, unlike the
    // other actions, and so has that scope here.
    load: api => api(actions.submitPhotosAction, { ...task, images: [] }),
    address: 'POST vistrelimages/submit',
    isSentAgain: true,
    scope: 'signIn',
    ...readsNoBody,
  },
]);

// Each row starts with one photo in the store. An upload counts as done if the reload brings more
// than before: 2 against 1 is done, 1 against 1 is not. A deletion counts as done if image 1 is no
// longer in the list.
test.each([
  ['an upload', 'that was stored', [photo, { ...photo, imageId: 2 }], true],
  ['an upload', 'that was not', [photo], false],
  ['a deletion', 'that was done', [], true],
  ['a deletion', 'that was not', [photo], false],
])('%s without an answer, %s, shows in the photos: %j', async (what, _, photos, isDone) => {
  const store = createTestStore({ vistrel: { photosOf: '7', photos: [photo] } });
  const { dispatchApi } = createReduxApi(store);
  // Only the reload has an answer. The write itself fails, which forces the action to judge by the
  // photos.
  answerCalls({ 'vistrelimages/7': [200, photos] });
  const call =
    what === 'an upload'
      ? dispatchApi(actions.imageUploadAction, { ...task, image: 'AA' })
      : dispatchApi(actions.imageDeleteAction, { ...task, imageId: 1 });
  // The elements are evaluated from left to right, so the store is read after the call has ended.
  expect([await call, store.getState().vistrel.photos]).toEqual([isDone, photos]);
});

test('the open task keeps its own photos, loses a deleted one without the reload, and goes with the store', async () => {
  const store = createTestStore({ vistrel: { photosOf: '7', photos: [photo] } });
  const { dispatchApi } = createReduxApi(store);
  // No answer is given for the photos of task 7, so the deleted one can vanish only by the action
  // that the deletion itself dispatches.
  answerCalls({ 'vistrelimages/8': [200, []], 'POST vistrelimages/delete': [200] });

  // The call succeeds, but task 7 is the open one, and the empty list of task 8 must not replace
  // its photos.
  await dispatchApi(actions.getPhotosChallengeAction, 8);
  expect(store.getState().vistrel.photos).toEqual([photo]);
  await dispatchApi(actions.imageDeleteAction, { ...task, imageId: 1 });
  expect(store.getState().vistrel.photos).toEqual([]);
  store.dispatch({ type: STORE_REPLACED });
  // `photos` is null again, which means not loaded, whereas an empty list means a task without
  // photos. An upload without an answer depends on the difference: with null it has nothing to
  // compare and resolves false.
  expect(store.getState().vistrel).toEqual({ isLoadingVistrelTarget: true, targets: {}, photos: null });
});

// Such an answer has no body, yet both loads count as successful, the loading flag goes down, and
// the photos become an empty list instead of staying null.
test('a 204 says that there are no tasks, or no photos of one yet', async () => {
  const store = createTestStore({ store: { currentStore: { storeId: '100' } }, vistrel: { photosOf: '7' } });
  const { dispatchApi } = createReduxApi(store);
  answerCalls({ 'storeexecution/100': [204], 'vistrelimages/7': [204] });
  expect(await dispatchApi(actions.getStoreExecutionList, '100')).toBe(true);
  expect(await dispatchApi(actions.getPhotosChallengeAction, 7)).toBe(true);
  expect(store.getState().vistrel).toMatchObject({ isLoadingVistrelTarget: false, photos: [] });
});
