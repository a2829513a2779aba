/*
 * Checks which text, badge and points a row of visits leads to, for the card's footer and for the
 * challenge's screen. Each case writes the visits as one string of statuses, which challenge turns
 * into a record. The named wording makes the chosen text and its filled-in numbers readable in the
 * result.
 */
import { namedWording } from '@/features/sellMore/namedWording';

import { visitsDetail, visitsFooter } from './texts';

const wording = namedWording();

/** "?" is a visit without a status. The visits can earn 10, 20, 30…; one that has earned has one point more. */
const challenge = (statuses: string, totalPointAwarded = 7) => {
  // An empty part stays a visit with an empty status, so "pending,,PENDING" makes three visits;
  // only "?" leaves the status undefined.
  const visits = statuses.split(',').map((status, place) => ({
    status: status === '?' ? undefined : status,
    pointAvailable: place * 10 + 10,
    pointAwarded: place * 10 + 11,
  }));
  // 7 and 1500 differ from all the visits' own figures used here, so a number in a result tells
  // which field it came from.
  return { visits, totalVisit: visits.length, totalPointAwarded, totalPointAvailable: 1500 };
};

test.each([
  ['pending,,PENDING', 'activityEarnUpto 1500'],
  ['?,?', 'activityEarnUpto 1500'],
  ['pending', 'activityEarn 1500'],
  ['yes,YES', 'earnedPoints 7'],
  ['yes', 'earnedPoints 1500'],
  ['yes,no,pending', 'earnedPointsSoFar 7'],
  ['pending,yes', 'earnedPoints 7'],
  ['pending,?', 'earnedPoints 7'],
  ['no,no', 'tryAgain'],
  ['missed,missed', 'tryAgain'],
  ['missed', 'earnedPoints 7'],
])('the card after the visits %s: %s', (statuses, footer) => {
  expect(visitsFooter(challenge(statuses), wording)).toBe(footer);
});

// In "no,yes,pending,pending" the latest settled visit is the second, which earned 21, and the
// first open one is the third, worth 30. "yes,missed" shows that the points decide: with 0 the
// missed visit counts, with 7 the challenge is completed.
test.each([
  ['pending,Pending', 0, 'VisitPending 10', 'earnUpTo', 1500],
  ['pending,', 0, 'VisitPending 10', 'earnUpTo', 1500],
  ['?,?', 7, 'VisitPending 7', 'earnUpTo', 1500],
  ['no,yes,pending,pending', 7, 'VisitSuccessful 21 30', 'earned', 7],
  ['missed,pending', 0, 'RecentVisitMissed 20', 'earned', 0],
  ['yes,no,pending', 7, 'LastVisitUnsuccessful 30', 'earned', 7],
  ['yes,missed', 0, 'LastVisitMissed 0', 'earned', 0],
  ['yes,missed', 7, 'VisitCompleted 7', 'earned', 7],
  ['pending,yes', 7, 'VisitCompleted 7', 'earned', 7],
  ['yes,no', 0, 'VisitMissed', 'earned', 0],
  ['missed,missed', 0, 'VisitAllMissed', 'earned', 0],
  ['yes,?', 7, 'VisitPending 7', 'earn', 1500],
  ['yes,later', 7, 'VisitPending 7', 'earn', 1500],
])('the screen after the visits %s with %i points: %s', (statuses, awarded, text, badge, points) => {
  expect(visitsDetail(challenge(statuses, awarded), wording)).toMatchObject({
    challengeDescription: `firstPositionChallenge${text}`,
    prize: { badge, points: `${points} HomeView_points` },
  });
});

// Without visits there is no summary, while an empty list sums up as pending; both must end in the
// plain "earn" badge.
test.each([{}, { visits: [] }])('%j has nothing to earn, and only its first typed break is one', record => {
  // The doubled backslashes put a typed backslash and "n" into the text, not a line break.
  const texts = { ...wording.texts, firstPositionChallengeVisitPending: 'a\\n{points}\\nb' };
  expect(visitsDetail(record, { ...wording, texts })).toMatchObject({
    challengeDescription: 'a<br/>0\\nb',
    prize: { badge: 'earn', points: '0 HomeView_points' },
  });
});
