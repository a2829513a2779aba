import { useEffect, useState } from 'react';

import { DeepLinkScheme } from '@/config/constants/screens';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { modalViews, views } from '@/config/routes/views';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { isGateOpen, navigationRef } from '@/hooks/navigation/navigationRef';
import { links } from '@/platform/links';
import { useAppStore } from '@/state/hooks';
import { cameFromNotification } from '@/state/notifications/cameFromNotification';
import { getNotificationData } from '@/state/notifications/notificationData';
import { NOTIFICATION_TYPE } from '@/state/notifications/notificationTypes';
import type { NotificationData } from '@/state/notifications/types';
import { onPushTap } from '@/state/push';

const loginLink = `${DeepLinkScheme.Consumer}://app/${views.login}`;

/** The list of notifications opens the same popup, under other ids. */
const isPopupOpen = (): boolean =>
  !!navigationRef
    .getRootState()
    ?.routes.some(
      ({ params }) => !!params && 'modalId' in params && params.modalId === modalViews.notificationModalView,
    );

/** The popup leads into the app, so it waits until new terms are accepted and a store is chosen. */
function pastGate(isOpen: () => boolean, show: () => void): () => void {
  if (!isOpen()) {
    show();
    return () => {};
  }
  const stop = navigationRef.addListener('state', () => {
    if (isOpen()) return;
    stop();
    show();
  });
  return stop;
}

/** The notification to show until it is forgotten. A message that is tapped meanwhile does not replace it. */
export function useTappedNotification() {
  const store = useAppStore();
  const { isMexico } = useLocalFeatureFlag();
  const [notification, setNotification] = useState<NotificationData>();

  useEffect(() => {
    const maySee = ({ type }: NotificationData) =>
      store.getState().user.loginstatus === true || (isMexico && type === NOTIFICATION_TYPE.NonActiveUser);

    let stopWaiting = () => {};
    const stopListening = onPushTap(message => {
      const tapped = getNotificationData(message);
      cameFromNotification.set(!maySee(tapped));
      if (!maySee(tapped)) {
        links.open(loginLink);
        return;
      }
      stopWaiting();
      // Over the splash it would keep the session from starting, which may also end while the app starts.
      let stopWaitingAtGate = () => {};
      const stopWaitingForStart = firstScreen.lead(() => {
        stopWaitingAtGate = pastGate(
          () => isGateOpen(store.getState()),
          () => {
            if (maySee(tapped)) setNotification(shown => shown ?? tapped);
          },
        );
      });
      stopWaiting = () => {
        stopWaitingForStart();
        stopWaitingAtGate();
      };
    });
    return () => {
      stopListening();
      stopWaiting();
    };
  }, [store, isMexico]);

  const isShown = !!notification;
  useEffect(() => {
    if (!isShown) return;
    // A sign-out, a link or a sign-in can replace the screens and drop the popup with them.
    return navigationRef.addListener('state', () => {
      if (!isPopupOpen()) setNotification(undefined);
    });
  }, [isShown]);

  return { notification, forget: () => setNotification(undefined) };
}
