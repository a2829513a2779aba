/*
 * Turns a challenge's visits into the words for its card and its screen. The summaries decide
 * which situation holds, and the functions here only choose a text for it and fill in the points.
 * Card and screen use different summaries, getVisitStatus and getRepVisit, so the same visits can
 * read differently in the two places.
 */
import { VisitStatus } from '@/config/constants/activities';
import type { FirstPositionChallenge } from '@/features/activities/types';
import { figure } from '@/features/sellMore/figures';
import { withPoints } from '@/features/sellMore/pointsTexts';
import type { Prize, Wording } from '@/features/sellMore/types';
import { getMessageFromTemplate } from '@/utils/texts';

import { getNextLevelPoint, getRepVisit, getVisitStatus, statusOf } from './summaries';

export function visitsFooter(challenge: FirstPositionChallenge, { texts }: Wording): string {
  const { totalPointAwarded: awarded, totalPointAvailable: available } = challenge;
  // The record's totalVisit decides here, not the length of visits; a missing total counts as 0
  // and so not as several.
  const hasSeveral = figure(challenge.totalVisit) > 1;
  // Missing visits are read as an empty list, which sums up as pending, so the card then names the
  // points that are available.
  switch (getVisitStatus(challenge.visits ?? [])) {
    case VisitStatus.Missed:
    case VisitStatus.No:
      return hasSeveral ? texts.tryAgain : withPoints(texts.earnedPoints, awarded);
    case VisitStatus.Completed:
      return withPoints(texts.earnedPoints, hasSeveral ? awarded : available);
    case VisitStatus.lastVisitPending:
      return hasSeveral ? withPoints(texts.earnedPointsSoFar, awarded) : withPoints(texts.earnedPoints, available);
    case VisitStatus.Pending:
      return withPoints(hasSeveral ? texts.activityEarnUpto : texts.activityEarn, available);
  }
}

function describe(challenge: FirstPositionChallenge, { texts }: Wording): string {
  // With a visit still ahead this is what the first open one can earn, otherwise the total
  // awarded. That is why the completed case below can use it as the points earned.
  const next = getNextLevelPoint(challenge);
  // For "missed,pending" the summary is lastToLastVisitMissed, and next is the second visit's
  // available points. Where nothing can be told the default text is used, as for pending.
  switch (getRepVisit(challenge)) {
    case VisitStatus.Missed:
      return texts.firstPositionChallengeVisitAllMissed;
    case VisitStatus.No:
      return texts.firstPositionChallengeVisitMissed;
    case VisitStatus.lastVisitMissed:
      return withPoints(texts.firstPositionChallengeLastVisitMissed, challenge.totalPointAwarded);
    case VisitStatus.lastToLastVisitMissed:
      return withPoints(texts.firstPositionChallengeRecentVisitMissed, next);
    case VisitStatus.lastToLastVisitNo:
      return withPoints(texts.firstPositionChallengeLastVisitUnsuccessful, next);
    case VisitStatus.Completed:
      return withPoints(texts.firstPositionChallengeVisitCompleted, next);
    case VisitStatus.Yes: {
      // The latest success need not be the visit just before the open one, so it is searched for
      // from the end.
      const lastSuccess = challenge.visits?.findLast(visit => statusOf(visit) === VisitStatus.Yes);
      // The markets' texts have these two names the wrong way round.
      const values = { points_nextVisit: figure(lastSuccess?.pointAwarded), points_lastVisit: next };
      return getMessageFromTemplate(texts.firstPositionChallengeVisitSuccessful, values);
    }
    default:
      return withPoints(texts.firstPositionChallengeVisitPending, next);
  }
}

/** The top of the challenge's screen. */
export function visitsDetail(challenge: FirstPositionChallenge, wording: Wording) {
  const { texts } = wording;
  const summary = getRepVisit(challenge);
  const times = challenge.visits?.length ?? 0;
  // An undefined summary counts as open, like a pending one: "yes,later" has an unknown status, so
  // the screen shows the available points and not the earned ones.
  const isOpen = !summary || summary === VisitStatus.Pending;
  // An empty list of visits also sums up as pending, since every check holds for it; the count
  // keeps it from getting the "up to" badge.
  const openBadge = summary && times > 0 ? texts.earnUpTo : texts.earn;
  const prize: Prize = {
    badge: isOpen ? openBadge : texts.earned,
    points: `${figure(isOpen ? challenge.totalPointAvailable : challenge.totalPointAwarded)} ${texts.HomeView_points}`,
  };
  return {
    visitCount: getMessageFromTemplate(texts.firstPositionChallengeDescription, { times }),
    prize,
    /** Markup. Translators type a backslash and an "n" for the one break that it may have. */
    challengeDescription: describe(challenge, wording).replace('\\n', '<br/>'),
  };
}
