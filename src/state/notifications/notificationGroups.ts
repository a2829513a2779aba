import { DateFormat, DateTime } from '@/utils/dateTime';
import { SortType } from '@/utils/sortType';

import { NOTIFICATION_STATE, type NotificationState } from './notificationTypes';
import type { NotificationData, NotificationGroup } from './types';

/** Days in order, the newest first unless "A-Z" is asked for; within a day the notifications keep their order. */
export function getGroupedNotificationData(
  notifications: readonly NotificationData[] | null | undefined,
  sort: SortType = SortType.ZTOA,
): NotificationGroup[] {
  const days = new Map<string, NotificationData[]>();
  for (const notification of notifications ?? []) {
    const date = notification.date ?? '';
    const day = days.get(date);
    if (day) day.push(notification);
    else days.set(date, [notification]);
  }

  const direction = sort === SortType.ATOZ ? 1 : -1;
  // A text that is no date counts as the oldest day.
  return [...days]
    .map(([date, data]) => ({ time: Date.parse(date) || 0, group: { date, data } }))
    .sort((a, b) => direction * (a.time - b.time))
    .map(({ group }) => group);
}

export function fetchFilteredNotifications(
  groups: readonly NotificationGroup[] | null | undefined,
  state: NotificationState,
  sort: SortType,
): NotificationGroup[] {
  const notifications = (groups ?? []).flatMap(group => group.data);
  const wanted =
    state === NOTIFICATION_STATE.ALL
      ? notifications
      : notifications.filter(({ isUnread }) => isUnread === (state === NOTIFICATION_STATE.UNREAD));
  return getGroupedNotificationData(wanted, sort);
}

export const getUnreadNotificationsCount = (groups: readonly NotificationGroup[]) =>
  groups.reduce((count, { data }) => count + data.filter(({ isUnread }) => isUnread === true).length, 0);

export const getTotalNotificationCount = (groups: readonly NotificationGroup[]) =>
  groups.reduce((count, { data }) => count + data.length, 0);

/** The heading of a day in the list; none for notifications without a date. */
export function getFormattedDate(date: string, todayText: string): string {
  if (!date) return '';
  const today = DateTime().format(DateFormat.GGGG_MM_DD);
  return date === today ? todayText : DateTime(date).format(DateFormat.DDMMYYYY);
}
