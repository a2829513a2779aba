import { renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { renewAhead } from '@/features/session/renewal/renewAhead';
import { authenticateAutoLogin } from '@/features/session/renewal/renewal';
import { session } from '@/features/session/session';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { addReasonToStay } from '@/platform/window';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { moveApp } from '@/testing/moveApp';

import { useRenewalAfterAbsence } from './useRenewalAfterAbsence';

let mockEnd = () => {};
jest.mock('@/features/session/renewal/renewal', () => ({
  authenticateAutoLogin: jest.fn(() => () => new Promise<void>(resolve => (mockEnd = resolve))),
}));
jest.mock('@/features/session/renewal/renewAhead', () => ({ renewAhead: jest.fn(() => () => {}) }));

const renewals = () => jest.mocked(authenticateAutoLogin).mock.calls;
const [second, minute] = [1000, 60_000];
/** The phone sleeps: no timer runs. */
const sleep = (time: number) => jest.setSystemTime(Date.now() + time);
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

function leaveApp({ loginstatus = true } = {}) {
  renderHook(useRenewalAfterAbsence, { wrapper: appProviders(createTestStore({ user: { loginstatus } })) });
  moveApp('background');
}

function comeBack() {
  // Phones pass through here on the way back, and some say it twice.
  moveApp('inactive');
  moveApp('active');
  moveApp('active');
}

/** A link or a message, which the phone may hand over before the return. */
function arrive() {
  const go = jest.fn();
  firstScreen.whenOpen(go);
  return () => go.mock.calls.length > 0;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(AppState.addEventListener).mockClear();
  jest.mocked(authenticateAutoLogin).mockClear();
  jest.mocked(renewAhead).mockClear();
  firstScreen.expect();
  firstScreen.open();
});

test.each([
  { time: 30 * minute + 59 * second, loginstatus: true, renews: false },
  { time: 31 * minute, loginstatus: true, renews: true },
  { time: 90 * minute, loginstatus: false, renews: false },
])('back after $time ms, signed in $loginstatus: renews $renews, and a link waits for its end', async row => {
  leaveApp(row);
  sleep(row.time);
  const isEarlyFollowed = arrive();
  comeBack();
  const isFollowed = arrive();
  expect(renewals()).toEqual(
    row.renews ? [[{ canRedirect: true, isUpdateTokenOnly: true, isStaying: expect.any(Function) }]] : [],
  );
  // It would take the place of the other one, which leads on.
  expect(jest.mocked(renewAhead).mock.calls.length > 0).toBe(!row.renews);
  expect([isEarlyFollowed(), isFollowed()]).toEqual([!row.renews, !row.renews]);
  expect(renewals()[0]?.[0].isStaying?.()).toBe(row.renews ? false : undefined);
  mockEnd();
  await pass(0);
  expect([isEarlyFollowed(), isFollowed()]).toEqual([true, true]);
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
  expect(renewals()[0]?.[0].isStaying?.()).toBe(true);
});

test('who waits for an answer stays, also when that has come before the renewal ends', async () => {
  const end = addReasonToStay(false);
  leaveApp();
  sleep(45 * minute);
  comeBack();
  end();
  await pass(second);
  expect(renewals()[0]?.[0].isStaying?.()).toBe(true);
});

test('a renewal that a short look before the absence has begun does not take the place of this one', async () => {
  let endAhead = () => {};
  const ahead = new Promise<'failed'>(resolve => (endAhead = () => resolve('failed')));
  jest.spyOn(session, 'runningRenewal').mockReturnValueOnce(ahead);
  leaveApp();
  sleep(45 * minute);
  comeBack();
  await pass(second);
  expect(renewals()).toHaveLength(0);
  endAhead();
  await pass(0);
  expect(renewals()).toHaveLength(1);
});

test('after a look that was shorter than the renewal the next absence counts as well', async () => {
  leaveApp();
  sleep(45 * minute);
  comeBack();
  moveApp('background');
  mockEnd();
  await pass(0);
  sleep(45 * minute);
  comeBack();
  expect(renewals()).toHaveLength(2);
});
