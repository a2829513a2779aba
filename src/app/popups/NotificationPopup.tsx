/*
 * Shows the notification that `useTappedNotification` holds as a dialog, and nothing while there
 * is none; closing the dialog calls `forget`, which makes room for the next tapped message.
 */
import { RedirectFrom } from '@/config/constants/account';
import { modalViews } from '@/config/routes/views';
import { NotificationModalView } from '@/features/notifications/views/NotificationModalView';

import { useTappedNotification } from './useTappedNotification';

/** What the push message that the user tapped tells. */
export function NotificationPopup() {
  const { notification, forget } = useTappedNotification();
  if (!notification) return null;
  return (
    <NotificationModalView.Wrapper
      visible
      routeName={modalViews.notificationModalView}
      uniqueModalId={modalViews.notificationModalView}
      redirectFrom={RedirectFrom.PushNotification}
      notificationItemData={notification}
      onCloseModal={forget}
    />
  );
}
