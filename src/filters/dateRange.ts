import type { CalendarSelectionType } from '@/config/constants/screens';
import { DateFormat, DateTime } from '@/utils/dateTime';

export type CalendarType = (typeof CalendarSelectionType)[keyof typeof CalendarSelectionType];

/** How the month grid draws a day. */
export interface DayMark {
  selected?: boolean;
  marked?: boolean;
  startingDay?: boolean;
  endingDay?: boolean;
  color?: string;
  textColor?: string;
  selectedColor?: string;
  selectedTextColor?: string;
  dotColor?: string;
}

export type MarkedDates = Readonly<Record<string, DayMark>>;

/** Days written YYYY-MM-DD in the common era, whatever calendar the user sees. A single date is start and end. */
export interface DateRange {
  start?: string;
  end?: string;
  period?: MarkedDates;
}

/** The text if it is a day that exists, written YYYY-MM-DD; else the empty text. */
export const dayOrEmpty = (text: string | null | undefined): string =>
  text && /^\d{4}-/.test(text) && DateTime(text).format(DateFormat.GGGG_MM_DD) === text ? text : '';
