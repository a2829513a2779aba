/*
 * Checks the support actions that call the service, one row of a shared table for each. A row
 * holds the call, the address it should reach, a regular answer, and where needed other answers it
 * takes and the scope within which it is wanted. A separate test covers the answer without a body,
 * which the two ticket loaders turn into different results.
 */
import { createReduxApi } from '@/state/calls/reduxApi';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { testLoaders } from '@/testing/loaderTables';

import { generateIDPVAction } from './identityVerification';
import { getRatingsAction, postFeedbackAction } from './rating/actions';
import {
  createTicketAction,
  getAllCustomerSupportListAction,
  getBusinessUnitsAction,
  getIssueTypesAction,
  listTicketsAction,
} from './tickets/actions';

// Only send is replaced; the rest of the module stays real. Jest lifts this call above the
// imports, so the actions get the mocked function.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * This and the next two objects are spread into one verification request, grouped by person,
 * street and place.
 */
const person = { name: 'Ada Paz', telephoneNumber: '55', mobileNumber: '55', businessOperationId: 1 };
const street = { streetNumber: '0', streetAddress1: '', streetAddress2: '', landmarkReference: '' };
const place = { zipcode: '0', colony: '0', city: '0', stateId: '0', municipalId: '0' };

const query = { customerId: '100', pageSize: 10 };
/**
 * Shared by both ticket loaders, which call the same address. An empty list is a good answer for
 * them too.
 */
const tickets = { address: 'tickets', answer: [{ ticketId: '7', status: 'Abierto' }], takes: ['[]'] };
/**
 * For calls whose answer has no content that matters: even null or a page will do. The const
 * assertion keeps 'signIn' a literal type instead of a plain string.
 */
const anyBody = { answer: {}, takes: ['null', '{}', '[]', 'a page'], scope: 'signIn' } as const;

testLoaders([
  { name: 'the tickets of the lists', load: api => api(getAllCustomerSupportListAction, query), ...tickets },
  { name: 'the tickets of a query', load: api => api(listTicketsAction, query), ...tickets },
  {
    name: 'issue types',
    load: api => api(getIssueTypesAction, { locale: 'es' }),
    address: 'issue-types',
    answer: { data: { issueTypes: [{ issueTypeId: 1, issueName: 'Pedido', reasons: [{ reasonId: 11 }] }] } },
    takes: ['data.issueTypes.0.reasons'],
    scope: 'signIn',
  },
  {
    name: 'business units',
    load: api => api(getBusinessUnitsAction),
    address: 'business-units',
    answer: { catalogoBUResult: { value: { keyValueOfintstring: [{ key: 12, value: 'Crunvel' }] } } },
    scope: 'signIn',
  },
  {
    name: 'ratings',
    load: api => api(getRatingsAction),
    address: 'ratings',
    answer: { data: [{ ratingId: 1 }] },
    scope: 'signIn',
  },
  {
    name: 'a new ticket',
    load: api =>
      api(createTicketAction, { customerId: '100', description: 'Late', additionalInfo: { idempresa: '1' } }),
    address: 'ticket/',
    ...anyBody,
  },
  {
    name: "a ticket's rating",
    load: api => api(postFeedbackAction, { ticketId: '7', comments: '', ratingId: 1 }),
    address: 'feedback',
    ...anyBody,
  },
  {
    name: 'the verification of an identity',
    // The customer id must show up at the end of the address, as '/register/100'.
    load: api => api(generateIDPVAction, { ...person, ...street, ...place, dalveroUid: '100', customerId: '100' }),
    address: '/register/100',
    answer: { registrationId: 'R1' },
    scope: 'signIn',
  },
]);

// The list action resolves true, meaning loaded, while the query action resolves the tickets
// themselves, here an empty list. Neither may treat the missing body as a failure.
test('a 204 says that there are no tickets', async () => {
  const { dispatchApi } = createReduxApi(createTestStore({ store: { currentStore: { storeId: '100' } } }));
  answerCalls({ tickets: [204] });
  expect(await dispatchApi(getAllCustomerSupportListAction, query)).toBe(true);
  expect(await dispatchApi(listTicketsAction, query)).toEqual([]);
});
