/*
 * Brings together a task, its photos and its status for the detail screen, and offers the ways on:
 * back, instructions and submission. A task that was handed over is used as it is; without one, or
 * after a push, the record is loaded by its id. The photos are read from the Redux state, while
 * their load state is kept here. Slots, lock and message are worked out anew at each render, so
 * they cannot fall out of step with the task.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { ToastType } from '@/config/codes/toastTypes';
import { views } from '@/config/routes/views';
import { openPhotoTask } from '@/features/photoTasks/actions';
import { handleNotificationData } from '@/features/photoTasks/rules/result';
import { ensureThreePositions, hasPhoto, imagesToSubmit } from '@/features/photoTasks/rules/slots';
import { getTaskStatus } from '@/features/photoTasks/rules/status';
import type { TaskOpening } from '@/features/photoTasks/types';
import { useBalanceLoader } from '@/features/points/hooks/useBalance';
import { useGoToSellMore } from '@/features/sellMore/hooks/useGoToSellMore';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { allOf, hasFailed } from '@/hooks/loading/loadState';
import { useLoad } from '@/hooks/loading/useLoad';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useToast } from '@/hooks/toasts/useToast';
import type { Id } from '@/pricing/products/types';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

import { useVistrelHooks } from './useVistrelHooks';

/** One opening of a task. Slots and message follow from the task and its photos. */
export function useExecutionVisualDetailView({
  executionId,
  taskData,
  pushNotification,
}: TaskOpening & { executionId: Id }) {
  const dispatch = useAppDispatch();
  const { Translate: texts } = useTranslate();
  const navigation = useNavigation();
  const { OpenOnTop } = useNavigate();
  const { showToast } = useToast();
  const goToSellMore = useGoToSellMore();
  const { getExecutionTask, fetchPhotosChallenge, submitPhotos } = useVistrelHooks();
  // A push has its task loaded even if it brought one along.
  const given = pushNotification ? undefined : taskData;
  const loadTask = useCallback(() => getExecutionTask(executionId), [getExecutionTask, executionId]);
  const loadPhotos = useCallback(() => {
    dispatch(openPhotoTask(executionId));
    return fetchPhotosChallenge(executionId);
  }, [dispatch, fetchPhotosChallenge, executionId]);

  // The hook has to be called at each render, so a task that needs no loading is expressed by an
  // undefined loader.
  const taskLoad = useLoad(given ? undefined : loadTask);
  // One error is enough for both.
  const photosLoad = useLoad(loadPhotos, { isQuiet: !given });
  const task = given ?? taskLoad.data;
  const isLoading = taskLoad.isLoading || photosLoad.isLoading;
  // Counts towards the returned `isLoading` but not towards the check on `photos` below, so other
  // work in the app does not empty the slots.
  const isBusy = useAppSelector(state => state.global.loading);
  // Null until loading has ended, and also when the stored photos belong to another task: with
  // `photosOf` '6' and id 7 the slots stay empty. The id is made a string because it may arrive as
  // a number.
  const photos = useAppSelector(({ vistrel }) =>
    !isLoading && vistrel.photosOf === String(executionId) ? vistrel.photos : null,
  );

  const status = getTaskStatus(task);
  const loadBalance = useBalanceLoader();
  // What the task has earned is on the account by now.
  useLoad(status.taskApproved ? loadBalance : undefined, { isQuiet: true });
  const slots = ensureThreePositions(photos ?? []);
  const isOver = status.taskCompleted || status.taskFinished;
  // A task that is over but still counts as submitted has no result to tell yet.
  const hasResult = task && isOver && !status.taskSubmitted;

  // A given task leaves only the photos' load state to report. The screen is locked until the task
  // is known. The message gets undefined instead of empty slots when there are no photos to go by,
  // so the two cases can be told apart.
  return {
    task,
    status,
    slots,
    isLoading: isLoading || isBusy,
    loadState: given ? photosLoad.loadState : allOf(taskLoad.loadState, photosLoad.loadState),
    isLocked: !task || isOver || status.taskSubmitted,
    // Photos that stand after a failed reload may lack the newest one.
    canSubmit: hasPhoto(slots) && !hasFailed(photosLoad.loadState),
    reloadPhotos: photosLoad.reload,
    message: hasResult ? handleNotificationData(task, photos ? slots : undefined, name => texts[name]) : undefined,
    // The list takes this screen's place: on top of it, the two back arrows would lead to each other for ever.
    goBack: () => (pushNotification ? navigation.dispatch(StackActions.popTo(views.notificationList)) : goToSellMore()),
    openInstructions() {
      if (!task) return;
      OpenOnTop(views.onboardingTaskView, {
        taskData: task,
        hideButtons: true,
        closeBtnLink: 'executionVisualDetailView',
      });
    },
    async submit() {
      const isSent = await submitPhotos({ executionId, challengeType: task?.taskType, images: imagesToSubmit(slots) });
      // Undefined is neither success nor failure: nothing is shown and the screen stays, as when
      // the user signs out during the request. A plain falsy check would treat a failed submission
      // the same way and hide its error.
      if (isSent === undefined) return;
      const title = isSent
        ? texts.Vistrel_rewards_targets_your_photos_have_been_successfully_submitted
        : texts.Vistrel_rewards_targets_something_went_wrong_please_try_again;
      // The screen is left after a failure too, and the toast follows with the title that fits the
      // outcome.
      goToSellMore();
      showToast({ type: isSent ? ToastType.PUSH_NOTIFICATIONS_ON : ToastType.ERROR, customProps: { title } });
    },
  };
}
