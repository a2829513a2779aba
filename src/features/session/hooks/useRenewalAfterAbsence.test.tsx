/*
 * Moves the app to the background and back on fake timers, and checks when the hook renews the
 * session and how long links wait for that. The renewal is mocked to stay pending until a test
 * ends it, so what happens before and after its end can be told apart. The helpers share the
 * mocked end, the mocked state of the tabs and the firstScreen module, which are set again by a
 * renewal, by leaveApp and before each test. Leaving has to come first, because leaveApp also
 * renders the hook.
 */
import { renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { renewAhead } from '@/features/session/renewal/renewAhead';
import { authenticateAutoLogin } from '@/features/session/renewal/renewal';
import { session } from '@/features/session/session';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { addReasonToStay } from '@/platform/window';
import { LOGIN_USER_SUCCESS, LOGOUT_USER_SUCCESS } from '@/state/sharedActionTypes';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { moveApp } from '@/testing/moveApp';

import { useRenewalAfterAbsence } from './useRenewalAfterAbsence';

let mockEnd = () => {};
// Starting a renewal stores its resolve in mockEnd, so calling mockEnd ends the latest one. The
// prefix mock is what lets Jest's hoisted factory refer to an outer variable.
jest.mock('@/features/session/renewal/renewal', () => ({
  authenticateAutoLogin: jest.fn(() => () => new Promise<void>(resolve => (mockEnd = resolve))),
}));
jest.mock('@/features/session/renewal/renewAhead', () => ({ renewAhead: jest.fn(() => () => {}) }));
let mockAreTabsOpen = true;
jest.mock('@/hooks/navigation/navigationRef', () => ({ areTabsOpen: () => mockAreTabsOpen }));

const renewals = () => jest.mocked(authenticateAutoLogin).mock.calls;
const [second, minute] = [1000, 60_000];
/** The phone sleeps: no timer runs. */
const sleep = (time: number) => jest.setSystemTime(Date.now() + time);
/**
 * Unlike sleep, this runs the timers that fall due, and the promises between them.
 */
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

function leaveApp({ loginstatus = true, areTabsOpen = true } = {}) {
  mockAreTabsOpen = areTabsOpen;
  const store = createTestStore({ user: { loginstatus } });
  renderHook(useRenewalAfterAbsence, { wrapper: appProviders(store) });
  moveApp('background');
  return store;
}

function comeBack() {
  // Phones pass through here on the way back, and some say it twice.
  moveApp('inactive');
  moveApp('active');
  moveApp('active');
}

/** A link or a message, which the phone may hand over before the return. */
function arrive() {
  // Returns a check instead of a value, since the link may be followed only later.
  const go = jest.fn();
  firstScreen.lead(go);
  return () => go.mock.calls.length > 0;
}

beforeEach(() => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  jest.mocked(AppState.addEventListener).mockClear();
  jest.mocked(authenticateAutoLogin).mockClear();
  jest.mocked(renewAhead).mockClear();
  // firstScreen outlives a single test, so it is closed and opened again to start each one from
  // the same state.
  firstScreen.expect();
  firstScreen.open();
});

// The limit lies between the second and third rows: 30 minutes and 59 seconds do not renew, 31
// minutes do. The last two rows are long enough, but lack a signed-in user or open tabs.
test.each([
  { time: second, loginstatus: true, renews: false },
  { time: 30 * minute + 59 * second, loginstatus: true, renews: false },
  { time: 31 * minute, loginstatus: true, renews: true },
  { time: 90 * minute, loginstatus: false, renews: false },
  { time: 90 * minute, loginstatus: true, areTabsOpen: false, renews: false },
])('back after $time ms, signed in $loginstatus: renews $renews, and a link waits for its end', async row => {
  leaveApp(row);
  sleep(row.time);
  const isEarlyFollowed = arrive();
  // The app is still in the background here, so the link has to wait whether or not a renewal will
  // follow.
  expect(isEarlyFollowed()).toBe(false);
  comeBack();
  const isFollowed = arrive();
  // One entry at most, although comeBack reports the active state twice.
  expect(renewals()).toEqual(
    row.renews ? [[{ canRedirect: true, isUpdateTokenOnly: true, isStaying: expect.any(Function) }]] : [],
  );
  // It would take the place of the other one, which leads on.
  expect(jest.mocked(renewAhead).mock.calls.length > 0).toBe(!row.renews);
  expect([isEarlyFollowed(), isFollowed()]).toEqual([!row.renews, !row.renews]);
  // Without a renewal there is no call to read from, hence undefined.
  expect(renewals()[0]?.[0].isStaying?.()).toBe(row.renews ? false : undefined);
  mockEnd();
  await pass(0);
  expect([isEarlyFollowed(), isFollowed()]).toEqual([true, true]);
  // That one can have failed.
  expect(renewAhead).toHaveBeenCalled();
});

test('who has waited for 15 seconds is led on, and stays there when the renewal ends', async () => {
  leaveApp();
  sleep(45 * minute);
  comeBack();
  const isFollowed = arrive();
  await pass(14 * second);
  expect(isFollowed()).toBe(false);
  await pass(second);
  expect(isFollowed()).toBe(true);
  // The user was already led on by the link, so the renewal must not redirect when it ends.
  expect(renewals()[0]?.[0].isStaying?.()).toBe(true);
});

test('a link that nobody returns for opens nothing, and its 15 seconds begin with the return', async () => {
  leaveApp();
  const isFollowed = arrive();
  // Timers do run in this absence, so 15 seconds counted from the arrival of the link would have
  // opened it long before the return.
  await pass(45 * minute);
  expect(isFollowed()).toBe(false);
  comeBack();
  await pass(14 * second);
  expect([isFollowed(), renewals().length]).toEqual([false, 1]);
  await pass(second);
  expect(isFollowed()).toBe(true);
});

test('what only looks for something at the return waits however long the renewal takes, which leads on then', async () => {
  leaveApp();
  sleep(45 * minute);
  const look = jest.fn();
  // Unlike lead, whenOpen takes the user nowhere, so the 15 seconds do not apply and the renewal
  // remains free to redirect.
  firstScreen.whenOpen(look);
  comeBack();
  await pass(minute);
  expect(look).not.toHaveBeenCalled();
  expect(renewals()[0]?.[0].isStaying?.()).toBe(false);
});

// The second absence lasts one second. Were the start of the first one kept, it would count as
// more than 45 minutes and renew.
test('an absence in which the session has ended does not count for the next one', () => {
  const store = leaveApp();
  store.dispatch({ type: LOGOUT_USER_SUCCESS });
  sleep(45 * minute);
  comeBack();
  store.dispatch({ type: LOGIN_USER_SUCCESS, payload: true });
  moveApp('background');
  sleep(second);
  comeBack();
  expect(renewals()).toHaveLength(0);
});

test('an absence that begins during the start counts from its end', () => {
  // Closes the first screen again, so that the first leaving and return fall into the start of the
  // app.
  firstScreen.expect();
  leaveApp();
  comeBack();
  expect(firstScreen.isOpen()).toBe(false);
  moveApp('background');
  // The start ends while the app is in the background, and the 45 minutes that follow are enough
  // to renew.
  firstScreen.open();
  sleep(45 * minute);
  comeBack();
  expect(renewals()).toHaveLength(1);
});

test('who waits for an answer stays, also when that has come before the renewal ends', async () => {
  const end = addReasonToStay(false);
  leaveApp();
  sleep(45 * minute);
  comeBack();
  // The reason to stay ends after the return but before the renewal does, and isStaying still has
  // to answer true.
  end();
  await pass(second);
  expect(renewals()[0]?.[0].isStaying?.()).toBe(true);
});

test('a renewal that a short look before the absence has begun does not take the place of this one', async () => {
  let endAhead = () => {};
  const ahead = new Promise<'failed'>(resolve => (endAhead = () => resolve('failed')));
  // Only the first question about a running renewal gets this promise, so the hook finds none once
  // it has ended.
  jest.spyOn(session, 'runningRenewal').mockReturnValueOnce(ahead);
  leaveApp();
  sleep(45 * minute);
  comeBack();
  await pass(second);
  expect(renewals()).toHaveLength(0);
  // The earlier renewal ends as failed, and only then does the hook begin its own.
  endAhead();
  await pass(0);
  expect(renewals()).toHaveLength(1);
});

test('after a look that was shorter than the renewal the next absence counts as well', async () => {
  leaveApp();
  sleep(45 * minute);
  comeBack();
  // The second absence begins while the first renewal is still pending, and that one ends in the
  // background. Both absences last 45 minutes, so two renewals are expected.
  moveApp('background');
  mockEnd();
  await pass(0);
  sleep(45 * minute);
  comeBack();
  expect(renewals()).toHaveLength(2);
});
