import Airship, { EventType } from '@ua/react-native-airship';

import type { Push } from './types';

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
  },
  async channelId() {
    await Airship.push.enableUserNotifications();
    return (await Airship.channel.getChannelId()) ?? '';
  },
  setUser: name => (name === null ? Airship.contact.reset() : Airship.contact.identify(name)),
  listen(listener) {
    const subscription = Airship.addListener(EventType.NotificationResponse, ({ pushPayload }) =>
      listener(pushPayload),
    );
    return () => subscription.remove();
  },
};
