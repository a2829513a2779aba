import type { ConfigType } from 'dayjs';
import { useMemo, useState } from 'react';

import { CalendarSelectionType } from '@/config/constants/screens';
import { type CalendarType, type DateRange, dayOrEmpty } from '@/filters/dateRange';
import { useDateTime } from '@/hooks/formats/useDateTime';
import { DateFormat, DateTime } from '@/utils/dateTime';

import { marksOf, noSelection, type Selection, selectionAfterTap } from './selection';
import { useShownMonth } from './useShownMonth';

export interface CalendarOptions {
  type?: CalendarType;
  /** What the caller holds: shown until the user taps a day. */
  dateObject?: DateRange;
  /** Selected while there is nothing else, and by clearing. */
  initialSelectedDate?: string;
  /** The user has begun a new selection. */
  onResetDateRange?: () => void;
  onCloseCalendar?: () => void;
}

export type CalendarState = ReturnType<typeof useCalendar>;

/** Without a date it gives today. */
const dateFormatter = (date?: ConfigType, pattern = 'MMM D, YYYY') => DateTime(date || undefined).format(pattern);

/** The state of a calendar in which the user picks a day or a range of days. */
export function useCalendar(options: CalendarOptions = {}) {
  const { type = CalendarSelectionType.MULTIPLE, dateObject, onResetDateRange, onCloseCalendar } = options;
  const { calendarConst, calendarListKey } = useDateTime();
  const [tapped, setTapped] = useState<Selection>();

  const isSingle = type === CalendarSelectionType.SINGLE;
  const today = DateTime().format(DateFormat.GGGG_MM_DD);
  const initial = dayOrEmpty(options.initialSelectedDate);
  const heldStart = dayOrEmpty(dateObject?.start);
  const { start, end } = tapped ?? { start: heldStart || initial, end: dayOrEmpty(dateObject?.end) || initial };
  const markedDates = useMemo(() => marksOf(type, { start, end }, today), [type, start, end, today]);
  const { firstDay, hideList, controls } = useShownMonth({
    today,
    start: heldStart,
    hasTapped: !!tapped,
    monthNames: calendarConst.monthNames,
  });

  const setDay = ({ dateString }: { dateString: string }) => {
    setTapped(selectionAfterTap(type, tapped ?? noSelection, dateString));
    if (isSingle || !tapped?.start) onResetDateRange?.();
  };
  const clearCalendar = () => {
    setTapped({ start: initial, end: initial });
    onResetDateRange?.();
  };

  return {
    dateFormatter,
    /** Steps back from a list of months or years before it closes the calendar. */
    onCloseModal: () => (controls.showMonthCalendar || controls.showYearCalendar ? hideList() : onCloseCalendar?.()),
    calendar: {
      ...controls,
      calendarKey: calendarListKey,
      minDate: isSingle ? undefined : '2001-01-01',
      maxDate: isSingle ? today : '2030-12-31',
      markingType: isSingle ? ('simple' as const) : ('period' as const),
      setDay,
      clearCalendar,
      /** `current` is a day of the month to show. */
      getCurrentValue: () => ({ current: isSingle ? firstDay : start || today, start, end, markedDates }),
    },
  };
}
