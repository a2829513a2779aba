import { displayConfirmationModal, headerOf } from './rules';

test.each([
  ['Pending', 1, true, 50, 'daysLeft', true],
  ['Pending', 0, false, 0, 'ended', false],
  ['Pending', Number.NaN, true, 50, 'ended', false],
  [undefined, 2, true, 50, 'daysLeft', true],
  [undefined, -1, true, 0, 'ended', false],
  ['Submitted', -1, true, 50, undefined, false],
  ['Approved', 3, false, 50, 'ended', false],
  ['Completed', -1, false, 50, 'ended', false],
  ['Rejected', 3, false, 0, 'ended', false],
  ['Paused', 3, false, 50, 'ended', false],
  ['Paused', 0, false, 0, 'ended', false],
])('a target that is %s with %d days left', (status, daysLeft, isStillToEarn, points, timeLine, showSubmitBtn) => {
  expect(headerOf({ id: 'E', status, totalPointAvailable: 50 }, daysLeft)).toEqual({
    isStillToEarn,
    points,
    timeLine,
    showSubmitBtn,
  });
});

const discountDone = { isWelcomeDiscountFlowExecuted: true };

test.each([
  [{ isLoginPopUpExecuted: true }, 5, true],
  [{}, 0, false],
  [discountDone, 0, true],
  [discountDone, 5, false],
  [discountDone, null, false],
  [{ ...discountDone, loginPointsEarned: 10, loginPointsEarnedFlag: true }, 0, false],
  [{ ...discountDone, loginPointsEarned: 10, loginPointsEarnedFlag: false }, 0, true],
])('the gate of the popup for %j and a discount of %s', (user, percent, isOpen) => {
  expect(displayConfirmationModal(user, percent)).toBe(isOpen);
});
