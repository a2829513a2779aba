/*
 * Checks how the Polish word for points follows the number, which points a target's badge shows,
 * and how large numbers are written. The expected texts follow the code's own ranges: 1, 2 to 4,
 * and the rest.
 */
import { getBadgetTextForTargets, getPointTextForPoland, getToastPointText, pointsInDecimal } from './pointsTexts';

/**
 * A JSON list read by position: 1 goes with one point, 2 with two to four, 3 with the rest.
 */
const Points_Keys = '["pkt","punkt","punkty","punktów"]';

test.each([
  [1, 'Masz 1 punktów', 'Masz 1 punkt'],
  [3, 'Masz 3 punktów', 'Masz 3 punkty'],
  [7, '7 pkt', '7 punktów'],
  ['22', '22 punkty', '22 punktów'],
  [0, '0 punktów', '0 punkt'],
  ['0', '0 punkt', '0 punktów'],
  [undefined, '', 'punkt'],
  [5, 'Brak', 'Brak'],
])('%p in %p: %p', (count, text, expected) => {
  expect(getPointTextForPoland(count, { Points_Keys }, text)).toBe(expected);
});

test.each([undefined, '', 'punkt, punkty', '["pkt","punkt"]', '["p","p","p",""]', '{}'])(
  'forms that name no word for the number leave the text alone: %p',
  forms => {
    expect(getPointTextForPoland(5, { Points_Keys: forms }, '5 punkt')).toBe('5 punkt');
  },
);

test('forms are words, not patterns', () => {
  // Read as a pattern, "pt(" would throw, and "$&" in a replacement would insert the match.
  expect(getPointTextForPoland(5, { Points_Keys: '["pt(","pt.","pt?","pt$&"]' }, '5 pt. (ptak)')).toBe('5 pt$& (ptak)');
});

test('only Polish adapts the word to the number', () => {
  const texts = { Points_Keys, pointsPromotionToastMessage: 'Earn {points} punkt', HomeView_points: 'punkt' };
  const layered = {
    targetType: 'Product Target Layered',
    pointsToAward: 1,
    tierTable: [
      { dollarTarget: 10, pointsToAward: 5 },
      { dollarTarget: 20, pointsToAward: 15 },
    ],
  };
  expect(getToastPointText(texts, 5, 'pl_PL')).toBe('Earn 5 punktów');
  expect(getToastPointText(texts, 5, 'en')).toBe('Earn 5 punkt');
  // The badge shows 15: neither the 1 of `pointsToAward` nor 20, the sum of the tiers.
  expect(getBadgetTextForTargets(layered, 'pl_PL', texts, String)).toBe('15 punktów');
  expect(getBadgetTextForTargets({ pointsToAward: 0, pointsToEarn: 5 }, 'en', texts, String)).toBe('5 punkt');
});

test.each([
  [999, 0, '999'],
  [1000.99, 0, '1.000'],
  [1234567.8, 2, '1.234.567,00'],
])('%p points with %p decimals: %p', (points, decimals, text) => {
  expect(pointsInDecimal(points, decimals)).toBe(text);
});
