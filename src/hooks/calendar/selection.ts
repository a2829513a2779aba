/*
 * Holds the rules of picking days in a calendar, apart from any screen: what a tap makes of the
 * selection, and which marks the days then get. A selection passes from one tap to the next as
 * plain texts, and the marks are worked out from it afresh.
 */
import { CalendarSelectionType } from '@/config/constants/screens';
import type { CalendarType, DayMark, MarkedDates } from '@/filters/dateRange';
import { color } from '@/theme';
import { DateFormat, DateTime } from '@/utils/dateTime';

/** Days written YYYY-MM-DD, which sort as texts; empty while not chosen. */
export interface Selection {
  start: string;
  end: string;
}

export const noSelection: Selection = { start: '', end: '' };

/** A range keeps its start until the selection is emptied: each further tap makes a range with it. */
export function selectionAfterTap(type: CalendarType, { start }: Selection, day: string): Selection {
  if (type === CalendarSelectionType.SINGLE) return { start: day, end: day };
  if (!start) return { start: day, end: '' };
  // A tap before the start turns the old start into the end: with 3 to 10 chosen, tapping 1 gives
  // 1 to 3, and the 10th is dropped.
  return day < start ? { start: day, end: start } : { start, end: day };
}

const single = { selected: true, textColor: color._6C767F };
const rangeEdge = { color: color._0073DA, textColor: color._WHITE };
const marks = {
  today: {
    ...single,
    marked: true,
    selectedTextColor: color._344054,
    selectedColor: color._F2F8FD,
    dotColor: color._0073DA,
  },
  selected: { ...single, marked: false, selectedTextColor: color._WHITE, selectedColor: color._0073DA },
  firstTap: { ...rangeEdge, startingDay: true, endingDay: false },
  start: { ...rangeEdge, startingDay: true },
  between: { color: color._E5F1FB, startingDay: false, textColor: color._0073DA },
  end: { ...rangeEdge, endingDay: true },
} satisfies Record<string, DayMark>;

/**
 * Needs both days, with the start not after the end. The loop stops before the end, which gets its
 * own mark afterwards; a range of one day skips the loop and has just that mark.
 */
function rangeMarks({ start, end }: Selection): MarkedDates {
  const marked: Record<string, DayMark> = {};
  // In UTC no day has 23 or 25 hours.
  const last = DateTime.utc(end);
  for (let day = DateTime.utc(start); day.isBefore(last); day = day.add(1, 'day')) {
    const text = day.format(DateFormat.GGGG_MM_DD);
    marked[text] = text === start ? marks.start : marks.between;
  }
  marked[end] = marks.end;
  return marked;
}

export function marksOf(type: CalendarType, { start, end }: Selection, today: string): MarkedDates {
  // The selected day is spread last, so its mark replaces today's when both are the same day.
  if (type === CalendarSelectionType.SINGLE) return { [today]: marks.today, ...(start && { [start]: marks.selected }) };
  if (!start) return {};
  return end ? rangeMarks({ start, end }) : { [start]: marks.firstTap };
}
