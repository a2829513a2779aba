/*
 * Makes the display targets of a store from a fixed table, one sales target and three shelf
 * targets measured over months. They all get their amounts, status and points from the same
 * progress calculation, and their texts and pictures from a shared helper. A store that is ahead
 * gets higher starting figures, and the months are counted from today's date.
 */
import { roundSum } from '@sandbox/world/catalogue/marketTerms';
import { picture } from '@sandbox/world/content/picture';
import { byLocale, type Text } from '@sandbox/world/languages';

import type { Market } from '@/config/markets';
import type { DisplayTarget } from '@/features/activities/types';
import { racksTypes, targetGoalStatus } from '@/features/sellMore/targetKinds';

import { displayNames, challengeTexts as says } from './texts';

type Drawing = keyof typeof displayNames;

/**
 * The first drawing of a kind is also its target's picture. The satisfies check refuses a drawing
 * that has no name in displayNames, yet keeps the exact keys that the table below is typed by.
 */
const kinds = {
  snacks: { name: says.snackRacks, drawings: ['rack-floor', 'rack-counter', 'rack-strip'] },
  beverages: { name: says.beverageRacks, drawings: ['rack-bottles', 'rack-counter'] },
  coolers: { name: says.coolers, drawings: ['cooler-tall', 'cooler-double', 'cooler-counter'] },
} satisfies Record<string, { name: Text; drawings: Drawing[] }>;

/** Its type, what it counts, how many stand in the store and are asked for, and what else it has. */
const counted: [keyof typeof racksTypes, keyof typeof kinds, number, number, DisplayTarget?][] = [
  ['snacksRacksWithMinThreshold', 'snacks', 2, 3, { minThreshold: 2 }],
  ['snacksRacksWithoutMinThreshold', 'snacks', 0, 2],
  ['beverageRacksWithMinThreshold', 'beverages', 1, 4, { minThreshold: 2 }],
  ['beverageRacksWithoutMinThreshold', 'beverages', 2, 2],
  ['beverageCoolersWithMinThreshold', 'coolers', 0, 2, { minThreshold: 1 }],
  ['beverageCoolersWithoutMinThreshold', 'coolers', 1, 3],
  [
    'beverageCoolersEfficiencyWithMinThreshold',
    'coolers',
    2,
    2,
    { minThreshold: 1, targetEfficiency: 80, actualEfficiency: 0 },
  ],
  ['beverageCoolersEfficiencyWithoutMinThreshold', 'coolers', 1, 2, { targetEfficiency: 80, actualEfficiency: 15 }],
];

/**
 * Below the minimum the estimate is 0, whatever the share. With 1 of 4, 240 points and a minimum
 * of 2, the percentage is 25, the estimate 0 and the minimum's percentage 50. With 1 of 2, 120
 * points and no minimum, the estimate is 60.
 */
function progress(actualAmount: number, targetAmount: number, points: number, minThreshold?: number): DisplayTarget {
  // The target must not be 0, or the share is NaN or Infinity. A share above 1 is capped for the
  // points but not for the percentage.
  const share = actualAmount / targetAmount;
  const started = share >= 1 ? targetGoalStatus.achieved : targetGoalStatus.inProgress;
  return {
    actualAmount,
    targetAmount,
    actualTargetAmountPercentage: share * 100,
    targetGoalStatus: share === 0 ? targetGoalStatus.notStarted : started,
    pointsToEarn: points,
    totalPointAvailable: points,
    estimatedPointsToAllocate: actualAmount < (minThreshold ?? 0) ? 0 : Math.floor(points * Math.min(share, 1)),
    minThresholdFlag: minThreshold !== undefined,
    minThreshold,
    minThresholdPercentage: minThreshold && (minThreshold / targetAmount) * 100,
  };
}

/** A figure for each of its months, null for those to come. */
function coolerShelf(shelves: number, minimum: number | undefined, figures: (number | null)[], endsInMonths: number) {
  const today = new Date();
  // Date.UTC carries months over the year's end, and day 0 means the last day of the month before.
  // So month(endsInMonths + 1, 0) is the last day of the final month, and UTC keeps toISOString
  // from shifting it.
  const month = (offset: number, day = 1) => new Date(Date.UTC(today.getFullYear(), today.getMonth() + offset, day));
  const counts = figures.filter(figure => figure !== null);
  // Months to come are left out, but a 0 counts: 1, 0, 2 average 1, while 2, 3, null, null, null
  // average 2.5. At least one figure must be a number, or this divides by 0.
  const average = counts.reduce((sum, count) => sum + count, 0) / counts.length;
  // Months run up to endsInMonths: five figures ending in 2 cover offsets -2 to 2, so the last
  // two, both null, fall after this month.
  return {
    ...progress(average, shelves, shelves * 100, minimum),
    mustHaveTargetType: racksTypes.coolerShelfParticipation,
    average,
    targetDurationInMonth: figures.length,
    targetActiveEndDate: month(endsInMonths + 1, 0)
      .toISOString()
      .slice(0, 10),
    monthList: figures.map((actualAmount, place) => ({
      month: month(endsInMonths - figures.length + 1 + place).toLocaleString('en', { month: 'long', timeZone: 'UTC' }),
      actualAmount,
    })),
  };
}

/** A store that is ahead has one display more wherever one is missing. */
export function seedDisplays(market: Market, isAhead: boolean): DisplayTarget[] {
  const lead = isAhead ? 1 : 0;
  const shown = (name: Text, about: Text, drawing = 'cooler-tall') => ({
    targetName: byLocale(market, name),
    targetDescription: byLocale(market, about),
    targetImage: picture(drawing),
  });

  const displays = counted.map(([type, kind, seeded, target, own]) => {
    const { name, drawings } = kinds[kind];
    // The cap keeps a lead from passing the target: 2 of 2 stays 2. In rackList the first
    // drawings, as many as this number, are marked as present.
    const actual = Math.min(seeded + lead, target);
    return {
      ...shown(name, says.keepFilled, drawings[0]),
      ...own,
      ...progress(actual, target, target * 60, own?.minThreshold),
      mustHaveTargetType: racksTypes[type],
      rackList: drawings.map((drawing, place) => ({
        title: byLocale(market, displayNames[drawing]),
        imageUrl: picture(drawing),
        count: place < actual ? 1 : 0,
        productAvailableFlag: place < actual,
      })),
    };
  });
  const sales = {
    ...shown(says.coolerSales, says.orderDrinks, 'cooler-double'),
    ...progress(roundSum(market, isAhead ? 400 : 150), roundSum(market, 400), 200),
    mustHaveTargetType: racksTypes.coolerEfficiencyWithoutAvaiability,
  };
  // One period still runs, one ended last month and one the month before that. The lead changes
  // only the running one.
  const shelves = [
    coolerShelf(4, 2, [2 + lead, 3 + lead, null, null, null], 2),
    coolerShelf(4, 3, [1, 0, 2], -1),
    coolerShelf(1, undefined, [1, 1, 1], -2),
  ];
  return [...displays, sales, ...shelves.map(shelf => ({ ...shown(says.shelves, says.shelves), ...shelf }))];
}
