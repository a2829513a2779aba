import { Calendar, type CalendarProps, LocaleConfig } from 'react-native-calendars';

import { useDateTime } from '@/hooks/formats/useDateTime';

import { gridTheme } from './styles';

/** Hands the names of months and days to the grid, which reads them while it draws. */
export function useGridLanguage() {
  const { calendarConst, calendarListKey } = useDateTime();
  LocaleConfig.locales[calendarListKey] = {
    monthNames: calendarConst.monthNames,
    monthNamesShort: calendarConst.monthShortNames,
    dayNames: calendarConst.dayNames,
    dayNamesShort: calendarConst.dayShortNames,
  };
  LocaleConfig.defaultLocale = calendarListKey;
}

/** The days of one month, in weeks that begin on Monday. */
export function MonthGrid(props: CalendarProps) {
  return (
    <Calendar
      testID="calendar"
      firstDay={1}
      hideExtraDays
      disableAllTouchEventsForDisabledDays
      theme={gridTheme}
      {...props}
    />
  );
}
