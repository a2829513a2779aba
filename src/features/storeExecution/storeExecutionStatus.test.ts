import { storeExecutionStatusHandling } from './storeExecutionStatus';

const open = { stepIndex: -1, stepLevel: -1, stepperClass: '' };
const missed = { stepLevel: -1, stepperClass: 'error' };

test.each([
  ['Pending', open, missed],
  [undefined, open, missed],
  ['Submitted', { stepIndex: 1, stepLevel: 0, stepperClass: '' }],
  ['Approved', { stepIndex: 2, stepLevel: 1, stepperClass: '' }],
  ['Rejected', { stepIndex: 2, stepLevel: 2, stepperClass: 'error' }],
  ['Completed', { stepIndex: 2, stepLevel: 2, stepperClass: 'completed' }],
])('a photo task that is %p', (status, step, expiredStep = step) => {
  expect(storeExecutionStatusHandling(status, false)).toEqual(step);
  expect(storeExecutionStatusHandling(status, true)).toEqual(expiredStep);
});
