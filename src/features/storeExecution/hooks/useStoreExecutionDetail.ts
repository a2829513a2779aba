/*
 * Brings together what the detail screen of one photo target shows and does. The target comes from
 * `useStoreExecutionTarget`; days left, tasks, header and the right to submit are worked out from
 * it in each drawing and not stored. Uploading, deleting and submitting go through `dispatchApi`.
 */
import { useCallback } from 'react';

import { storeExecutionStatus } from '@/config/constants/activities';
import {
  getStoreExecutionTargetData,
  storeExecutionImageDeleteAction,
  storeExecutionImageUploadAction,
  submitStoreExecutionTargetData,
} from '@/features/activities/targets/storeExecution';
import { hasAllPhotos, headerOf } from '@/features/storeExecution/rules';
import { useAskAgain } from '@/hooks/loading/useAskAgain';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { numberOfDay } from '@/utils/dates';

import { useStoreExecutionTarget } from './useStoreExecutionTarget';

/** The writes show no message when they fail: the screen just stays as it was. */
export function useStoreExecutionDetail() {
  const { getState } = useAppStore();
  const { dispatchApi } = useReduxApi();
  const storeId = useAppSelector(state => state.store.currentStore.storeId) ?? '';
  const { storeExecutionId: id, target, title, language } = useStoreExecutionTarget();
  useAskAgain(
    useCallback(() => {
      // The state is read when the callback runs, not when it is made, so it sees the latest load
      // without changing with each one. Unless that load has failed, nothing is asked for.
      if (getState().activity.targetsLoad?.hasFailed) return dispatchApi(getStoreExecutionTargetData, { storeId });
    }, [getState, dispatchApi, storeId]),
  );
  // Tells "not loaded yet" from "loaded and empty": `tasks` is an empty list in both cases, but
  // only the second may count as having no tasks.
  const areTargetsKnown = useAppSelector(state => !!state.activity.storeExecutionTarget?.data);
  // Empty until the target is known. This is the id of the target's `store` entry, not the `id`
  // above; the upload needs both.
  const executionId = target?.store.id ?? '';
  const daysLeft = numberOfDay(target?.submissionDate);
  const tasks = target?.store.tasks ?? [];

  return {
    storeExecutionId: id,
    target,
    title,
    language,
    daysLeft,
    tasks,
    /** There are none, also when a load no longer brings the target. */
    hasNoTasks: areTargetsKnown && tasks.length === 0,
    header: target && headerOf(target.store, daysLeft),
    canSubmit: hasAllPhotos(tasks),
    // The same for all drawings, so that a new photo redraws only its own task.
    onUploadImage: useCallback(
      (imageBase64: string, taskIndex: number) => {
        // Without image data there is nothing to send, so the call is left out. `taskIndex` says
        // which task the photo belongs to.
        if (imageBase64) dispatchApi(storeExecutionImageUploadAction, { id, executionId, imageBase64, taskIndex });
      },
      [dispatchApi, id, executionId],
    ),
    // Deleting goes by the image's own id and needs no task index.
    handleDelete: (imageId: string) => dispatchApi(storeExecutionImageDeleteAction, { executionId, imageId }),
    handleSubmitAction: () =>
      dispatchApi(submitStoreExecutionTargetData, { executionId, status: storeExecutionStatus.Submitted, storeId }),
  };
}
