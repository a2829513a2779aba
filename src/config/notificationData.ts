/**
 * Turns a push message into the record of an unread notification, preferring the texts among its
 * extras and falling back on the message's own title and alert.
 */
export interface NotificationData {
  isUnread: boolean;
  id: string;
  type: string;
  title: string;
  subTitle: string;
  description: string;
  imageURL: string;
  landingPage: string;
  executionId?: string;
}

export interface PushMessage {
  title?: string | null;
  alert?: string | null;
  /** What the sender added, by key. */
  extras?: Readonly<Record<string, unknown>> | null;
}

export function getNotificationData(message: PushMessage | null | undefined): NotificationData {
  const extra = (key: string) => {
    // Whatever is not text, a number for instance, becomes empty text, which lets the `||`
    // fallbacks below take over.
    const value = message?.extras?.[key];
    return typeof value === 'string' ? value : '';
  };
  // When empty, the key is left out of the record altogether.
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
