/*
 * Chooses between the month view and the two lists that stand in for it. The whole of the props
 * goes on to the month view, while each list gets its entries, the chosen index and a handler.
 */
import { View } from 'react-native';

import { CalendarSelectionType } from '@/config/constants/screens';

import { DropDownList } from './DropDownList';
import { useGridLanguage } from './MonthGrid';
import { MonthList } from './MonthList';
import { SingleMonth } from './SingleMonth';
import { styles } from './styles';
import type { CalendarProps } from './types';

/** One month with arrows for a single date, month under month for a range. `useCalendar` holds its state. */
export function Calendar(props: CalendarProps) {
  const { type, calendarKey, showMonthCalendar, showYearCalendar } = props;
  // Runs before the children render, so the grid finds its names in the current language.
  useGridLanguage();

  const isSingle = type === CalendarSelectionType.SINGLE;
  // An open list unmounts the months, so they start afresh when it closes. A changed `calendarKey`
  // remounts them too.
  const showsList = showMonthCalendar || showYearCalendar;
  const Months = isSingle ? SingleMonth : MonthList;
  return (
    <View style={isSingle ? [styles.single, showsList && styles.withList] : styles.fill}>
      {!showsList && (
        <View key={calendarKey} testID="calendar_component" accessibilityLabel="calendar_component" style={styles.fill}>
          <Months {...props} />
        </View>
      )}
      <DropDownList
        visible={showMonthCalendar}
        data={props.months}
        selected={props.selectedMonth}
        onPress={props.onSelectMonth}
      />
      <DropDownList
        visible={showYearCalendar}
        data={props.years}
        selected={props.selectedYear}
        onPress={props.onSelectYear}
      />
    </View>
  );
}
