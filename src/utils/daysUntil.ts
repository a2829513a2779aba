import type { ConfigType } from 'dayjs';

import { DateFormat, DateTime } from './dateTime';

/** In UTC no day has 23 or 25 hours, and none begins at one o'clock. */
const calendarDay = (date: ConfigType) => DateTime.utc(DateTime(date).format(DateFormat.GGGG_MM_DD));

/** Whole days from today's calendar date to that of `date`: negative when it is past, 0 without one. */
export function getTargetExpiresBtwDate(date: string | null | undefined, now = new Date()): number {
  return date ? calendarDay(date).diff(calendarDay(now), 'day') : 0;
}
