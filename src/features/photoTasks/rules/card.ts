/*
 * Maps a task's status and last date to the button and progress steps of its card. The date
 * matters only until the photos are submitted; after that the status alone decides.
 */
import { storeExecutionStatus } from '@/config/constants/activities';
import type { VistrelTask } from '@/features/photoTasks/types';

import { isExpired } from './status';

/** The texts are the ends of their names. */
export interface CardState {
  buttonText: 'start_here' | 'take_photo' | 'submit_photo' | 'check_details' | 'check_result';
  stepClass: '' | 'error' | 'completed';
  /**
   * Absent when the task expired before it was begun.
   */
  stepIndex?: number;
  /** The last step with a mark. */
  stepLevel: number;
  stepText?: 'failed' | 'success';
}

const failed = { buttonText: 'check_result', stepClass: 'error', stepText: 'failed' } as const;

export function statusHandling(task: VistrelTask): CardState {
  // Shared by the two statuses before any progress: no step is marked, and only the button
  // differs.
  const notBegun = (buttonText: CardState['buttonText']): CardState =>
    isExpired(task) ? { ...failed, stepLevel: -1 } : { buttonText, stepClass: '', stepIndex: 0, stepLevel: -1 };

  switch (task.status?.toLowerCase()) {
    case 'pending':
      return notBegun('start_here');
    case 'initiated':
      return notBegun('take_photo');
    case 'in progress':
    case 'inprogress':
      // Expiry marks step 1 as failed, while a running task has its mark on step 0 and stands at
      // step 1.
      return isExpired(task)
        ? { ...failed, stepIndex: 1, stepLevel: 1 }
        : { buttonText: 'submit_photo', stepClass: '', stepIndex: 1, stepLevel: 0 };
    case 'submitted':
      return { buttonText: 'check_details', stepClass: '', stepIndex: 2, stepLevel: 1 };
    case 'rejected':
      return { ...failed, stepIndex: 2, stepLevel: 2 };
    case 'approved':
      return { buttonText: 'check_result', stepClass: 'completed', stepIndex: 2, stepLevel: 2, stepText: 'success' };
    default:
      return { buttonText: 'check_details', stepClass: '', stepIndex: 2, stepLevel: 2 };
  }
}

/**
 * The status must match in exact letter case, unlike on the card: 'PENDING' gets the start button
 * there but needs no onboarding.
 */
export const needsOnboarding = (task: VistrelTask) => task.status === storeExecutionStatus.Pending && !isExpired(task);
