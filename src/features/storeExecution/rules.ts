import { storeExecutionStatus } from '@/config/constants/activities';
import { permissions } from '@/config/constants/stores';
import type { StoreExecution, StoreExecutionImage, StoreExecutionTask } from '@/features/activities/types';
import type { RootState } from '@/state/types';

import { storeExecutionStatusHandling } from './storeExecutionStatus';

const { Pending, Submitted, Rejected, Completed, Approved } = storeExecutionStatus;

/** What the top of a target's screen says. `daysLeft` is not a number without a readable date. */
export function headerOf({ status, totalPointAvailable = 0 }: StoreExecution, daysLeft: number) {
  const isLost = storeExecutionStatusHandling(status, daysLeft < 1).stepperClass === 'error';
  const showSubmitBtn = (!status || status === Pending) && daysLeft > 0;
  const timeLine = showSubmitBtn ? 'daysLeft' : 'ended';
  return {
    isStillToEarn: !status || status === Submitted || (status === Pending && !isLost),
    points: isLost ? 0 : totalPointAvailable,
    timeLine: status === Submitted ? undefined : timeLine,
    showSubmitBtn,
  } as const;
}

export const hasAllPhotos = (tasks: readonly StoreExecutionTask[]) =>
  tasks.every(({ imageArray }) => imageArray?.length);

/** Every photo, and empty slots until there are three. */
export const getImageArray = (photos: readonly StoreExecutionImage[]): (StoreExecutionImage | undefined)[] =>
  Array.from({ length: Math.max(photos.length, 3) }, (_, place) => photos[place]);

export function getStoreExecutionTaskStatus(status: string | undefined) {
  if (status === Submitted) return { infoText: 'notify_review', infoClass: 'review' } as const;
  if (status === Completed || status === Approved) return { infoText: 'notify_success', infoClass: 'success' } as const;
  return { infoText: status === Rejected ? 'notify_photos_rejected' : 'notify_no_photos', infoClass: 'error' } as const;
}

type Greetings = Partial<
  Pick<
    RootState['user'],
    'isLoginPopUpExecuted' | 'isWelcomeDiscountFlowExecuted' | 'loginPointsEarned' | 'loginPointsEarnedFlag'
  >
>;

interface Discount {
  storeType?: string | null;
  percent?: number | null;
}

/** A completed target waits until Home's greeting is closed, or until it is known that none will show. */
export function displayConfirmationModal(user: Greetings, { storeType, percent }: Discount): boolean {
  if (user.isLoginPopUpExecuted) return true;
  // A store that only collects points never loads a discount.
  const hasNoDiscount =
    storeType === permissions.CE || (!!user.isWelcomeDiscountFlowExecuted && percent != null && percent <= 0);
  const hasLoginPoints = Number(user.loginPointsEarned) > 0 && user.loginPointsEarnedFlag;
  return hasNoDiscount && !hasLoginPoints;
}
