/*
 * Checks how notifications are grouped by day, filtered by read state, counted and given a
 * heading. Most tests share one list of four notifications on three days, whose third entry has no
 * read state. That entry shows where "not unread" and "read" differ.
 */
import { SortType } from '@/utils/sortType';

import {
  fetchFilteredNotifications,
  getFormattedDate,
  getGroupedNotificationData,
  getTotalNotificationCount,
  getUnreadNotificationsCount,
} from './notificationGroups';
import type { NotificationGroup } from './types';

const notification = (id: number, date: string, isUnread?: boolean) => ({
  id,
  date,
  isUnread,
  type: 'PUSH',
  title: `Number ${id}`,
});
const list = [
  notification(1, '2024-03-02', true),
  notification(2, '2024-03-01', false),
  notification(3, '2024-03-02'),
  notification(4, '2024-02-28', true),
];
/**
 * Flattens a group to its date followed by its ids, such as ['2024-03-02', 1, 3], so one
 * comparison covers both orders.
 */
const idsByDay = (groups: NotificationGroup[]) => groups.map(({ date, data }) => [date, ...data.map(({ id }) => id)]);

test('days come in order, and notifications of a day as they came', () => {
  const newestFirst = [
    ['2024-03-02', 1, 3],
    ['2024-03-01', 2],
    ['2024-02-28', 4],
  ];
  expect(idsByDay(getGroupedNotificationData(list))).toEqual(newestFirst);
  expect(idsByDay(getGroupedNotificationData(list, SortType.ATOZ))).toEqual(newestFirst.reverse());
  expect(getGroupedNotificationData(undefined)).toEqual([]);
});

test.each([null, undefined])('notifications whose date is %s have a day of their own, the oldest', date => {
  const undated = { id: 9, type: 'PUSH', title: '', date };
  // The undated one goes in first and still comes out last: its time counts as 0, and the newest
  // day leads.
  expect(idsByDay(getGroupedNotificationData([undated, ...list])).at(-1)).toEqual(['', 9]);
  expect(getFormattedDate('', 'Today')).toBe('');
});

// Number 3 is in neither UNREAD nor READ, because the filter compares with true or false and
// undefined equals neither.
test.each`
  state       | ids
  ${'ALL'}    | ${[1, 3, 2, 4]}
  ${'UNREAD'} | ${[1, 4]}
  ${'READ'}   | ${[2]}
`('the filter $state leaves $ids', ({ state, ids }) => {
  const filtered = fetchFilteredNotifications(getGroupedNotificationData(list), state, SortType.ZTOA);
  expect(filtered.flatMap(({ data }) => data.map(({ id }) => id))).toEqual(ids);
});

test('one without a read state counts, but not as unread', () => {
  const groups = getGroupedNotificationData(list);
  expect([getTotalNotificationCount(groups), getUnreadNotificationsCount(groups)]).toEqual([4, 2]);
});

test('the day of today has a name', () => {
  // Months count from 0, so this is 2 March at noon, local time.
  jest.useFakeTimers({ now: new Date(2024, 2, 2, 12) });
  expect(getFormattedDate('2024-03-02', 'Today')).toBe('Today');
  expect(getFormattedDate('2024-03-01', 'Today')).toBe('01/03/2024');
  jest.useRealTimers();
});
