import { useEffect, useEffectEvent } from 'react';

import { useEnv } from '@/config/build';
import { RedirectFrom } from '@/config/constants/account';
import { ImageLabel } from '@/config/constants/images';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { kindOf } from '@/features/notifications/notificationKinds';
import type { NotificationModalProps } from '@/features/notifications/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { navigateToScreen } from '@/hooks/navigation/navigationRef';
import { useAppImage } from '@/hooks/useAppImage';
import { useNotifications } from '@/hooks/useNotifications';
import { leadOn } from '@/platform/window';
import { images } from '@/resources/images';
import { useAppSelector } from '@/state/hooks';
import type { NotificationData } from '@/state/notifications/types';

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

  const { picture, background, button, target } = kindOf(notification, { isMexico, hasManyStores });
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

    redirect() {
      onCloseModal?.();
      leadOn(() => navigateToScreen(target.route, target.params));
    },

    close() {
      onCloseModal?.();
      // In Mexico someone who is signed out can be here too.
      const canSeeList = isSignedIn || !isMexico;
      if (redirectFrom === RedirectFrom.PushNotification && canSeeList) {
        leadOn(() => navigateToScreen(views.notificationList));
      }
    },
  };
}
