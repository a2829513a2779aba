import { testLoaders } from '@/testing/loaderTables';

import { generateIDPVAction } from './identityVerification';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const person = { name: 'Ada Paz', telephoneNumber: '55', mobileNumber: '55', businessOperationId: 1 };
const street = { streetNumber: '0', streetAddress1: '', streetAddress2: '', landmarkReference: '' };
const place = { zipcode: '0', colony: '0', city: '0', stateId: '0', municipalId: '0' };

testLoaders([
  {
    name: 'the verification of an identity',
    load: api => api(generateIDPVAction, { ...person, ...street, ...place, dalveroUid: '100', customerId: '100' }),
    address: '/register/100',
    answer: { registrationId: 'R1' },
    scope: 'signIn',
  },
]);
