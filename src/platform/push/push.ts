/*
 * Connects the app on a phone to Airship. `start` has to resolve before the rest is used; then
 * `channelId` turns notifications on, `setUser` ties the phone to a contact or resets it, and
 * `listen` passes on the payload of a tapped notification.
 */
import Airship, { EventType, iOS } from '@ua/react-native-airship';

import { isIPhone } from '@/platform/isIPhone';

import type { Push } from './types';

const { Banner, List, Sound } = iOS.ForegroundPresentationOption;

export const push: Push = {
  async start({ key, secret, region }) {
    const credentials = { appKey: key, appSecret: secret };
    await Airship.takeOff({
      default: credentials,
      production: credentials,
      inProduction: true,
      site: region,
      urlAllowList: ['*'],
      android: { notificationConfig: { icon: 'ic_launcher', accentColor: '#0073da' } },
    });
    // Without it an iPhone shows nothing of a message that comes while the app is open; an Android refuses the call.
    if (isIPhone()) await Airship.push.iOS.setForegroundPresentationOptions([Banner, List, Sound]);
  },
  async channelId() {
    await Airship.push.enableUserNotifications();
    // The service may have no id for the channel yet; that null becomes '', so the caller gets a
    // string.
    return (await Airship.channel.getChannelId()) ?? '';
  },
  setUser: name => (name === null ? Airship.contact.reset() : Airship.contact.identify(name)),
  clearMessages: async () => Airship.push.clearNotifications(),
  listen(listener) {
    const subscription = Airship.addListener(EventType.NotificationResponse, ({ pushPayload }) =>
      listener(pushPayload),
    );
    return () => subscription.remove();
  },
};
