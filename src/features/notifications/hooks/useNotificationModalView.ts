import { useEffect, useEffectEvent } from 'react';

import { useEnv } from '@/config/build';
import { RedirectFrom } from '@/config/constants/account';
import { ImageLabel } from '@/config/constants/images';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { kindOf, newsBehind } from '@/features/notifications/notificationKinds';
import type { NotificationModalProps } from '@/features/notifications/types';
import { useBalanceLoader } from '@/features/points/hooks/useBalance';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { modalRefs } from '@/hooks/navigation/modalRefs';
import { navigateToScreen, navigationRef } from '@/hooks/navigation/navigationRef';
import { useAppImage } from '@/hooks/useAppImage';
import { useNotifications } from '@/hooks/useNotifications';
import { leadOn } from '@/platform/window';
import { images } from '@/resources/images';
import { unasked } from '@/state/calls/unasked';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';
import { type NewsSubject, news } from '@/state/notifications/news';
import type { NotificationData } from '@/state/notifications/types';
import { DateTime } from '@/utils/dateTime';

/** The notification counts as read once it has been shown. Who reads it does not wait for the back end. */
function useMarkRead({ id, isUnread }: NotificationData): void {
  const { markRead, getAllNotifications } = useNotifications();

  const setNotificationStatus = useEffectEvent(async () => {
    if (isUnread && (await markRead(id))) getAllNotifications();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each notification.
  useEffect(() => {
    setNotificationStatus();
  }, [id]);
}

/** What the app has loaded can be older than the notification, and the user may go on to see what it tells of. */
function useNews({ id, isUnread, date }: NotificationData, subject: NewsSubject | undefined): void {
  const loadBalance = useBalanceLoader();
  const isAtWork = useAppSelector(state => state.user.loginstatus === true && !!currentStoreId(state));

  const loadNews = useEffectEvent(() => {
    if (!isAtWork) return;
    unasked(() => {
      loadBalance();
      // What stands was loaded today.
      const isNew = isUnread && !(date && DateTime(date).isBefore(DateTime(), 'day'));
      if (isNew) news.tell(subject);
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each notification.
  useEffect(() => loadNews(), [id]);
}

export function useNotificationModalView({
  notificationItemData: notification,
  redirectFrom,
  onCloseModal,
}: NotificationModalProps) {
  const { NotificationTranslation: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  const { isMexico } = useLocalFeatureFlag();
  const isSignedIn = useAppSelector(state => state.user.loginstatus === true);
  const hasManyStores = useAppSelector(state => state.store.allStores.length > 1);
  useMarkRead(notification);

  /** Another dialog can lie below. Its page can go with it, or come back without it: its owner has to know. */
  function leaveFor(go: () => void): void {
    onCloseModal?.();
    modalRefs.closeOnTop(navigationRef);
    leadOn(go);
  }

  const { picture, background, button, target } = kindOf(notification, { isMexico, hasManyStores });
  useNews(notification, newsBehind.get(target));
  const hasLogo = !notification.imageURL && picture === 'marketLogo';
  const contentImage = picture && picture !== 'marketLogo' ? getAppImagesById(picture) : null;

  return {
    background,
    buttonTitle: texts[button],
    /** An address, or the market's logo. */
    image: {
      imagePath: notification.imageURL || contentImage,
      source: hasLogo ? images[`${ImageLabel.AppIcon}${useEnv().COUNTRY_IDENTIFIER}`] : undefined,
      isSourceVisible: hasLogo,
    },

    redirect: () => leaveFor(() => navigateToScreen(target.route, target.params)),

    close() {
      // In Mexico someone who is signed out can be here too.
      const canSeeList = isSignedIn || !isMexico;
      if (redirectFrom === RedirectFrom.PushNotification && canSeeList) {
        leaveFor(() => navigateToScreen(views.notificationList));
      } else onCloseModal?.();
    },
  };
}
