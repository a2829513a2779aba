/*
 * Makes a wording for tests out of the real translations' keys: each text becomes its key and the
 * placeholders it is filled through. Assertions can then name a text instead of quoting it. The
 * formatters are fixed to English, and whatever the caller gives replaces the default.
 */
import { useTranslation } from '@/translations/useTranslation';

import type { Wording } from './types';

/**
 * For texts that take more than points, or something else. An entry here goes before the pattern
 * below.
 */
const placeholders: Readonly<Record<string, string>> = {
  earnUptoHeader: '{points} {products}',
  ActualOutOfTargetDisplays: '{actualAmount} {targetAmount}',
  ActualSnackRacksAvailable: '{actualAmount}',
  RacksAndCoolersPrimaryText: '{actualAmount} {targetAmount} {displayType}',
  RacksAndCoolerDetailSubTitle: '{displayType}',
  RacksAndCoolerDetailSubTitleWithMinimum: '{displayType} {minRequired}',
  Cooler_Not_Efficient_Yet: '{targetEfficiency}',
  Cooler_Shelf_Heading_Title: '{current_month} {total_month} ',
  Cooler_Shelves_Descripation_Heading_Title: '{current_month} {total_month} ',
  firstPositionChallengeVisitSuccessful: '{points_nextVisit} {points_lastVisit}',
};

/**
 * The alternatives match the start of a name, so `activityEarn` and `activityEarnUpto` both take
 * points. Only `Cooler_Shelf` and `Cooler_Shelves` must be the whole name.
 */
const takesPoints =
  /^(activity|earnedPoints|Cooler_Shel(f|ves)$|Cooler_Shelf_(Point|Target|Earned)|firstPositionChallenge(Last|Recent|Visit(Pending|Completed)))/;

function named<Texts extends object>(texts: Texts): Texts {
  // `activityEarn` becomes "activityEarn {points}" and reads "activityEarn 200" once filled;
  // `remaining` stays its bare name.
  const entries = Object.keys(texts).map(name => {
    const filling = placeholders[name] ?? (takesPoints.test(name) ? '{points}' : '');
    return [name, filling ? `${name} ${filling}` : name];
  });
  return { ...texts, ...Object.fromEntries(entries) };
}

/** For tests: each text reads as its own name, followed by what it is filled with. */
export function namedWording(given: Partial<Wording> = {}): Wording {
  const { SellMoreViewTranslation, RacksAndCooler } = useTranslation();
  // `named` goes by the keys alone, so the two texts added from outside the feature need no
  // wording of their own.
  return {
    texts: named({ ...SellMoreViewTranslation, Points_Keys: '', TargetProgress_startOrdering: '' }),
    racks: named(RacksAndCooler),
    language: 'en',
    countsNoDisplays: false,
    // Rounds down and groups thousands: 1200.7 gives "1,200".
    pointFormat: points => Math.floor(Number(points)).toLocaleString('en'),
    currencyFormatForRewards: money => `$${money}`,
    decimalFormat: figure => String(figure ?? ''),
    ...given,
  };
}
