/*
 * Checks the two calls for verification codes, one that sends a code and one that checks it. The
 * shared table covers address and accepted answer, and a second test covers refusals with status
 * 401.
 */
import { createReduxApi } from '@/state/calls/reduxApi';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { testLoaders } from '@/testing/loaderTables';

import { sendVerificationCode, verifyVerificationCode } from './verificationCodes';

// Only send is replaced; the rest of the module stays real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const accepted = { answer: { success: true }, takes: ['{}'], scope: 'signIn' } as const;

testLoaders([
  {
    name: 'a code to send',
    load: api => api(sendVerificationCode, { userId: '600', userIdType: 'Phone' }),
    address: 'auth/generateCode',
    ...accepted,
  },
  {
    name: 'a code to check',
    load: api => api(verifyVerificationCode, { userId: '600', code: '123456' }),
    address: 'auth/verifyCode',
    ...accepted,
  },
]);

// The same status has two meanings, told apart by the error code: 105 gives false and sets
// wrongCode, while 118 gives no result and leaves wrongCode false.
test.each([
  { errorCode: '105', result: false, wrongCode: true },
  { errorCode: '118', result: undefined, wrongCode: false },
])('a check that ends with 401 and $errorCode calls the code wrong: $wrongCode', async row => {
  const store = createTestStore();
  answerCalls({ 'auth/verifyCode': [401, { errorCode: row.errorCode }] });
  const request = { userId: '600', code: '123456' };
  expect(await createReduxApi(store).dispatchApi(verifyVerificationCode, request)).toBe(row.result);
  expect(store.getState().reward.wrongCode).toBe(row.wrongCode);
});
