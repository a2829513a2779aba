/*
 * Checks the overlay through a real store: when it appears and goes, which message it shows, and
 * which failed loads are told at all. Time is faked, so the tests step exactly to the edges at 500
 * and 5000 milliseconds.
 */
import { getAPIErrorMessage } from '@/config/codes/errorMessages';
import { createTestStore } from '@/testing/createTestStore';

import { showFailureAction, showOverlayAction } from './overlay';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const somethingWrong = getAPIErrorMessage(400);

// The first two cases take the text as given or fall back; the last two pass true, so the answer's
// msg is looked up, and an answer without one gets the general message.
test.each([
  { action: showOverlayAction(), message: somethingWrong },
  { action: showOverlayAction('basket.too_late'), message: 'basket.too_late' },
  { action: showOverlayAction({ msg: 'CREDITBLOCKED' }, true), message: 'order.credit_blocked' },
  { action: showOverlayAction({}, true), message: somethingWrong },
])('shows "$message" from half a second to five seconds after the failure', ({ action, message }) => {
  const store = createTestStore();
  store.dispatch(action);
  jest.advanceTimersByTime(499);
  expect(store.getState().overlay.showOverlay).toBe(false);
  jest.advanceTimersByTime(1);
  expect(store.getState().overlay).toEqual({ showOverlay: true, basketOverlay: false, errorMsg: message });
  // 500 + 4499 makes 4999, the last moment at which it is still visible.
  jest.advanceTimersByTime(4499);
  expect(store.getState().overlay.showOverlay).toBe(true);
  jest.advanceTimersByTime(1);
  expect(store.getState().overlay).toEqual({ showOverlay: false, basketOverlay: false, errorMsg: '' });
});

test('a second failure replaces the message, and the first one ends the overlay', () => {
  const store = createTestStore();
  store.dispatch(showOverlayAction('first'));
  jest.advanceTimersByTime(1000);
  store.dispatch(showOverlayAction('second'));
  jest.advanceTimersByTime(500);
  expect(store.getState().overlay.errorMsg).toBe('second');
  // Now 1000 + 500 + 3500 = 5000 have passed, when the first call's timer hides the overlay; the
  // second call's own would do so at 6000.
  jest.advanceTimersByTime(3500);
  expect(store.getState().overlay.showOverlay).toBe(false);
});

// A 401 without a code means that the session is over and stays silent; with the code 120 it is
// told like other failures.
test.each([
  { status: 500, code: '', isTold: true },
  { status: 401, code: '', isTold: false },
  { status: 401, code: '120', isTold: true },
])('a load that was refused with $status and the code "$code" is told: $isTold', ({ isTold, ...refusal }) => {
  const store = createTestStore();
  store.dispatch(showFailureAction({ ok: false, rejected: false, message: '', data: undefined, ...refusal }));
  jest.advanceTimersByTime(500);
  expect(store.getState().overlay.showOverlay).toBe(isTold);
});
