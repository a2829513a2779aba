import { testLoaders } from '@/testing/loaderTables';

import { sendVerificationCode, verifyVerificationCode } from './verificationCodes';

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
