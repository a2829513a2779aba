/*
 * Checks by tables what a bag costs and leaves, when its warning shows, and whether a further
 * reward may join. The figures that bagFigures computes in the second table are handed on to
 * joinBag, so that table covers both functions together.
 */
import type { RewardCartLine } from '@/features/rewards/types';
import { getRewardFormattedData } from '@/pricing/loyalty/formattedReward';

import { bagFigures } from './figures';
import { joinBag } from './joining';

/**
 * points is the price of one unit, so line(1, 2, 400) costs 800.
 */
function line(id: number, quantity: number, points: number, rewardType = 'product'): RewardCartLine {
  return { id, quantity, item: getRewardFormattedData({ id, points, rewardType }) };
}

// Two units at 400 leave 200 of 1000, too little for a third, so the warning shows. Three at 250
// leave 250, which just pays for one more, so it does not. With top-up, 800 against 700 counts as
// 700 and leaves 0. There, and at a balance of 0, the warning keeps its earlier value.
test.each([
  { bag: [], balance: 500, topUp: false, was: true, points: 0, remaining: 500, warns: false },
  { bag: [line(1, 2, 400)], balance: 1000, topUp: false, was: false, points: 800, remaining: 200, warns: true },
  { bag: [line(1, 3, 250)], balance: 1000, topUp: false, was: true, points: 750, remaining: 250, warns: false },
  {
    bag: [line(1, 1, 10), line(2, 1, 600)],
    balance: 1000,
    topUp: false,
    was: false,
    points: 610,
    remaining: 390,
    warns: true,
  },
  { bag: [line(1, 2, 400)], balance: 700, topUp: false, was: false, points: 800, remaining: -100, warns: true },
  { bag: [line(1, 2, 400)], balance: 700, topUp: true, was: false, points: 700, remaining: 0, warns: false },
  { bag: [line(1, 2, 400)], balance: 700, topUp: true, was: true, points: 700, remaining: 0, warns: true },
  { bag: [line(1, 1, 400)], balance: 0, topUp: false, was: false, points: 400, remaining: 0, warns: false },
  { bag: [line(1, 1, 400)], balance: 0, topUp: false, was: true, points: 400, remaining: 0, warns: true },
])('$points points of $balance, top-up $topUp, warning before $was: $remaining left, warning $warns', row => {
  expect(bagFigures(row.bag, row.balance, { enabled: row.topUp }, row.was)).toMatchObject({
    totalCheckoutPoints: { points: row.points },
    remainingPoints: row.remaining,
    showPointsValidation: row.warns,
  });
});

/**
 * A reward of this kind may join a bag of products, but one that the bag already holds is not
 * added again.
 */
const bonus = 'bonus products';

// lacksPoints is told apart from the verdict. One unit at 300 leaves 700 and no warning, so a
// reward for 800 is added though points are lacking. Two at 400 leave 200 with a warning, so one
// for 300 is too dear. A different kind gives mixed even when the price is too high as well.
test.each([
  { name: 'the whole balance', bag: [], points: 1000, verdict: 'added', lacksPoints: false },
  { name: 'more than the balance', bag: [], points: 1001, verdict: 'tooDear', lacksPoints: true },
  { name: 'the same with money', bag: [], points: 1001, topUp: true, verdict: 'added', lacksPoints: false },
  { name: 'more than is left, no warning', bag: [line(1, 1, 300)], points: 800, verdict: 'added', lacksPoints: true },
  { name: 'more than is left, warning', bag: [line(1, 2, 400)], points: 300, verdict: 'tooDear', lacksPoints: true },
  { name: 'another kind', bag: [line(1, 1, 100)], kind: 'digital', points: 100, verdict: 'mixed', lacksPoints: false },
  {
    name: 'another kind, too dear',
    bag: [line(1, 1, 100)],
    kind: 'digital',
    points: 950,
    verdict: 'mixed',
    lacksPoints: true,
  },
  { name: 'a bonus', bag: [line(1, 1, 100)], kind: bonus, points: 100, verdict: 'added', lacksPoints: false },
  {
    name: 'the same bonus again',
    bag: [line(9, 1, 900, bonus)],
    kind: bonus,
    points: 900,
    verdict: 'held',
    lacksPoints: false,
  },
])('joining the bag with $name: $verdict', ({ bag, points, kind = 'product', topUp = false, verdict, lacksPoints }) => {
  const figures = bagFigures(bag, 1000, { enabled: topUp });
  const state = { ...figures, cartType: bag.length > 0 ? 'product' : null, balance: 1000, isTopUpEnabled: topUp };
  expect(joinBag({ id: 9, points, rewardType: kind }, state)).toEqual({ verdict, lacksPoints });
});
