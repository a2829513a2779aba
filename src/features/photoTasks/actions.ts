import * as v from 'valibot';

import { noBody, outcome } from '@/api/outcome';
import { VistrelAPI } from '@/api/services/VistrelAPI';
import { idShape, listOf, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import { whileLoading } from '@/features/session/whileLoading';
import type { Id } from '@/pricing/products/types';
import { atMost } from '@/state/calls/atMost';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk, RootState } from '@/state/types';

import * as types from './actionTypes';
import type { PhotoSubmission, TaskOfStore, VistrelState, VistrelTask, VistrelTaskPhoto } from './types';

export type VistrelAction =
  | {
      type:
        | typeof types.INIT_STORE_EXECUTION_LIST
        | typeof types.ERROR_STORE_EXECUTION_LIST
        | typeof types.STOP_STORE_EXECUTION_LIST
        | typeof types.UPDATED_ONBOARDING_TASK;
    }
  | { type: typeof types.FETCHED_STORE_EXECUTION_LIST; payload: VistrelState['targets'] }
  | { type: typeof types.OPENED_PHOTO_TASK; executionId: Id }
  | { type: typeof types.FETCHED_STORE_PHOTOS_CHALLENGE; executionId: Id; payload: VistrelTaskPhoto[] }
  | { type: typeof types.DELETED_TASK_PHOTO; executionId: Id; imageId: Id };

const text = v.nullish(v.string());
const taskFields = {
  executionId: idShape,
  status: text,
  taskType: text,
  missingProducts: v.nullish(listOf()),
  imageErrorResponses: v.nullish(listOf({ imageQualityIssue: text })),
};
const listShape = recordOf({ data: v.nullish(recordOf({ tasks: v.nullish(listOf(taskFields)) })) });

/** From now on the slice takes this task's photos and no others. */
export const openPhotoTask = (executionId: Id) => ({ type: types.OPENED_PHOTO_TASK, executionId });

/** Resolves whether the tasks are in the store. */
export const getStoreExecutionList =
  (storeId: string, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch({ type: types.INIT_STORE_EXECUTION_LIST });
    const answer = await outcome(VistrelAPI.getStoreExecutionList(storeId, config), listShape, {});
    if (!isStillWanted(config, getState())) return false;
    if (answer.ok) dispatch({ type: types.FETCHED_STORE_EXECUTION_LIST, payload: answer.data.data });
    else if (answer.rejected) dispatch({ type: types.ERROR_STORE_EXECUTION_LIST });
    dispatch({ type: types.STOP_STORE_EXECUTION_LIST });
    return answer.ok;
  };

/** Resolves whether the store may go on to the task: a refusal does not hold it back, a failed call does. */
export const putStoreVistrelUpdateStatusOnboarding = whileLoading(
  (task: TaskOfStore, config) =>
    async (dispatch, getState): Promise<boolean> => {
      const send = () => VistrelAPI.putStoreExecutionUpdate({ ...task, status: 'Initiated' }, config);
      const answer = await outcome(dispatch(withNewToken(config, send)), noBody);
      if (!isStillWanted(config, getState())) return false;
      if (answer.ok) dispatch({ type: types.UPDATED_ONBOARDING_TASK });
      return answer.ok || !answer.rejected;
    },
);

/** Resolves whether the photos are in the store. That takes minutes on a slow line, so no loader covers the app. */
export const getPhotosChallengeAction =
  (executionId: Id, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const answer = await outcome(VistrelAPI.getPhotosChallenge(executionId, config), listOf({ imageUrl: text }), []);
    if (!answer.ok || !isStillWanted(config, getState())) return false;
    dispatch({ type: types.FETCHED_STORE_PHOTOS_CHALLENGE, executionId, payload: answer.data });
    return true;
  };

export const getExecutionTaskAction = whileLoading(
  (task: TaskOfStore, config) =>
    async (_, getState): Promise<VistrelTask | undefined> => {
      const answer = await outcome(VistrelAPI.getExecutionTask(task, config), recordOf(taskFields));
      return answer.ok && isStillWanted(config, getState()) ? answer.data : undefined;
    },
);

// Each of the writes resolves whether it was done, and the screen loads the photos anew then. The answer of one that
// failed may have been lost: what the photos say decides.

const photosOf = ({ vistrel }: Pick<RootState, 'vistrel'>, executionId: Id) =>
  vistrel.photosOf === String(executionId) ? vistrel.photos : null;

export const imageUploadAction = whileLoading(
  (photo: TaskOfStore & { image: string }, config) =>
    async (dispatch, getState): Promise<boolean> => {
      const before = photosOf(getState(), photo.executionId);
      const send = () => VistrelAPI.postImageUpload(photo, config);
      const answer = await outcome(dispatch(withNewToken(config, send)), noBody);
      if (!isStillWanted(config, getState())) return false;
      if (answer.ok) return true;
      await atMost(dispatch(getPhotosChallengeAction(photo.executionId, config)));
      const after = photosOf(getState(), photo.executionId);
      return !!before && !!after && after.length > before.length;
    },
);

export const imageDeleteAction = whileLoading(
  (photo: TaskOfStore & { imageId: Id }, config) =>
    async (dispatch, getState): Promise<boolean> => {
      const send = () => VistrelAPI.deleteImage(photo, config);
      const answer = await outcome(dispatch(withNewToken(config, send)), noBody);
      if (!isStillWanted(config, getState())) return false;
      // The reload may fail, and the photo must not be submitted then.
      if (answer.ok) {
        dispatch({ type: types.DELETED_TASK_PHOTO, executionId: photo.executionId, imageId: photo.imageId });
        return true;
      }
      await atMost(dispatch(getPhotosChallengeAction(photo.executionId, config)));
      return photosOf(getState(), photo.executionId)?.every(({ imageId }) => imageId !== photo.imageId) ?? false;
    },
);

/** Resolves nothing for who has been signed out meanwhile. */
export const submitPhotosAction = whileLoading(
  (submission: PhotoSubmission, config) =>
    async (dispatch, getState): Promise<boolean | undefined> => {
      const send = () => VistrelAPI.postSubmitPhotos(submission, config);
      const answer = await outcome(dispatch(withNewToken(config, send)), noBody);
      return isStillWanted(config, getState(), 'signIn') ? answer.ok : undefined;
    },
);
