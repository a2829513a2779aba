/*
 * Covers the notification settings at three levels: the pure functions that read and write the
 * channels, the push action against the account's newest state, and the whole hook with the
 * system's permission played by mocks. For the hook, open() renders it in a fresh store and
 * returns handles to come back to the app and to see what was sent and toasted.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { EmailSettings, SMSSettings } from '@/config/byMarket/notificationTopics';
import { ToastType } from '@/config/codes/toastTypes';
import { toasts } from '@/hooks/toasts/toasts';
import { showAlert } from '@/platform/alert';
import type { PermissionStatus } from '@/platform/permissions/types';
import { notificationPermission } from '@/platform/pushPermission';
import { createReduxApi } from '@/state/calls/reduxApi';
import { StorageService } from '@/state/storage/StorageService';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useSettingNotification } from './hooks/useSettingNotification';
import { channelsOf, channelUpdate, switchPushAction } from './settings';

// Calls run through the real client up to this point, where answerCalls supplies the answers.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/links', () => ({ links: { openSettings: jest.fn() } }));
// The permission is replaced whole, so check and request return nothing until a test gives them a
// value.
jest.mock('@/platform/pushPermission', () => ({ notificationPermission: { check: jest.fn(), request: jest.fn() } }));

/**
 * An entry in the account's list of push permissions that marks push as switched off; the other
 * entries must survive next to it.
 */
const noPush = 'noPushNotificationOnDevice';
const withTokens = (text: string) => ({ preferences: { pushNotificationPermission: text } });
const consent = { smsNotification: true, pushNotification: false, emailNotification: false, callNotification: false };

// The second and third rows differ only in the flag: the same consent turns push off when consent
// rules it, and is ignored for push when it does not. Text messages and mails follow the consent
// either way. In the last row the marker in the list is what turns push off.
test.each([
  [{}, true, { sms: false, push: true, email: true }],
  [{ consent }, true, { sms: true, push: false, email: false }],
  [{ consent }, false, { sms: false, push: true, email: false }],
  [
    { preferences: { smsPermission: 'Marketing', emailPermission: '', pushNotificationPermission: `a;${noPush}` } },
    false,
    { sms: true, push: false, email: false },
  ],
])('%j, by consent %s: %j', (customer, fromConsent, channels) => {
  expect(channelsOf(customer, fromConsent)).toEqual(channels);
});

// Turning push off adds the marker once, so a list that already has it stays as it is. Turning it
// on removes the marker alone and keeps the order of the others.
test.each([
  ['sms', true, '', { SMS: SMSSettings }],
  ['email', true, '', { Email: EmailSettings }],
  ['email', false, '', { Email: [] }],
  ['push', false, '', { PushNotification: [noPush] }],
  ['push', false, `${noPush};a`, { PushNotification: [noPush, 'a'] }],
  ['push', true, `a;${noPush};b`, { PushNotification: ['a', 'b'] }],
] as const)('%s to %s with "%s" sends %j', (channel, wanted, tokens, notificationSettings) => {
  expect(channelUpdate(channel, wanted, withTokens(tokens), false)).toEqual({ notificationSettings });
});

test('the switch for push messages leaves the entries that another phone has added since', async () => {
  // The account answers with 'a;b' while the store still holds 'a'. That b is in the sent list
  // proves that the action builds on the fresh answer and not on the store.
  const account = { customers: { id: 'c', ...withTokens('a;b') } };
  const calls = answerCalls({ account: [200, account] });
  const store = createTestStore({
    user: { loginstatus: true, userDetail: { customers: { id: 'c', ...withTokens('a') } } },
  });
  await createReduxApi(store).dispatchApi(switchPushAction, { wanted: false });
  expect(calls.mock.lastCall?.[0].data).toEqual({ notificationSettings: { PushNotification: ['a', 'b', noPush] } });
});

const system = jest.mocked(notificationPermission);

async function open(
  status: PermissionStatus,
  answer: [number, object] = [200, { customers: { id: 'c', contact: [] } }],
) {
  // Clears the recorded calls, such as an alert from an earlier row, which lastCall would
  // otherwise still return.
  jest.clearAllMocks();
  // Forgets that the system was asked before; with that mark left in place no later case would ask
  // again.
  await StorageService.clearLocalStorage();
  // Lets the hook take the app as being in the foreground when it mounts, so the first check sets
  // the push switch from the given status.
  AppState.currentState = 'active';
  system.check.mockResolvedValue(status);
  const listen = jest.spyOn(AppState, 'addEventListener');
  // Records the toasts without showing them.
  const raise = jest.spyOn(toasts, 'raise').mockImplementation(() => {});
  const calls = answerCalls({ account: answer });
  const store = createTestStore({ user: { loginstatus: true, userDetail: { customers: { id: 'c' } } } });
  const { result } = renderHook(useSettingNotification, { wrapper: appProviders(store) });
  // Lets the first permission check settle, so that each test starts from a switch that already
  // shows the system's state.
  await act(async () => {});
  return {
    result,
    sent: () => calls.mock.calls.map(([{ data }]) => data),
    toasted: () => raise.mock.calls.map(([{ type }]) => type),
    // Changes the permission first and then plays leaving and returning to the listener registered
    // last, as if the user had changed it in the settings.
    comeBackWith: (next: PermissionStatus) =>
      act(async () => {
        system.check.mockResolvedValue(next);
        for (const state of ['background', 'active'] as const) listen.mock.lastCall?.[1](state);
      }),
  };
}

// A refused call leaves the switch off and shows no success toast; the same press with an
// accepting account does both.
test('a switch turns and says so only when the account took the change', async () => {
  const refused = await open('granted', [500, {}]);
  await act(refused.result.current.onSwitchPress);
  expect([refused.result.current.isSwitchEnabled, refused.toasted()]).toEqual([false, []]);

  const taken = await open('granted');
  await act(taken.result.current.onSwitchPress);
  expect([taken.result.current.isSwitchEnabled, taken.toasted()]).toEqual([true, [ToastType.SMS_NOTIFICATIONS_ON]]);
  expect(taken.sent()).toEqual([{ consent: { smsNotification: true } }]);
});

const { PUSH_NOTIFICATIONS_ON: on, PUSH_NOTIFICATIONS_OFF: off } = ToastType;

// Traced for the second row: push is on, so the press wants false, which 'granted' contradicts,
// and the alert opens. Choosing the settings sends false, and returning with 'blocked' turns the
// switch and sends false again. In the fourth row the wish is true but the return finds 'blocked',
// so true and then false are sent and no toast appears, as the switch never moved.
test.each<{
  first: PermissionStatus;
  /**
   * The status at the moment of the press, if it has changed since the screen opened.
   */
  pressed?: PermissionStatus;
  /**
   * Left out where the press agrees with the system, and then no alert may appear.
   */
  button?: string;
  back?: PermissionStatus;
  isOn: boolean;
  /**
   * How often the system's own question was put, which happens only for 'denied' and 'blocked'.
   */
  asked: number;
  /**
   * One entry for each call, in order: the wish on leaving for the settings, then the outcome on
   * return.
   */
  sent: boolean[];
  toasts: string[];
}>([
  { first: 'granted', button: 'cancel', back: 'granted', isOn: true, asked: 0, sent: [], toasts: [] },
  { first: 'granted', button: 'settings', back: 'blocked', isOn: false, asked: 0, sent: [false, false], toasts: [off] },
  { first: 'denied', button: 'settings', back: 'limited', isOn: true, asked: 1, sent: [true, true], toasts: [on] },
  { first: 'blocked', button: 'settings', back: 'blocked', isOn: false, asked: 1, sent: [true, false], toasts: [] },
  { first: 'unavailable', button: 'cancel', isOn: false, asked: 0, sent: [], toasts: [] },
  { first: 'denied', pressed: 'granted', isOn: true, asked: 0, sent: [], toasts: [on] },
  { first: 'granted', pressed: 'unavailable', isOn: false, asked: 0, sent: [], toasts: [off] },
])(
  'push: $first, then $pressed, $button, back with $back',
  async ({ first, pressed = first, button, back, ...end }) => {
    const { result, sent, toasted, comeBackWith } = await open(first);
    // Set after the screen has opened, so the switch still shows the first status when it is
    // pressed.
    system.check.mockResolvedValue(pressed);
    await act(result.current.onNotificationSwitchPress);
    const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
    expect(buttons !== undefined).toBe(button !== undefined);
    // The cancel button has no handler, so pressing it does nothing, and rows without an alert
    // pass through here as well.
    await act(async () => buttons?.find(({ text }) => text === button)?.onPress?.());
    if (back) await comeBackWith(back);

    expect(result.current.isNotificationSwitchEnabled).toBe(end.isOn);
    expect(system.request).toHaveBeenCalledTimes(end.asked);
    // The body is a consent because the test store's market rules push by consent; otherwise
    // switchPushAction would send the list.
    expect(sent()).toEqual(end.sent.map(pushNotification => ({ consent: { pushNotification } })));
    expect(toasted()).toEqual(end.toasts);
  },
);

test('the system is asked for the permission once', async () => {
  const { result } = await open('denied');
  await act(result.current.onNotificationSwitchPress);
  // The status is still 'denied', so only the stored mark from the first press keeps the system
  // from being asked again.
  await act(result.current.onNotificationSwitchPress);
  expect(system.request).toHaveBeenCalledTimes(1);
});
