/*
 * Checks the header of a target's screen and the gate of the completion popup against tables of
 * cases.
 */
import { displayConfirmationModal, headerOf } from './rules';

// NaN is neither below 1 nor above 0: the target is not lost and keeps its 50 points, yet it reads
// as ended and cannot be submitted.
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

/**
 * These two records are spread into the users below, so a later key such as loginPointsEarnedFlag:
 * false overrides them.
 */
const discountDone = { isWelcomeDiscountFlowExecuted: true };

const loginPoints = { loginPointsEarned: 10, loginPointsEarnedFlag: true };

// A null percent is still unknown and keeps the gate shut, while 0 opens it once the discount flow
// has run.
test.each([
  [{ isLoginPopUpExecuted: true }, { percent: 5 }, true],
  [{}, { percent: 0 }, false],
  [discountDone, { percent: 0 }, true],
  [discountDone, { percent: 5 }, false],
  [discountDone, { percent: null }, false],
  [{ ...discountDone, ...loginPoints }, { percent: 0 }, false],
  [{ ...discountDone, ...loginPoints, loginPointsEarnedFlag: false }, { percent: 0 }, true],
  [{}, { storeType: 'CE' }, true],
  [loginPoints, { storeType: 'CE' }, false],
  [{}, { storeType: 'CEDO' }, false],
])('the gate of the popup for %j and a store with %j', (user, discount, isOpen) => {
  expect(displayConfirmationModal(user, discount)).toBe(isOpen);
});
