/*
 * Shows what is picked so far, as one line for a single day or as two ends for a range, above the
 * buttons to close and to apply. It only formats and displays: the modal owns the dates and
 * decides what closing means, with a label to suit.
 */
import { View } from 'react-native';

import { Divider } from '@/components/atoms/Divider';
import { Text } from '@/components/atoms/Text';
import { FilterFooter } from '@/components/molecules/FilterFooter';
import { TextWithIcon } from '@/components/molecules/TextWithIcon';
import { CalendarSelectionType } from '@/config/constants/screens';
import type { CalendarType } from '@/filters/dateRange';
import type { Texts } from '@/filters/filterTypes';
import { DateFormat } from '@/utils/dateTime';

import { styles } from './styles';

/** `CalendarTranslation`, perhaps with the placeholder of a single date. */
export type CalendarTexts = Texts<
  'apply' | 'cancel' | 'clear' | 'from' | 'to' | 'starting_date' | 'ending_date' | 'RewardOrderSummary_DD_MM_YYYY'
>;

interface CalendarModalFooterProps {
  type: CalendarType;
  /**
   * False while the list of months or years is open.
   */
  visible: boolean;
  translate: CalendarTexts;
  startDate?: string;
  endDate?: string;
  /**
   * The ends of a range leave the pattern out and get the formatter's default; a single day asks
   * for `DDMMYYYY`.
   */
  dateFormatter: (date: string, pattern?: string) => string;
  closeTitle?: string;
  onClose?: () => void;
  onApply: () => void;
}

/**
 * One end of a range. The second text's id follows its value, so it changes from the placeholder
 * to the date once one is picked.
 */
function RangeEnd({ label = '', date, placeholder = '' }: { label?: string; date?: string; placeholder?: string }) {
  // `||` rather than `??`, so that an empty string gives way to the placeholder too.
  const value = date || placeholder;
  return (
    <View style={styles.rangeEnd}>
      <Text testID={`title_${label}`} style={styles.label}>
        {label}
      </Text>
      <Text testID={`title_${value}`} style={[styles.date, !date && styles.placeholder]}>
        {value}
      </Text>
    </View>
  );
}

export function CalendarModalFooter(props: CalendarModalFooterProps) {
  const { type, visible, translate, startDate, endDate, dateFormatter } = props;
  if (!visible) return null;

  // With only the start of a range picked this is false: the start shows, the other end keeps its
  // placeholder, and the footer gets both buttons as disabled. A single day needs both dates set
  // as well, though only the start is shown.
  const isComplete = !!startDate && !!endDate;
  return (
    <>
      {type === CalendarSelectionType.SINGLE ? (
        <TextWithIcon
          iconType={TextWithIcon.Types.MaterialCommunityIcons}
          iconName="calendar-outline"
          title={isComplete ? dateFormatter(startDate, DateFormat.DDMMYYYY) : translate.RewardOrderSummary_DD_MM_YYYY}
          style={styles.singleDate}
        />
      ) : (
        <>
          <Divider />
          <View style={styles.range}>
            <RangeEnd
              label={translate.from}
              date={startDate && dateFormatter(startDate)}
              placeholder={translate.starting_date}
            />
            <RangeEnd
              label={translate.to}
              date={endDate && dateFormatter(endDate)}
              placeholder={translate.ending_date}
            />
          </View>
        </>
      )}
      <FilterFooter
        clearButtonTitle={props.closeTitle}
        showButtonTitle={translate.apply}
        handleClearAllClick={props.onClose}
        handleShowResultsClick={props.onApply}
        btnClearDisabled={!isComplete}
        btnSubmitDisabled={!isComplete}
        testID="vw_filter_footer"
      />
    </>
  );
}
