import { VisitStatus } from '@/config/constants/activities';
import type { FirstPositionChallenge, FirstPositionVisit } from '@/features/activities/types';
import { figure } from '@/features/sellMore/figures';

const { Yes, No, Pending, Missed, Completed } = VisitStatus;

export const statusOf = ({ status }: FirstPositionVisit) => status?.toLowerCase();

const isKnown = (status: string | undefined) => [Yes, No, Pending, Missed].some(known => known === status);

/** The summary of visits that all stand alike. */
function commonStatus(statuses: (string | undefined)[]) {
  const allAre = (...wanted: (string | undefined)[]) => statuses.every(status => wanted.includes(status));
  if (allAre(Pending, '') || allAre(undefined)) return Pending;
  if (allAre(Yes)) return Completed;
  if (allAre(No)) return No;
  return allAre(Missed) ? Missed : undefined;
}

/** As the card sums the visits up: all that is not plainly still running is completed. */
export function getVisitStatus(visits: readonly FirstPositionVisit[]) {
  const statuses = visits.map(statusOf);
  const isRunning = statuses.every(isKnown) && statuses.at(-1) === Pending;
  return commonStatus(statuses) ?? (isRunning ? VisitStatus.lastVisitPending : Completed);
}

/** As the challenge's screen sums them up, by the latest one that took place; nothing where it can't be told. */
export function getRepVisit({ visits, totalPointAwarded }: FirstPositionChallenge) {
  if (!visits) return undefined;
  const statuses = visits.map(statusOf);
  const common = commonStatus(statuses);
  if (common || !statuses.every(isKnown)) return common;
  if (!statuses.includes(Pending) && figure(totalPointAwarded) > 0) return Completed;

  const isOver = statuses.at(-1) !== Pending;
  switch (statuses.findLast(status => status !== Pending)) {
    case Missed:
      return isOver ? VisitStatus.lastVisitMissed : VisitStatus.lastToLastVisitMissed;
    case No:
      return isOver ? No : VisitStatus.lastToLastVisitNo;
    default:
      return isOver ? Completed : Yes;
  }
}

/** What the next visit can earn; with none to come, what all have earned. */
export function getNextLevelPoint({ visits, totalPointAwarded }: FirstPositionChallenge): number {
  const hasNext = visits?.map(statusOf).findLast(Boolean) === Pending;
  const next = hasNext ? visits?.find(visit => (statusOf(visit) || Pending) === Pending) : undefined;
  return figure(next ? next.pointAvailable : totalPointAwarded);
}
