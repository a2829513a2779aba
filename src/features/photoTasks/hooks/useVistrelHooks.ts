/*
 * Binds the photo-task actions to the current store, so that callers pass only execution ids,
 * images or photos. Each function hands one action and its argument to dispatchApi and returns
 * what that call returns, so success and failure are left to the caller.
 */
import { useMemo } from 'react';

import * as actions from '@/features/photoTasks/actions';
import type { PhotoSubmission } from '@/features/photoTasks/types';
import { useReduxApi } from '@/hooks/useReduxApi';
import type { Id } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';

/** The calls of the current store's photo tasks. They change with the store and with nothing else. */
export function useVistrelHooks() {
  const { dispatchApi } = useReduxApi();
  const storeId = useAppSelector(state => state.store.currentStore.storeId) ?? '';

  // The object keeps its identity until dispatchApi or the store id changes. Without the memo, an
  // effect that depends on it would run again after each render.
  return useMemo(
    () => ({
      fetchedStoreExecutionList: () => dispatchApi(actions.getStoreExecutionList, storeId),
      putStoreExecutionUpdateTask: (executionId: Id) =>
        dispatchApi(actions.putStoreVistrelUpdateStatusOnboarding, { executionId, storeId }),
      getExecutionTask: (executionId: Id) => dispatchApi(actions.getExecutionTaskAction, { storeId, executionId }),
      fetchPhotosChallenge: (executionId: Id) => dispatchApi(actions.getPhotosChallengeAction, executionId),
      uploadPhoto: (image: string, executionId: Id) =>
        dispatchApi(actions.imageUploadAction, { executionId, storeId, image }),
      deletePhoto: (imageId: Id, executionId: Id) =>
        dispatchApi(actions.imageDeleteAction, { executionId, storeId, imageId }),
      submitPhotos: (photos: Omit<PhotoSubmission, 'storeId'>) =>
        dispatchApi(actions.submitPhotosAction, { storeId, ...photos }),
    }),
    [dispatchApi, storeId],
  );
}
