/*
 * Describes each loader of the activities as a row: the call, the address it must reach and an
 * answer for it. The shared loader tests run over both tables. Two more tests then reuse single
 * rows, some by their position and some by their name, so neither can be changed freely.
 */
import { createReduxApi } from '@/state/calls/reduxApi';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { type LoaderRow, testLoaders } from '@/testing/loaderTables';

import * as actions from '.';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * The 100 comes back in the addresses of the rows that pass this store.
 */
const store = { storeId: '100' };
/**
 * The target has an id of its own, T, and its execution has another, E. Most writes name the
 * execution, and the upload names both.
 */
const target = { id: 'T', store: { id: 'E', tasks: [{ imageArray: [{ id: 'old', url: 'old.jpg' }] }] } };
/**
 * Seeds the store with the target, so that a write finds something to change.
 */
const state = { activity: { storeExecutionTarget: { data: [target] } } };
const readsNoBody = { answer: { success: true }, takes: ['null', '{}', '[]', 'a page'], state };
/**
 * Uploading and deleting share this address and differ only in the method.
 */
const photos = 'perfectstore/executionTargetImageUpload';

const challenges: LoaderRow[] = [
  {
    name: 'the first position',
    load: api => api(actions.getFirstPositionData, store),
    address: 'perfectstore/firstposition/100',
    answer: { data: [{ targetName: { en: 'First' }, store: { visits: [{ status: 'yes' }] } }] },
    takes: ['data.0.store.visits'],
  },
  {
    name: 'the must-have products',
    load: api => api(actions.getMustHaveProductsData, store),
    address: 'perfectstore/musthaveproducts/100',
    answer: { data: [{ productList: [{ 7: true }] }] },
    takes: ['data.0.productList'],
  },
  {
    name: 'racks and coolers',
    load: api => api(actions.getRacksAndCoolersData, store),
    address: 'perfectstore/racksandcoolers/100',
    answer: { data: [{ rackList: [{ count: 1 }] }] },
    takes: ['data.0.rackList'],
  },
  {
    name: 'the execution targets',
    load: api => api(actions.getStoreExecutionTargetData, store),
    address: 'perfectstore/storeexecution/100',
    answer: { data: [target] },
    takes: ['data.0.store.tasks', 'data.0.store.tasks.0.imageArray'],
  },
  {
    name: 'the guideline mark',
    load: api =>
      api(actions.updateExecutionTargetRedirectionFlag, { storeExecutionTargetId: 'E', isRedirectToGuideline: false }),
    address: 'PUT perfectstore/updateExecutionRedirectionFlag',
    isSentAgain: true,
    ...readsNoBody,
  },
  {
    name: 'a target that was shown',
    load: api => api(actions.storeExecutionUpdateNotificationAction, { executionId: 'E', notifyUserStatus: true }),
    address: 'PUT perfectstore/executionUpdateNotifyUser',
    isSentAgain: true,
    ...readsNoBody,
  },
  {
    name: 'a submission',
    // Besides its own address this row answers the target list of store 100, here with an empty
    // list.
    load: api => api(actions.submitStoreExecutionTargetData, { executionId: 'E', status: 'Submitted', ...store }),
    address: 'POST perfectstore/executionUpdateStatus',
    isSentAgain: true,
    others: { 'perfectstore/storeexecution/100': [200, { data: [] }] },
    ...readsNoBody,
  },
  {
    name: 'a new photo',
    // The reducer finds the target of an uploaded photo by the outer id, T, and its task by the
    // index, which counts from 0.
    load: api =>
      api(actions.storeExecutionImageUploadAction, { id: 'T', executionId: 'E', imageBase64: 'AA', taskIndex: 0 }),
    address: `POST ${photos}`,
    isSentAgain: true,
    answer: { success: { isImageUploaded: true, imageId: 'new', url: 'new.jpg' } },
    state,
  },
  {
    name: 'a deleted photo',
    // No task is named: the photo is found by its own id among the tasks of execution E.
    load: api => api(actions.storeExecutionImageDeleteAction, { executionId: 'E', imageId: 'old' }),
    address: `DELETE ${photos}`,
    isSentAgain: true,
    answer: { success: { isImageUploaded: false } },
    takes: ['{}'],
    state,
  },
];

const games: LoaderRow[] = [
  {
    name: 'the games',
    load: api => api(actions.getGamesListData),
    address: 'game',
    answer: { data: [{ Id: 1, GameSettings: { SliceSettings: [{ Point: 5 }] } }] },
    takes: ['data.0.GameSettings.SliceSettings'],
  },
  {
    name: 'the leader boards',
    load: api => api(actions.getLeaderBoardData, 1),
    address: 'games/leaderboard/1',
    answer: { WeeklyPrizes: [{ points: 5 }] },
    takes: ['{}', 'WeeklyPrizes'],
  },
  {
    name: 'a spin',
    load: api => api(actions.getGameWOFSpinResultAction, 1),
    address: 'games/spin/1',
    isSentAgain: true,
    answer: { success: true, data: { sliceWon: 2 } },
    takes: ['{}'],
  },
  {
    name: 'a score',
    // The arguments hold no store id, so the 100 at the end of the address has to come from
    // elsewhere than this call. The score of 30 is not part of the address.
    load: api => api(actions.submitGameScore, { id: 1, score: 30 }),
    address: 'POST games/score/1/100',
    isSentAgain: true,
    answer: { success: true },
    takes: ['{}', '[]', 'a page'],
  },
  {
    name: 'a quiz',
    load: api => api(actions.submitQuizRedemption, { id: 1, quizPassed: true }),
    address: 'POST games/quiz/1',
    isSentAgain: true,
    answer: { success: true },
    takes: ['{}'],
  },
  {
    name: 'the balance after a win',
    load: api => api(actions.getPointsAction, '100'),
    address: 'points/100',
    answer: { points: 12 },
    takes: ['{}'],
  },
];

testLoaders([...challenges, ...games]);

// The slices pick the rows that load lists: the first four challenges, up to the execution
// targets, and the first two games, up to the leader boards. A row put in before these would shift
// the choice.
test.each([...challenges.slice(0, 4), ...games.slice(0, 2)])(
  '$name: a 204 says that there are none',
  async ({ load, address }) => {
    // Only the current store is seeded here, so no earlier list can pass for the result.
    const { dispatchApi } = createReduxApi(createTestStore({ store: { currentStore: { storeId: '100' } } }));
    answerCalls({ [address]: [204] });
    // A truthy result means that the empty reply counted as a good answer and not as a failure.
    expect(await load(dispatchApi)).toBeTruthy();
  },
);

// Each change is what the server holds after the write went through. It is laid over the store
// part of the target, so a given tasks list replaces the old one whole.
test.each([
  ['a submission', { status: 'Submitted' }],
  ['a new photo', { tasks: [{ imageArray: [{ id: 'old' }, { id: 'new' }] }] }],
  ['a deleted photo', { tasks: [{ imageArray: [] }] }],
])('%s whose answer was lost shows in the target', async (what, change) => {
  const shop = createTestStore({ ...state, store: { currentStore: { storeId: '100' } } });
  const data = [{ ...target, store: { ...target.store, ...change } }];
  // Only the target list is answered, not the write itself, so the new state can reach the store
  // only by reading that list.
  answerCalls({ 'perfectstore/storeexecution/100': [200, { data }] });
  // The row is found by its name. A name that matches none would load nothing, and the check below
  // would fail because the seeded target still stands there unchanged.
  await challenges.find(({ name }) => name === what)?.load(createReduxApi(shop).dispatchApi);
  expect(shop.getState().activity.storeExecutionTarget?.data).toEqual(data);
});
