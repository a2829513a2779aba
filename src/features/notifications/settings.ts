import { EmailSettings, SMSSettings } from '@/config/byMarket/notificationTopics';
import {
  changeFromNewest,
  type UpdateAccountRequest,
  updateNotificationSettingAction,
} from '@/features/session/account/account';
import type { Customer } from '@/features/session/types';

export type Channel = 'sms' | 'push' | 'email';

type Choices = Pick<Customer, 'consent' | 'preferences'> | undefined;

const noPush = 'noPushNotificationOnDevice';

function pushTokens(customer: Choices): string[] {
  const text = customer?.preferences?.pushNotificationPermission;
  return text ? text.split(';') : [];
}

/** Which channels the account has on. Some markets keep consents, the others the topics of each channel. */
export function channelsOf(customer: Choices, fromConsent: boolean): Record<Channel, boolean> {
  if (fromConsent) {
    const consent = customer?.consent;
    if (!consent) return { sms: false, push: true, email: true };
    return { sms: !!consent.smsNotification, push: !!consent.pushNotification, email: !!consent.emailNotification };
  }
  const { smsPermission, emailPermission } = customer?.preferences ?? {};
  return { sms: !!smsPermission, push: !pushTokens(customer).includes(noPush), email: !!emailPermission };
}

/** What switches one channel and leaves the others. */
export function channelUpdate(
  channel: Channel,
  wanted: boolean,
  customer: Choices,
  fromConsent: boolean,
): UpdateAccountRequest {
  if (fromConsent) return { consent: { [`${channel}Notification`]: wanted } };
  if (channel === 'sms') return { notificationSettings: { SMS: wanted ? SMSSettings : [] } };
  if (channel === 'email') return { notificationSettings: { Email: wanted ? EmailSettings : [] } };

  const tokens = pushTokens(customer);
  const off = tokens.includes(noPush) ? tokens : [...tokens, noPush];
  return { notificationSettings: { PushNotification: wanted ? tokens.filter(token => token !== noPush) : off } };
}

/** Where the account keeps no consents: the switch travels among other entries, which another phone can have changed. */
export const switchPushAction = changeFromNewest(
  updateNotificationSettingAction,
  ({ wanted }: { wanted: boolean }, { newest }) => channelUpdate('push', wanted, newest, false),
);
