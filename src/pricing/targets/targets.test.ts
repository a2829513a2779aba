/*
 * Tests how sales records become target models, and how lists and levels are read from targets and
 * tiers. The model tests send raw records through createTarget, and one of them passes the result
 * on to the list filters. The level tests skip the model and give tiers straight to
 * getTargetLevels. Two small builders supply the defaults, so a table row names only what it
 * varies.
 */
import { targetTypes as types } from '@/config/codes/targetTypes';
import type { SalesTarget } from '@/features/targets/types';

import { createTarget } from './createTarget';
import { getCurrentLevelTier, getTargetLevels } from './levels';
import { getMonthlyTargets, getProductTargets } from './lists';
import { amountPlaceholder } from './messages';

/**
 * The wide window keeps a target on display whatever day the test runs. Fields in sent come last
 * and win, even an explicit undefined, which a row below uses to take the end date away.
 */
const model = (sent: Partial<SalesTarget>) =>
  createTarget({ salesTargetId: 1, displayStartDate: '2000-01-01', displayEndDate: '2999-01-01', ...sent });

// The text '0' keeps its tier with 0 points, while the number 0, an empty text and a word drop the
// tier altogether.
test.each([
  ['25', [{ dollarTarget: 1500, pointsToAward: 25 }]],
  ['0', [{ dollarTarget: 1500, pointsToAward: 0 }]],
  [0, []],
  ['', []],
  ['many', []],
])('a tier that pays %p, read twice from the same record', (pointsToAward, tiers) => {
  const tierTable = [{ dollarTarget: '1500', pointsToAward }];
  expect([model({ tierTable }).tierTable, model({ tierTable }).tierTable]).toEqual([tiers, tiers]);
  // The record must come out as it went in: a conversion that wrote its numbers back would change
  // what the second model reads.
  expect(tierTable).toEqual([{ dollarTarget: '1500', pointsToAward }]);
});

// The lone background fills both of its slots, while the two foregrounds are told apart by optIn.
// Both 'null' and the empty text colour are left out of the style.
test('one picture stands in for its pair, and "null" is no colour', () => {
  const { imageList, colorStyle } = model({
    requireOptIn: true,
    design: { textColor: 'null', buttonTextColor: '', backgroundColor: 'red' },
    images: [
      { id: 'background-image', image: 'only', optIn: true },
      { id: 'foreground-image', image: 'before', optIn: false },
      { id: 'foreground-image', image: 'after', optIn: true },
    ],
  });
  expect(imageList).toEqual({
    backgroundImage: 'only',
    backgroundOptedInImage: 'only',
    foregroundImage: 'before',
    foregroundOptedInImage: 'after',
  });
  expect(colorStyle).toEqual({ backgroundColor: 'red', optedIn: false });
});

// The numbers are the expected lengths of the monthly and the campaign list. A parent of 4 hides a
// layered campaign but not a monthly target, and a prerequisite target with empty
// prerequisiteTargets is no campaign.
test.each<[Partial<SalesTarget>, number, number]>([
  [{ type: types.monthlyTarget, prerequisiteParent: 4 }, 1, 0],
  [{ type: types.MonthlyPrerequisiteTarget, prerequisiteTargets: {} }, 1, 0],
  [{ type: types.monthlyTargetLayered, displayEndDate: undefined }, 0, 0],
  [{ type: types.productTarget, prerequisiteParent: '' }, 0, 1],
  [{ type: types.productTarget, displayEndDate: '2001-01-01' }, 0, 0],
  [{ type: types.layeredTarget, prerequisiteParent: 4 }, 0, 0],
  [{ type: types.prerequisiteTarget, prerequisiteTargets: { dollarTarget: 5 } }, 0, 1],
  [{ type: types.prerequisiteTarget, prerequisiteTargets: {} }, 0, 0],
  [{ type: types.noTarget }, 0, 0],
])('%j is %i monthly target and %i campaign', (sent, monthly, campaigns) => {
  const targets = [model(sent)];
  expect([getMonthlyTargets(targets).length, getProductTargets(targets).length]).toEqual([monthly, campaigns]);
});

/**
 * Awards run 10, 20 and then 50 for each later tier, so the first three add up to 80 with a
 * highest of 50.
 */
const tiers = [1000, 2500, 5000, 6000, 7000, 8000, 9000].map((dollarTarget, place) => ({
  dollarTarget,
  pointsToAward: [10, 20][place] ?? 50,
}));
const levelsOf = (count: number, achieved?: number, display?: string) =>
  getTargetLevels(
    tiers.slice(0, count),
    achieved,
    `{level}: ${amountPlaceholder('target')} for {points}`,
    '{points} at {level}',
    amount => `$${amount}`,
    String,
    true,
    3,
    display,
  );

// States are 2 for achieved, 1 for in progress and 0 for not started. With all 7 tiers reached,
// the third level has one tier of three and so stays in progress.
test.each([
  [7, 4, [2, 1, 0], 2],
  [7, 3, [2, 1, 0], 2],
  [6, 6, [2, 2], 2],
  [7, 7, [2, 2, 1], 3],
  [7, undefined, [0, 0, 0], 1],
  [0, 0, [], undefined],
])('%i tiers with %p reached have the states %j, and level %p is current', (count, achieved, states, current) => {
  const levels = levelsOf(count, achieved);
  expect(levels.map(({ type }) => type)).toEqual(states);
  expect(getCurrentLevelTier(levels)?.level).toBe(current);
});

// Undefined lets the default display apply, which sums the second level to 50 + 50 + 50 = 150. The
// capital in 'Cumulative' shows that case does not matter.
test.each([
  [undefined, '80 at 1', '2: $8000 for 150'],
  ['Cumulative', '50 at 1', '2: $8000 for 50'],
])('the levels of the display %p', (display, first, second) => {
  expect(levelsOf(6, 3, display)).toMatchObject([
    { text: first, minDollarTarget: 0, maxDollarTarget: 5000 },
    { text: second, minDollarTarget: 5000 },
  ]);
});
