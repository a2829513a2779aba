/*
 * Finds a card's picture by notification type. The table is written by icon, which keeps types
 * with the same picture together, and is turned around once, at load, into a Map.
 */
import { AppImagesId } from '@/config/constants/images';
import { NOTIFICATION_TYPE as Type } from '@/state/notifications/notificationTypes';
import type { ValueOf } from '@/utils/values';

/**
 * List a type in one row only, since the Map keeps the last entry for a repeated key. ManualPush,
 * for example, leads to MNCardIcon. A type in no row yields undefined, which the reader has to
 * handle.
 */
const typesByIcon: [ValueOf<typeof AppImagesId>, string[]][] = [
  [AppImagesId.PMCardIcon, [Type.PM, Type.CustomerSupportOpened, Type.CustomerSupportClosed, Type.NonActiveUser]],
  [
    AppImagesId.CECardIcon,
    [Type.CE, Type.TargetUpload, Type.TargetAchieved, Type.PointsExpiry, Type.PointsExpiringNotification],
  ],
  [
    AppImagesId.DOCardIcon,
    [
      Type.DO,
      Type.OrderCancellation,
      Type.OrderDelivered,
      Type.OrderInProgress,
      Type.OrderPartiallyDelivered,
      Type.OrderReminder,
      Type.OrderRejection,
      Type.NewPromotion,
      Type.ProductReplacement,
    ],
  ],
  [AppImagesId.MNCardIcon, [Type.ManualPush]],
  [AppImagesId.TargetReminderIcon, [Type.TargetReminder]],
  [AppImagesId.NonActiveUserIcon, [Type.NonActiveUsers]],
  [AppImagesId.ActivitySuccessImage, [Type.VistrelTargetCompletion]],
];

/** The picture on a notification's card, by its type. */
export const cardIcons = new Map(typesByIcon.flatMap(([icon, types]) => types.map(type => [type, icon] as const)));
