import { useMemo, useState } from 'react';
import { FlatList } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { DateFormat, DateTime } from '@/utils/dateTime';

import { MonthGrid } from './MonthGrid';
import { monthHeight, rowsOfHeight, styles } from './styles';
import type { CalendarProps } from './types';

/** The first day of each month from one day to another. */
function monthsBetween(firstDay: string, lastDay: string) {
  const first = DateTime(firstDay).startOf('month');
  return Array.from({ length: DateTime(lastDay).diff(first, 'month') + 1 }, (_, later) =>
    first.add(later, 'month').format(DateFormat.GGGG_MM_DD),
  );
}

/**
 * Draws only the months near the screen. Not the grid's own list, which shows bare date texts while it scrolls and
 * searches all marks for each month.
 */
export function MonthList({ getCurrentValue, maxDate, minDate = maxDate, setDay, dateFormatter }: CalendarProps) {
  const { current, markedDates } = getCurrentValue();
  const months = useMemo(() => monthsBetween(minDate, maxDate), [minDate, maxDate]);
  const [opening] = useState(() => Math.max(months.filter(month => month <= current).length - 1, 0));

  return (
    <FlatList
      data={months}
      keyExtractor={month => month}
      getItemLayout={rowsOfHeight(monthHeight)}
      initialScrollIndex={opening}
      initialNumToRender={2}
      maxToRenderPerBatch={2}
      windowSize={3}
      showsVerticalScrollIndicator={false}
      renderItem={({ item: month }) => (
        <MonthGrid
          current={month}
          markingType="period"
          markedDates={markedDates}
          minDate={minDate}
          maxDate={maxDate}
          onDayPress={setDay}
          hideArrows
          disableMonthChange
          renderHeader={() => <Text style={styles.monthTitle}>{dateFormatter(month, 'MMMM YYYY')}</Text>}
          style={styles.listedMonth}
        />
      )}
    />
  );
}
