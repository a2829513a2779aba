/*
 * Shows a day or a range as text in a field and opens a calendar over it. The owner holds the
 * value: it comes in as `dateObject`, and a new one goes out through `onChange` when the calendar
 * applies it. The only state kept here is whether the calendar is open, so the text changes only
 * once the owner passes the new range back.
 */
import { type Ref, useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { InputField, type InputFieldProps } from '@/components/molecules/InputField/InputField';
import { CalendarModal, type CalendarModalProps } from '@/components/organisms/CalendarModal';
import { CalendarSelectionType } from '@/config/constants/screens';
import { type DateRange, dayOrEmpty } from '@/filters/dateRange';
import { useDateTime } from '@/hooks/formats/useDateTime';
import { color } from '@/theme';
import { DateFormat } from '@/utils/dateTime';

import { styles } from './styles';

/**
 * What a caller may set on the inner field. Its value, icon and press handling are fixed below,
 * after the spread.
 */
type FieldProps = 'title' | 'placeholder' | 'isError' | 'errorMessage' | 'onErrorIconClick' | 'fsClass' | 'testID';

export interface DatePickerProps
  extends Pick<InputFieldProps, FieldProps>,
    Pick<CalendarModalProps, 'type' | 'initialSelectedDate' | 'translate'> {
  modalTitle?: string;
  /** What the field shows, and the calendar until a day is tapped. */
  dateObject: DateRange;
  /**
   * Gets the start, the end and the period when a choice is applied. Closing without applying
   * doesn't call it.
   */
  onChange: CalendarModalProps['applyDateFilter'];
  style?: StyleProp<ViewStyle>;
  /**
   * Points at the outer view, not at the text input.
   */
  ref?: Ref<View>;
}

/** A field for a day or a range of days, which opens a calendar. */
export function DatePicker({
  type,
  modalTitle,
  initialSelectedDate,
  dateObject,
  translate,
  onChange,
  style,
  testID = 'txt_date_picker',
  ref,
  ...field
}: DatePickerProps) {
  const { dateTime } = useDateTime();
  // The calendar stays rendered while closed and is only told to hide, so a day tapped but not
  // applied can survive until it is opened again.
  const [isOpen, setOpen] = useState(false);
  const open = () => setOpen(true);

  // An end that `dayOrEmpty` turns into '' empties the whole text, even for a single day. With
  // both ends, 2025-03-03 and 2025-03-05 give "03/03/2025 - 05/03/2025" for a range, and just
  // "03/03/2025" for a single day.
  const days = [dayOrEmpty(dateObject.start), dayOrEmpty(dateObject.end)];
  const shownDays = days.includes('') ? [] : days.slice(0, type === CalendarSelectionType.SINGLE ? 1 : 2);
  return (
    <View ref={ref} style={[styles.container, style]}>
      {/* The icon lies outside the field's own button. */}
      <Pressable accessible={false} tabIndex={-1} onPress={open}>
        <InputField
          {...field}
          clickable
          onPressTextInput={open}
          value={shownDays.map(day => dateTime(day).format(DateFormat.DDMMYYYY)).join(' - ')}
          placeholderTextColor={color._Disable_Text}
          leftIcon="calendar-outline"
          leftIconType={Icon.Types.MaterialCommunityIcons}
          iconStyle={styles.icon}
          titleStyle={field.isError ? styles.errorTitle : styles.title}
          inputContainerStyle={field.isError && styles.errorFrame}
          testID={testID}
          accessibilityId="txt_date_picker"
        />
      </Pressable>
      <CalendarModal
        showCalendar={isOpen}
        type={type}
        title={modalTitle}
        initialSelectedDate={initialSelectedDate}
        dateObject={dateObject}
        translate={translate}
        onCloseCalendar={() => setOpen(false)}
        applyDateFilter={(start, end, period) => {
          // The close is requested first, so it is already under way whatever the owner's handler
          // does.
          setOpen(false);
          onChange(start, end, period);
        }}
      />
    </View>
  );
}

// Lets callers write `DatePicker.Types.SINGLE` without importing the constants.
DatePicker.Types = CalendarSelectionType;
