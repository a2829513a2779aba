/*
 * Keeps the state of the activities: three challenge parts, and the store's execution targets with
 * those that wait to be told. A challenge load passes through a start and then a success or an
 * error, and its mark in loads goes from running to answered or failed. Writes to a single target
 * go through changeExecution, which keeps the target list and the waiting list in step.
 */
import { CHECKOUT_SUCCESS } from '@/features/basket/actionTypes';
import { LOGOUT_USER_SUCCESS, type SharedAction, STORE_REPLACED } from '@/state/sharedActionTypes';

import * as types from './actionTypes';
import type { ChallengeAction } from './targets/challenges';
import type { StoreExecutionAction } from './targets/storeExecution';
import type { ActivityState, ChallengePart, StoreExecution, StoreExecutionTarget } from './types';

/**
 * An empty object means that a part has no content yet; a part with a list has it under data.
 */
const initialState: ActivityState = {
  loads: {},
  isLoading: false,
  firstPositionData: {},
  isLoadingMustHave: false,
  mustHaveProducts: {},
  storeExecutionTarget: {},
  notifyUsersTargetsCompleted: [],
  isLoadingRacksCoolers: false,
  racksAndCoolersData: {},
};

/**
 * The mark has to be exactly false. A target with status COMPLETED and no mark at all does not
 * wait.
 */
const isToBeTold = ({ store }: StoreExecutionTarget) =>
  store.status?.toLowerCase() === 'completed' && store.notifyUserStatus === false;

/** Changes a target both in the list and where it waits to be told. */
function changeExecution(
  state: ActivityState,
  isMeant: (target: StoreExecutionTarget) => boolean,
  change: (execution: StoreExecution) => Partial<StoreExecution>,
): ActivityState {
  const targets = state.storeExecutionTarget?.data;
  // Without a match the same state object goes back, so nothing that depends on it is updated.
  if (!targets?.some(isMeant)) return state;
  // Keyed by the old target objects. The waiting list is filtered out of the target list and holds
  // the same objects, so one lookup serves both, and they share the new object afterwards. Copies
  // in either list would no longer be found.
  const changed = new Map(
    targets.filter(isMeant).map(target => [target, { ...target, store: { ...target.store, ...change(target.store) } }]),
  );
  const latest = (target: StoreExecutionTarget) => changed.get(target) ?? target;
  return {
    ...state,
    storeExecutionTarget: { ...state.storeExecutionTarget, data: targets.map(latest) },
    notifyUsersTargetsCompleted: state.notifyUsersTargetsCompleted?.map(latest),
  };
}

/**
 * Compares the id of the execution inside store, not the id of the target around it.
 */
const hasExecution = (id: string) => (target: StoreExecutionTarget) => target.store.id === id;

const withLoad = (state: ActivityState, part: ChallengePart, load: ActivityState['loads'][ChallengePart]) => ({
  ...state,
  loads: { ...state.loads, [part]: load },
});

/** The last list stays until there is a new one. The mark of a failure goes, so that the part counts as still to load. */
const standing = <Part extends { data?: unknown }>(part: Part | undefined) => (part?.data ? part : {});

/**
 * An error action can still end as answered: an answer without any entry is no failure to load.
 */
const endOf = ({ isUnanswered }: { isUnanswered?: boolean }) => (isUnanswered ? 'failed' : 'answered');

export function activityReducer(
  state = initialState,
  action: ChallengeAction | StoreExecutionAction | SharedAction | { type: typeof CHECKOUT_SUCCESS },
): ActivityState {
  switch (action.type) {
    // Answers that are still out will be dropped, so their flags go down here.
    case STORE_REPLACED:
    case LOGOUT_USER_SUCCESS:
      return initialState;
    // The targets and the loading flags stay, so a load that is under way can still finish.
    case types.RESET_ACTIVITY_DATA:
      return { ...state, loads: {}, firstPositionData: {}, mustHaveProducts: {}, racksAndCoolersData: {} };

    case types.INIT_FIRST_POSITION:
      // The old content goes at once here, unlike the must-haves, which stay during a reload.
      return { ...withLoad(state, 'firstPositionData', 'running'), isLoading: true, firstPositionData: {} };
    case types.GET_FIRST_POSITION_SUCCESS:
    case types.GET_FIRST_POSITION_ERROR:
      return {
        ...withLoad(state, 'firstPositionData', endOf(action)),
        isLoading: false,
        firstPositionData: action.payload,
      };
    // What was ordered may have been missing.
    case CHECKOUT_SUCCESS:
      // Only the mark is cleared, so that the list is asked for again while the old one can still
      // be shown.
      return withLoad(state, 'mustHaveProducts', undefined);
    case types.INIT_MUST_HAVE_PRODUCTS:
      return {
        ...withLoad(state, 'mustHaveProducts', 'running'),
        isLoadingMustHave: true,
        mustHaveProducts: standing(state.mustHaveProducts),
      };
    case types.MUST_HAVE_PRODUCTS_SUCCESS:
    case types.MUST_HAVE_PRODUCTS_ERROR: {
      // With a list of three products in the state, a failed reload keeps those three. With no
      // list, the payload of the error takes the place.
      const keepsLast = action.type === types.MUST_HAVE_PRODUCTS_ERROR && state.mustHaveProducts?.data;
      return {
        ...withLoad(state, 'mustHaveProducts', endOf(action)),
        isLoadingMustHave: false,
        mustHaveProducts: keepsLast ? state.mustHaveProducts : action.payload,
      };
    }
    case types.INIT_RACKS_AND_COOLERS:
      return {
        ...withLoad(state, 'racksAndCoolersData', 'running'),
        isLoadingRacksCoolers: true,
        racksAndCoolersData: {},
      };
    case types.RACKS_AND_COOLERS_SUCCESS:
    case types.RACKS_AND_COOLERS_ERROR:
      return {
        ...withLoad(state, 'racksAndCoolersData', endOf(action)),
        isLoadingRacksCoolers: false,
        racksAndCoolersData: action.payload,
      };

    case types.STORE_EXECUTION_TARGET_START:
      return {
        ...state,
        targetsLoad: { isLoading: true },
        storeExecutionTarget: standing(state.storeExecutionTarget),
      };
    // The waiting list is made anew from the answer. Without data in the answer it becomes
    // undefined, which changeExecution allows for.
    case types.STORE_EXECUTION_TARGET_SUCCESS:
      return {
        ...state,
        targetsLoad: { hasFailed: false },
        storeExecutionTarget: action.payload,
        notifyUsersTargetsCompleted: action.payload?.data?.filter(isToBeTold),
      };
    case types.STORE_EXECUTION_TARGET_ERROR: {
      // A failed reload leaves the targets that stand and is recorded in targetsLoad alone.
      const hasTargets = !!state.storeExecutionTarget?.data;
      const failed = { ...state, targetsLoad: { hasFailed: true } };
      return hasTargets ? failed : { ...failed, storeExecutionTarget: action.payload };
    }
    case types.STORE_EXECUTION_TARGET_SUBMIT_SUCCESS: {
      const { executionId, status } = action.payload;
      return changeExecution(state, hasExecution(executionId), () => ({ status }));
    }
    case types.STORE_EXECUTION_REDIRECTION_FLAG_UPDATE_SUCCESS: {
      const { storeExecutionTargetId, isRedirectToGuideline } = action.payload;
      return changeExecution(state, hasExecution(storeExecutionTargetId), () => ({ isRedirectToGuideline }));
    }
    case types.STORE_EXECUTION_NOTIFICATION_UPDATE_SUCCESS:
      return changeExecution(state, hasExecution(action.payload.requestData.executionId), () => ({
        notifyUserStatus: true,
      }));
    case types.STORE_EXECUTION_IMAGE_UPLOAD_SUCCESS: {
      const { id, taskIndex, response, date, time } = action.payload;
      // A photo without an id could not be found again by a later deletion, which goes by the id.
      if (!response.imageId) return state;
      const image = { id: response.imageId, url: response.url, date, time };
      // The task has to exist, or no target matches and the state stays as it is. With taskIndex 1
      // and a second task without photos, that task gets a list of one image, and the first task
      // is passed on untouched.
      return changeExecution(
        state,
        target => target.id === id && target.store.tasks?.[taskIndex] !== undefined,
        ({ tasks }) => ({
          isImageUploaded: response.isImageUploaded,
          tasks: tasks?.map((task, index) =>
            index === taskIndex ? { ...task, imageArray: [...(task.imageArray ?? []), image] } : task,
          ),
        }),
      );
    }
    case types.STORE_EXECUTION_IMAGE_DELETE_SUCCESS: {
      const { executionId, imageId, isImageUploaded } = action.payload;
      // Looks through each task of the execution, as the action names no task. A task without a
      // photo list is passed on as it is.
      return changeExecution(state, hasExecution(executionId), ({ tasks }) => ({
        isImageUploaded,
        tasks: tasks?.map(task =>
          task.imageArray ? { ...task, imageArray: task.imageArray.filter(({ id }) => id !== imageId) } : task,
        ),
      }));
    }
    default:
      return state;
  }
}
