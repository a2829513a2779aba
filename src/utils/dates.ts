import type { ConfigType, Dayjs } from 'dayjs';

import { DateFormat, DateTime, dateFormatRegex } from './dateTime';
import { getTargetExpiresBtwDate } from './daysUntil';
import { SortType } from './sortType';

/** A point in time as the platform reads it: a date alone is midnight UTC. */
type Instant = Date | number | string | null | undefined;

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Milliseconds since the epoch; not a number for what is missing or unreadable. */
function timeOf(instant: Instant): number {
  return instant == null ? Number.NaN : new Date(instant).getTime();
}

const padded = (value: number, length = 2) => String(value).padStart(length, '0');

/** Today for back ends: in the common era whatever calendar the user sees. */
export function GetCurrentDateInServerFormat(): string {
  return DateTime().format(DateFormat.GGGG_MM_DD);
}

export function GetCurrentDate(): Dayjs;
export function GetCurrentDate(pattern: string): string;
export function GetCurrentDate(pattern?: string): Dayjs | string {
  return pattern === undefined ? DateTime() : DateTime().format(pattern);
}

/** A missing or empty value comes back as it is. */
export function GetDate(value: string | number | Date | Dayjs, pattern?: string): string;
export function GetDate(value: ConfigType, pattern?: string): string | null | undefined;
export function GetDate(value: ConfigType, pattern = 'DD-MM-YYYY'): string | null | undefined {
  return value === '' || value == null ? value : DateTime(value).format(pattern);
}

/** Not every engine reads every separator, but all read "/"; a time zone or milliseconds do not survive it. */
function withSlashes(text: string): string {
  const slashed = text.replace(dateFormatRegex, '/');
  return DateTime(slashed).isValid() ? slashed : text;
}

export function GetFormatedDate(text: string, pattern?: string): string {
  return GetDate(withSlashes(text), pattern);
}

/** On the 12-hour clock, without a marker for the half of the day. */
export function GetTime(value: ConfigType): string {
  return DateTime(value).format('hh:mm:ss');
}

export function GetFormatedTime(text: string): string {
  return GetTime(withSlashes(text));
}

export function GetCurrentTime(): string {
  return GetTime(undefined);
}

/** "2024-05-17" as "17/05/2024"; what follows the day is ignored. */
export function getFormattedDateString(date: string): string;
export function getFormattedDateString(date: string | null | undefined): string | undefined;
export function getFormattedDateString(date: string | null | undefined): string | undefined {
  return date ? DateTime(date, 'YYYY-MM-DD').format(DateFormat.DDMMYYYY) : undefined;
}

export function getFormattedDateWithoutTime(timestamp: string | null | undefined): string {
  return timestamp ? getFormattedDateString(timestamp.slice(0, 10)) : '';
}

/** The local calendar day as "17/05/2024", always in the common era. */
export function getFormattedDate(instant: Instant): string {
  const time = timeOf(instant);
  if (Number.isNaN(time)) return '';
  const date = new Date(time);
  return `${padded(date.getDate())}/${padded(date.getMonth() + 1)}/${date.getFullYear()}`;
}

/** The first delivery that can still be ordered for. */
export function getEligibleDeliveryDate<Delivery extends { orderCutOffTime?: string | null }>(
  deliveries: readonly Delivery[] | null | undefined,
): Delivery | null | undefined {
  if (!deliveries) return null;
  const now = DateTime();
  return deliveries.find(
    ({ orderCutOffTime }) => !!orderCutOffTime && DateTime(orderCutOffTime).isAfter(now, 'second'),
  );
}

/** Whether the day starts at most so many hours after today did, 24 to each day. */
export function checkDeliveryBannerVisibility(
  date: string | null | undefined,
  limitInHours: number | string | null | undefined,
): boolean {
  const limit = Number(limitInHours);
  if (!date || !limit) return false;
  return getTargetExpiresBtwDate(date.slice(0, 'YYYY-MM-DD'.length)) * 24 <= limit;
}

/** Sorts the list itself: oldest first for A-Z, else newest first. A missing date counts as the oldest. */
export function getSortedByDate<Field extends string, Entry extends { readonly [Name in Field]?: Instant }>(
  list: Entry[] | null | undefined,
  field: Field,
  sortType: SortType,
): Entry[] {
  if (!list?.length) return [];
  const direction = sortType === SortType.ATOZ ? 1 : -1;
  const times = new Map(list.map(entry => [entry, timeOf(entry[field]) || 0]));
  return list.sort((a, b) => direction * ((times.get(a) ?? 0) - (times.get(b) ?? 0)));
}

/** Whether now lies between the two, both included; never where one is missing or unreadable. */
export function hasDateBetween(start: Instant, end: Instant, now = Date.now()): boolean {
  return timeOf(start) <= now && now <= timeOf(end);
}

/** Days from now, to the nearest whole number. */
export function numberOfDay(instant: Instant): number {
  return Math.round((timeOf(instant) - Date.now()) / DAY);
}

export function splitMilliseconds(duration: number) {
  return {
    days: Math.floor(duration / DAY),
    hours: padded(Math.floor(duration / HOUR) % 24),
    minutes: padded(Math.floor(duration / MINUTE) % 60),
    seconds: padded(Math.floor(duration / SECOND) % 60),
    milliseconds: padded(duration % SECOND, 3),
  };
}

let stopwatchStart: number | undefined;

interface Measurement {
  TAG?: string;
  text?: string;
  reset?: boolean;
  postReset?: boolean;
}

/** A stopwatch to step into with a debugger; it writes nothing. */
export function logDiff({ reset, postReset }: Measurement): void {
  const now = Date.now();
  if (stopwatchStart === undefined || reset) {
    stopwatchStart = now;
    return;
  }
  splitMilliseconds(now - stopwatchStart);
  if (postReset) stopwatchStart = now;
}

/** "02:05"; minutes run past 59 unless the long form "01:02:05" is asked for. */
export function formatTime(seconds = 0, maximum = 0, isNegative = false, isLong = false): string {
  const time = Math.min(Math.max(seconds, 0), maximum);
  const minutes = Math.floor(time / 60);
  const parts = isLong ? [Math.floor(minutes / 60), minutes % 60] : [minutes];
  const text = [...parts, Math.floor(time % 60)].map(part => padded(part)).join(':');
  return isNegative ? `-${text}` : text;
}

/** What is left until a moment; nothing once it is over. */
export function getDiff(from: Dayjs, to: Dayjs) {
  const minutes = Math.max(to.diff(from, 'minute'), 0);
  return { days: Math.floor(minutes / 1440), hours: Math.floor(minutes / 60) % 24, minutes: minutes % 60 };
}
