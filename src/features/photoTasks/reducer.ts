/*
 * Keeps the store's task list and the photos of the one task that is open. The list goes through
 * its request, answer, error and stop actions, while photo actions count only if their execution
 * id is that of the open task.
 */
import { LOGOUT_USER_SUCCESS, type SharedAction, STORE_REPLACED } from '@/state/sharedActionTypes';

import type { VistrelAction } from './actions';
import * as types from './actionTypes';
import type { VistrelState } from './types';

// Loading from the start, so that no screen says "no tasks" before the first answer.
const initialState: VistrelState = { isLoadingVistrelTarget: true, targets: {}, photos: null };

export function vistrelReducer(state = initialState, action: VistrelAction | SharedAction): VistrelState {
  switch (action.type) {
    case STORE_REPLACED:
    case LOGOUT_USER_SUCCESS:
      return initialState;
    case types.INIT_STORE_EXECUTION_LIST:
      return { ...state, isLoadingVistrelTarget: true, targets: {} };
    case types.FETCHED_STORE_EXECUTION_LIST:
      return { ...state, isLoadingVistrelTarget: false, targets: action.payload };
    // The loading flag is untouched here; the stop action lowers it.
    case types.ERROR_STORE_EXECUTION_LIST:
      return { ...state, targets: {} };
    case types.STOP_STORE_EXECUTION_LIST:
      return { ...state, isLoadingVistrelTarget: false };
    case types.OPENED_PHOTO_TASK:
      // Opening the same task again keeps its photos. Ids are compared as strings, so 7 and '7'
      // are one task.
      if (state.photosOf === String(action.executionId)) return state;
      return { ...state, photosOf: String(action.executionId), photos: null };
    case types.FETCHED_STORE_PHOTOS_CHALLENGE:
      // A late answer for a task opened earlier must not replace the photos of the current one.
      return state.photosOf === String(action.executionId) ? { ...state, photos: action.payload } : state;
    case types.DELETED_TASK_PHOTO:
      if (state.photosOf !== String(action.executionId) || !state.photos) return state;
      return { ...state, photos: state.photos.filter(({ imageId }) => imageId !== action.imageId) };
    default:
      return state;
  }
}
