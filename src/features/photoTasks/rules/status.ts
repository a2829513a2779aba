/*
 * Derives the yes-or-no facts about a task that the screens and the message rules share. An absent
 * task is accepted by all but the cooler check.
 */
import { storeExecutionStatus } from '@/config/constants/activities';
import type { VistrelTask } from '@/features/photoTasks/types';

export const isCoolerTask = ({ taskType }: VistrelTask) => taskType?.toLowerCase() === 'cooler purity';

/** A task without a readable last date never expires. */
export const isExpired = (task: VistrelTask | undefined) =>
  new Date(task?.taskLastDatePhotoSubmission || Number.NaN).getTime() < Date.now();

/**
 * Status texts are compared in exact letter case. Expiry is measured against the clock at the time
 * of the call, so a result that is kept does not expire by itself.
 */
export function getTaskStatus(task: VistrelTask | undefined) {
  const status = task?.status ?? '';
  const taskApproved = status === storeExecutionStatus.Approved;
  const taskRejected = status === storeExecutionStatus.Rejected;
  return {
    taskNeverSubmitted: ['InProgress', 'Initiated', storeExecutionStatus.Pending].includes(status),
    taskApproved,
    taskRejected,
    taskSubmitted: status === storeExecutionStatus.Submitted,
    taskCompleted: !!task?.taskCompleted,
    taskFinished: taskApproved || taskRejected,
    taskExpired: isExpired(task),
  };
}

export type TaskStatus = ReturnType<typeof getTaskStatus>;

/** Not a number for days that cannot be read. */
export function daysRemainingOf(task: VistrelTask | undefined): number | 'lastDay' {
  const days = task?.daysLeftSubmitPhotos;
  // Both 5 and '5' give 5; a missing value gives NaN.
  return days === 'lastDay' ? days : Number.parseInt(String(days), 10);
}
