/*
 * Loads the photo targets of a store and sends the writes that belong to them: the redirect flag,
 * the submission, photos added or removed, and the notice. Each call passes through outcome, which
 * turns it into an answer to branch on, and then isStillWanted is asked before its result reaches
 * the state. The writes hand their call to withNewToken as a function, so that it decides when the
 * call goes out. When a submission, an upload or a deletion fails, lookAgain loads the targets
 * anew before the write resolves to false.
 */
import * as v from 'valibot';

import { noBody, outcome } from '@/api/outcome';
import { ActivityAPI } from '@/api/services/ActivityAPI';
import { anyRecord, idShape, listOf, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import {
  STORE_EXECUTION_IMAGE_DELETE_SUCCESS,
  STORE_EXECUTION_IMAGE_UPLOAD_SUCCESS,
  STORE_EXECUTION_NOTIFICATION_UPDATE_SUCCESS,
  STORE_EXECUTION_REDIRECTION_FLAG_UPDATE_SUCCESS,
  STORE_EXECUTION_TARGET_ERROR,
  STORE_EXECUTION_TARGET_START,
  STORE_EXECUTION_TARGET_SUBMIT_ERROR,
  STORE_EXECUTION_TARGET_SUBMIT_SUCCESS,
  STORE_EXECUTION_TARGET_SUCCESS,
} from '@/features/activities/actionTypes';
import type { ActivityState, StoreExecutionTarget } from '@/features/activities/types';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import { whileLoading } from '@/features/session/whileLoading';
import { atMost } from '@/state/calls/atMost';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { currentStoreId } from '@/state/currentStoreId';
import type { AppThunk } from '@/state/types';

import { failedPart } from './failedPart';

interface Redirect {
  /** The id of the store's execution, in spite of its name. */
  storeExecutionTargetId: string;
  isRedirectToGuideline: boolean;
}

/**
 * The type admits no value but true, so this write can set the mark and not take it back.
 */
interface Notice {
  executionId: string;
  notifyUserStatus: true;
}

interface Photo {
  /** Of the target. */
  id: string;
  executionId: string;
  imageBase64: string;
  /** From 0. */
  taskIndex: number;
}

interface Submission {
  executionId: string;
  status: string;
}

interface StoredPhoto {
  isImageUploaded?: boolean;
  imageId?: string;
  url: string;
}

/**
 * TARGET_ERROR shares its payload type with TARGET_SUCCESS, and that type includes undefined:
 * failedPart gives undefined when the load ended without a word, and a record with hasFailed
 * otherwise.
 */
export type StoreExecutionAction =
  | { type: typeof STORE_EXECUTION_TARGET_START }
  | {
      type: typeof STORE_EXECUTION_TARGET_SUCCESS | typeof STORE_EXECUTION_TARGET_ERROR;
      payload: ActivityState['storeExecutionTarget'];
    }
  | { type: typeof STORE_EXECUTION_REDIRECTION_FLAG_UPDATE_SUCCESS; payload: Redirect }
  | {
      type: typeof STORE_EXECUTION_NOTIFICATION_UPDATE_SUCCESS;
      payload: { requestData: Notice; notifyUserStatus: true };
    }
  | {
      type: typeof STORE_EXECUTION_IMAGE_UPLOAD_SUCCESS;
      /**
       * An upload is placed by target id and task index, whereas a deletion below names the
       * execution and the photo. Code that handles both actions has to search in two different
       * ways.
       */
      payload: { id: string; taskIndex: number; response: StoredPhoto; date: string; time: string };
    }
  | {
      type: typeof STORE_EXECUTION_IMAGE_DELETE_SUCCESS;
      payload: { executionId: string; imageId: string; isImageUploaded?: boolean };
    }
  | { type: typeof STORE_EXECUTION_TARGET_SUBMIT_SUCCESS; payload: Submission }
  | { type: typeof STORE_EXECUTION_TARGET_SUBMIT_ERROR };

/**
 * Tasks, and the images of a task, may be null or absent. The store itself may not: it has to be a
 * record in each entry of data.
 */
const tasksShape = v.nullish(listOf({ imageArray: v.nullish(listOf()) }));
const targetsShape = recordOf({
  data: listOf({ store: recordOf({ status: v.nullish(v.string()), tasks: tasksShape }) }),
});

/** The last targets stay until new ones are there. Resolves as the loads of the challenges do. */
export const getStoreExecutionTargetData =
  ({ storeId, ...query }: { storeId: string }, config: RequestConfig): AppThunk<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    dispatch({ type: STORE_EXECUTION_TARGET_START });
    const call = ActivityAPI.getStoreExecutionTarget<{ data: StoreExecutionTarget[] }>(storeId, query, config);
    const answer = await outcome(call, targetsShape, { data: [] });
    // The state is read again after the wait, because it may have changed meanwhile. An unwanted
    // answer resolves to undefined and dispatches neither success nor error, which keeps it apart
    // from false, a load that failed.
    if (!isStillWanted(config, getState())) return;
    if (answer.ok) dispatch({ type: STORE_EXECUTION_TARGET_SUCCESS, payload: answer.data });
    else dispatch({ type: STORE_EXECUTION_TARGET_ERROR, payload: failedPart(answer) });
    return answer.ok;
  };

/** Resolves whether the guide may open: a refusal does not hold it back, a failed call does. */
export const updateExecutionTargetRedirectionFlag = whileLoading(
  (redirect: Redirect, config) =>
    async (dispatch, getState): Promise<boolean> => {
      // Nothing is sent on this line; the call starts when withNewToken runs the function.
      const send = () => ActivityAPI.updateStoreExecutionRedirectionFlag(redirect, config);
      const answer = await outcome(dispatch(withNewToken(config, send)), noBody);
      // A late answer must not open the guide, so it counts as false even if the write was done.
      if (!isStillWanted(config, getState())) return false;
      // The two ways to fail part here. With rejected false the service refused, and the result is
      // true; with rejected true the call itself failed, and the result is false. Neither records
      // the flag in the state.
      if (!answer.ok) return !answer.rejected;
      dispatch({ type: STORE_EXECUTION_REDIRECTION_FLAG_UPDATE_SUCCESS, payload: redirect });
      return true;
    },
);

// Each of the other writes resolves whether the answer says that it was done for the current store.

/** After a write that failed. Its answer may have been lost: what the targets say decides. */
const lookAgain =
  (config: RequestConfig): AppThunk<Promise<unknown>> =>
  (dispatch, getState) =>
    atMost(dispatch(getStoreExecutionTargetData({ storeId: currentStoreId(getState()) }, config)));

/**
 * The storeId is split off because it serves the reload alone; the request and the success action
 * carry just executionId and status.
 */
export const submitStoreExecutionTargetData = whileLoading(
  ({ storeId, ...submission }: Submission & { storeId: string }, config) =>
    async (dispatch, getState): Promise<boolean> => {
      const send = () => ActivityAPI.submitExecutionData(submission, config);
      const answer = await outcome(dispatch(withNewToken(config, send)), noBody);
      if (!isStillWanted(config, getState())) return false;
      if (answer.ok) {
        dispatch({ type: STORE_EXECUTION_TARGET_SUBMIT_SUCCESS, payload: submission });
        // Not awaited: the caller learns of the success at once, while the fresh targets arrive
        // later through their own actions.
        dispatch(getStoreExecutionTargetData({ storeId }, config));
      } else {
        dispatch({ type: STORE_EXECUTION_TARGET_SUBMIT_ERROR });
        // Awaited, unlike the reload after a success, so that the targets have had their chance to
        // show what became of the submission before the caller gets false. It asks for the store
        // that is current by then, not for the storeId passed in.
        await dispatch(lookAgain(config));
      }
      return answer.ok;
    },
);

/**
 * The answer to an upload has to carry the photo's id under success, since a later deletion names
 * the photo by that id.
 */
const storedShape = recordOf({ success: recordOf({ imageId: idShape }) });

/**
 * The target's id is kept out of the request, which identifies the photo's place by executionId
 * and taskIndex. It returns in the success action, where it tells which target gets the photo.
 */
export const storeExecutionImageUploadAction = whileLoading(
  ({ id, ...photo }: Photo, config) =>
    async (dispatch, getState): Promise<boolean> => {
      const send = () => ActivityAPI.uploadStoreExecutionImage<{ success: StoredPhoto }>(photo, config);
      const answer = await outcome(dispatch(withNewToken(config, send)), storedShape);
      if (!isStillWanted(config, getState())) return false;
      if (!answer.ok) {
        await dispatch(lookAgain(config));
        return false;
      }
      // One reading of the device's clock serves both texts, so date and time cannot fall on
      // different sides of midnight. It is taken when the answer has arrived, not when the upload
      // began.
      const now = new Date();
      const date = now.toLocaleDateString();
      // The h23 cycle counts hours from 00 to 23: five past midnight gives 00:05 and seven past
      // three in the afternoon 15:07. The date above follows the device's locale, the time does
      // not.
      const time = now.toLocaleTimeString('en-US', { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' });
      const payload = { id, taskIndex: photo.taskIndex, response: answer.data.success, date, time };
      dispatch({ type: STORE_EXECUTION_IMAGE_UPLOAD_SUCCESS, payload });
      return true;
    },
);

export const storeExecutionImageDeleteAction = whileLoading(
  ({ executionId, imageId }: { executionId: string; imageId: string }, config) =>
    async (dispatch, getState): Promise<boolean> => {
      type Body = { success?: { isImageUploaded?: boolean } | null };
      const send = () => ActivityAPI.deleteStoreExecutionImage<Body>({ data: { executionId, imageId } }, config);
      // Any record will do as an answer, because success may be null or absent. The payload then
      // has isImageUploaded undefined, and the deletion still counts as done.
      const answer = await outcome(dispatch(withNewToken(config, send)), anyRecord);
      if (!isStillWanted(config, getState())) return false;
      if (!answer.ok) {
        await dispatch(lookAgain(config));
        return false;
      }
      const payload = { executionId, imageId, isImageUploaded: answer.data.success?.isImageUploaded };
      dispatch({ type: STORE_EXECUTION_IMAGE_DELETE_SUCCESS, payload });
      return true;
    },
);

/** Nobody waits for this one, so no loader shows. */
export const storeExecutionUpdateNotificationAction =
  (requestData: Notice, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const send = () => ActivityAPI.storeExecutionUpdateNotification(requestData, config);
    const answer = await outcome(dispatch(withNewToken(config, send)), noBody);
    // A failure just resolves to false here; the targets are not loaded again as they are after
    // the other failed writes that change photos or submit.
    if (!answer.ok || !isStillWanted(config, getState())) return false;
    dispatch({ type: STORE_EXECUTION_NOTIFICATION_UPDATE_SUCCESS, payload: { requestData, notifyUserStatus: true } });
    return true;
  };
