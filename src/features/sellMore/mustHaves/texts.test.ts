/*
 * Checks the must-have texts with a wording in which each text reads as its own name and its
 * filling. An expected string thus proves both which text was chosen and which figure went in.
 */
import type { MustHaveTarget } from '@/features/activities/types';
import { namedWording } from '@/features/sellMore/namedWording';

import { mustHaveDetail, mustHaveFooter, mustHaveLabels, unlockText } from './texts';

const wording = namedWording();
const plain = { targetAmount: 5, pointsToEarn: 200 };
/**
 * For a layered target `pointsToEarn` is what is left of the maximum: once started, 1500 - 200 =
 * 1300 are earned.
 */
const layered = { ...plain, isLayered: true, maxPointsAwarded: 1500 };

// The card has its points unformatted, "1500", and the screen formatted, "1,500". In the second
// case the card takes `totalPointAvailable`, 90, while the screen stays with `pointsToEarn`, 200.
test.each<[MustHaveTarget, string, string, string]>([
  [{ ...plain, actualAmount: 0 }, 'activityEarn 200', 'earn_label', '200'],
  [
    { ...plain, actualAmount: 1, minThresholdFlag: true, totalPointAvailable: 90 },
    'activityEarnUpto 90',
    'earnUpTo',
    '200',
  ],
  [{ ...plain, actualAmount: 7 }, 'earnedPoints 200', 'earned', '200'],
  [{ ...layered, actualAmount: 0 }, 'activityEarnUpto 1500', 'earnUpTo', '1,500'],
  [{ ...layered, actualAmount: 2 }, 'activityMustHaveLayerEarn 1300', 'earned', '1,300'],
  [{ ...layered, actualAmount: 5, pointsToEarn: 0 }, 'earnedPoints 1500', 'earned', '1,500'],
])('%j: "%s" on the card, "%s" on the screen', (target, footer, badge, points) => {
  expect(mustHaveFooter(target, wording)).toBe(footer);
  expect(mustHaveDetail(target, wording).prize).toEqual({ badge, points: `${points} HomeView_points` });
});

// With 2.7 of 5 bought, 2.3 are left, and both read as 2 because the figures are rounded down.
test.each([
  [0, '0/5', { text: 'TargetProgress_startOrdering', look: 'bold' }],
  [2.7, '2/5', { text: '2 remaining' }],
  [7, '7/5', { text: 'congratsThumbnail' }],
])('the labels with %d bought', (actualAmount, count, right) => {
  // `toEqual` passes over undefined keys, so a label with `look: undefined` matches one without
  // it.
  expect(mustHaveLabels({ ...plain, actualAmount }, wording)).toEqual({ count, right: [right] });
});

// 3 - 1.5 leaves 1.5, which is rounded down to 1 and takes the singular. A minimum that is
// reached, a negative amount and a missing one give no text.
test.each([
  [3, 2, '1 productToUnlock'],
  [3, 1.5, '1 productToUnlock'],
  [3, 0, '3 productsToUnlock'],
  [1200, 0, '1,200 productsToUnlock'],
  [3, 3, undefined],
  [3, -1, undefined],
  [undefined, 0, undefined],
  [3, undefined, undefined],
])('a minimum of %s with %s bought: %s', (minThreshold, actualAmount, text) => {
  expect(unlockText({ minThresholdFlag: true, minThreshold, actualAmount }, wording)).toBe(text);
});

test.each([
  ['pl_PL', '3 punkty'],
  ['en', '3 punktów'],
])('the word for points in %s: %s', (language, footer) => {
  const texts = {
    ...wording.texts,
    activityEarn: '{points} punktów',
    Points_Keys: '["pkt","punkt","punkty","punktów"]',
  };
  // The template ends in "punktów" in both cases; only Polish has it replaced by the form for 3.
  expect(mustHaveFooter({ pointsToEarn: 3 }, { ...wording, language, texts })).toBe(footer);
});

test.each([{}, { isLayered: true, actualAmount: 1 }])('%j shows no figure that is none', target => {
  const said = [mustHaveFooter, mustHaveLabels, mustHaveDetail].map(say => say(target, wording));
  // `JSON.stringify` drops undefined properties such as `unlock`, so a match can only come from
  // inside a text.
  expect(JSON.stringify(said)).not.toMatch(/NaN|undefined/);
});
