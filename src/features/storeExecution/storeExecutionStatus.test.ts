/*
 * Checks the drawn step and the failed flag of each status, before and after the time is up.
 */
import { storeExecutionFailedState, storeExecutionStatusHandling } from './storeExecutionStatus';

const open = { stepIndex: -1, stepLevel: -1, stepperClass: '' };
const missed = { stepLevel: -1, stepperClass: 'error' };

// An undefined third column falls back to the step of the second, which says that expiry changes
// nothing. Pending and a missing status spell out the missed step instead.
test.each([
  ['Pending', open, missed, false, true],
  [undefined, open, missed, false, true],
  ['Submitted', { stepIndex: 1, stepLevel: 0, stepperClass: '' }, undefined, false, false],
  ['Approved', { stepIndex: 2, stepLevel: 1, stepperClass: '' }, undefined, false, false],
  ['Rejected', { stepIndex: 2, stepLevel: 2, stepperClass: 'error' }, undefined, true, true],
  ['Completed', { stepIndex: 2, stepLevel: 2, stepperClass: 'completed' }, undefined, false, false],
])('a photo task that is %p', (status, step, expiredStep = step, hasFailed, hasFailedExpired) => {
  expect(storeExecutionStatusHandling(status, false)).toEqual(step);
  expect(storeExecutionStatusHandling(status, true)).toEqual(expiredStep);
  // One day left still counts as open; zero is the first expired value.
  expect(storeExecutionFailedState(1, status)).toBe(hasFailed);
  expect(storeExecutionFailedState(0, status)).toBe(hasFailedExpired);
});
