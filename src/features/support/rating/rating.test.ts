/*
 * Tests the search for a ticket that still needs a rating, the choice of a label's language, and
 * what the support state loses with a new store or a logout. The checks run against a test store
 * and a mocked network. The time of the last check is kept in storage, so it is removed before
 * each test.
 */
import { session } from '@/features/session/session';
import { logoutAction } from '@/features/session/signIn/signIn';
import { STORE_REPLACED } from '@/state/sharedActionTypes';
import { accessToken } from '@/state/storage/accessToken';
import { StorageService } from '@/state/storage/StorageService';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';

import { checkForPendingTicketAction, isCheckDue } from './pendingTicket';
import { getBestMatchRatingText } from './ratingTiles';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const lastCheck = 'CUSTOMER_SERVICE_PENDING_FEEDBACK_LAST_CHECK';
// A time left by one test would hold back the check of the next for a minute.
beforeEach(() => StorageService.removeLocalItem(lastCheck));

// Null and 'yesterday' can't be parsed, so a check is due. 11:59:01 is 59,000 ms ago, too soon;
// 11:59:00 is exactly 60,000 ms ago and due. 12:05 gives a negative difference, which is below the
// minute.
test.each([
  [null, true],
  ['yesterday', true],
  ['2026-03-01T11:59:01.000Z', false],
  ['2026-03-01T11:59:00.000Z', true],
  ['2026-03-01T12:05:00.000Z', false],
])('at noon, after a check at %s, the next is due: %s', (last, isDue) => {
  expect(isCheckDue(last, Date.parse('2026-03-01T12:00:00Z'))).toBe(isDue);
});

// 'es_MX' has no text of its own in the first row and falls back to 'es'. An empty text wins over
// the fallback, but null is passed over.
test.each([
  ['es_MX', { es: 'Buena', en: 'Good' }, 'Buena'],
  ['es_MX', { es_mx: '', es: 'Buena' }, ''],
  ['es-MX', { 'es-mx': null, es: 'Buena' }, 'Buena'],
  ['ro', { en: 'Good' }, 'Good'],
  ['ro', null, undefined],
])('a label for %s out of %j', (language, texts, label) => {
  expect(getBestMatchRatingText(language, texts)).toBe(label);
});

/**
 * Starts with ticket '1' pending, so that a check that finds nothing can be told from one that
 * clears it.
 */
function signedIn(currentStore: { storeId?: string } = { storeId: '100' }, loginstatus = true) {
  const store = createTestStore({
    user: { loginstatus },
    store: { currentStore },
    customerService: {
      pendingTicketId: '1',
      customerSupportData: [{ ticketId: '1' }],
      issueTypes: [{ issueTypeId: 1 }],
    },
  });
  const check = () => store.dispatch(checkForPendingTicketAction());
  return { check, dispatch: store.dispatch, slice: () => store.getState().customerService };
}

// Only the first ticket counts: an empty id there is not made up for by the second. An answer that
// isn't a list, or has status 201, finds nothing.
test.each([
  [200, [{ ticketId: 5 }, { ticketId: 6 }], 5],
  [200, [{ ticketId: '' }, { ticketId: 6 }], '1'],
  [200, [], '1'],
  [200, { ticketId: 5 }, '1'],
  [201, [{ ticketId: 5 }], '1'],
  [500, [], '1'],
])('a check answered with %s %j leaves %p to rate, and uses up the minute', async (status, body, pending) => {
  const { check, slice } = signedIn();
  const backEnd = answerCalls({ tickets: [status, body] });
  await check();
  // The second check comes within the minute and must send nothing, even after a failed first one.
  await check();
  expect(backEnd).toHaveBeenCalledTimes(1);
  expect(slice().pendingTicketId).toBe(pending);
});

test('a check waits for the renewal that the same return to the app has begun', async () => {
  // Begins as an empty function because the compiler can't see that the promise assigns it at
  // once.
  let renewed = (_: 'renewed') => {};
  const renewal = new Promise<'renewed'>(resolve => (renewed = resolve));
  jest.spyOn(session, 'runningRenewal').mockReturnValueOnce(renewal);
  const backEnd = answerCalls({ tickets: [200, [{ ticketId: 5 }]] });
  const { check, slice } = signedIn();
  const isOver = check();
  // Longer than the check's own zero timeout, so only the renewal can still be holding the call
  // back.
  await new Promise(resolve => setTimeout(resolve, 10));
  expect(backEnd).not.toHaveBeenCalled();
  // The token is set before the renewal resolves, as the check builds its configuration right
  // afterwards.
  await accessToken.set('new');
  renewed('renewed');
  await isOver;
  expect(backEnd.mock.calls[0]?.[0].headers.Authorization).toBe('Bearer new');
  expect(slice().pendingTicketId).toBe(5);
});

test.each([
  ['a store', {}, true],
  ['a user', { storeId: '100' }, false],
])('without %s there is no check, and the minute is not used up', async (_, store, loginstatus) => {
  const backEnd = answerCalls({});
  await signedIn(store, loginstatus).check();
  expect(backEnd).not.toHaveBeenCalled();
  expect(StorageService.getLocalItem(lastCheck)).toBeNull();
});

// The topics outlive a change of store. A logout must bring back exactly the state of a fresh
// store.
test('another store inherits no tickets, and another user nothing at all', () => {
  const { dispatch, slice } = signedIn();
  dispatch({ type: STORE_REPLACED });
  expect(slice()).toMatchObject({ pendingTicketId: null, customerSupportData: [], issueTypes: [{ issueTypeId: 1 }] });
  dispatch(logoutAction());
  expect(slice()).toEqual(createTestStore().getState().customerService);
});
