import { DateTime } from './dateTime';

/** Whole days from today's calendar date to that of `date`: negative when it is past, 0 without one. */
export function getTargetExpiresBtwDate(date: string | null | undefined, now = new Date()): number {
  if (!date) return 0;
  return DateTime(date).startOf('day').diff(DateTime(now).startOf('day'), 'day');
}
