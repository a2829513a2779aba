/*
 * Feeds plain actions to the activity reducer and compares the states that come out. Most tests
 * start from one deeply frozen state with three targets, which the reducer itself has loaded, so
 * that no case can spoil the next. Where the meaning of a state counts more than its fields, the
 * sell-more helpers missingParts and isListed read it.
 */
import { CHECKOUT_SUCCESS } from '@/features/basket/actionTypes';
import { isListed, missingParts } from '@/features/sellMore/sections';
import { LOGOUT_USER_SUCCESS, STORE_REPLACED } from '@/state/sharedActionTypes';

import * as types from './actionTypes';
import { activityReducer } from './reducer';
import type { StoreExecution } from './types';

/**
 * Freezes a value and everything under it, so that a reducer that writes to its old state throws
 * in strict mode. The value must not contain itself, or this would never end.
 */
function frozen<Value>(value: Value): Value {
  if (typeof value === 'object' && value !== null) Object.values(Object.freeze(value)).forEach(frozen);
  return value;
}

const photo = { id: 'p1', url: 'p1.jpg' };
/**
 * The two ids differ by their first letter: '1' gives target T1 with execution E1. A test can so
 * pass the wrong kind on purpose.
 */
const target = (id: string, store: Partial<StoreExecution>) => ({ id: `T${id}`, store: { id: `E${id}`, ...store } });
/**
 * Only the first is both completed, in whatever case, and marked false. The second has no mark and
 * the third is pending. The empty second task of the first is there to receive a first photo.
 */
const data = [
  target('1', { status: 'COMPLETED', notifyUserStatus: false, tasks: [{ imageArray: [photo] }, {}] }),
  target('2', { status: 'Completed' }),
  target('3', { status: 'Pending', notifyUserStatus: false }),
];
/**
 * The reducer keeps the payload as it is, so this freezes the targets in data as well.
 */
const loaded = frozen(activityReducer(undefined, { type: types.STORE_EXECUTION_TARGET_SUCCESS, payload: { data } }));

const taken = { date: '3/4/2025', time: '09:05' };
/**
 * Without the third argument the answer carries no image id.
 */
const upload = (id: string, taskIndex: number, imageId?: string) => ({
  type: types.STORE_EXECUTION_IMAGE_UPLOAD_SUCCESS,
  payload: { id, taskIndex, response: { imageId, url: 'p2.jpg', isImageUploaded: true }, ...taken },
});
const deletion = (executionId: string) => ({
  type: types.STORE_EXECUTION_IMAGE_DELETE_SUCCESS,
  payload: { executionId, imageId: 'p1', isImageUploaded: false },
});

test('only a completed target that is marked as not told waits to be told', () => {
  expect(loaded.notifyUsersTargetsCompleted).toEqual([data[0]]);
});

test.each<[string, Parameters<typeof activityReducer>[1], Partial<StoreExecution>]>([
  [
    'the guideline mark',
    {
      type: types.STORE_EXECUTION_REDIRECTION_FLAG_UPDATE_SUCCESS,
      payload: { storeExecutionTargetId: 'E1', isRedirectToGuideline: true },
    },
    { isRedirectToGuideline: true },
  ],
  [
    'being told',
    {
      type: types.STORE_EXECUTION_NOTIFICATION_UPDATE_SUCCESS,
      payload: { requestData: { executionId: 'E1', notifyUserStatus: true }, notifyUserStatus: true },
    },
    { notifyUserStatus: true },
  ],
  [
    "a task's first photo",
    upload('T1', 1, 'p2'),
    {
      isImageUploaded: true,
      tasks: [{ imageArray: [photo] }, { imageArray: [{ id: 'p2', url: 'p2.jpg', ...taken }] }],
    },
  ],
  [
    'a submission',
    { type: types.STORE_EXECUTION_TARGET_SUBMIT_SUCCESS, payload: { executionId: 'E1', status: 'Submitted' } },
    { status: 'Submitted' },
  ],
  ['a deleted photo', deletion('E1'), { isImageUploaded: false, tasks: [{ imageArray: [] }, {}] }],
])('%s changes one target, in both lists', (_, action, change) => {
  const { storeExecutionTarget, notifyUsersTargetsCompleted } = activityReducer(loaded, action);
  // The change is laid over the store part of the first target; the target's own id stays.
  const changed = target('1', { ...data[0]?.store, ...change });
  expect(storeExecutionTarget?.data).toEqual([changed, ...data.slice(1)]);
  // The waiting list is not filtered again after a change: a target that has been told stays in
  // it, with its new mark.
  expect(notifyUsersTargetsCompleted).toEqual([changed]);
});

// The first and last rows each pass the kind of id that the other action expects. Index 2 is just
// past the two tasks of T1, which are 0 and 1.
test.each([
  ['an unknown target', upload('E1', 0, 'p2')],
  ['an unknown task', upload('T1', 2, 'p2')],
  ['no id', upload('T1', 0)],
  ['an unknown execution', deletion('T1')],
])('a photo with %s changes nothing', (_, action) => {
  // toBe asks for the very same object, so that nothing that compares states sees a change.
  expect(activityReducer(loaded, action)).toBe(loaded);
});

test('a reset empties the challenges, and leaves the targets and the flags', () => {
  // A load that is running has to keep its flag, since its end will still arrive.
  const before = { ...loaded, isLoading: true, mustHaveProducts: { data: [] } };
  expect(activityReducer(before, { type: types.RESET_ACTIVITY_DATA })).toEqual({ ...loaded, isLoading: true });
});

test.each([STORE_REPLACED, LOGOUT_USER_SUCCESS])('%s empties the targets', type => {
  const { storeExecutionTarget, notifyUsersTargetsCompleted } = activityReducer(loaded, { type });
  expect([storeExecutionTarget, notifyUsersTargetsCompleted]).toEqual([{}, []]);
});

test('targets and must-haves that stand outlive a reload that fails; those were loaded for the last order', () => {
  const failed = { payload: { hasFailed: true } } as const;
  const targets = activityReducer(loaded, { type: types.STORE_EXECUTION_TARGET_ERROR, ...failed });
  expect(targets).toEqual({ ...loaded, targetsLoad: { hasFailed: true } });

  const mustHaves = { data: [{}] };
  const known = activityReducer(loaded, { type: types.MUST_HAVE_PRODUCTS_SUCCESS, payload: mustHaves });
  const ordered = activityReducer(known, { type: CHECKOUT_SUCCESS });
  // The checkout takes away only the load mark. Before it no part is missing; after it the
  // must-haves count as missing although their list is still there.
  expect([known, ordered].map(state => missingParts([{ id: 'musthaves' }], state))).toEqual([[], ['mustHaveProducts']]);
  const loading = activityReducer(ordered, { type: types.INIT_MUST_HAVE_PRODUCTS });
  const { mustHaveProducts, loads } = activityReducer(loading, {
    type: types.MUST_HAVE_PRODUCTS_ERROR,
    ...failed,
    isUnanswered: true,
  });
  // The list has outlived the checkout, the new start and the failure, and only the mark tells
  // that the reload failed.
  expect([mustHaveProducts, loads.mustHaveProducts]).toEqual([mustHaves, 'failed']);
});

test.each([
  ['musthaves', types.MUST_HAVE_PRODUCTS_ERROR, types.INIT_MUST_HAVE_PRODUCTS],
  ['StoreExecution', types.STORE_EXECUTION_TARGET_ERROR, types.STORE_EXECUTION_TARGET_START],
] as const)('while "%s" is asked for again after a failure, the tab is not empty', (id, error, start) => {
  const failed = activityReducer(undefined, { type: error, payload: { hasFailed: true } });
  const isShown = (activity: typeof failed) =>
    isListed({ id }, { activity, hasRecommendations: false, isStoreExecutionOn: true });
  // The failure is kept as the part's content and hides it. The new start replaces that content
  // with an empty object, since it has no data, and the part is listed again.
  expect([failed, activityReducer(failed, { type: start })].map(isShown)).toEqual([false, true]);
});
