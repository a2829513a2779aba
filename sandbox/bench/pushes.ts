import type { PushMessage } from '@sandbox/serving/pushMessage';
import type { Site } from '@sandbox/serving/site';
import { addNotification } from '@sandbox/world/notifications/notifications';

import { getNotificationData } from '@/state/notifications/notificationData';

/** A message with an id also enters the list of the store that the app last worked for. */
export function listPush({ world, log }: Site, message: PushMessage): void {
  const storeId = log.findLast(({ headers }) => headers.storeid)?.headers.storeid;
  if (storeId && message.extras.messageId) addNotification(world, storeId, getNotificationData(message));
}
