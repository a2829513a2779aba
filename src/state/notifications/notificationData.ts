/*
 * Turns a push message into a notification of the list's shape, marked as unread.
 */
import type { PushMessage } from '@/platform/push';

import type { NotificationData } from './types';

/** The notification that a push message tells about. */
export function getNotificationData(message: PushMessage | null | undefined): NotificationData {
  // A value that is absent or no string becomes '', so the fields below need no checks of their
  // own.
  const extra = (key: string) => {
    const value = message?.extras?.[key];
    return typeof value === 'string' ? value : '';
  };
  // Spreading '' adds nothing, so the key exists just for messages that name a task.
  const executionId = extra('executionId');
  return {
    isUnread: true,
    id: extra('messageId'),
    type: extra('type'),
    title: extra('com.urbanairship.title') || message?.title || '',
    subTitle: extra('subtitle'),
    description: extra('com.urbanairship.push.ALERT') || message?.alert || '',
    imageURL: extra('imageUrl'),
    landingPage: extra('landingPage'),
    ...(executionId && { executionId }),
  };
}
