/*
 * Lets the user choose a period from a row of preset chips or in a date picker for a range. It
 * keeps no state: the choice comes in through selectedIndex, startDate and endDate, and goes out
 * through onPressRadio or onApplyDateFilter. A press therefore changes the highlighted chip only
 * once the owner passes a new selectedIndex.
 */
import { View } from 'react-native';

import { Chip } from '@/components/atoms/Chip';
import { DatePicker, type DatePickerProps } from '@/components/organisms/DatePicker/DatePicker';
import type { MarkedDates } from '@/filters/dateRange';
import type { FilterOption, Texts } from '@/filters/filterTypes';

import { styles } from './styles';

export interface DateFilterProps {
  /** The presets. */
  filterOptionArr: readonly FilterOption[];
  /**
   * A position in filterOptionArr, not an id. Left undefined it matches no chip, so none is
   * highlighted, while 0 marks the first.
   */
  selectedIndex?: number;
  /**
   * Gets the position of the pressed chip, also when that chip is already the chosen one.
   */
  onPressRadio: (index: number) => void;
  startDate?: string;
  endDate?: string;
  periodCal?: MarkedDates;
  /**
   * One object with two uses: the three texts named here label the picker, and the whole of it is
   * handed on as the picker's translate.
   */
  calendarTranslation: DatePickerProps['translate'] & Texts<'select_date_range' | 'date_range' | 'month_year'>;
  onApplyDateFilter: DatePickerProps['onChange'];
}

/** A period, as one of the presets or as a range of the user's own. The owner keeps only one of the two. */
export function DateFilter(props: DateFilterProps) {
  const { filterOptionArr, selectedIndex, onPressRadio, startDate, endDate, calendarTranslation: texts } = props;
  // Chips are keyed by id but compared by position, so ids have to be unique, and an owner who
  // reorders the presets has to adjust selectedIndex too.
  return (
    <View style={styles.container}>
      <View style={styles.presets}>
        {filterOptionArr.map(({ id, title }, index) => (
          <Chip
            key={id}
            value={title}
            closeIcon={false}
            onPress={() => onPressRadio(index)}
            style={[styles.preset, index === selectedIndex && styles.chosen]}
            valueStyle={[styles.text, index === selectedIndex && styles.chosenText]}
          />
        ))}
      </View>
      <DatePicker
        type={DatePicker.Types.MULTIPLE}
        title={texts.select_date_range}
        modalTitle={texts.date_range}
        placeholder={texts.month_year}
        dateObject={{ start: startDate, end: endDate, period: props.periodCal }}
        translate={texts}
        onChange={props.onApplyDateFilter}
      />
    </View>
  );
}
