/*
 * Runs the loyalty rules over tables of cases, from the text of a reward's price to the steps of
 * an order. Each case passes plain data and compares the answer. The period cases alone change
 * shared state, the date settings, and set them again when they are done.
 */
import { setupDateTime } from '@/utils/dateTime';

import { checkBlockFactor } from './blockFactor';
import { showBonusRewardModal } from './bonusPopup';
import { checkVisaTermsConditionFlow } from './cardTerms';
import { getRewardFormattedData } from './formattedReward';
import { getPlaceRewardOrderParametersDetails, isStepperIndicatorVisible } from './orderSteps';
import { applyfilterDate } from './rewardLists';

// No price per point is set, so a point costs 1: a balance of 300 leaves 200 points to pay with
// 200 dollars. The mixed texts carry the label "punkty" of the settings, the others "punktów",
// which only Points_Keys holds.
test.each([
  [true, 300, 300, 200, /^300 punkty \+ 200\s\$$/],
  [true, 0, 0, 500, /^0 punkty \+ 500\s\$$/],
  [true, 900, 500, 0, /^500 punktów$/],
  [true, null, 0, undefined, /^500 punktów$/],
  [false, 300, 0, undefined, /^500 punktów$/],
])('500 points in Polish, top-up %s, balance %s', (enabled, balance, topUpPoints, topUpAmount, text) => {
  const settings = { enabled, currencyType: 'en-US', currencyCode: 'USD', pointsLabel: 'punkty' };
  const texts = { Points_Keys: '["", "punkt", "punkty", "punktów"]' };
  expect(
    getRewardFormattedData({ id: 1, points: 500, taxRate: null }, balance, settings, 'pl_PL', texts),
  ).toMatchObject({
    taxRate: 0,
    topUpPoints,
    topUpAmount,
    pointsDisplay: expect.stringMatching(text),
  });
});

// At 10 points to the unit, 1500 points are worth 150, which is 50 over the limit of 100, while
// 1000 points just reach it. Without a usable rate there is no amount and only 0 points pass; a
// percentage of 0 or null switches the check off.
test.each([
  [1000, 20, 10, { isAllowed: true, amount: '0.00', percent: 20 }],
  [1500, 20, 10, { isAllowed: false, amount: '50.00', percent: 20 }],
  [1, 20, null, { isAllowed: false, amount: null, percent: 20 }],
  [0, 20, 0, { isAllowed: true, amount: null, percent: 20 }],
  [9999, '0', 10, null],
  [9999, null, 10, null],
])(
  '%i points at percent %p and %p points to the unit',
  (points, maxRedeemableRewardPercent, pointsPerCurrencyUnit, check) => {
    const limit = { maxRedeemableRewardPercent, pointsPerCurrencyUnit, maxRedeemableCurrency: 100 };
    expect(checkBlockFactor(points, limit)).toEqual(check);
  },
);

// The order of 31 March at 18:00 counts for that day because only days are compared. A start
// without an end keeps nothing.
test.each([
  ['2025-03-01', '2025-03-31', 2],
  ['2025-03-02', '2025-03-30', 0],
  ['', '', 3],
  ['2025-03-01', undefined, 0],
])('orders from %p to %p under the lunar calendar', (startDate, endDate, kept) => {
  setupDateTime({ currentLanguageCode: 'th_TH', isLunarCalendar: true });
  const orders = ['2025-03-01', '2025-03-31T18:00:00', '2025-04-01'].map(orderDate => ({ orderDate }));
  expect(applyfilterDate({ startDate, endDate }, orders)).toHaveLength(kept);
  setupDateTime({});
});

// Ordered as text, "10" would come before "3", so the first case needs the versions compared as
// numbers.
test.each([
  ['10', '3', false, true],
  ['3', '3', false, false],
  ['3', undefined, true, false],
  [undefined, '3', false, false],
])('card terms in version %p, accepted in %p', (current, accepted, initialTermVersionFlow, termVersionUpdatedFlow) => {
  const id = 'visa-terms-and-conditions';
  const user = { customers: { id: '1', termsAccepted: [{ contentId: id, version_number: accepted }] } };
  expect(checkVisaTermsConditionFlow([{ id, version_number: current }], user)).toEqual({
    initialTermVersionFlow,
    termVersionUpdatedFlow,
  });
});

// With a step of 5 and a limit of 3, orders 5, 10 and 15 announce the bonus and 20 is past the
// limit. Between two announcements the answer is false, outside the range undefined.
test('a bonus is announced at every fifth order, three times', () => {
  const at = (orders: number | string) => showBonusRewardModal(1, 5, 3, orders);
  expect([4, 5, 7, '10', 15, 20].map(at)).toEqual([undefined, true, false, true, true, undefined]);
  expect(showBonusRewardModal(0, 5, 3, 5)).toBeUndefined();
});

// The two answers are independent: cash shows the indicator and still hides the stepper.
test.each([
  ['cash', undefined, true, true],
  ['physical', undefined, true, false],
  ['visa card', 'physical', true, false],
  ['visa card', 'digital', false, false],
  ['product', 'physical', false, true],
])('the steps of an order of %s (%s)', (type, format, isVisible, hideStepper) => {
  expect(isStepperIndicatorVisible(type, format)).toBe(isVisible);
  expect(getPlaceRewardOrderParametersDetails(type)).toEqual({ hideStepper });
});
