import { storeExecutionStatus } from '@/config/constants/activities';

/** How far the steps of a photo task are drawn. */
interface StoreExecutionStep {
  stepIndex?: number;
  stepLevel: number;
  stepperClass: '' | 'error' | 'completed';
}

const open: StoreExecutionStep = { stepIndex: -1, stepLevel: -1, stepperClass: '' };
const missed: StoreExecutionStep = { stepLevel: -1, stepperClass: 'error' };

/** A task that was sent in keeps its state when its time is up. */
export function storeExecutionStatusHandling(
  status: string | null | undefined,
  isExpired: boolean,
): StoreExecutionStep {
  switch (status) {
    case storeExecutionStatus.Submitted:
      return { stepIndex: 1, stepLevel: 0, stepperClass: '' };
    case storeExecutionStatus.Approved:
      return { stepIndex: 2, stepLevel: 1, stepperClass: '' };
    case storeExecutionStatus.Rejected:
      return { stepIndex: 2, stepLevel: 2, stepperClass: 'error' };
    case storeExecutionStatus.Completed:
      return { stepIndex: 2, stepLevel: 2, stepperClass: 'completed' };
    default:
      return isExpired ? missed : open;
  }
}

/** Whether the last step is drawn as failed. */
export function storeExecutionFailedState(daysLeft: number, status: string | null | undefined): boolean {
  if (status === storeExecutionStatus.Rejected) return true;
  return daysLeft < 1 && (!status || status === storeExecutionStatus.Pending);
}
