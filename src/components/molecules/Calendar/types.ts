/*
 * What the calendar's hook provides, plus the formatter and the selection type.
 */
import type { CalendarType } from '@/filters/dateRange';
import type { CalendarState } from '@/hooks/calendar/useCalendar';

export type CalendarProps = CalendarState['calendar'] & Pick<CalendarState, 'dateFormatter'> & { type: CalendarType };
