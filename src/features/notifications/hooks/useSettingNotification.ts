/*
 * Runs the switches for text messages, mails and push messages. The first two turn once the
 * account has taken the change. The push switch follows the system's permission, which is checked
 * when the app comes to the foreground; a press that the system does not already agree with leads
 * to its settings. What happened between the press and the return is kept in a ref, since it must
 * outlast renders without causing any.
 */
import { useRef, useState } from 'react';

import { ToastType } from '@/config/codes/toastTypes';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { type Channel, channelsOf, channelUpdate, switchPushAction } from '@/features/notifications/settings';
import { useUser } from '@/features/session/hooks/useUser';
import { useForeground } from '@/hooks/device/useForeground';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useToast } from '@/hooks/toasts/useToast';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useStableHandler } from '@/hooks/useStableHandler';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { notificationPermission } from '@/platform/pushPermission';
import { useAppSelector } from '@/state/hooks';
import { StorageService } from '@/state/storage/StorageService';

/**
 * Each pair is ordered off, on, because set() picks by index: 0 for off and 1 for on.
 */
const toasts = {
  sms: [ToastType.SMS_NOTIFICATIONS_OFF, ToastType.SMS_NOTIFICATIONS_ON],
  push: [ToastType.PUSH_NOTIFICATIONS_OFF, ToastType.PUSH_NOTIFICATIONS_ON],
  email: [ToastType.EMAIL_NOTIFICATIONS_OFF, ToastType.EMAIL_NOTIFICATIONS_ON],
} as const;

const allows = (status: string) => status === 'granted' || status === 'limited';

/** The system is asked once; after that only its settings help. */
async function askOnce() {
  // The stored false means that the request has been made, not that it was refused. It is written
  // after the request has ended.
  if (StorageService.getLocalItem('permissionNotification') === false) return;
  await notificationPermission.request();
  await StorageService.setLocalItem('permissionNotification', false);
}

/** The account decides about text messages and mails. The switch for push messages shows the system's permission. */
export function useSettingNotification() {
  const { dispatchApi } = useReduxApi();
  const { updateNotificationSetting } = useUser();
  const { permissionFromConsent } = useLocalFeatureFlag();
  const { Translate: texts } = useTranslate();
  const { showToast } = useToast();
  const customer = useAppSelector(state => state.user.userDetail?.customers);
  // The account gives the starting values only; later changes of the customer do not move the
  // switches.
  const [switches, setSwitches] = useState(() => channelsOf(customer, permissionFromConsent));
  const push = useRef({ wasPressed: false, wentToSettings: false });

  // Push has its own action where consent does not rule it, because its entry shares a list with
  // other entries on the account.
  const send = (channel: Channel, wanted: boolean) =>
    channel === 'push' && !permissionFromConsent
      ? dispatchApi(switchPushAction, { wanted })
      : updateNotificationSetting(channelUpdate(channel, wanted, customer, permissionFromConsent));

  function set(channel: Channel, isOn: boolean, { isAnnounced = true } = {}) {
    setSwitches(others => ({ ...others, [channel]: isOn }));
    if (isAnnounced) showToast({ type: toasts[channel][isOn ? 1 : 0] });
  }

  // Announces a change only after a press of the switch, so the check on opening the screen stays
  // silent. The account hears of the permission only if the user went to the settings from here.
  const followSystem = useStableHandler((isAllowed: boolean) => {
    set('push', isAllowed, { isAnnounced: push.current.wasPressed && isAllowed !== switches.push });
    if (push.current.wentToSettings) send('push', isAllowed);
  });
  useForeground(
    useStableHandler(async () => {
      const status = await notificationPermission.check();
      if (status) followSystem(allows(status));
    }),
  );

  const toggle = (channel: 'sms' | 'email') => async () => {
    const wanted = !switches[channel];
    if (await send(channel, wanted)) set(channel, wanted);
  };

  // Sends the wish before the app is left, and followSystem sends the real outcome on return.
  // Someone who wanted push on but comes back with it still blocked causes two calls, true and
  // then false.
  function offerSettings(wanted: boolean) {
    push.current.wentToSettings = false;
    const openSettings = () => {
      push.current.wentToSettings = true;
      send('push', wanted);
      links.openSettings();
    };
    showAlert(texts.Settings_Notification_Popup_Title, texts.Settings_Notification_Popup_Subtitle, [
      { text: 'cancel' },
      { text: 'settings', onPress: openSettings },
    ]);
  }

  return {
    isSwitchEnabled: switches.sms,
    onSwitchPress: toggle('sms'),
    isEmailNotificationAllowed: switches.email,
    onEmailNotificationToggle: toggle('email'),
    isNotificationSwitchEnabled: switches.push,
    async onNotificationSwitchPress() {
      const wanted = !switches.push;
      push.current.wasPressed = true;
      const status = await notificationPermission.check();
      // Not awaited: the comparison below uses the status from before the system's question.
      if (status === 'denied' || status === 'blocked') askOnce();
      // With the switch off and the status already 'granted', wanted is true and equals the
      // permission, so the switch just turns. With 'blocked' they differ and only the settings can
      // help. A missing status counts as not allowed.
      if (allows(status ?? '') === wanted) set('push', wanted);
      else offerSettings(wanted);
    },
  };
}
