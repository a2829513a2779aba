import type { RedirectFrom } from '@/config/constants/account';
import type { NotificationData } from '@/state/notifications/types';

/** What the popup about a notification is opened with. */
export interface NotificationModalProps {
  notificationItemData: NotificationData;
  /** Closing the popup of a tapped push message leads on to the list. */
  redirectFrom?: typeof RedirectFrom.PushNotification | typeof RedirectFrom.NotificationCenter;
  onCloseModal?: () => void;
}
